namespace Orvane.Base.Common.Rules;

/// <summary>How often something can be had in a day, and at which hour of the server that day begins.</summary>
public sealed record DailyLimit(int Most, int RestartHour = 0)
{
    /// <summary>Of what guests drop.</summary>
    public static readonly DailyLimit Gold = new(SharedConstants.GoldDropMaxADay, SharedConstants.GoldDropCountResetTime),
        Gems = new(SharedConstants.GemDropMaxADay);

    public UTCDateTime RestartAfter(UTCDateTime midnight) => midnight + TimeSpan.FromHours(RestartHour);
}
