/*
 * Tests TimeManager, which turns the device's clock into the server's time, and
 * RealTimeEventManager, which fires callbacks by that time. The constructor resets the loop, puts
 * a test clock in place of the device's and tells the server's time through Hear, all before a
 * test registers a timer. Callbacks write their names into one list, and After moves the clock,
 * steps the loop and returns what was called. Registered timers stay silent until ProcessEvents
 * has been called.
 */
using Kestrom.Engine.Tests;

namespace Quillmoor.Tests.FoundationTests;

/// <summary>The server's time on this machine, and the timers that go by it.</summary>
public sealed class ClockTests : IDisposable
{
    private readonly TestClock clock = new() { Now = new(2026, 5, 1, 23, 0, 0, TimeSpan.Zero) };
    private readonly List<string> calls = [];
    private readonly RealTimeEventManager timers;

    public ClockTests()
    {
        Loop.Reset();
        TimeManager.Device = clock;
        timers = new SceneObject("Timers").Add<RealTimeEventManager>();
        Hear(clock.Now);
    }

    public void Dispose()
    {
        // The device clock and the server difference are static, so they are put back for the
        // tests that follow.
        Loop.Reset();
        TimeManager.Device = TimeProvider.System;
        Hear(DateTimeOffset.UtcNow);
    }

    [Theory]
    [InlineData("Asia/Tokyo", "2026-05-01T23:00:00Z", "05-02 08:00", "05-02 09:00", DayOfWeek.Friday)]
    [InlineData("America/Bogota", "2026-05-02T01:00:00Z", "05-01 20:00", "05-02 19:00", DayOfWeek.Saturday)]
    [InlineData("UTC", "2026-05-01T23:00:00Z", "05-01 23:00", "05-02 00:00", DayOfWeek.Friday)]
    [InlineData("Europe/Berlin", "2026-10-25T00:30:00Z", "10-25 02:30", "10-26 01:00", DayOfWeek.Sunday)]
    [InlineData("UTC", "2026-05-02T08:00:00+09:00", "05-01 23:00", "05-02 15:00", DayOfWeek.Saturday)]
    [InlineData("America/Havana", "2026-03-08T00:30:00-05:00", "03-08 01:30", "03-09 01:00", DayOfWeek.Sunday)]
    public void TheTimeIsTheServersAndSoAreTheDays(string zone, string server, string now, string midnight, DayOfWeek today)
    {
        using DeviceSettings device = new(zone, "de-DE");
        // The device is ten minutes ahead of the server, yet the expected time is the server's,
        // shown in the device's zone. Days follow the offset in the server's text: 08:00+09:00 on
        // May 2 is 23:00 UTC on May 1, and the next midnight there is 15:00 UTC on May 2.
        clock.Now = DateTimeOffset.Parse(server).AddMinutes(10);
        TimeManager.SetServerTimeDifference(server);
        UTCDateTime next = TimeManager.GetMidnightOfToday();
        Assert.Equal((now, midnight, today), (TimeManager.Now.ToString("MM-dd HH:mm"), next.ToString("MM-dd HH:mm"), TimeManager.Today()));
        // The midnight of today is the one that ends the day, while GetMidnightOfDate gives the
        // one that begins it.
        Assert.Equal(TimeSpan.FromDays(1), next - TimeManager.GetMidnightOfDate(TimeManager.Now));
        Assert.True(TimeManager.IsTheSameDate(TimeManager.Now, next.AddSeconds(-1)));
        Assert.False(TimeManager.IsTheSameDate(TimeManager.Now, next));
    }

    [Theory]
    [InlineData("Europe/Berlin", "2026-10-24T22:00:00Z")]
    [InlineData("Europe/Berlin", "2026-03-28T22:00:00Z")]
    [InlineData("Europe/Dublin", "2026-10-24T22:00:00Z")]
    [InlineData("Asia/Tokyo", "2026-10-24T22:00:00Z")]
    [InlineData("America/Bogota", "2026-10-24T22:00:00Z")]
    public void TimersCountRealHoursAlsoWhenTheClocksChange(string zone, string start)
    {
        using DeviceSettings device = new(zone);
        clock.Now = DateTimeOffset.Parse(start);
        Hear(clock.Now);
        timers.RegisterInstantEvent(TimeManager.Now.AddHours(8), () => calls.Add("job"));
        timers.RegisterPermanentEvent(TimeManager.Now.AddHours(1), TimeSpan.FromHours(1), () => calls.Add("hour"));
        timers.ProcessEvents();
        for (int hour = 1; hour <= 8; hour++)
        {
            // A second before each hour nothing may come. In the European zones the clocks change
            // within these eight hours, so a timer that went by local time would be an hour off.
            Assert.Equal("", After(3599));
            Assert.Equal(hour < 8 ? "hour" : "job hour", After(1));
        }
    }

    [Fact]
    public void TimersWaitForTheStartThenComeInOrderWhateverGameTimeAndOthersDo()
    {
        GameTime.Scale = 0;
        timers.RegisterInstantEvent(TimeManager.Now.AddDays(60), () => calls.Add("far"));
        timers.RegisterInstantEvent(TimeManager.Now.AddSeconds(9), () => calls.Add("second"));
        timers.RegisterInstantEvent(TimeManager.Now.AddSeconds(8), () => calls.Add("first"));
        // This one throws whenever it is due, and the others must come all the same.
        timers.RegisterPermanentEvent(TimeManager.Now, TimeSpan.FromSeconds(1), () => throw new InvalidOperationException());
        timers.RegisterInstantEvent(TimeManager.Now.AddDays(-1), () => calls.Add("past"));
        Assert.Equal("", After(1));
        timers.ProcessEvents();
        // The calls run from left to right, each moving the clock further. The timer for second 8
        // comes before that for second 9, though it was registered later.
        Assert.Equal(("past", "first second", "far"), (After(0), After(60), After(60 * 86400)));
    }

    [Fact]
    public void ACalendarIsFollowedMomentByMomentAndWhatWasMissedCountsOnce()
    {
        const int day = 24 * 3600;
        timers.ProcessEvents();
        timers.FollowCalendar(_ => TimeManager.GetMidnightOfToday(), TimeManager.Now, () => calls.Add("midnight"));
        // From 23:00 the clock goes to 23:59:59, then to 00:00:01, and then to 23:59:51 of the
        // same day, so only the middle step passes midnight.
        Assert.Equal(("", "midnight", ""), (After(3599), After(2), After(day - 10)));
        Assert.Equal("midnight", After(20));

        // Asleep for two days and a half, the next midnight is still on time.
        Assert.Equal(("midnight", "", "midnight"), (After(2.5 * day), After(day / 2 - 60), After(60)));
    }

    /// <summary>
    /// In hours: how far the date was behind when the server told the time, how long the machine sleeps, and how the date is set then.
    /// </summary>
    [Theory]
    [InlineData(0, 8, 0, 8)]
    [InlineData(-5, 8, 0, 8)]
    [InlineData(0, 8, -20, 0)]
    [InlineData(100, 0, 100, 0)]
    [InlineData(100, 8, 100, 8)]
    [InlineData(100, 0, 99, 0)]
    public void AfterASleepItIsAsLateAsTheServerWillSay(int behind, int slept, int set, int passed)
    {
        clock.Error = -TimeSpan.FromHours(behind);
        Hear(clock.Now);
        UTCDateTime before = TimeManager.Now;
        clock.Sleep(TimeSpan.FromHours(slept));
        clock.Error += TimeSpan.FromHours(set);
        // In the third row the machine sleeps 8 hours and its date is put back 20, and the
        // expected time stands still instead of running backwards. The minute after that counts as
        // usual in each row.
        Assert.Equal(TimeSpan.FromHours(passed), TimeManager.Now - before);
        clock.Advance(60);
        Assert.Equal(TimeSpan.FromHours(passed) + TimeSpan.FromMinutes(1), TimeManager.Now - before);
    }

    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "tick")]
    public void ATimerThatIsTakenBackNeverComesToLifeAgain(bool removeAlreadyFired, string last)
    {
        timers.ProcessEvents();
        long index = timers.RegisterPermanentEvent(TimeManager.Now, TimeSpan.FromSeconds(1), () => calls.Add("tick"));
        // A hundred intervals pass in one go, but the timer ticks once.
        Assert.Equal(("tick", "tick"), (After(0), After(100)));
        // The clock moves without a loop step, so a tick is due but not yet delivered when the
        // timer is taken back. The flag decides whether that last tick is dropped.
        clock.Advance(1);
        timers.DeregisterEvent(index, removeAlreadyFired);
        Assert.Equal((last, ""), (After(0), After(5)));
    }

    private static void Hear(DateTimeOffset time) => TimeManager.SetServerTimeDifference(time.ToString("O"));

    private string After(double seconds)
    {
        calls.Clear();
        clock.Advance(seconds);
        // Several steps give work that is spread over frames time to finish.
        for (int i = 0; i < 8; i++) Loop.Step();
        return string.Join(' ', calls);
    }
}
