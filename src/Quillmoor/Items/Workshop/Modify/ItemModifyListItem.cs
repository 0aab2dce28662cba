/*
 * Shows one workbench in the list and handles its buttons. OnSetItemData receives the bench's
 * index, looks up its current work and fills the row, which the list may do again with another
 * bench. The base row draws the progress from JobTimes and calls the button handlers. These pass
 * the work on to the labour manager together with the main window, and do not change the row
 * themselves.
 */
namespace Quillmoor;

/// <summary>One workbench: free, in use, or with a finished piece on it.</summary>
public sealed class ItemModifyListItem : JobListItem
{
    /// <summary>
    /// The cell is 6 higher than the card, 170 in all, which leaves a space between rows.
    /// </summary>
    public const int Height = 164, Cell = Height + 6;

    private const int WorkersHeight = 58;
    private const float WorkerScale = .51f;

    public Label WorkTableTitleLabel;
    public StandardIconDefaultHolder TargetItem;
    public StandardIconDefaultHolders HeroList;
    public SceneObject EmptyBench;

    private Data data = null!;
    /// <summary>
    /// Null for a free bench, as of the last OnSetItemData. JobTimes counts back from its finish:
    /// one at 12:00 after 3600 seconds gives a start at 11:00, and if a boost moves the finish to
    /// 11:50, the start becomes 10:50.
    /// </summary>
    private BlacksmithLabor? currWork;

    /// <summary>A boost moves both, so that the bar jumps ahead.</summary>
    protected override (UTCDateTime Start, UTCDateTime Finish)? JobTimes =>
        currWork is { } work ? (work.FinishTime.AddSeconds(-work.WorkDurationInSecond), work.FinishTime) : null;

    protected override string StartCaption => ConstString.UI_Blacksmith_ItemModify_StartButtonLabel;

    protected override string CompletedCaption => ConstString.UI_CompletedItemModify;

    private static BlacksmithLaborManager Labors => Game.PlayerData.BlacksmithLaborManager;

    public static SceneObject Build()
    {
        ItemModifyListItem row = new();
        return row.Card("Workbench", Height,
            Kit.Group("Piece",
                IconPlace(HandlerType.Equipment, out row.TargetItem),
                Kit.Picture("Empty", "anvil", PictureSize * 2 / 3).Taken(out row.EmptyBench)),
            Line(34, Kit.Title("Title", 25, width: LinesWidth, pivot: Pivot.Left).Into(out row.WorkTableTitleLabel)),
            Kit.Box("Workers", LinesWidth, WorkersHeight,
                HeroPicker.BuildPlaces(SharedConstants.FullWorkParty, out row.HeroList).Scaled(WorkerScale))).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        // The list must hand over Data objects; any other type fails in the cast.
        data = (Data)obj;
        // Looked up before ShowJob, which needs the work for its times.
        currWork = Game.BlacksmithWorkbenchManager.GetWork(data.WorkbenchIndex);
        WorkTableTitleLabel.Text = SmithyProcedure.WorkbenchTitle(data.WorkbenchIndex);
        EmptyBench.Active = currWork is null;
        if (currWork is null) TargetItem.Icon.ClearAndShowBaseBackgroundImage();
        else TargetItem.Icon.UpdateFrom(currWork.TargetItem, forDisplay: false);
        // An empty list clears the heroes of the bench that the row showed before.
        HeroList.ShowHeroes(currWork?.Workers ?? []);
        ProgressBar.Owner.Active = currWork is not null;
        ShowJob();
        ImmediatelyCompleteButtonLabel.Text = ConstString.ImmediateCommit;
        CompleteButtonLabel.Text = ConstString.ToComplete;
    }

    public override void OnStartButtonClicked() => UiWinModifyItemOptionTargetSelection.Create(data.WorkbenchIndex);

    public override void OnImmediateCompleteButtonClicked()
    {
        // The work is held in a local, so an answer given later still concerns this job, even if
        // the row has been filled anew.
        if (currWork is not { } work) return;

        // Once the finish time has passed the price is 0, and the request goes out without a
        // question.
        int gemCost = work.FinishTime > TimeManager.Now ? work.ImmediateEndRequireGemCost : 0;
        if (gemCost > 0) JobProcedure.AskToFinishNow(gemCost, work.FinishTime, RequestInstantComplete);
        else RequestInstantComplete(gemCost);

        void RequestInstantComplete(int gems) => Labors.CompleteWork(work, data.MainWindow, isInstanceComplete: true, gems);
    }

    public override void OnCompleteButtonClicked()
    {
        // On a free bench the comparison with null is false, so nothing is sent, just as when the
        // work is not finished yet.
        if (currWork?.FinishTime <= TimeManager.Now) Labors.CompleteWork(currWork, data.MainWindow, isInstanceComplete: false, gemCost: 0);
    }

    public override void OnCancelButtonClicked()
    {
        // The work is captured before the question is asked, so the cancellation applies to the
        // job that was shown.
        if (currWork is { } work)
            AskToCancel(ConstString.UI_Blacksmith_ItemModify_CancelConfirm, () => Labors.CancelWork(work, data.MainWindow));
    }

    public sealed record Data(int WorkbenchIndex, UiWinItemModifyOption MainWindow);
}
