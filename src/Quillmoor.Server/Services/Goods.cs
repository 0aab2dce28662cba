namespace Quillmoor.Server.Services;

/// <summary>What a player is to get. Everything in it is already drawn, so it can wait in a letter.</summary>
internal sealed class Goods
{
    public Dictionary<CostType, int> Money { get; set; } = [];

    /// <summary>For the account.</summary>
    public int Experience { get; set; }

    /// <summary>Without ids: they get theirs when they are granted.</summary>
    public List<ItemInfo> Items { get; set; } = [];

    public List<string> Heroes { get; set; } = [];

    public static Goods Of(CostType currency, int amount) => new() { Money = { [currency] = amount } };
}
