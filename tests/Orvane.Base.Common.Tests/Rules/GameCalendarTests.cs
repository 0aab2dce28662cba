/*
 * Tests that the calendar of events repeats exactly from cycle to cycle, in any tested time zone
 * and also before the epoch. The main test walks through a whole cycle, turns what each day offers
 * into one character with Offer, and compares the resulting string. A second test checks the
 * borders of a season that lies before the epoch.
 */
namespace Orvane.Base.Common.Tests.Rules;

public sealed class GameCalendarTests
{
    private readonly GameCalendar calendar = new(new FolderTableSource(ContentFolder.Tables));

    /// <summary>Europe's clocks go back in cycle 5.</summary>
    [Theory]
    [InlineData(0, "UTC")]
    [InlineData(-3, "UTC")]
    [InlineData(33, "Asia/Seoul")]
    [InlineData(5, "Europe/Berlin")]
    public void EveryCycleOffersTheSameAndANewDayNeedsNoNewQuestion(int cycle, string zone)
    {
        using DeviceSettings device = new(zone);
        // Grows by one character for each day, seven to a week, so a wrong day can be found by its
        // position.
        string days = "";
        for (int day = 0; day < TestClock.CycleDays; day++)
        {
            UTCDateTime morning = new(GameCalendar.Epoch.AddDays(cycle * TestClock.CycleDays + day)), night = morning.AddHours(24).AddSeconds(-1);
            EventInfo events = calendar.EventsAt(morning);
            // The first and the last second of a UTC day offer the same.
            Assert.Equal(Offer(events, morning), Offer(calendar.EventsAt(night), night));
            // Events fetched one second before midnight already describe the new day when asked
            // about it, so a client holding them need not fetch again at the change of day.
            Assert.Equal(Offer(events, morning), Offer(calendar.EventsAt(morning.AddSeconds(-1)), morning));
            days += Offer(events, morning);
        }

        Assert.Equal("ggG1111ggG2222ggG3333ggG4444ggG1111ggG2222ggG3333ggG4444", days);
    }

    [Fact]
    public void AWeeksSeasonLastsFromMondayToMonday()
    {
        // This time lies before the epoch, so the index must round down to -1; division that
        // truncates towards zero would give 0.
        Season season = GameCalendar.SeasonAt(new(new DateTime(2026, 1, 4, 23, 59, 59, DateTimeKind.Utc)), GameCalendar.WeekDays);
        Assert.Equal(new(-1, new(GameCalendar.Epoch.AddDays(-7)), new(GameCalendar.Epoch)), season);
    }

    /// <summary>
    /// The order of the checks matters: a day with both guerrilla events would show as G. On other
    /// days the number of the collaboration stands for the day.
    /// </summary>
    private static string Offer(EventInfo events, UTCDateTime now) =>
        CommonCalculator.IsEventActivated(events, LimitedEventType.GuerrillaGoldBoost, now) ? "G"
        : CommonCalculator.IsEventActivated(events, LimitedEventType.GuerrillaDungeon, now) ? "g"
        : $"{(int)CommonCalculator.GetCollaborationStatus(events, now)}";
}
