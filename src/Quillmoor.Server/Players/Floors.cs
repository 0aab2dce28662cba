using System.Globalization;

namespace Quillmoor.Server.Players;

/// <summary>The floors of a player's inn, numbered from 1 without a gap.</summary>
internal static class Floors
{
    public static LevelInfo? Find(Player player, LevelType type) =>
        player.Account.LevelInventory.Values.FirstOrDefault(level => level.SpecName == CommonCalculator.GetLevelSpecNameFromInnLevelType(type));

    /// <summary>A new floor slides in beneath the owner's room, which carries the roof.</summary>
    public static LevelInfo Add(Realm realm, Player player, LevelType type)
    {
        Require.That(Find(player, type) is null, ServerFailureType.DuplicatedLevelType);
        LevelInfo? top = Find(player, LevelType.InnOwnerRoom);
        LevelInfo level = new()
        {
            InstanceID = realm.NewId(),
            SpecName = CommonCalculator.GetLevelSpecNameFromInnLevelType(type),
            floor = top is null ? player.Account.LevelInventory.Count + 1 : top.floor++,
            Level = GameMachineRules.LevelWhenBuilt(type, top?.Level ?? 1),
        };
        player.Account.LevelInventory.Add(level.InstanceID.ToString(CultureInfo.InvariantCulture), level);
        return level;
    }
}
