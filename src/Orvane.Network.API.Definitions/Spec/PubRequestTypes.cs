namespace Orvane.Network.API.Definitions.Spec;

public enum PubRequestType { Invalid, Collecting, Acting, Playing, QuestItem, Branch, Nothing }
public enum PubRequestAppearType { Invalid, MainScenario, StageClear, UniqueMainScenario, UniqueStageClear }
public enum PubRareRequestPlayType { Invalid, DungeonClear, InnSuccess }

public enum PubRareRequestMissionType
{
    Invalid, Dungeon, Exploration, Alchemy, Restaurant, Bedroom, FloorReinforce, CashShop, Blacksmith, Training, UsePotion, ReturnHero,
    DailyDungeon, HonorShop, PVP
}

public enum PubEmergencyRequestPlayType { Invalid, Touch, Save }
public enum PubEmergencyRequestMissionType { Invalid, SpawnInn, FixRoom, TouchHero, TouchTrash }
public enum PubEmergencyRequestSpawnType { Invalid, Random, Object }
