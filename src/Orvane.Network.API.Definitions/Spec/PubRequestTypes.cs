/*
 * Names the kinds of pub request, how they appear and what they ask for. Each enum starts with
 * Invalid at zero, so a field that was never set reads as Invalid and not as a real kind.
 */
namespace Orvane.Network.API.Definitions.Spec;

public enum PubRequestType { Invalid, Collecting, Acting, Playing, QuestItem, Branch, Nothing }
public enum PubRequestAppearType { Invalid, MainScenario, StageClear, UniqueMainScenario, UniqueStageClear }
public enum PubRareRequestPlayType { Invalid, DungeonClear, InnSuccess }

/// <summary>
/// The numbers are written out, so reordering the members does not change their values.
/// </summary>
public enum PubRareRequestMissionType
{
    Invalid = 0,
    Dungeon = 1,
    Exploration = 2,
    Alchemy = 3,
    Restaurant = 4,
    Bedroom = 5,
    FloorReinforce = 6,
    CashShop = 7,
    Blacksmith = 8,
    Training = 9,
    UsePotion = 10,
    ReturnHero = 11,
    DailyDungeon = 12,
    HonorShop = 13,
    PVP = 14,
}

public enum PubEmergencyRequestPlayType { Invalid, Touch, Save }
public enum PubEmergencyRequestMissionType { Invalid, SpawnInn, FixRoom, TouchHero, TouchTrash }
public enum PubEmergencyRequestSpawnType { Invalid, Random, Object }
