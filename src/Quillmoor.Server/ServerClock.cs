using System.Globalization;

namespace Quillmoor.Server;

/// <summary>The server's time, which stands still during a request. Its days begin at midnight UTC, wherever the machine stands.</summary>
internal sealed class ServerClock(TimeProvider source)
{
    /// <summary>How far a client's clock may be off when it acts on a time that the server has named.</summary>
    public static readonly TimeSpan Tolerance = TimeSpan.FromSeconds(5);

    /// <summary>When the machine's clock is corrected by no more than this, what waits for a time just waits a little longer.</summary>
    private static readonly TimeSpan SmallCorrection = TimeSpan.FromMinutes(10);

    public UTCDateTime Now { get; private set; } = new(source.GetUtcNow().UtcDateTime);

    public UTCDateTime NextMidnight => CommonCalculator.NextDailyMissionStartTime(Now);

    /// <summary>The number of the present day.</summary>
    public int Today => (int)(Now.ToUniversalTime().Ticks / TimeSpan.TicksPerDay);

    public UTCDateTime LastMidnight => NextMidnight - TimeSpan.FromDays(1);

    /// <summary>The present moment as replies carry it; the offset tells clients the server's calendar.</summary>
    public string HeaderText => source.GetUtcNow().UtcDateTime.ToString("yyyy-MM-dd'T'HH:mm:ss.fffffff'+00:00'", CultureInfo.InvariantCulture);

    public bool IsToday(UTCDateTime time) => time >= LastMidnight;

    /// <summary>False on a machine that has forgotten the date, as without its battery. Saved times stay as they are until it knows better.</summary>
    public bool KnowsDate => Now >= new UTCDateTime(GameCalendar.Epoch);

    /// <summary>Whether a saved time was set while the machine's clock was ahead.</summary>
    /// <param name="period">Nobody ever waits longer for it.</param>
    public bool IsFromAhead(UTCDateTime next, TimeSpan period) => KnowsDate && next > Now + period + SmallCorrection;

    public void BeginRequest() => Now = new(source.GetUtcNow().UtcDateTime);
}
