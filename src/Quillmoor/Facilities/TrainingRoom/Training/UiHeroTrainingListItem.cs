/*
 * Draws one row of the dummy list and handles its buttons. OnSetItemData stores the dummy's
 * number, and Init shows either the closed group with the level that opens it or the open one with
 * hero and job. The row keeps no copy of the training but looks it up in TrainingDataManager at
 * each use. Cancelling runs Init again when the server has answered; completing runs
 * ProcessResult, which grants the experience, opens the result popup and then redraws the row.
 */
namespace Quillmoor;

/// <summary>One dummy: free, trained at, or with a hero who is done.</summary>
public sealed class UiHeroTrainingListItem : JobListItem
{
    /// <summary>
    /// The cell is the row with a gap of 6, so 144 + 6 = 150; the tab's list is built with it.
    /// </summary>
    public const int Height = 144, Cell = Height + 6;

    public StandardIconDefaultHolder UsingHeroIconHolder;
    public SceneObject FreeDummy;
    public SceneObject OpenGroup;
    public ClosedRow ClosedGroup;
    public Label TrainingItemName, TrainingDesc;

    private int scareCrowIndex;

    /// <summary>
    /// Null while nobody trains at this dummy.
    /// </summary>
    protected override (UTCDateTime Start, UTCDateTime Finish)? JobTimes => Training is { } job ? (job.StartTime, job.FinishTime) : null;

    protected override string StartCaption => ConstString.UI_TrainingRoom_TrainButtonText;

    protected override string CompletedCaption => ConstString.UI_CompletedTraining;

    private static TrainingDataManager Trainings => Game.PlayerData.TrainingDataManager;

    private HeroTrainingInfo? Training => Trainings.GetTrainingInfo(scareCrowIndex);

    public static SceneObject Build()
    {
        UiHeroTrainingListItem row = new();
        SceneObject card = row.Card("Open", Height,
            Kit.Group("Trainee",
                IconPlace(HandlerType.Hero, out row.UsingHeroIconHolder),
                Kit.Picture("Free", "target", PictureSize * 2 / 3).Taken(out row.FreeDummy)),
            TitleLine(out row.TrainingItemName),
            StateLine(out row.TrainingDesc));
        return Kit.Box("Dummy", Width, Height, card.Taken(out row.OpenGroup), ClosedRow.Build(Width, Height, out row.ClosedGroup)).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        scareCrowIndex = ((Data)obj).ScareCrowIndex;
        Init();
    }

    public override void OnStartButtonClicked() => UiWinPopUpSelectTrainee.Create(scareCrowIndex, targetHero: null);

    public override void OnImmediateCompleteButtonClicked()
    {
        if (Training is not { } job) return;

        // The last argument is the full length, not the time left: a training from 10:00 to 12:00
        // gives 7200 seconds.
        int price = JobProcedure.GetGemCost(WorkType.Training, job.FinishTime, (int)(job.FinishTime - job.StartTime).TotalSeconds);
        // The lambda holds on to this job, so the answer still applies to it if the row has been
        // given another dummy by then.
        JobProcedure.AskToFinishNow(price, job.FinishTime, gems => Complete(job, gems));
    }

    public override void OnCompleteButtonClicked()
    {
        // No gems are due for a training that has run its time.
        if (Training is { } job) Complete(job, gemCost: 0);
    }

    public override void OnCancelButtonClicked()
    {
        // The training is looked up at the click and held by the lambda, so the question and the
        // request concern the same hero.
        if (Training is { } job)
            AskToCancel(ConstString.UI_TrainingRoom_CancelTrainingWarningMsg, () => Trainings.CancelTraining(job.TraineeId, Init));
    }

    protected override void OnStateChanged() => TrainingDesc.Text = CurrentState switch
    {
        StateType.OnGoing => ConstString.UI_Trainingroom_TrainingInProgress,
        StateType.Completed => ConstString.UI_Trainingroom_TrainingDone,
        _ => "",
    };

    private void Complete(HeroTrainingInfo job, int gemCost) =>
        Trainings.CompleteTraining(job.TraineeId, gemCost, () => ProcessResult(Game.PlayerData.HeroManager.FindById(job.TraineeId)));

    private void ProcessResult(HeroData hero)
    {
        // The level has to be read before the experience is granted, because the popup compares it
        // with the hero's level afterwards.
        int oldLevel = hero.CurrentLevel, exp = TrainingRoomProcedure.CurrentSpec.TrainingExp;
        HeroProcedure.HandleExpGained(hero, exp);

        // The gems for the highest level have come by mail.
        if (hero.CurrentLevel == hero.HeroSpec.MaxLevel) Game.PlayerData.MailBox.UpdateNow();
        WinPopUpHeroTrainingResult.Create(hero, oldLevel, exp);
        Init();
    }

    private void Init()
    {
        // Init also runs as a callback of server requests, and the row may be gone when the answer
        // comes.
        if (!this.Exists()) return;

        string name = TrainingRoomProcedure.GetDummyName(scareCrowIndex);
        // With room for three trainees, dummies 0 to 2 are open and 3 is shown as closed.
        OpenGroup.Active = scareCrowIndex < TrainingRoomProcedure.CurrentSpec.MaxTraineeCount;
        if (!OpenGroup.Active)
        {
            int level = Game.TrainingRoomSpecManager.LevelFor(scareCrowIndex);
            ClosedGroup.Show(name, string.Format(ConstString.UI_Trainingroom_DummyToCome, level));
            ShowDisabled();
            return;
        }

        ClosedGroup.Hide();
        TrainingItemName.Text = name;
        // The target picture marks a free dummy; it gives way to the hero's icon once someone
        // trains here.
        FreeDummy.Active = Training is null;
        if (Training is { } job) UsingHeroIconHolder.Icon.UpdateFrom(Game.PlayerData.HeroManager.FindById(job.TraineeId), forDisplay: true);
        else UsingHeroIconHolder.Icon.ClearAndShowBaseBackgroundImage();
        ShowJob(DurationUIProcedure.GetLengthLabel(TrainingRoomProcedure.CurrentSpec.RunningTimeSec));
    }

    public sealed record Data(int ScareCrowIndex);
}
