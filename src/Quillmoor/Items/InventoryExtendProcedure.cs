/*
 * Sells additional inventory slots for gems. Offer turns the player away when the inventory is at
 * its largest, and otherwise picks the question for its type and passes it to Ask. Ask shows the
 * confirmation, sends the request and, in its callback, books the result locally.
 */
namespace Quillmoor;

/// <summary>Asks whether to buy more slots for gems, and buys them.</summary>
public static class InventoryExtendProcedure
{
    public static void Offer(InventoryType type, Action extended)
    {
        if (Game.PlayerData.InventoryData.IsSizeMax(type))
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_InventorySizeIsAlreadyMaxMsg);
            return;
        }

        Ask(type, type switch
        {
            InventoryType.Hero => ConstString.UI_InventoryExtendConfirmHero,
            InventoryType.Equipment => ConstString.UI_InventoryExtendConfirmEquipment,
            _ => ConstString.UI_InventoryExtendConfirmMiscItem,
        }, extended, useCustom: false);
    }

    /// <summary>
    /// Doesn't check for the largest size, which Offer does before calling it. The question may
    /// hold {0} for the number of slots.
    /// </summary>
    public static void Ask(InventoryType type, string question, Action? extended, bool useCustom)
    {
        QuillmoorConstants constants = Game.QuillmoorConstantSpecManager.Constants;
        UiWinSimpleConfirmUseGem.Create(constants.InventoryExtendGemCost, string.Format(question, constants.InventoryExtendedSize),
            () => Game.Network.Inventory.Extend(type, OnExtended), cancelHandler: null, useCustom);

        void OnExtended()
        {
            // Payment and new size are booked before the caller's callback, so that it finds both
            // up to date.
            AccountProcedure.Pay(CostType.Gem, constants.InventoryExtendGemCost);
            Game.PlayerData.InventoryData.ExtendInventory(type);
            extended?.Invoke();
        }
    }
}
