/// <summary>
/// Names what the cash shop deals in: its sections, products, bonuses, packages, the contents of
/// packages and the intervals of packages. Where a number is written out, keep it when members are
/// added or moved.
/// </summary>
public enum CashShopType { GachaShop, GemShop, GoldShop, DailyShop, PackageShop, CollborationShop }

public enum CashShopProductType
{
    Gem = 0,
    Gold = 1,
    HeroGacha = 2,
    EquipGacha = 3,
    Package = 4,
    CollaboPaidHeroGacha = 5,
    CollaboHeroGacha = 6,
    CollaboPaidEquipGacha = 7,
    CollaboEquipGacha = 8,
}

/// <summary>
/// None is 6 and not 0, so a field that was never set reads as HeroBonusGacha; set None explicitly
/// where there is no bonus.
/// </summary>
public enum CashShopBonusType
{
    HeroBonusGacha = 0,
    EquipBonusGacha = 1,
    CollaboHeroBonusGacha = 2,
    CollaboPaidHeroBonusGacha = 3,
    CollaboEquipBonusGacha = 4,
    CollaboPaidEquipBonusGacha = 5,
    None = 6,
}

/// <summary>
/// Has no member for "no package": an unset field reads as MonthlyPackage.
/// </summary>
public enum CashShopPackageType
{
    MonthlyPackage = 0,
    TranscendPackage = 1,
    GrowthPackage = 2,
    CatalystPackage = 3,
    TicketPackage = 4,
    GrowthPackage1_JPN = 5,
    GrowthPackage2_JPN = 6,
    StarterPackage_NA = 7,
    MonthlyPackage_NA = 8,
    WeeklyPackage_NA = 9,
    DungeonMasterPackage_NA = 10,
    MonthlyStaminaPackage_ZEV = 11,
}

public enum CashShopPackageProductType
{
    Invalid = 0,
    Gem = 1,
    Gold = 2,
    Equipment = 3,
    Hero = 4,
    HonorHero = 5,
    DealerStone = 6,
    TankerStone = 7,
    SupporterStone = 8,
    ArcherStone = 9,
    MagicianStone = 10,
    Weapon = 11,
    Armor = 12,
    Accessory = 13,
    Catalyst = 14,
    Stamina = 15,
    ClearTicket = 16,
    Rune = 17,
    FreeGem = 18,
    FreeGold = 19,
    TranscendStone = 20,
}

/// <summary>
/// Numbered by position, None 0 to Limited 5, so a member put in the middle would shift those after
/// it.
/// </summary>
public enum CashShopPackageIntervalType { None, Day, Week, Month, Year, Limited }
