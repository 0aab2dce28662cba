namespace Quillmoor;

/// <summary>Sells items. Gold comes and items go only when the server has agreed.</summary>
public static class ItemSaleProcedure
{
    private static ItemInventoryData Inventory => Game.PlayerData.InventoryData;

    /// <summary>False, after saying why, when a hero wears one of the items or the smith works on it.</summary>
    public static bool CheckFree(params IReadOnlyList<ItemInstance> items)
    {
        if (items.Any(item => item.IsWorn)) UiWinSimpleNotification.CreateA1(ConstString.UI_HeroManagement_CannotSellEquip);
        else if (items.Any(item => item.IsModifying)) UiWinSimpleNotification.CreateA1(ConstString.UI_Reclassify_NotAvailableByModifying);
        else return true;
        return false;
    }

    public static int PriceOf(List<(ItemInstance Item, int Count)> picks) =>
        int.CreateSaturating(picks.Sum(pick => (long)pick.Item.SellPrice * pick.Count));

    /// <summary>Asks first, if something of it is precious.</summary>
    public static void Confirm(List<(ItemInstance Item, int Count)> picks, Action sell) =>
        PreciousProcedure.Confirm(picks, PreciousProcedure.Amount(ConstString.Gold, PriceOf(picks)), ConstString.UI_SellItem_Confirm, sell);

    /// <param name="picks">Pieces of equipment, or stacks and how many of each; never both.</param>
    /// <param name="sold">Gets the gold.</param>
    /// <param name="failed">Called before the usual rules deal with a failure.</param>
    public static void Sell(List<(ItemInstance Item, int Count)> picks, Action<int> sold, Action? failed = null)
    {
        int gold = PriceOf(picks);
        if (picks[0].Item.IsEquipment)
        {
            Game.Network.Inventory.SaleEquipments([.. picks.Select(pick => pick.Item.InstanceID)], OnSold, OnFailed);
            return;
        }

        ILookup<int, int> counts = picks.ToLookup(pick => pick.Item.BaseItemIndex, pick => pick.Count);
        SaleInventoryMiscItemsRequestInfo request = new()
        {
            MiscItemUniqueIndexList = [.. counts.Select(kind => kind.Key)],
            MiscItemCountList = [.. counts.Select(kind => kind.Sum())],
        };
        Game.Network.Inventory.SaleMiscItems(request, OnSold, OnFailed);

        void OnSold()
        {
            foreach ((ItemInstance item, int count) in picks)
            {
                if (item.IsEquipment) Inventory.RemoveItem(item);
                else Inventory.RemoveMiscItem(item.BaseItemIndex, count);
            }

            AccountProcedure.IncreaseGold(gold, needSoundExplicitly: true);
            sold(gold);
        }

        FailoverActions OnFailed(ServerFailureType failure)
        {
            failed?.Invoke();
            return Game.NetworkEnvironment.DefaultFailOver(failure);
        }
    }
}
