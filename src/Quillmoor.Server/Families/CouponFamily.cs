/*
 * Redeems a typed code for rewards that arrive by mail. Redeem finds the coupon, checks it against
 * the player's record and, for a unique one, against the realm's, then sends a mail for each
 * reward row.
 */
using static Orvane.Base.Common.Constant.SharedConstants;

namespace Quillmoor.Server.Families;

internal sealed class CouponFamily(Realm realm) : Family(realm)
{
    private static readonly MailTypes Types = new(
        MailType_CouponRewardGold, MailType_CouponRewardGem, MailType_CouponRewardMileage,
        MailType_CouponRewardStamina, MailType_CouponRewardHero, MailType_CouponRewardEquip);

    /// <summary>Capitals and spaces around the code don't matter.</summary>
    [Operation("/coupon/getreward_userinputcode")]
    public void Redeem(Player player, string code)
    {
        CouponSpec coupon = Require.Present(
            Tables.Coupons.Find(row => row.Code.Equals(code.Trim(), StringComparison.OrdinalIgnoreCase)), ServerFailureType.InvalidCouponCode);
        // The days count from the account's creation: with 7, the coupon fails from exactly 7 days
        // on. With 0 it doesn't expire.
        bool isExpired = coupon.AccountDays > 0 && player.Account.AccountCreateTime + TimeSpan.FromDays(coupon.AccountDays) <= Clock.Now;
        // Comes before the expiry check, so a used coupon is reported as used even when it has
        // also expired. An expired one is noted here too, but a refused request saves nothing.
        Require.That(player.Record<UsedCoupons>("coupons").Use(coupon), ServerFailureType.AlreadyReceivedCouponCode);
        Require.That(!isExpired, ServerFailureType.ExpiredCouponCode);
        // The realm's record is shared by all players, so the first to redeem a unique coupon uses
        // it up for everybody.
        if (coupon.CouponType == CouponType.Unique)
            Require.That(Realm.Record<UsedCoupons>("coupons").Use(coupon), ServerFailureType.AlreadyReceivedCouponCodeByOtherPlayer);

        foreach (CouponRewardSpec reward in Tables.CouponRewards.Where(row => row.CouponIndex == coupon.UniqueIndex))
            Mail.Send(player, Types.For(reward.RewardType), GoodsOf(reward));
    }

    /// <summary>
    /// A hero reward is one hero of exactly the given grade, whatever the amount says; the other
    /// kinds use the amount.
    /// </summary>
    private Goods GoodsOf(CouponRewardSpec reward) => reward.RewardType switch
    {
        CostType.Hero => new() { Heroes = [Rewards.DrawHero((HeroGrade)reward.RewardRarity, (HeroGrade)reward.RewardRarity, isHonor: false)] },
        CostType.Equipment => new() { Items = Rewards.DrawAnyEquipment(reward.RewardRarity, reward.RewardAmount) },
        _ => Goods.Of(reward.RewardType, reward.RewardAmount),
    };

    private sealed class UsedCoupons
    {
        public List<int> Indexes { get; set; } = [];

        /// <summary>False when it has been used before.</summary>
        public bool Use(CouponSpec coupon)
        {
            if (Indexes.Contains(coupon.UniqueIndex)) return false;
            Indexes.Add(coupon.UniqueIndex);
            return true;
        }
    }
}
