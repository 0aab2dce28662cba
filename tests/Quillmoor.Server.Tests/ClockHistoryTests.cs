using System.Globalization;
using Orvane.Base.Common.Constant;
using Quillmoor.Server.Services;

namespace Quillmoor.Server.Tests;

/// <summary>Somebody comes every day while the machine's clock goes wrong and is put right, and for weeks after that.</summary>
public sealed class ClockHistoryTests : RealmTest
{
    private static readonly TimeSpan visit = TimeSpan.FromMinutes(20);

    private readonly Dictionary<long, DateTimeOffset> gifts = [];
    private TimeSpan furthest;

    /// <summary>What happens between two visits.</summary>
    public enum Night { Off, Asleep, On }

    /// <summary>By how many days the machine's date is ahead at each visit, and what it is set to during that visit.</summary>
    [Theory]
    [InlineData("365")]
    [InlineData("-60 -60 -100 -100")]
    [InlineData("365 0 -60")]
    [InlineData("365 0 -60 -60 -100 0 -60")]
    [InlineData("365 0 365 0 -60")]
    [InlineData("-4000>0 -4001>0 -4002>0 -4003>0 -4004>0 -4005>0 -4006>0")]
    [InlineData("365 0 -4000>0 -4001>0 -4002>0 -4003>0 -4004>0 -4005>0 -4006>0")]
    [InlineData("365 0 -4000 -4001 -4002 -4003 -4004 -4005 -4006 -4007 -4008 -4009")]
    [InlineData("365>0 0 -60>0 -60>0 0>365 0 0>-60 -60>0")]
    public async Task The_server_is_never_further_ahead_than_the_clock_has_been_and_gifts_wait_as_long_as_promised(string history)
    {
        string[] visits = history.Split(' ');
        foreach (Night night in Enum.GetValues<Night>())
        {
            gifts.Clear();
            furthest = default;
            foreach (string shown in visits) await Come(night, shown);
            int[] absences = [.. Enumerable.Repeat(1, 7), 21, .. Enumerable.Repeat(1, 2 * visits.Length)];
            foreach (int days in absences)
            {
                clock.Now += TimeSpan.FromDays(days - 1);
                await Come(night, "0");
                Assert.InRange(Read(_ => Realm.Clock.Now) - new UTCDateTime(clock.Now.UtcDateTime), TimeSpan.Zero, furthest);
                HashSet<long> waiting = Read(player => Realm.Mail.Waiting(player).Select(letter => letter.View.ID).ToHashSet());
                foreach ((long gift, DateTimeOffset sent) in gifts)
                {
                    // Who comes once a day can't say when on a wrong day it was.
                    double age = (clock.Now - sent).TotalDays;
                    if (waiting.Contains(gift)) Assert.InRange(age, 0, Mail.DaysKept + visits.Length);
                    else Assert.InRange(age, Mail.DaysKept, double.MaxValue);
                }
            }
        }
    }

    private async Task Come(Night night, string shown)
    {
        TimeSpan[] errors = [.. shown.Split('>').Select(days => TimeSpan.FromDays(int.Parse(days, CultureInfo.InvariantCulture)))];
        TimeSpan away = TimeSpan.FromDays(1) - visit * errors.Length;
        if (night == Night.Asleep) clock.Sleep(away);
        else clock.Now += away;
        clock.Error = errors[0];
        if (night == Night.Off) await Restart();
        foreach (TimeSpan error in errors)
        {
            clock.Error = error;
            if (error > furthest) furthest = error;
            Letter gift = Read(player => Realm.Mail.Send(player, SharedConstants.MailType_AttendRewardGem, Goods.Of(CostType.Gem, 1)));
            gifts.Add(gift.View.ID, clock.Now);
            clock.Now += visit;
            Read(player => Realm.Mail.Waiting(player).Count);
        }
    }
}
