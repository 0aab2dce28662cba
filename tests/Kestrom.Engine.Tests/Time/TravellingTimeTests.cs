using Kestrom.Engine.Serialize;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Tests.Time;

/// <summary>Times that are written in one place and read in another.</summary>
public class TravellingTimeTests
{
    /// <summary>From the first to the last to begin a day, and some whose clocks change in ways of their own.</summary>
    private static readonly string[] Zones =
    [
        "Pacific/Kiritimati", "Australia/Sydney", "Asia/Manila", "Asia/Kathmandu", "Africa/Casablanca", "Europe/Dublin", "America/Havana",
        "America/Anchorage", "Pacific/Honolulu", "Pacific/Pago_Pago",
    ];

    /// <summary>Unset and a little later, an ordinary time, the hours that come twice in Ireland, Morocco and Cuba, and never.</summary>
    private static readonly DateTime[] Moments =
    [
        DateTime.MinValue, DateTime.MinValue.AddHours(5), Utc("2026-05-01T12:00:00.1234567Z"), Utc("2026-10-25T00:30Z"), Utc("2026-10-25T01:30Z"),
        Utc("2026-02-15T01:30Z"), Utc("2026-02-15T02:30Z"), Utc("2026-11-01T04:30Z"), Utc("2026-11-01T05:30Z"), DateTime.MaxValue,
    ];

    [Fact]
    public void Every_zone_reads_what_any_other_has_sent()
    {
        Dictionary<string, DateTime> sent = [];
        foreach (string zone in Zones)
        {
            using DeviceSettings device = new(zone);
            foreach (DateTime moment in Moments) sent[JsonSerializer.Serialize(new UTCDateTime(moment))] = moment;
        }

        foreach (string zone in Zones)
        {
            using DeviceSettings device = new(zone);
            foreach ((string text, DateTime moment) in sent) Assert.Equal(moment, JsonSerializer.Deserialize<UTCDateTime>(text).ToUniversalTime());
        }
    }

    [Fact]
    public void A_save_has_the_same_text_in_every_zone()
    {
        HashSet<string?> texts = [];
        foreach (string zone in Zones)
        {
            using DeviceSettings device = new(zone);
            texts.Add(JsonSerializer.SerializeChange(Moments.Select(moment => new UTCDateTime(moment)).ToList(), before: null));
        }

        Assert.Single(texts);
    }

    private static DateTime Utc(string text) => DateTimeOffset.Parse(text).UtcDateTime;
}
