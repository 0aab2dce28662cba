namespace Quillmoor;

/// <summary>The signed-in player's materials and floors, as <see cref="RequestRules"/> asks for them.</summary>
public sealed class PlayerHoldings : IHoldings
{
    public static PlayerHoldings Current { get; } = new();

    private static PlayerData Player => Game.PlayerData;

    public int CountOf(int itemIndex) => Player.InventoryData.GetMiscItemTotalCount(itemIndex);

    public int LevelOf(LevelType floor) => Player.LevelManager.FindLevel(floor)?.Level ?? 0;
}
