/*
 * Checks the gifts for showing up: the attendance calendars, the present after the first day, and
 * the campaign that gives one a day. Each test moves the clock between visits and asks more than
 * once in the same period, because a repeated request must not bring a second gift. Visit asks for
 * the attendance mail and then returns the calendar's state, while Letters reads the waiting mail
 * from the realm.
 */
namespace Quillmoor.Server.Tests;

public sealed class AttendanceTests : RealmTest
{
    private const string Present = "/d1retentionreward/getreward", DaysPresent = "/d5retntionreward/trysendrewardmail";

    [Fact]
    public async Task Every_day_of_all_three_calendars_brings_one_gift_that_can_be_claimed()
    {
        await Visit();
        // The long absence also starts the comeback calendar, which is counted below.
        clock.Now += TimeSpan.FromDays(31); // By then the first visit's gift has run out.
        List<string> types = [];
        for (int day = 0; day < 2 * 28; day++, clock.Now += TimeSpan.FromDays(1))
        {
            // The second visit of the day must add no mail to what the first one brought.
            await Visit();
            await Visit();
            MailInfoViewOnly[] mails = await client.Call<MailInfoViewOnly[]>("/mailbox/getall");
            types.AddRange(mails.Select(mail => mail.MailType));
            // One result for each letter means that all of them could be claimed.
            Assert.Equal(mails.Length, (await client.Call<object[]>("/mailbox/runaction", mails.Select(mail => mail.ID).ToArray())).Length);
        }

        // In 56 days the daily calendar runs twice through 28 gifts and the event's twice through
        // 15, while the comeback's 15 come only once.
        Assert.Equal((2 * 28, 2 * 15, 15), (Count("MailType_Attend"), Count("MailType_EventAttend"), Count("MailType_Comeback")));
        Assert.False((await Visit()).Comeback_AttendRewardEnabled);

        int Count(string start) => types.Count(type => type.StartsWith(start, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(30, false)]
    [InlineData(31, true)]
    public async Task Thirty_whole_days_away_begin_a_comeback(int daysLater, bool isComeback)
    {
        await Visit();
        clock.Now += TimeSpan.FromDays(daysLater);
        AttendInfo back = await Visit();
        // The index is 2 in both cases, so an absence does not skip any gifts.
        Assert.Equal((2, isComeback), (back.LastReceivedIndex, back.Comeback_AttendRewardEnabled));
    }

    [Fact]
    public async Task The_first_days_present_comes_once_and_not_before_its_time()
    {
        clock.Now += TimeSpan.FromHours(23.9);
        Assert.Equal(ServerFailureType.D1RetentionReward_TimeNotReached, await client.Fail(Present));
        // This completes the 24 hours; six minutes earlier the present was refused.
        clock.Now += TimeSpan.FromHours(.1);
        await client.Call<object>(Present);
        // The restart between the two requests shows that the claim itself was saved.
        await Restart();
        await client.Call<object>(Present);
        Assert.Equal([Read(player => player.Account.D1RetentionRewardHeroName)], Assert.Single(Letters()).Goods.Heroes);
    }

    /// <summary>
    /// Six daily visits bring five presents, which is all there are. With five days between visits
    /// only the first three bring one, as the campaign is over by day 15.
    /// </summary>
    [Theory]
    [InlineData(1, 5)]
    [InlineData(5, 3)]
    public async Task The_campaign_gives_one_present_a_day_until_all_are_given_or_it_is_over(int daysBetweenVisits, int presents)
    {
        for (int visit = 0; visit < 6; visit++)
        {
            if (visit > 0) clock.Now += TimeSpan.FromDays(daysBetweenVisits);
            await client.Call<object>(DaysPresent);
            await client.Call<object>(DaysPresent);
        }

        Assert.Equal(presents, Letters().Count);
    }

    private List<Letter> Letters() => Read(Realm.Mail.Waiting);

    private async Task<AttendInfo> Visit()
    {
        await client.Call<object>("/attendcheck/trysendrewardmail");
        return await client.Call<AttendInfo>("/attendcheck/updateandget");
    }
}
