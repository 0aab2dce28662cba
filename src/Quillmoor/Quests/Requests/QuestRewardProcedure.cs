namespace Quillmoor;

/// <summary>Repeats in the client what the server has paid for a main quest or an event quest.</summary>
public static class QuestRewardProcedure
{
    public static void AddMoney(Dictionary<CostType, int> money)
    {
        AccountProcedure.IncreaseGold(money[CostType.Gold], needSoundExplicitly: true);
        AccountProcedure.IncreaseGem(money[CostType.Gem]);
        AccountProcedure.IncreaseMileage(money[CostType.Mileage]);
    }

    /// <returns>Copies to show, because the inventory may go on stacking on what it was given.</returns>
    public static List<ItemInstance> AddItems(List<ItemInfo> items)
    {
        foreach (ItemInfo item in items) Game.PlayerData.InventoryData.AddItem(item.Unpack(Game.ItemGenSpec), isNew: true);
        return Unpack(items);
    }

    public static List<ItemInstance> Unpack(List<ItemInfo> items) => items.ConvertAll(item => item.Unpack(Game.ItemGenSpec));

    public static List<HeroData> Hire(HeroInfo? info) => info is null ? [] : [Game.PlayerData.HeroManager.Hire(info)];

    public static List<HeroData> FindHired(HeroInfo? info) =>
        info is not null && Game.PlayerData.HeroManager.TryFindById(info.InstanceID) is { } hero ? [hero] : [];
}
