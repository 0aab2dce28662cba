/*
 * Names currencies, rewards, gacha kinds and shop packages.
 */
namespace Orvane.Network.API.Definitions.Types;

/// <summary>
/// Not castable to MoneyTypes: Gold is 0 here, which is Invalid there, and Mileage is 2 here, which
/// is Gold there.
/// </summary>
public enum CostType
{
    Gold = 0,
    Gem = 1,
    Mileage = 2,
    Coupon = 3,
    FreePurchase = 4,
    Cash = 5,
    Stamina = 6,
    Equipment = 7,
    Hero = 8,
    Consumable = 9,
    FriendshipPoint = 10,
    Rune = 11,
    InfiniteCoin = 12,
    PaidGem = 13,
    DungeonTicket = 14,
    Medal = 15,
    None = 16,
}

public enum MoneyTypes { Invalid, Gem, Gold, Mileage, Stamina, FriendshipPoint, InfiniteCoin, PaidGem }
/// <summary>
/// Gem and Gold share their numbers with MoneyTypes, but Hero, 3, would become Mileage.
/// </summary>
public enum RewardType { Equipment, Gem, Gold, Hero, HonorPoint, Stamina }
public enum StaminaRefillType { FullGem, FullFriendshipPoint, HalfGem }

/// <summary>
/// Grades start at 1 because 0 is All, one above HeroGrade's numbers.
/// </summary>
public enum HonorGachaType
{
    HonorGacha_All = 0,
    HonorGacha_Grade1 = 1,
    HonorGacha_Grade2 = 2,
    HonorGacha_Grade3 = 3,
    HonorGacha_Grade4 = 4,
    HonorGacha_Grade5 = 5,
}

public enum InfiniteGachaType { GoldMimicBox, SilverMimicBox, WoodMimicBox }
public enum LuckyShopShopType { Invalid, EquipShop, PackageShop }
public enum LuckyShopPackageType { Invalid, Nickname, Item, GoldGacha, ArenaTicket, HonorArenaTicket }
public enum CouponType { Invalid, Global, Unique }
