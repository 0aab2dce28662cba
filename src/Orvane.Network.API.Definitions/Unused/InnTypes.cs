/*
 * Names floor enhancements, floor bonuses and sound effects.
 */
namespace Orvane.Network.API.Definitions.Types;

public enum FloorEnhanceType
{
    None = 0,
    CurrentLevel = 1,
    RequestLevel = 2,
    ActingpowerDecreaseTimePassive = 3,
    AdditionGold = 4,
    AdditionExp = 5,
    VisitSeller = 6,
    RecipeLevel = 7,
    Reinforce = 8,
    GoldGainBonus = 9,
    RecoverActingpower = 10,
    ShopReduceTime = 11,
    ShopMakingValue = 12,
    MaximumWaypoint = 13,
    RequestCountLimit = 14,
}

/// <summary>
/// Zero is a real bonus, PeddlerBuyPrice, whereas FloorEnhanceType keeps 0 for None.
/// </summary>
public enum FloorBonusType
{
    PeddlerBuyPrice = 0,
    ExploreItemEvent = 1,
    MercenaryBrokerReward = 2,
    ItemModificationMaxOption = 3,
    HeroEvolutionPassiveSkillGainValue = 4,
}

/// <summary>
/// COUNT is 1, the number of sounds before it; new sounds belong ahead of it.
/// </summary>
public enum LevelEffectSoundType { NONE_YET, COUNT }

public enum PropEffectSoundType { FIRST_APPEAR_01, COUNT }
