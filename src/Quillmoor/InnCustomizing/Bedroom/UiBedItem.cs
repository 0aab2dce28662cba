/*
 * Draws one row of the bed list and turns its buttons into requests to the BedManager.
 * OnSetItemData gives the row its bed, JobTimes tells the base class when the stay starts and
 * ends, and OnStateChanged words the current state. Init can run again on the same data, because
 * the Bed object itself changes when somebody takes or leaves it.
 */
namespace Quillmoor;

/// <summary>One bed: empty, slept in, or with a hero who is awake again.</summary>
public sealed class UiBedItem : JobListItem
{
    public const int Height = 144, Cell = Height + 6;

    public StandardIconDefaultHolder UsingHeroIconHolder;
    public SceneObject EmptyBed;
    public Label BedName, BedroomDesc;

    private Data data = null!;

    /// <summary>
    /// Null for an empty bed. The user decides this and not the times, because LeaveTheBed leaves
    /// those of the last stay in place.
    /// </summary>
    protected override (UTCDateTime Start, UTCDateTime Finish)? JobTimes =>
        data.Bed is { User: not null } bed ? (bed.StartTime, bed.FinishTime) : null;

    protected override string StartCaption => ConstString.UI_Bedroom_UseBedButtonText;

    protected override string CompletedCaption => ConstString.UI_CompletedSleeping;

    public static SceneObject Build()
    {
        UiBedItem row = new();
        return row.Card("Bed", Height,
            Kit.Group("Sleeper",
                IconPlace(HandlerType.Hero, out row.UsingHeroIconHolder),
                Kit.Picture("Empty", "bed", PictureSize * 2 / 3).Taken(out row.EmptyBed)),
            TitleLine(out row.BedName),
            StateLine(out row.BedroomDesc)).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        data = (Data)obj;
        Init();
    }

    public override void OnStartButtonClicked() => UiWinPopUpSelectBedroomUser.Create(data.BedIndex);

    public override void OnImmediateCompleteButtonClicked()
    {
        (int index, Bed bed) = data;
        // The price follows from the finish time and the full length of the stay: 22:00 to 06:00
        // passes 28800 seconds.
        int price = JobProcedure.GetGemCost(WorkType.Bed, bed.FinishTime, (int)(bed.FinishTime - bed.StartTime).TotalSeconds);
        JobProcedure.AskToFinishNow(price, bed.FinishTime, gems => Game.BedManager.RequestForLeavingBed(index, gems));
    }

    public override void OnCompleteButtonClicked() => Game.BedManager.RequestForLeavingBed(data.BedIndex, gemCost: 0);

    public override void OnCancelButtonClicked()
    {
        // Kept in a local, because the row may hold another bed by the time the player answers.
        int index = data.BedIndex;
        AskToCancel(ConstString.UI_Bedroom_CancelWarningMsg, () => Game.BedManager.RequestForCancellationUsingBed(index, () =>
        {
            // The row may be gone before the server answers.
            if (this.Exists()) Init();
        }));
    }

    protected override void OnStateChanged() => BedroomDesc.Text = CurrentState switch
    {
        StateType.OnGoing => ConstString.UI_Bedroom_Sleeping,
        StateType.Completed => ConstString.UI_Bedroom_SleepDone,
        _ => "",
    };

    private void Init()
    {
        BedName.Text = BedProcedure.GetBedName(data.BedIndex);
        EmptyBed.Active = data.Bed.User is null;
        if (data.Bed.User is { } hero) UsingHeroIconHolder.Icon.UpdateFrom(hero, forDisplay: true);
        else UsingHeroIconHolder.Icon.ClearAndShowBaseBackgroundImage();
        ShowJob(DurationUIProcedure.GetLengthLabel(BedProcedure.GetCurrentSpec().RunningTimeSec));
    }

    /// <param name="BedIndex">The number by which the server knows the bed.</param>
    public sealed record Data(int BedIndex, Bed Bed);
}
