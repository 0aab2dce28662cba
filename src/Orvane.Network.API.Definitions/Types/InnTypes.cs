namespace Orvane.Network.API.Definitions.Types;

public enum LevelType
{
    Lobby, Pub, Bedroom, DungeonGate, Blacksmith, InnOwnerRoom, Shop, Restaurant, TrainingRoom, GameRoom, FloorDungeon, ModuleDungeon, PvP,
    Decoration, None
}

public enum LevelActorGroupType { Inn, FloorDungeon, LargeDungeon }

/// <summary>Spots of a level that figures walk to.</summary>
public enum LevelFeatureType { Door, Sit, Portal, SleepL, SleepR, GenuineFusion, Fusion, FusionL, FusionR, COUNT }

public enum FloorInfoDataType
{
    AlchemyMakeCount, AlchemyRecipe, BuffAbilityAttack, BuffAbilityAttackAndDefense, BuffAbilityDefense, CookRecipe, FloorLevelLimit,
    FloorUpgradeLimit, FriendsAddLimit, MaxSubQuestCount, SubQuestRewardGoldPercentage, TrainingGainExp, TrainingHeroCount,
    BlacksmithConvertTime, BlacksmithWorkbenchCount, CookMakeCount, None
}

public enum FloorEnhanceType
{
    None, CurrentLevel, RequestLevel, ActingpowerDecreaseTimePassive, AdditionGold, AdditionExp, VisitSeller, RecipeLevel, Reinforce,
    GoldGainBonus, RecoverActingpower, ShopReduceTime, ShopMakingValue, MaximumWaypoint, RequestCountLimit
}

public enum FloorBonusType
{
    PeddlerBuyPrice, ExploreItemEvent, MercenaryBrokerReward, ItemModificationMaxOption, HeroEvolutionPassiveSkillGainValue
}

public enum LevelEffectSoundType { NONE_YET, COUNT }
public enum PropEffectSoundType { FIRST_APPEAR_01, COUNT }
