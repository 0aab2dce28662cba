/*
 * Counts heroes that the event's rules accept and mails the prizes whose thresholds the count has
 * just reached; in a new event CatchUp has to come before Count, or its reset wipes what was just
 * counted.
 */
using static Orvane.Base.Common.Constant.SharedConstants;

namespace Quillmoor.Server.Services;

/// <summary>While it runs, heroes who reach their highest level are counted, and the count earns gifts. Each time it begins anew.</summary>
internal sealed class HeroMaxLevelEvent(Realm realm) : RealmPart(realm)
{
    private static readonly MailTypes Gifts = new(
        MailType_HeroMaxLevelEventRewardGold, MailType_HeroMaxLevelEventRewardGem, MailType_HeroMaxLevelEventRewardMileage,
        MailType_HeroMaxLevelEventRewardStamina, MailType_HeroMaxLevelEventRewardHero, MailType_HeroMaxLevelEventRewardEquip);

    public void CatchUp(Player player)
    {
        if (Tables.Calendar.Next(LimitedEventType.HeroMaxLevel, Clock.Now) is { } next && player.Record<EventVisit>("maxlevel").Turns(next))
            BeginAnew(player);
    }

    /// <summary>
    /// Both go back together: a mark left at 5 would hold back the new event's prizes up to 5.
    /// </summary>
    public static void BeginAnew(Player player) => player.Account.HeroMaxLevelCount = player.Account.HeroMaxLevelCountLastReward = 0;

    public void Count(Player player, HeroSpec hero)
    {
        if (!MaxLevelRules.CountsForEvent(Tables.Calendar.EventsAt(Clock.Now), hero, Clock.Now)) return;
        AccountInfo account = player.Account;
        account.HeroMaxLevelCount++;
        foreach (EventRewardSpec reward in Tables.EventRewards.GetEventRewardList(LimitedEventType.HeroMaxLevel))
        {
            // With 4 as the mark and 5 counted, a prize for 5 goes out, but none for 4 or 6.
            if (reward.ConditionCount > account.HeroMaxLevelCountLastReward && reward.ConditionCount <= account.HeroMaxLevelCount)
                Rewards.MailPrize(player, reward, Gifts);
        }

        // Moves only after the loop, so that several prizes for the same count all go out.
        account.HeroMaxLevelCountLastReward = account.HeroMaxLevelCount;
    }
}
