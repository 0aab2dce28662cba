using System.Globalization;

namespace Quillmoor.Server;

/// <summary>
/// The server's time, which stands still during a request and never goes back, so that whatever is saved can rely on it.
/// Its days begin at midnight UTC, wherever the machine stands.
/// <para>
/// While the server runs, it counts by a clock that nobody can turn. The machine's date counts at a start, and whenever it no longer agrees with
/// that clock: then the machine has slept, or somebody has set the date. A date that was set ahead can't be told from a sleep or an absence;
/// all three are time that has passed.
/// </para>
/// <para>
/// Where the date is behind, the server goes on from where it was, and keeps that lead over the date. Only later will it show whether the date is
/// wrong now or was wrong before. So the leads from before are remembered: once the date has caught up by one of them, that one holds again.
/// </para>
/// </summary>
internal sealed class ServerClock
{
    /// <summary>How far a client's clock may be off when it acts on a time that the server has named.</summary>
    public static readonly TimeSpan Tolerance = TimeSpan.FromSeconds(5);

    /// <summary>
    /// While there is a lead, a longer absence counts as one night, and the rest is taken off the lead. It may never have passed: more likely,
    /// the date was behind and has been put right.
    /// </summary>
    private static readonly TimeSpan LongestAbsence = TimeSpan.FromDays(Mail.DaysKept), Night = TimeSpan.FromDays(1);

    /// <summary>A date that was put right may still be a little behind, by so much of the error.</summary>
    private const double ShareLeftByCorrection = .02;

    /// <summary>A machine without a battery is behind by more at each start.</summary>
    private const int MostLeads = 8;

    private readonly TimeProvider machine;
    private readonly Lock gate = new();

    /// <summary>Where the count has begun, by the server's time, the machine's date and the clock that nobody can turn.</summary>
    private (ClockReading Reading, UTCDateTime Date, long Stamp) begun;

    private ClockReading present;

    /// <param name="last">What the saved game knows of the time.</param>
    public ServerClock(TimeProvider machine, ClockReading last)
    {
        this.machine = machine;
        // A machine without a battery may not know the date when an inn is founded.
        UTCDateTime epoch = new(GameCalendar.Epoch), date = new(machine.GetUtcNow().UtcDateTime);
        begun = (Follow(date, last.Time > epoch ? last : new() { Time = epoch }), date, machine.GetTimestamp());
        present = begun.Reading;
    }

    public UTCDateTime Now => present.Time;

    /// <summary>How late it is while others are at work.</summary>
    public UTCDateTime Latest => Read().Time;

    public TimeSpan Lead => LengthOf(present.Leads);

    public UTCDateTime NextMidnight => CommonCalculator.NextDailyMissionStartTime(Now);

    /// <summary>The number of the present day.</summary>
    public int Today => (int)(Now.ToUniversalTime().Ticks / TimeSpan.TicksPerDay);

    public UTCDateTime LastMidnight => NextMidnight - TimeSpan.FromDays(1);

    /// <summary>The present moment as replies carry it; the offset tells clients the server's calendar.</summary>
    public string HeaderText => Latest.ToUniversalTime().ToString("yyyy-MM-dd'T'HH:mm:ss.fffffff'+00:00'", CultureInfo.InvariantCulture);

    public bool IsToday(UTCDateTime time) => time >= LastMidnight;

    public void BeginRequest() => present = Read();

    /// <summary>Belongs into each transaction that changes something.</summary>
    public void Save(ClockReading saved) =>
        (saved.Time, saved.Leads, saved.BehindSince, saved.CaughtUp) = (present.Time, present.Leads, present.BehindSince, present.CaughtUp);

    /// <summary>The part of the time since a moment that has not really passed: the machine's date was ahead, and has gone back.</summary>
    /// <param name="lead">Of that moment.</param>
    public TimeSpan GoneBackSince(UTCDateTime moment, TimeSpan lead)
    {
        // What has ended of that lead since was none: the date was behind then.
        TimeSpan known = LengthOf([.. present.Leads.TakeWhile(earlier => earlier.Since <= moment)]), back = default;
        if (known < lead) lead = known;
        foreach (ClockLead later in present.Leads.Where(later => later.Since >= moment && later.Length > lead))
        {
            back = new(Math.Min((back + later.Length - lead).Ticks, (later.Since - moment).Ticks));
            lead = later.Length;
        }

        return back;
    }

    /// <summary>How much later than it seemed a moment may have been, if the machine's date was behind then and is right again.</summary>
    /// <param name="lead">Of that moment.</param>
    public TimeSpan DatedEarly(UTCDateTime moment, TimeSpan lead) => lead > Lead && moment >= present.BehindSince ? present.CaughtUp : default;

    private static TimeSpan LengthOf(ClockLead[] leads) => leads is [.., ClockLead last] ? last.Length : default;

    /// <summary>How late it is at a machine's date, if it was so late before.</summary>
    private static ClockReading Follow(UTCDateTime date, ClockReading last)
    {
        ClockLead[] leads = LeadsAt(date, last);
        ClockReading next = last with { Time = date + LengthOf(leads), Leads = leads };
        if (LengthOf(leads) < LengthOf(last.Leads)) RememberCorrection(last, next);
        return next;
    }

    private static ClockLead[] LeadsAt(UTCDateTime date, ClockReading last)
    {
        TimeSpan behind = last.Time - date;
        ClockLead[] leads = WithoutEnded(last.Leads, behind);
        if (behind > LengthOf(leads))
        {
            // A date that is less far behind than before has been so since then.
            UTCDateTime since = last.Leads.ElementAtOrDefault(leads.Length)?.Since ?? last.Time;
            return [.. leads.Take(MostLeads - 1), new() { Length = behind, Since = since }];
        }

        return leads is [.. ClockLead[] earlier, ClockLead present] && present.Length - behind > LongestAbsence
            ? [.. earlier, present with { Length = behind + Night }]
            : leads;
    }

    /// <summary>The leads that the date has not caught up by.</summary>
    private static ClockLead[] WithoutEnded(ClockLead[] leads, TimeSpan behind)
    {
        while (leads is [.. ClockLead[] earlier, ClockLead last])
        {
            TimeSpan before = LengthOf(earlier);
            if (behind - before > (last.Length - before) * ShareLeftByCorrection) break;
            leads = earlier;
        }

        return leads;
    }

    /// <summary>Whatever is dated from a time when the date was behind may be older than it was.</summary>
    private static void RememberCorrection(ClockReading last, ClockReading next)
    {
        TimeSpan error = LengthOf(last.Leads) - LengthOf(next.Leads), leap = next.Time - last.Time;
        next.BehindSince = last.Leads.Except(next.Leads).First().Since;
        // The rest of a longer leap is an absence.
        next.CaughtUp = leap < error ? leap : error;
    }

    private ClockReading Read()
    {
        lock (gate)
        {
            // The date first: should the machine sleep in between, the date seems to have been put back, and is right again at the next look.
            UTCDateTime date = new(machine.GetUtcNow().UtcDateTime);
            long stamp = machine.GetTimestamp();
            TimeSpan passed = machine.GetElapsedTime(begun.Stamp, stamp);
            ClockReading reading = begun.Reading with { Time = begun.Reading.Time + passed };
            if (!ClockRules.HasTurned(passed, date - begun.Date)) return reading;
            begun = (Follow(date, reading), date, stamp);
            return begun.Reading;
        }
    }
}
