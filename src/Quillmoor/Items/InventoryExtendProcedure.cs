namespace Quillmoor;

public static class InventoryExtendProcedure
{
    private static GameInstance Game => GameInstance.Instance;

    /// <summary>Asks whether to buy more slots for gems, and buys them.</summary>
    public static void Offer(InventoryType type, Action extended)
    {
        if (Game.PlayerData.InventoryData.IsSizeMax(type))
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_InventorySizeIsAlreadyMaxMsg);
            return;
        }

        string question = type switch
        {
            InventoryType.Hero => ConstString.UI_InventoryExtendConfirmHero,
            InventoryType.Equipment => ConstString.UI_InventoryExtendConfirmEquipment,
            _ => ConstString.UI_InventoryExtendConfirmMiscItem,
        };
        int cost = Game.QuillmoorConstantSpecManager.Constants.InventoryExtendGemCost;
        int slots = Game.QuillmoorConstantSpecManager.Constants.InventoryExtendedSize;
        UiWinSimpleConfirmUseGem.Create(cost, string.Format(CultureInfo.InvariantCulture, question, slots), Buy, cancelHandler: null);

        // The popup lets the answer through only when the gems are there.
        void Buy() => Game.Network.Inventory.Extend(type, () =>
        {
            AccountProcedure.Pay(CostType.Gem, cost);
            Game.PlayerData.InventoryData.ExtendInventory(type);
            extended();
        });
    }
}
