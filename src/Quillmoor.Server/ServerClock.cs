using System.Globalization;
using Kestrom.Engine.Time;

namespace Quillmoor.Server;

/// <summary>The server's time. Its days begin at midnight UTC, wherever the machine stands.</summary>
internal sealed class ServerClock(TimeProvider source)
{
    public UTCDateTime Now => new(source.GetUtcNow().UtcDateTime);

    public DateOnly Today => DateOnly.FromDateTime(source.GetUtcNow().UtcDateTime);

    public UTCDateTime NextMidnight => new(Today.AddDays(1).ToDateTime(TimeOnly.MinValue, DateTimeKind.Utc));

    /// <summary>The present moment as replies carry it; the offset tells clients the server's calendar.</summary>
    public string HeaderText => source.GetUtcNow().UtcDateTime.ToString("yyyy-MM-dd'T'HH:mm:ss.fffffff'+00:00'", CultureInfo.InvariantCulture);
}
