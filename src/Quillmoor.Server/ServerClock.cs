using System.Globalization;

namespace Quillmoor.Server;

/// <summary>
/// The server's time, which stands still during a request and never goes back, so that whatever is saved can rely on it. When the machine's
/// clock is found behind, the server goes on from where it was and keeps that lead until the machine has caught up.
/// Its days begin at midnight UTC, wherever the machine stands.
/// </summary>
internal sealed class ServerClock
{
    /// <summary>How far a client's clock may be off when it acts on a time that the server has named.</summary>
    public static readonly TimeSpan Tolerance = TimeSpan.FromSeconds(5);

    private readonly TimeProvider machine;
    private readonly Lock gate = new();
    private ClockReading latest, present;

    /// <param name="last">What the saved game knows of the time.</param>
    public ServerClock(TimeProvider machine, ClockReading last)
    {
        this.machine = machine;
        // A machine without a battery may not know the date when an inn is founded.
        UTCDateTime epoch = new(GameCalendar.Epoch);
        latest = last.Time > epoch ? last with { } : new() { Time = epoch };
        present = Read();
    }

    public UTCDateTime Now => present.Time;

    public TimeSpan Lead => present.Lead;

    public UTCDateTime NextMidnight => CommonCalculator.NextDailyMissionStartTime(Now);

    /// <summary>The number of the present day.</summary>
    public int Today => (int)(Now.ToUniversalTime().Ticks / TimeSpan.TicksPerDay);

    public UTCDateTime LastMidnight => NextMidnight - TimeSpan.FromDays(1);

    /// <summary>The present moment as replies carry it; the offset tells clients the server's calendar.</summary>
    public string HeaderText =>
        Read().Time.ToUniversalTime().ToString("yyyy-MM-dd'T'HH:mm:ss.fffffff'+00:00'", CultureInfo.InvariantCulture);

    public bool IsToday(UTCDateTime time) => time >= LastMidnight;

    public void BeginRequest() => present = Read();

    /// <summary>Belongs into each transaction that changes something.</summary>
    public void Save(ClockReading saved) => (saved.Time, saved.Lead, saved.LeadSince) = (present.Time, present.Lead, present.LeadSince);

    /// <summary>The part of the time since a moment that has not really passed: the machine's clock was ahead, and has gone back.</summary>
    /// <param name="lead">Of that moment.</param>
    public TimeSpan GoneBackSince(UTCDateTime moment, TimeSpan lead)
    {
        TimeSpan back = present.Lead - lead, age = present.LeadSince - moment;
        TimeSpan least = back < age ? back : age;
        return least > TimeSpan.Zero ? least : TimeSpan.Zero;
    }

    /// <summary>Replies are stamped while others are at work.</summary>
    private ClockReading Read()
    {
        lock (gate)
        {
            UTCDateTime time = new(machine.GetUtcNow().UtcDateTime);
            TimeSpan lead = ClockRules.LeadOver(time, latest.Time, latest.Lead);
            return latest = new() { Time = time + lead, Lead = lead, LeadSince = lead > latest.Lead ? latest.Time : latest.LeadSince };
        }
    }
}
