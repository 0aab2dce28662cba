using static Orvane.Base.Common.Constant.SharedConstants;

namespace Quillmoor.Server.Families;

/// <summary>What brings a new player back: a hero after the first day, and a present on each of the next five days with a visit.</summary>
internal sealed class RetentionFamily(Realm realm) : Family(realm)
{
    private const int CampaignDays = 14;
    private const HeroGrade FirstDayGrade = HeroGrade.Grade3;

    private static readonly MailTypes Welcome = new(
        MailType_FirstInstallEventRewardGold, MailType_FirstInstallEventRewardGem, MailType_FirstInstallEventRewardMileage,
        MailType_FirstInstallEventRewardStamina, MailType_FirstInstallEventRewardHero, MailType_FirstInstallEventRewardEquip);

    public static D5RetentionInfo CampaignOf(Player player) => player.Record<D5RetentionInfo>("first-days");

    public override void Prepare(Player player)
    {
        AccountInfo account = player.Account;
        if (account.D1RetentionRewardHeroName.Length > 0) return;
        List<HeroSpec> heroes = Rewards.DrawableHeroes(FirstDayGrade, FirstDayGrade, isHonor: false);
        account.D1RetentionRewardHeroName = heroes[(int)(player.UserId % heroes.Count)].UniqueName;
        account.D1RetentionRewardEventBeginTime = Clock.Now;
        account.D1RetentionRewardPossible = true;
    }

    /// <summary>A second request, as after a double tap, has no effect.</summary>
    [Operation("/d1retentionreward/getreward")]
    public void GetReward(Player player)
    {
        AccountInfo account = player.Account;
        if (!account.D1RetentionRewardPossible) return;
        Require.That(Clock.Now + ServerClock.Tolerance >= CommonCalculator.D1RetentionRewardTime(account.D1RetentionRewardEventBeginTime),
            ServerFailureType.D1RetentionReward_TimeNotReached);
        account.D1RetentionRewardPossible = false;
        Mail.Send(player, MailType_D1RetentionReward, new() { Heroes = [account.D1RetentionRewardHeroName] });
    }

    /// <summary>
    /// The campaign begins with the first question after the day of arrival, on which the player is greeted by enough else. After its end there is
    /// none.
    /// </summary>
    [Operation("/d5retntionreward/getinfo")]
    public D5RetentionInfo? GetInfo(Player player)
    {
        D5RetentionInfo campaign = CampaignOf(player);
        if (campaign.NextReceivedIndex == 0)
        {
            if (Clock.IsToday(player.Account.AccountCreateTime)) return null;
            campaign.NextReceivedIndex = 1;
            campaign.EndTime = Clock.NextMidnight + TimeSpan.FromDays(CampaignDays);
        }

        if (campaign.EndTime <= Clock.Now) return null;
        campaign.ShowPopup = Tables.D5Retention.GetSpecByDay(campaign.NextReceivedIndex) is not null
            && !Clock.IsToday(campaign.LastReceivedTime);
        return campaign;
    }

    [Operation("/d5retntionreward/trysendrewardmail")]
    public void TrySendRewardMail(Player player)
    {
        if (GetInfo(player) is not { ShowPopup: true } campaign) return;
        D5RetentionSpec day = Tables.D5Retention.GetSpecByDay(campaign.NextReceivedIndex++)!;
        campaign.LastReceivedTime = Clock.Now;
        Mail.Send(player, Welcome.For(day.RewardType), day.RewardType == CostType.Hero
            ? new() { Heroes = [Rewards.DrawHero(day.MinGrade, day.MaxGrade, isHonor: false)] }
            : Goods.Of(day.RewardType, day.RewardCount));
    }
}
