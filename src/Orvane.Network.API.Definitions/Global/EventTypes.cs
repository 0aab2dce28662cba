/// <summary>
/// Names the kinds of limited events, the collaborations and the conditions of event rewards, with
/// 0 standing for none or invalid in each.
/// </summary>
public enum LimitedEventType
{
    Invalid = 0,
    HeroMaxLevel = 1,
    GrowthPackage = 2,
    NewHeroGacha = 3,
    ItemCollect = 4,
    FirstInstall = 5,
    PaidGemShopOpen = 6,
    AttendCheck = 7,
    ExpBoost = 8,
    GuerrillaGoldBoost = 9,
    StepUpGacha = 10,
    CashDiscount = 11,
    GachaDiscount = 12,
    GemBonus = 13,
    MaintenanceReward = 14,
    Invite = 15,
    ShortComeback = 16,
    Reclassify = 17,
    HeroGachaUP = 18,
    EquipGachaUp = 19,
    CollaborationDungeon = 20,
    GuerrillaDungeon = 21,
    Summer = 22,
    D1RetentionReward = 23,
    D5RetentionReward = 24,
    Halloween = 25,
}

/// <summary>
/// Numbered by position, from None 0 to Halloween 4; a new collaboration belongs at the end, or the
/// later ones change their numbers.
/// </summary>
public enum CollaborationType { None, Gorvath, Lindelle, Summer, Halloween }
public enum EventRewardConditionType { Invalid, InnLevel, ClearedScenarioDungeonIndex, PackagePurchased }
