/*
 * Runs the chooser from opening to answer. Create pushes the window, Init sets texts, filter and
 * list, and Select restores the earlier choice before the window is shown. Taps arrive at
 * ItemSelected, which goes through Select, the one place where the choice and its display change.
 * Confirm reports the chosen spec through the callback and hides the window; the bag is not
 * touched.
 */
namespace Quillmoor;

/// <summary>Lets the player choose one potion for a dungeon, or something for an exploration. Using it up is left to the caller.</summary>
public sealed partial class UiWinPopUpSelectHelpItem : UiWindow
{
    public Label TitleLabel, EmptyDesc, PotionName, PotionDesc, DivideBarLabel, CancelButtonText, ConfirmButtonText;
    public SceneObject DescGroup;
    public UiWinPopUpItemDetailIconHolder PotionIcon;
    public InventoryControllerConsumable ConsumableController;
    private Action<ItemGenBaseSpec?> onSelectedCallback = null!;
    /// <summary>
    /// Null means that nothing is chosen. It points at an entry of the current list, so it must be
    /// renewed through Select if the list is built again.
    /// </summary>
    private InventoryIconContext<ItemInstance>? selectedItemCtx;

    /// <param name="onSelected">Gets nothing when the player confirms without a potion.</param>
    /// <param name="item">The potion that was chosen before.</param>
    public static void Create(Action<ItemGenBaseSpec?> onSelected, ItemSubCategory subCategory, ItemInstance? item, bool useBlur)
    {
        UiWinPopUpSelectHelpItem window = Push<UiWinPopUpSelectHelpItem>(blur: useBlur);
        window.Init(onSelected, subCategory, item);
        window.Show();
    }

    public void ItemSelected(InventoryIconContext<ItemInstance> itemCtx, bool isLongPress)
    {
        if (itemCtx.TargetData is not { } item) return;
        // A long press opens the details and leaves the choice alone. A short tap on the chosen
        // entry passes null and so takes the choice back.
        if (isLongPress) UiWinPopUpConsumableDetail.Create(item);
        else Select(itemCtx == selectedItemCtx ? null : itemCtx);
    }

    public void Confirm()
    {
        // Without a choice the null-conditional chain yields null, which the callback must accept.
        onSelectedCallback(selectedItemCtx?.TargetData!.BaseSpec);
        Hide();
    }

    private void Init(Action<ItemGenBaseSpec?> onSelected, ItemSubCategory subCategory, ItemInstance? item)
    {
        onSelectedCallback = onSelected;
        bool isForTravel = subCategory == ItemSubCategory.ExplorationConsumable;
        TitleLabel.Text = isForTravel ? Game.ItemKindLang.FindByName($"{subCategory}") : ConstString.UI_PotionTitle;
        DivideBarLabel.Text = isForTravel ? ConstString.UI_TravelGoods_List : ConstString.UI_AvailablePotionList;
        EmptyDesc.Text = isForTravel ? ConstString.UI_TravelGoods_Question : ConstString.UI_PleaseSelectPotion;
        CancelButtonText.Text = ConstString.Cancel;
        ConfirmButtonText.Text = ConstString.Confirm;
        ConsumableController.SetEmptyLabel(isForTravel ? ConstString.UI_TravelGoods_Empty : ConstString.UI_EmptyEnhancementPotion);
        // The filter is attached before the list is created, and the search for the earlier choice
        // needs the finished IconDataList.
        ConsumableController.Filter += candidate => candidate.BaseSpec!.ItemSubCategory == subCategory;
        ConsumableController.Clicked += ItemSelected;
        ConsumableController.CreateListContents(isInventory: false, isAscending: false, resetScroll: true);
        // Entries are matched by BaseSpec, not by instance, so another stack of the same potion
        // also counts. If nothing matches, Find returns null and the window opens with the
        // question.
        Select(Array.Find(ConsumableController.IconDataList, entry => entry.TargetData!.BaseSpec == item?.BaseSpec));
    }

    /// <summary>
    /// The old entry is unmarked before the field is overwritten, since afterwards nothing here
    /// would lead back to it. Either entry may be null.
    /// </summary>
    private void Select(InventoryIconContext<ItemInstance>? itemCtx)
    {
        selectedItemCtx?.SetSelected(false);
        selectedItemCtx = itemCtx;
        selectedItemCtx?.SetSelected(true);
        EmptyDesc.Owner.Active = itemCtx is null;
        DescGroup.Active = itemCtx is not null;
        // The icon is cleared before the early return, so that no picture stays behind when a
        // choice is taken back.
        PotionIcon.Clear();
        if (itemCtx?.TargetData is not { } item) return;
        PotionIcon.UpdateFrom(item, forDisplay: true);
        PotionName.Text = Game.ItemNameLangSpec.FindByName(item.BaseSpec!.UiNameId);
        PotionDesc.Text = HelpItemStringMaker.HelpItemDescription(item.BaseSpec, isMultiLine: true);
    }
}
