using Orvane.Base.Common.Heroes;
using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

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
        LevelType.Lobby => "Lobby_01",
        LevelType.Pub => "Pub_01",
        LevelType.Bedroom => "Bedroom_01",
        LevelType.DungeonGate => "DungeonGate_01",
        LevelType.Blacksmith => "BlacksmithRoom_01",
        LevelType.InnOwnerRoom => "InnOwnerRoom_01",
        LevelType.Shop => "Shop_01",
        LevelType.Restaurant => "Restaurant_01",
        LevelType.TrainingRoom => "TrainingRoom_01",
        LevelType.GameRoom => "GameRoom_01",
        _ => throw new ArgumentException($"LevelType:{type} is not Inn level or implemented."),
    };

    /// <summary>Whether a table cell names nothing: empty, or "none" in any case.</summary>
    public static bool IsEmptyOrNoneString(string? data) => string.IsNullOrEmpty(data) || data.Equals("none", StringComparison.OrdinalIgnoreCase);

    /// <summary>Bosses (key) and other enemies (value) of all waves of a stage.</summary>
    public static KeyValuePair<int, int> GetBossAndNormalMonsterCount(HeroSpecManager heroes, WaveSpecManager waves, StageSpec stageSpec)
    {
        List<HeroSpec> monsters = waves.GetWaveData(stageSpec.WaveGroupName)
            .SelectMany(wave => wave.SpawnMonsterNames)
            .Where(name => !IsEmptyOrNoneString(name))
            .Select(heroes.FindByName)
            .ToList();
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
