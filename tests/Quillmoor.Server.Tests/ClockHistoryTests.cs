using System.Globalization;

namespace Quillmoor.Server.Tests;

/// <summary>Somebody comes for days while the machine's clock goes wrong and is put right, and for weeks after that.</summary>
public sealed class ClockHistoryTests
{
    /// <summary>What happens between two visits.</summary>
    public enum Night { Off, Asleep, On }

    /// <summary>By how many days the machine's date is ahead at each visit, and what it is set to during that visit.</summary>
    [Theory]
    [InlineData("365")]
    [InlineData("-60 -60 -100 -100")]
    [InlineData("-60 0 0 40")]
    [InlineData("365 0 -60")]
    [InlineData("365 0 -60 -60 -100 0 -60")]
    [InlineData("365 0 365 0 -60")]
    [InlineData("-4000>0 -4001>0 -4002>0 -4003>0 -4004>0 -4005>0 -4006>0")]
    [InlineData("365 0 -4000>0 -4001>0 -4002>0 -4003>0 -4004>0 -4005>0 -4006>0")]
    [InlineData("365 0 -4000 -4001 -4002 -4003 -4004 -4005 -4006 -4007 -4008 -4009")]
    [InlineData("365>0 0 -60>0 -60>0 0>365 0 0>-60 -60>0")]
    public void The_server_is_never_further_ahead_than_the_clock_has_been_and_gifts_wait_as_long_as_promised(string history)
    {
        int[][] visits = [.. history.Split(' ').Select(
            shown => shown.Split('>').Select(days => int.Parse(days, CultureInfo.InvariantCulture)).ToArray())];
        foreach (Night night in Enum.GetValues<Night>())
        {
            Inn inn = new();
            foreach (int[] errors in visits) inn.Visit(night, days: 1, errors);
            inn.VisitForWeeks(night, doubt: 0);
        }
    }

    /// <summary>
    /// Any dates, in any order. A wrong one that comes again earns nothing more than the night that may have passed. They are
    /// further apart than an absence is long, since nothing else tells them from one.
    /// </summary>
    [Fact]
    public void No_history_takes_gifts_away_or_earns_the_same_time_twice()
    {
        int[] errors = [0, 0, 0, 40, 100, 365, -60, -400, -4000];
        for (int seed = 0; seed < 3000; seed++)
        {
            Random random = new(seed);
            Inn inn = new();
            int visits = random.Next(1, 12);
            for (int visit = 0; visit < visits; visit++)
                inn.Visit(AnyNight(), random.Next(4) > 0 ? 1 : random.Next(1, 12), random.GetItems(errors, random.Next(1, 3)));
            inn.VisitForWeeks(AnyNight(), doubt: 1);

            Night AnyNight() => (Night)random.Next(3);
        }
    }

    private sealed class Inn
    {
        private static readonly TimeSpan Stay = TimeSpan.FromMinutes(20);

        private readonly TestClock machine = new();
        private readonly ClockReading saved = new();
        private readonly List<(Letter Letter, DateTimeOffset Sent)> gifts = [];
        private readonly List<string> history = [];
        private readonly DateTimeOffset founded;
        private ServerClock clock;
        private TimeSpan furthest;
        private int dates;

        public Inn()
        {
            founded = machine.Now;
            clock = new ServerClock(machine, saved);
            Look();
        }

        /// <param name="errors">By how many days the machine's date is ahead, one after the other.</param>
        public void Visit(Night night, int days, params int[] errors)
        {
            history.Add($"{night} {days}: {string.Join('>', errors)}");
            TimeSpan away = TimeSpan.FromDays(days) - Stay * errors.Length;
            if (night == Night.Asleep) machine.Sleep(away);
            else machine.Now += away;
            machine.Error = TimeSpan.FromDays(errors[0]);
            if (night == Night.Off) clock = new ServerClock(machine, saved);
            foreach (int error in errors)
            {
                machine.Error = TimeSpan.FromDays(error);
                dates++;
                if (machine.Error > furthest) furthest = machine.Error;
                Look();
                MailInfoViewOnly gift = new() { SendTime = clock.Now, ExpireTime = clock.Now.AddDays(Mail.DaysKept) };
                gifts.Add((new Letter { View = gift, Lead = clock.Lead }, machine.Now));
                machine.Now += Stay;
                Look();
            }
        }

        /// <summary>The date is right from now on.</summary>
        /// <param name="doubt">The days that each date so far may have added to the server's time. A gift loses two of them at most.</param>
        public void VisitForWeeks(Night night, int doubt)
        {
            double wrong = (machine.Now - founded).TotalDays;
            TimeSpan most = furthest + TimeSpan.FromDays(doubt * dates);
            int[] absences = [.. Enumerable.Repeat(1, 7), 21, .. Enumerable.Repeat(1, (int)wrong + 5)];
            foreach (int days in absences)
            {
                Visit(night, days, 0);
                TimeSpan ahead = clock.Now - new UTCDateTime(machine.Now.UtcDateTime);
                Demand(ahead >= TimeSpan.Zero && ahead <= most, $"the server is ahead by {ahead}");
                foreach ((Letter letter, DateTimeOffset sent) in gifts)
                {
                    // Who comes once a day can't say when on a wrong day it was.
                    double age = (machine.Now - sent).TotalDays;
                    bool isWaiting = letter.EndBy(clock) > clock.Now;
                    Demand(isWaiting ? age <= Mail.DaysKept + wrong + 1 : age >= Mail.DaysKept - 2 * doubt,
                        $"a gift of {sent - founded} is {(isWaiting ? "still" : "no longer")} there after {age:f1} days");
                }
            }
        }

        /// <summary>One request that looks into the mail.</summary>
        private void Look()
        {
            UTCDateTime last = saved.Time;
            clock.BeginRequest();
            Demand(clock.Now >= last, $"the time went back from {last} to {clock.Now}");
            foreach ((Letter letter, _) in gifts) letter.DateRight(clock);
            clock.Save(saved);
        }

        private void Demand(bool holds, string fault) => Assert.True(holds, $"{string.Join(", ", history)}: {fault}");
    }
}
