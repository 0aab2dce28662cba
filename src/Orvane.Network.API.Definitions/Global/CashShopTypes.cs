public enum CashShopType { GachaShop, GemShop, GoldShop, DailyShop, PackageShop, CollborationShop }

public enum CashShopProductType
{
    Gem, Gold, HeroGacha, EquipGacha, Package, CollaboPaidHeroGacha, CollaboHeroGacha, CollaboPaidEquipGacha, CollaboEquipGacha
}

public enum CashShopBonusType
{
    HeroBonusGacha, EquipBonusGacha, CollaboHeroBonusGacha, CollaboPaidHeroBonusGacha, CollaboEquipBonusGacha, CollaboPaidEquipBonusGacha,
    None
}

public enum CashShopPackageType
{
    MonthlyPackage, TranscendPackage, GrowthPackage, CatalystPackage, TicketPackage, GrowthPackage1_JPN, GrowthPackage2_JPN,
    StarterPackage_NA, MonthlyPackage_NA, WeeklyPackage_NA, DungeonMasterPackage_NA, MonthlyStaminaPackage_ZEV
}

public enum CashShopPackageProductType
{
    Invalid, Gem, Gold, Equipment, Hero, HonorHero, DealerStone, TankerStone, SupporterStone, ArcherStone, MagicianStone, Weapon, Armor,
    Accessory, Catalyst, Stamina, ClearTicket, Rune, FreeGem, FreeGold, TranscendStone
}

public enum CashShopPackageIntervalType { None, Day, Week, Month, Year, Limited }
public enum CashShopPopupType { Invalid, Starter, Weekly, Monthly, DungeonMaster }
