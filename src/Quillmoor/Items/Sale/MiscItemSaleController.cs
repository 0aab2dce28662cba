/*
 * Runs a sale from stacks, in which an entry's SellCount lies between zero and the size of its
 * stack. The list raises one event for more and another for less; both end in Change, which passes
 * the new count to Pick and raises StatusChanged. Confirming first checks for food that may not be
 * sold yet and only then follows the usual path of the base class.
 */
namespace Quillmoor;

/// <summary>Picks units from stacks: one for a tap, more and more while the finger rests.</summary>
public sealed class MiscItemSaleController : ItemSaleController
{
    private readonly InventoryControllerConsumable miscListController;

    /// <summary>
    /// The base constructor subscribes OnIconClicked to the list's taps, so only the event for
    /// decreasing is added here.
    /// </summary>
    public MiscItemSaleController(InventoryControllerConsumable miscListController) : base(miscListController)
    {
        this.miscListController = miscListController;
        miscListController.DecreaseSellCountClicked += DecreaseSellCountClicked;
    }

    public override void Begin()
    {
        miscListController.RepeatsWhileHeld = true;
        base.Begin();
    }

    public override void Clear()
    {
        miscListController.RepeatsWhileHeld = false;
        base.Clear();
    }

    /// <summary>
    /// A long press counts like a tap, so each event that the list raises while held adds one unit.
    /// </summary>
    public override void OnIconClicked(InventoryIconContext<ItemInstance> iconContext, bool isLongPress) => Change(iconContext, by: 1);

    public void DecreaseSellCountClicked(InventoryIconContext<ItemInstance> iconContext, bool isLongPress) => Change(iconContext, by: -1);

    /// <summary>True, after saying so, when food is picked before the inn has a restaurant.</summary>
    public bool CheckItemsContainsCake()
    {
        // The restaurant is looked up only if food is among the picked items.
        bool isTooEarly = PickedItems.Any(item => item.BaseSpec!.ItemSubCategory == ItemSubCategory.Food)
            && Game.PlayerData.LevelManager.FindLevel(LevelType.Restaurant) is null;
        if (isTooEarly) UiWinSimpleNotification.CreateA1(ConstString.UI_CannotSellCakeBeforeBuildRestaurant);
        return isTooEarly;
    }

    public override void CheckItemsGradeFirstAndSaleItem(Action? successCallback)
    {
        if (!CheckItemsContainsCake()) base.CheckItemsGradeFirstAndSaleItem(successCallback);
    }

    private void Change(InventoryIconContext<ItemInstance> entry, int by)
    {
        if (!IsRunning || entry.TargetData is not { } stack) return;
        // With a stack of 3, a count of 3 stays 3 on a further tap, and 0 stays 0 on a decrease.
        // Going from 1 to 0 makes Pick drop the entry from the selection.
        Pick(entry, Math.Clamp(entry.SellCount + by, 0, stack.StackCount));
        RaiseStatusChanged();
    }
}
