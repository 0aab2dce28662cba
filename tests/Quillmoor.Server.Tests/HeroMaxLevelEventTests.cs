/*
 * Moves a test clock around a four-week event and checks two account counters next to the gem
 * mails they lead to. RaiseNewHero supplies the progress, and Gifts logs in before it reads the
 * mailbox.
 */
using static Orvane.Base.Common.Constant.SharedConstants;

namespace Quillmoor.Server.Tests;

public sealed class HeroMaxLevelEventTests : RealmTest
{
    private static readonly DateTimeOffset Monday = new(2026, 3, 23, 0, 0, 0, TimeSpan.Zero);

    [Fact]
    public async Task Each_gift_comes_once_and_the_next_event_begins_anew()
    {
        // One second before the start, a raised hero leaves both counters at 0.
        clock.Now = Monday.AddSeconds(-1);
        RaiseNewHero();
        Assert.Equal((0, 0), Standing);
        clock.Now = Monday;
        RaiseNewHero();
        Assert.Equal(["20"], await Gifts());
        // Four more make five raises within the event, which adds the 40 to the 20 paid for the
        // first.
        for (int i = 0; i < 4; i++) RaiseNewHero();
        Assert.Equal(["20", "40"], await Gifts());

        // By the fourth day the event is over, so this raise counts for nothing and the standing
        // reads 0.
        clock.Now = Monday.AddDays(3);
        RaiseNewHero();
        Assert.Equal((0, 0), Standing);
        clock.Now = Monday.AddDays(28);
        RaiseNewHero();
        Assert.Equal((1, 1), Standing);
        Assert.Equal(["20", "40", "20"], await Gifts());
    }

    private (int, int) Standing => Read(player => (player.Account.HeroMaxLevelCount, player.Account.HeroMaxLevelCountLastReward));

    private void RaiseNewHero() => Do(player =>
        Realm.Roster.AddExperience(player, Realm.Roster.Hire(player, Realm.Tables.Heroes.FindByName("Bodo_01")), int.MaxValue));

    private async Task<List<string>> Gifts()
    {
        await client.Login();
        return (await MailOf(client, MailType_HeroMaxLevelEventRewardGem)).ConvertAll(mail => mail.Parameters[MailType_IssueMoneyParam_Count]);
    }
}
