/*
 * Runs the window for changing one equipment slot of a hero. Create stores the hero and the
 * opener's rows, and Init fills the texts and makes the inventory controller, which holds the slot
 * and the chosen candidate. Whenever that controller reports a change, SetItemComparisonInfo
 * redraws the comparison and the buttons. Equipping and taking off go to the server first, and the
 * callbacks then change the local hero and close the window. Closing refills the opener's rows.
 */
namespace Quillmoor;

/// <summary>One slot of a hero: what is in it, what could be, and the difference.</summary>
public sealed partial class UIWinPopUpHeroDetailEquipItemControl : UiWindow, IOwnedThingsView
{
    public UiEquipmentCompare EquipmentCompareUIController;
    public InventoryControllerEquip EquipListController;
    public Label TitleLabel, CandidaatesTitleLabel, CancelButtonLabel, EquipItemButtonLabel, EquippedItemLabel, EquipNewItemLabel;
    public SceneObject ReinforceCurrentItemButton, ReclassifyCurrentItemButton, ReleaseItemButton, ReinforceNewItemButton, ReclassifyNewItemButton;
    public Label ReinforceCurrentItemButtonLabel, ReclassifyCurrentItemButtonLabel, ReleaseItemButtonLabel;
    public Label ReinforceNewItemButtonLabel, ReclassifyNewItemButtonLabel;

    /// <summary>
    /// Entries may be null, or rows that are gone by the time the window closes. The closing
    /// handler tests each one.
    /// </summary>
    private UiHeroEquipmentIconUpdater?[] openersRows = [];
    private HeroData targetHeroData = null!;
    private UiHeroEquipmentInventoryController heroEquipmentController = null!;

    /// <summary>
    /// Worn and Chosen both go through the inventory controller, so neither may be read before Init
    /// has made it.
    /// </summary>
    private int Slot => heroEquipmentController.SelectedSlot;

    private ItemInstance? Worn => targetHeroData.Equipments[Slot];

    /// <summary>
    /// Looked up by id at each read, so it follows the choice and the inventory without a copy that
    /// could grow stale. Null means that there is no candidate.
    /// </summary>
    private ItemInstance? Chosen => Game.PlayerData.InventoryData.FindEquipmentItem(heroEquipmentController.SelectedItemId);

    /// <summary>The rows are those of the opener, and are filled anew on closing.</summary>
    public static UIWinPopUpHeroDetailEquipItemControl Create(
        HeroData hero, UiHeroEquipmentIconUpdater? equipment, UiHeroEquipmentIconUpdater? relics, UiHeroEquipmentIconUpdater? runes, int slotIndex)
    {
        var window = Push<UIWinPopUpHeroDetailEquipItemControl>(hideBackWindow: false);
        // Hero and rows have to be in place before Init, which reads the hero for the title, the
        // list and the first comparison.
        window.targetHeroData = hero;
        window.openersRows = [equipment, relics, runes];
        window.Init(slotIndex);
        window.Show();
        return window;
    }

    /// <summary>
    /// Runs once from Init and then on each StatusChanged. The button states set here are what keep
    /// the smithy methods from being clicked without an item.
    /// </summary>
    public void SetItemComparisonInfo()
    {
        EquipmentCompareUIController.UpdateForm(Worn, Chosen);
        ReinforceCurrentItemButton.Active = ReclassifyCurrentItemButton.Active = ReleaseItemButton.Active = Worn is not null;
        ReinforceNewItemButton.Active = ReclassifyNewItemButton.Active = Chosen is not null;
        // Comes after the buttons have been switched by item, so that whatever the smithy decides
        // about them is not overwritten here.
        SmithyProcedure.ShowWhatIsOpen(ReinforceCurrentItemButton, ReclassifyCurrentItemButton);
        SmithyProcedure.ShowWhatIsOpen(ReinforceNewItemButton, ReclassifyNewItemButton);
    }

    public void OnClickEquipItem()
    {
        // The item is held in a local that the callback uses, so a different choice made while the
        // request is under way does not change what is put on.
        if (Chosen is not { } item)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_HeroDetail_EquipmentSelectionNull);
            return;
        }

        if (!CanEmptySlot()) return;

        // One id for each slot, all zero but the one to fill. With nine slots and slot 3, the
        // item's id stands at index 3 among eight zeros.
        List<long> ids = [.. new long[targetHeroData.Equipments.Count]];
        ids[Slot] = item.InstanceID;
        Game.Network.Item.Equip(targetHeroData.InstanceID, ids, () =>
        {
            int health = targetHeroData.Parameters.CurHP;
            HeroProcedure.UnequipItem(targetHeroData, Slot);

            // It has lacked room only between the two pieces.
            HeroProcedure.ModifyCurrentHP(targetHeroData, health);
            HeroProcedure.EquipItem(targetHeroData, item, Slot);
            UiSoundManager.Instance?.PlayEquip();
            Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.EquipCount, 1);
            OnClickEquipmentCompareCloseButton();
        });
    }

    /// <summary>
    /// Needs no candidate. The local hero changes only in the callback, and closing then shows the
    /// emptied slot in the opener's rows.
    /// </summary>
    public void OnClickReleaseItem()
    {
        if (!CanEmptySlot()) return;

        Game.Network.Item.Unequip(targetHeroData.InstanceID, Slot, () =>
        {
            HeroProcedure.UnequipItem(targetHeroData, Slot);
            UiSoundManager.Instance?.PlayEquip();
            OnClickEquipmentCompareCloseButton();
        });
    }

    /// <summary>
    /// Worn is taken as present, since the button is shown only while the slot is filled. The same
    /// holds for the three methods below with their own item. Refresh is handed on as the callback,
    /// and it leads back to SetItemComparisonInfo through StatusChanged.
    /// </summary>
    public void OnReinforceCurrentItemButtonClicked() => SmithyProcedure.OpenReinforcementOf(Worn!, heroEquipmentController.Refresh);

    public void OnReinforceNewItemButtonClicked() => SmithyProcedure.OpenReinforcementOf(Chosen!, heroEquipmentController.Refresh);

    public void OnReclassifyCurrentItemButtonClicked() => SmithyProcedure.OpenReclassificationOf(Worn!, heroEquipmentController.Refresh);

    public void OnReclassifyNewItemButtonClicked() => SmithyProcedure.OpenReclassificationOf(Chosen!, heroEquipmentController.Refresh);

    /// <summary>
    /// Also called after equipping and taking off, so the rows are refilled from the hero as it
    /// then is.
    /// </summary>
    public void OnClickEquipmentCompareCloseButton()
    {
        foreach (UiHeroEquipmentIconUpdater? row in openersRows)
        {
            if (row.Exists()) row.UpdateFrom(targetHeroData);
        }

        Hide();
    }

    /// <summary>
    /// Rebuilds the candidates only if the list says that it is outdated, which spares the work
    /// otherwise.
    /// </summary>
    public void ReadAgain()
    {
        if (EquipListController.IsOutdated) heroEquipmentController.Refresh();
    }

    private void Init(int slotIndex)
    {
        TitleLabel.Text = UiWinHeroDetailUpdatorName.NameOf(targetHeroData);
        CandidaatesTitleLabel.Text = ConstString.UI_HeroDetail_EquipCandidates;
        CancelButtonLabel.Text = ConstString.Cancel;
        EquipItemButtonLabel.Text = ConstString.EquipItem;
        ReinforceCurrentItemButtonLabel.Text = ReinforceNewItemButtonLabel.Text = ConstString.UI_ItemReinforceMenuText;
        ReclassifyCurrentItemButtonLabel.Text = ReclassifyNewItemButtonLabel.Text = ConstString.UI_LayerTab_ItemReclassify;
        ReleaseItemButtonLabel.Text = ConstString.ReleaseItem;
        EquippedItemLabel.Text = ConstString.UI_EquipItemControl_EquippedItem;
        EquipNewItemLabel.Text = ConstString.UI_EquipItemControl_EquipNewItem;
        // The constructor already fills the list, before anything can listen to StatusChanged. The
        // first comparison is therefore drawn by hand below.
        heroEquipmentController = new(EquipListController, targetHeroData, slotIndex);
        heroEquipmentController.StatusChanged += SetItemComparisonInfo;
        SetItemComparisonInfo();
    }

    /// <summary>The server lets nothing move while the smith works on it.</summary>
    private bool CanEmptySlot()
    {
        // An empty slot does not match the pattern and so passes. Only a worn piece that is being
        // modified stops the change, with a notice.
        if (Worn is not { IsModifying: true }) return true;

        UiWinSimpleNotification.CreateA1(ConstString.UI_Reclassify_NotAvailableByModifying);
        return false;
    }
}
