/*
 * Draws a row of the jobs page and turns its buttons into calls on the workshop. OnSetItemData
 * stores the entry that the other members read, so it has to run before a button or a time is
 * used. Completing and cancelling both pass UpdateList as their callback, which refreshes the open
 * tab.
 */
namespace Quillmoor;

/// <summary>A job: what it makes, who makes it, and how far they have come.</summary>
public abstract class ProductionListItem(Workshop shop) : JobListItem
{
    /// <summary>
    /// Cell adds a gap of 6 to the card's 156, and ProductionPage spaces its rows by the resulting
    /// 162.
    /// </summary>
    public const int Height = 156, Cell = Height + 6;

    private const float WorkerScale = .5f;

    public StandardIconDefaultHolder TargetItemHolder;
    public StandardIconDefaultHolders Workers;
    public Label TargetItemName;

    private RecipeEntry entry = null!;

    public ProductionLabor? Labor => entry.Labor;

    protected override (UTCDateTime Start, UTCDateTime Finish)? JobTimes => Labor is { } job ? (job.StartTime, job.FinishTime) : null;

    protected override string StartCaption => shop.Texts.Start;

    protected override string CompletedCaption => shop.Texts.Completed;

    public SceneObject Build()
    {
        // Uses the same factor as the scaled places below, so the box keeps fitting them when
        // WorkerScale changes.
        const int workersHeight = (int)(StandardIconHandler.Size * WorkerScale);
        return Card("Job", Height,
            IconPlace(HandlerType.Consumable, out TargetItemHolder),
            TitleLine(out TargetItemName),
            Kit.Box("Workers", LinesWidth, workersHeight, HeroPicker.BuildPlaces(SharedConstants.FullWorkParty, out Workers).Scaled(WorkerScale)))
            .With(this);
    }

    public override void OnSetItemData(int index, object obj)
    {
        entry = (RecipeEntry)obj;
        ShowProduct(TargetItemHolder.Icon, entry.Product);
        // Reads the item that ShowProduct has just put into the icon, so the two lines cannot be
        // swapped.
        TargetItemName.Text = ItemTexts.Name(TargetItemHolder.Icon.TargetItemData!);
        Workers.ShowHeroes(Labor?.Workers ?? []);
        ShowJob();
    }

    public override void OnStartButtonClicked() => shop.ChooseWorkers(entry.Spec);

    public override void OnCompleteButtonClicked() => shop.Complete(Labor!, UpdateList);

    public override void OnImmediateCompleteButtonClicked()
    {
        // Held in a local because OnSetItemData may give this row another entry before the player
        // answers.
        ProductionLabor labor = Labor!;
        JobProcedure.AskToFinishNow(labor.ImmediateEndRequireGemCost, labor.FinishTime, _ => shop.Complete(labor, UpdateList));
    }

    public override void OnCancelButtonClicked()
    {
        ProductionLabor labor = Labor!;
        AskToCancel(shop.Texts.AskToCancel, () => shop.Cancel(labor, UpdateList));
    }

    protected abstract void ShowProduct(StandardIconHandler icon, ItemGenBaseSpec product);

    /// <summary>
    /// Does nothing when no workshop window is current.
    /// </summary>
    private static void UpdateList() => WorkshopWindow.Current?.RefreshTab();
}
