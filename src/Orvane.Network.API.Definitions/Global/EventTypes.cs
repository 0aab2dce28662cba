public enum LimitedEventType
{
    Invalid, HeroMaxLevel, GrowthPackage, NewHeroGacha, ItemCollect, FirstInstall, PaidGemShopOpen, AttendCheck, ExpBoost,
    GuerrillaGoldBoost, StepUpGacha, CashDiscount, GachaDiscount, GemBonus, MaintenanceReward, Invite, ShortComeback, Reclassify,
    HeroGachaUP, EquipGachaUp, CollaborationDungeon, GuerrillaDungeon, Summer, D1RetentionReward, D5RetentionReward, Halloween
}

public enum CollaborationType { None, Gorvath, Lindelle, Summer, Halloween }
public enum EventRewardConditionType { Invalid, InnLevel, ClearedScenarioDungeonIndex, PackagePurchased }
public enum AttendType { Normal, Event, Comeback }
public enum RewardMailType { Maintenance, Comeback }
