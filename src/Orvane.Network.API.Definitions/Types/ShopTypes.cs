namespace Orvane.Network.API.Definitions.Types;

public enum CostType
{
    Gold, Gem, Mileage, Coupon, FreePurchase, Cash, Stamina, Equipment, Hero, Consumable, FriendshipPoint, Rune, InfiniteCoin, PaidGem,
    DungeonTicket, Medal, None
}

public enum MoneyTypes { Invalid, Gem, Gold, Mileage, Stamina, FriendshipPoint, InfiniteCoin, PaidGem }
public enum RewardType { Equipment, Gem, Gold, Hero, HonorPoint, Stamina }
public enum StaminaRefillType { FullGem, FullFriendshipPoint, HalfGem }

public enum HonorGachaType
{
    HonorGacha_All, HonorGacha_Grade1, HonorGacha_Grade2, HonorGacha_Grade3, HonorGacha_Grade4, HonorGacha_Grade5
}

public enum InfiniteGachaType { GoldMimicBox, SilverMimicBox, WoodMimicBox }
public enum LuckyShopShopType { Invalid, EquipShop, PackageShop }
public enum LuckyShopPackageType { Invalid, Nickname, Item, GoldGacha, ArenaTicket, HonorArenaTicket }
public enum PeddlerSellingPriceType { Normal, Expensive, Overcharging }
public enum CouponType { Invalid, Global, Unique }
