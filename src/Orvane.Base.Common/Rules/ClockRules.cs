using Kestrom.Engine.Time;

namespace Orvane.Base.Common.Rules;

/// <summary>How the game's time follows a machine's clock without ever going back: by keeping a lead over it.</summary>
public static class ClockRules
{
    /// <summary>
    /// A clock that is put right may still be a little behind, by so much of the error. Taken for the same lead, that would add the whole error.
    /// </summary>
    private const double ShareLeftByCorrection = .02;

    /// <summary>The lead from now on. It grows when the machine's clock goes back, and ends when that has caught up.</summary>
    /// <param name="latest">How late it was at the last look.</param>
    public static TimeSpan LeadOver(UTCDateTime machine, UTCDateTime latest, TimeSpan lead)
    {
        TimeSpan behind = latest - machine;
        if (behind > lead) return behind;
        if (lead <= TimeSpan.Zero || behind > lead * ShareLeftByCorrection) return lead;
        return behind > TimeSpan.Zero ? behind : TimeSpan.Zero;
    }
}
