namespace Orvane.Base.Common.Spec;

/// <summary>A row of CouponSpec_Data, which only the server reads.</summary>
public sealed class CouponSpec
{
    public int UniqueIndex;
    public string Code = "";

    /// <summary>A global coupon serves every player once, a unique one only the first.</summary>
    public CouponType CouponType;

    /// <summary>It expires when the account is so many days old; 0 for never.</summary>
    public int AccountDays;
}

/// <summary>A row of CouponSpec_Reward.</summary>
public sealed class CouponRewardSpec
{
    public int CouponIndex;
    public CostType RewardType;
    public int RewardAmount;

    /// <summary>Of a hero or of equipment.</summary>
    public Rarity RewardRarity;
}
