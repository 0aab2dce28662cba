/*
 * Fixed lookups from one game enumeration to another, plus a few small rules on table data. The
 * methods are static and keep no state between calls; the spec managers that the monster count
 * needs are passed in. The lookups differ in how they answer a value they don't list: the floor
 * mission gives null, the hero class gives Invalid, and the level name throws. Their sets of
 * floors differ too: DungeonGate has a mission and a level name but isn't in ReinforcedFloors, and
 * GameRoom has only a level name.
 */
namespace Orvane.Base.Common.Rules;

public static partial class CommonCalculator
{
    /// <summary>The floors that rise in level.</summary>
    public static IReadOnlyList<LevelType> ReinforcedFloors { get; } =
    [
        LevelType.Lobby, LevelType.Pub, LevelType.Bedroom, LevelType.Blacksmith,
        LevelType.InnOwnerRoom, LevelType.Shop, LevelType.Restaurant, LevelType.TrainingRoom,
    ];

    /// <summary>The mission that follows the level of a floor; null for a floor without one.</summary>
    public static QuestSpec.MissionTypes? GetFloorLevelMission(LevelType floor) => floor switch
    {
        LevelType.Lobby => QuestSpec.MissionTypes.LobbyLevel,
        LevelType.Pub => QuestSpec.MissionTypes.PubLevel,
        LevelType.Bedroom => QuestSpec.MissionTypes.BedroomLevel,
        LevelType.DungeonGate => QuestSpec.MissionTypes.DungeonGateLevel,
        LevelType.Blacksmith => QuestSpec.MissionTypes.BlacksmithRoomLevel,
        LevelType.InnOwnerRoom => QuestSpec.MissionTypes.InnOwnerRoomLevel,
        LevelType.Shop => QuestSpec.MissionTypes.ShopLevel,
        LevelType.Restaurant => QuestSpec.MissionTypes.RestaurantRoomLevel,
        LevelType.TrainingRoom => QuestSpec.MissionTypes.TrainingRoomLevel,
        _ => null,
    };

    public static int MaxProductCountWithStoreLevel(int storeLevel) => 5;

    /// <summary>
    /// A product that is no class stone gives ClassType.Invalid instead of an exception, so a
    /// caller must test for it before using the class.
    /// </summary>
    public static ClassType GetHeroClassFromStoneType(CashShopPackageProductType type) => type switch
    {
        CashShopPackageProductType.DealerStone => ClassType.Dealer,
        CashShopPackageProductType.TankerStone => ClassType.Tanker,
        CashShopPackageProductType.SupporterStone => ClassType.Supporter,
        CashShopPackageProductType.ArcherStone => ClassType.Archer,
        CashShopPackageProductType.MagicianStone => ClassType.Magician,
        _ => ClassType.Invalid,
    };

    /// <summary>The first level of an inn room.</summary>
    public static string GetLevelSpecNameFromInnLevelType(LevelType type) => type switch
    {
        LevelType.Lobby => SharedConstants.LevelName_Lobby,
        LevelType.Pub => SharedConstants.LevelName_Pub,
        LevelType.Bedroom => SharedConstants.LevelName_Bedroom,
        LevelType.DungeonGate => SharedConstants.LevelName_DungeonGate,
        LevelType.Blacksmith => SharedConstants.LevelName_BlacksmithRoom,
        LevelType.InnOwnerRoom => SharedConstants.LevelName_InnOwnerRoom,
        LevelType.Shop => SharedConstants.LevelName_Shop,
        LevelType.Restaurant => SharedConstants.LevelName_RestaurantRoom,
        LevelType.TrainingRoom => SharedConstants.LevelName_TrainingRoom,
        LevelType.GameRoom => SharedConstants.LevelName_GameRoom,
        _ => throw new ArgumentException($"LevelType:{type} is not Inn level or implemented."),
    };

    /// <summary>Whether a table cell names nothing: empty, or "none" in any case.</summary>
    public static bool IsEmptyOrNoneString(string? data) => string.IsNullOrEmpty(data) || data.Equals("none", StringComparison.OrdinalIgnoreCase);

    /// <summary>Bosses (key) and other enemies (value) of all waves of a stage.</summary>
    public static KeyValuePair<int, int> GetBossAndNormalMonsterCount(HeroSpecManager heroes, WaveSpecManager waves, StageSpec stageSpec)
    {
        // Cells that name nothing are dropped before the lookup, so FindByName only gets real
        // names. Repeated names stay, because each is one spawn: waves of (A, none, A) and (B)
        // give three entries. The list is built once since it is counted twice below.
        List<HeroSpec> monsters = waves.GetWaveData(stageSpec.WaveGroupName)
            .SelectMany(wave => wave.SpawnMonsterNames)
            .Where(name => !IsEmptyOrNoneString(name))
            .Select(heroes.FindByName)
            .ToList();
        // A boss counts as one whatever its BaseFoeType. Any other monster counts only as an
        // Enemy, so the two numbers can add up to less than the spawns: one boss, three enemies
        // and one of another foe type give (1, 3).
        return new(monsters.Count(monster => monster.IsBoss),
            monsters.Count(monster => !monster.IsBoss && monster.BaseFoeType == ActorFoeType.Enemy));
    }

    /// <summary>Whether using the item shortens work. None does.</summary>
    public static bool TryGetAccelateTime(int itemIndex, out int accelateTimeSec)
    {
        accelateTimeSec = 0;
        return false;
    }
}
