/*
 * Shows the selected piece of equipment over the foot of the grid and leads to its reinforcement,
 * reclassification and sale. Build makes the panel and hands its parts to Form, which adds the
 * price and the sale button. EquipListController must be assigned before the panel is used, since
 * the base class lists and selects through it. A tap on an icon reaches UpdateFrom by way of
 * SelectItem, and the smith's callbacks go through Reselect.
 */
namespace Quillmoor;

public sealed class EquipmentInfoPanel : ItemInfoPanel
{
    public UiWinPopUpEquipDetailItemInfo ItemInfo;
    public SceneObject ReinforceButton, ReclassifyButton;
    public Label ReinforceButtonLabel, ReclassifyButtonLabel;
    public UiEquipableClassHelper EquipableClassHelper;

    public InventoryControllerEquip EquipListController { get; set; } = null!;

    protected override InventoryControllerItem List => EquipListController;

    /// <summary>To be put over the foot of the grid.</summary>
    public static SceneObject Build(string name, int width)
    {
        // Made before its parts, because their handlers and out fields belong to this instance.
        EquipmentInfoPanel panel = new();
        return panel.Form(name, width,
            UiWinPopUpEquipDetailItemInfo.Build("Info", MainWidthOf(width)).Into(out panel.ItemInfo),
            [UiEquipableClassHelper.Build("Classes", SideWidth).Into(out panel.EquipableClassHelper)],
            ActionButton("Reinforce", width, Tone.Sky, panel.OnReinforceButtonClicked).Taken(out panel.ReinforceButton)
                .Into(out panel.ReinforceButtonLabel),
            ActionButton("Reclassify", width, Tone.Violet, panel.OnReclassifyButtonClicked).Taken(out panel.ReclassifyButton)
                .Into(out panel.ReclassifyButtonLabel));
    }

    public override void Clear()
    {
        // The label and the blind icon are dealt with before the base call, which closes the panel
        // and builds the list anew.
        EquipListController.SetAutoStatusLabel();
        EquipListController.ClearAutoBlindIcon();
        base.Clear();
    }

    public override void UpdateFrom(ItemInstance item)
    {
        ItemInfo.UpdateFrom(item);
        EquipableClassHelper.UpdateFrom(item);
        ReinforceButtonLabel.Text = ConstString.UI_ItemReinforceMenuText;
        ReclassifyButtonLabel.Text = ConstString.UI_LayerTab_ItemReclassify;
        // ShowWhatIsOpen gets both buttons after this line, so whatever it sets on them prevails.
        ReinforceButton.Active = ReclassifyButton.Active = !item.IsQuestItem;
        SmithyProcedure.ShowWhatIsOpen(ReinforceButton, ReclassifyButton);
    }

    /// <summary>
    /// Searches the newly built list with IsSameWith instead of looking for the old entry; without
    /// a match the panel closes.
    /// </summary>
    public void SelectItemIconOfItemData(ItemInstance targetData) => Reselect(targetData.IsSameWith);

    public void OnReinforceButtonClicked()
    {
        // The callback holds on to this item, so a selection that changes meanwhile does not alter
        // what is looked for.
        if (SelectedItem is { } item) SmithyProcedure.OpenReinforcementOf(item, () => SelectItemIconOfItemData(item));
    }

    public void OnReclassifyButtonClicked()
    {
        if (SelectedItem is { } item) SmithyProcedure.OpenReclassificationOf(item, () => SelectItemIconOfItemData(item));
    }
}
