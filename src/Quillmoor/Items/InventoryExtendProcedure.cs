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
        UiWinSimpleConfirmUseGem.Create(cost, string.Format(CultureInfo.InvariantCulture, question, slots),
            () => Buy(type, times: 1, extended), cancelHandler: null);
    }

    /// <summary>
    /// Each time is paid for itself, so that a refusal on the way leaves what was paid, and the player hears how much that was.
    /// The gems for all must be there.
    /// </summary>
    public static void Buy(InventoryType type, int times, Action? extended)
    {
        QuillmoorConstants constants = Game.QuillmoorConstantSpecManager.Constants;
        int bought = 0;
        BuyNext();

        void BuyNext() => Game.Network.Inventory.Extend(type, OnBought, Game.NetworkEnvironment.FailOverThen(OnRefused));

        void OnBought()
        {
            AccountProcedure.Pay(CostType.Gem, constants.InventoryExtendGemCost);
            Game.PlayerData.InventoryData.ExtendInventory(type);
            bought++;
            if (bought < times) BuyNext();
            else extended?.Invoke();
        }

        void OnRefused()
        {
            if (bought == 0) return;
            int slots = constants.InventoryExtendedSize;
            UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_InventoryExtendedInPartMsg, bought * slots, times * slots));
        }
    }
}
