/*
 * Checks a time type that shows the local clock but compares by instant. Each test sets the
 * device's zone first, because parsing, construction from parts and the written offset all depend
 * on it. The dates are chosen around clock changes, where one local time can stand for two
 * instants, and at the start of the calendar, where an offset could lead out of range.
 */
using System.Globalization;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Tests.Time;

public class UTCDateTimeTests
{
    /// <summary>
    /// A text without an offset counts as UTC. The Berlin rows are an hour apart but both show
    /// 02:30, so only the offset, +02:00 or +01:00, tells them apart.
    /// </summary>
    [Theory]
    [InlineData("Asia/Seoul", "2017-05-01T00:00:00Z", "2017-05-01T09:00:00+09:00")]
    [InlineData("Asia/Seoul", "2017-05-01T00:00:00", "2017-05-01T09:00:00+09:00")]
    [InlineData("Asia/Seoul", "2017-05-01T00:00:00.25-05:00", "2017-05-01T14:00:00.25+09:00")]
    [InlineData("America/Bogota", "2017-05-01T00:00:00Z", "2017-04-30T19:00:00-05:00")]
    [InlineData("UTC", "2017-05-01T00:00:00.1234567Z", "2017-05-01T00:00:00.1234567+00:00")]
    [InlineData("Europe/Berlin", "2026-10-25T00:30:00Z", "2026-10-25T02:30:00+02:00")]
    [InlineData("Europe/Berlin", "2026-10-25T01:30:00Z", "2026-10-25T02:30:00+01:00")]
    [InlineData("Europe/Dublin", "2026-10-25T00:30:00Z", "2026-10-25T01:30:00+01:00")]
    [InlineData("Europe/Dublin", "2026-10-25T01:30:00Z", "2026-10-25T01:30:00+00:00")]
    public void Texts_become_local_time_and_keep_their_instant(string zone, string text, string expected)
    {
        // The culture ar-SA uses another calendar and de-DE other separators, so a parser or
        // writer that followed the culture would fail here.
        foreach (string culture in new[] { "", "de-DE", "ko-KR", "ar-SA" })
        {
            using DeviceSettings device = new(zone, culture);
            UTCDateTime time = UTCDateTime.Parse(text);
            Assert.Equal(expected, time.ToWireString());
            Assert.Equal(time, UTCDateTime.Parse(expected));
        }
    }

    [Fact]
    public void Real_time_runs_on_while_the_clocks_change()
    {
        using DeviceSettings device = new("Europe/Berlin");
        UTCDateTime evening = new(2026, 10, 24, 23, 0, 0);
        // 23:00+02:00 is 21:00 UTC, and eight hours later it is 05:00 UTC, which the winter clock
        // shows as 06:00 and not 07:00.
        UTCDateTime morning = evening.AddHours(8);

        Assert.Equal("2026-10-25T06:00:00+01:00", morning.ToWireString());
        Assert.Equal(TimeSpan.FromHours(8), morning - evening);
        Assert.Equal(evening, morning - TimeSpan.FromHours(8));
        // Days go by the clock, unlike hours: it is 23:00 again, although 25 hours have passed.
        Assert.Equal("2026-10-25T23:00:00+01:00", evening.AddDays(1).ToWireString());

        // 210 minutes lead to 00:30 UTC and 270 to 01:30 UTC; both read 02:30 on the clock.
        UTCDateTime summer = evening.AddMinutes(210), winter = evening.AddMinutes(270);
        // Ticks count local clock time and are equal here, so they can't replace the comparison
        // operators, which go by instant.
        Assert.Equal(summer.Ticks, winter.Ticks);
        Assert.True(summer < winter);
        Assert.NotEqual(summer, winter);
        Assert.Equal(1, UTCDateTime.CompareBySeconds(summer, winter));
    }

    /// <summary>Also over a night that is an hour longer, and on a day that begins at one o'clock.</summary>
    [Theory]
    [InlineData("Europe/Dublin", "2026-10-25T01:30:00+00:00", 0, "2026-10-25T01:30:00+00:00")]
    [InlineData("Europe/Dublin", "2026-10-24T01:30:00+01:00", 1, "2026-10-25T01:30:00+01:00")]
    [InlineData("Europe/Dublin", "2026-10-26T01:30:00+00:00", -1, "2026-10-25T01:30:00+00:00")]
    [InlineData("America/Havana", "2026-03-07T00:00:00-05:00", 1, "2026-03-08T01:00:00-04:00")]
    [InlineData("America/Havana", "2026-03-07T00:00:00-05:00", 2, "2026-03-09T00:00:00-04:00")]
    public void Steps_by_days_keep_the_time_of_day(string zone, string from, int days, string expected)
    {
        using DeviceSettings device = new(zone);
        // Where the target time comes twice, the offset of the start decides: 24 October has
        // +01:00 and leads to the first 01:30, 26 October has +00:00 and leads to the second.
        // Midnight is missing in Havana on 8 March, so one day leads to 01:00, but two days lead
        // to midnight again, since the steps don't build on each other.
        Assert.Equal(UTCDateTime.Parse(expected), UTCDateTime.Parse(from).AddDays(days));
    }

    [Theory]
    [InlineData("Asia/Seoul")]
    [InlineData("UTC")]
    [InlineData("America/Bogota")]
    public void Unassigned_time_is_the_start_of_year_one(string zone)
    {
        using DeviceSettings device = new(zone);
        UTCDateTime never = default;

        // A default struct runs no constructor, yet it must equal MinValue in zones on both sides
        // of UTC, and so must its hash code, or dictionaries would treat them as two keys.
        Assert.Equal(UTCDateTime.MinValue, never);
        Assert.Equal(UTCDateTime.MinValue.GetHashCode(), never.GetHashCode());
        // Hour 0 shows that the zone's offset is not applied to an unset time.
        Assert.Equal((1, 1, 1, 0), (never.Year, never.Month, never.Day, never.Hour));
        Assert.Equal(new UTCDateTime(1, 1, 1, 1, 0, 0), never.AddHours(1));
        Assert.True(never < new UTCDateTime(1, 1, 1, 1, 0, 0));
        Assert.True(UTCDateTime.Now < UTCDateTime.MaxValue);
    }

    [Fact]
    public void Compares_with_plain_date_times_by_instant()
    {
        using DeviceSettings device = new("Asia/Seoul");
        DateTime utc = new(2017, 5, 1, 0, 0, 0, DateTimeKind.Utc);
        UTCDateTime time = new(2017, 5, 1, 9, 0, 0);

        Assert.True(time == utc);
        // The same instant as a local DateTime must be equal too, so the Kind has to be taken into
        // account and not just the ticks.
        Assert.True(time == utc.ToLocalTime());
        Assert.Equal(TimeSpan.FromHours(1), utc.AddHours(1) - time);
        Assert.Equal(0, time.CompareTo((object)utc));
        // Through object the comparison accepts a DateTime but refuses its own type.
        Assert.Throws<ArgumentException>(() => time.CompareTo((object)time));
    }

    /// <summary>
    /// A gap of 0.4 seconds counts as the same time and one of 0.6 as different. The sign is the
    /// reverse of CompareTo, so a list sorted this way begins with the latest.
    /// </summary>
    [Theory]
    [InlineData(0.4, 0)]
    [InlineData(0.6, -1)]
    [InlineData(-0.6, 1)]
    public void Sorting_by_seconds_puts_later_times_first(double later, int expected)
    {
        UTCDateTime time = new(2017, 5, 1);
        Assert.Equal(expected, UTCDateTime.CompareBySeconds(time.AddSeconds(later), time));
    }

    [Fact]
    public void Bad_text_gives_an_initialised_start_of_time()
    {
        Assert.False(UTCDateTime.TryParse("tomorrow", out UTCDateTime result));
        // After a failed parse the result can still be used and counts as zero ticks.
        Assert.Equal(0, result.Ticks);
        Assert.False(UTCDateTime.TryParseExact("1.5.2017", "yyyy", CultureInfo.InvariantCulture, DateTimeStyles.None, out _));
        Assert.Throws<FormatException>(() => UTCDateTime.Parse("tomorrow"));
    }
}
