namespace Quillmoor;

/// <summary>A slot of the recipe grid: the product, and what keeps it from being chosen.</summary>
public abstract class RecipeIcon : InventoryIcon<RecipeEntry>
{
    private RecipeEntry? shown;
    private bool isRunning;

    protected override HandlerType Kind => HandlerType.Consumable;

    protected override RecipeEntry? Shown => IconHandler.TargetItemData is null ? null : shown;

    protected override void Show(InventoryIconContext<RecipeEntry> context)
    {
        RecipeEntry entry = context.TargetData!;
        ItemStateLabelControl state = IconHandler.ItemStateLabelControl;
        IconHandler.ShowContents();
        IconHandler.UpdateFrom(entry.Product, setAsReward: true);
        state.ClearStateLabel();

        // The colour is reset before the entry counts as shown, or it would be copied into the context.
        shown = null;
        IconHandler.SetbuttonColorActiveInForce();
        shown = entry;

        if (entry.IsLocked)
        {
            context.IsButtonColorActive = false;
            state.SetRequiredLevelState(entry.Shop.Texts.Room, entry.Spec.RoomLevel);
        }
        else if (entry.Labor is { } labor)
        {
            isRunning = labor.FinishTime > TimeManager.Now;
            if (isRunning) state.SetInProgressState();
            else state.SetDoneState();
        }
    }

    /// <summary>The work may end while the player looks.</summary>
    protected override void Follow(InventoryIconContext<RecipeEntry> context)
    {
        if (isRunning && shown?.Labor?.FinishTime <= TimeManager.Now) Show(context);
    }

    protected override void RaiseClicked(bool isLongPress)
    {
        if (isLongPress) IconHandler.MiscItemIconControl.DefaultClickHandler();
        else if (CurrentIconContext is { } context) Owner.FindAbove<RecipePage>()!.OnItemClicked(context);
    }
}
