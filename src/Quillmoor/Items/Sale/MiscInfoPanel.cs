/*
 * Shows the selected stack over the foot of the grid and offers to craft with it or sell it. The
 * base class handles selection and sale through MiscListController, which must be assigned before
 * the panel is used. UpdateFrom runs at each selection and decides whether the craft button
 * appears and how it looks.
 */
namespace Quillmoor;

public sealed class MiscInfoPanel : ItemInfoPanel
{
    public MiscItemFacts Facts;
    public SceneObject ItemCraftButton;
    public Label ItemCraftLabel;

    public InventoryControllerConsumable MiscListController { get; set; } = null!;

    protected override InventoryControllerItem List => MiscListController;

    /// <summary>To be put over the foot of the grid.</summary>
    public static SceneObject Build(string name, int width)
    {
        MiscInfoPanel panel = new();
        return panel.Form(name, width, MiscItemFacts.Build("Info", MainWidthOf(width)).Into(out panel.Facts), facts: [],
            ActionButton("Craft", width, Tone.Sky, panel.OnCraftbutonClicked).Taken(out panel.ItemCraftButton).Into(out panel.ItemCraftLabel));
    }

    public override void UpdateFrom(ItemInstance item)
    {
        Facts.UpdateFrom(item, forDisplay: false);
        ItemCraftLabel.Text = ConstString.Ui_ItemCraftTab;
        // The button appears only for an item that has a craft spec and is no quest item.
        ItemCraftButton.Active = !item.IsQuestItem && Game.ItemGenSpec.GetCraftSpec(item.BaseItemIndex) is not null;
        // A locked smithy only dulls the button. It still takes taps, so that the handler can tell
        // the player about the lock.
        ItemCraftButton.Get<Button>()!.LooksOff = IsSmithyLocked(notify: false);
    }

    public void OnCraftbutonClicked()
    {
        // The lock is checked last, so its notice comes only when something is selected.
        // Afterwards the same recipe is selected again, or the panel closes if it is gone.
        if (SelectedItem is { } recipe && !IsSmithyLocked(notify: true))
            UiWinBlacksmith.CreateCraftWith(recipe, () => Reselect(recipe.IsSameWith));
    }

    private static bool IsSmithyLocked(bool notify) => ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.Blacksmith, notify);
}
