namespace Orvane.Network.API.Definitions.Types;

public enum LevelType
{
    Lobby = 0,
    Pub = 1,
    Bedroom = 2,
    DungeonGate = 3,
    Blacksmith = 4,
    InnOwnerRoom = 5,
    Shop = 6,
    Restaurant = 7,
    TrainingRoom = 8,
    GameRoom = 9,
    FloorDungeon = 10,
    ModuleDungeon = 11,
    PvP = 12,
    Decoration = 13,
    None = 14,
}

public enum LevelActorGroupType { Inn, FloorDungeon, LargeDungeon }

/// <summary>Spots of a level that figures walk to.</summary>
public enum LevelFeatureType
{
    Door = 0,
    Sit = 1,
    Portal = 2,
    SleepL = 3,
    SleepR = 4,
    GenuineFusion = 5,
    Fusion = 6,
    FusionL = 7,
    FusionR = 8,
    COUNT = 9,
}

/// <summary>What the template of a level says of each cell of its floor.</summary>
public enum PropColorType : byte
{
    PROP = 0,
    EMPTY = 1,

    /// <summary>Free floor on which things may lie.</summary>
    PROP_FREE = 2,

    /// <summary>Floor behind tall scenery. Bodies can walk there, but nothing drives them there.</summary>
    HIDDEN = 3,
}

public enum FloorInfoDataType
{
    AlchemyMakeCount = 0,
    AlchemyRecipe = 1,
    BuffAbilityAttack = 2,
    BuffAbilityAttackAndDefense = 3,
    BuffAbilityDefense = 4,
    CookRecipe = 5,
    FloorLevelLimit = 6,
    FloorUpgradeLimit = 7,
    FriendsAddLimit = 8,
    MaxSubQuestCount = 9,
    SubQuestRewardGoldPercentage = 10,
    TrainingGainExp = 11,
    TrainingHeroCount = 12,
    BlacksmithConvertTime = 13,
    BlacksmithWorkbenchCount = 14,
    CookMakeCount = 15,
    None = 16,
}
