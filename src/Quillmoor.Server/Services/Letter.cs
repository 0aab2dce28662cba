namespace Quillmoor.Server.Services;

/// <summary>A saved mail: what its reader sees, and what it pays.</summary>
internal sealed class Letter
{
    public MailInfoViewOnly View { get; set; } = new();

    public Goods Goods { get; set; } = new();

    /// <summary>By how much the machine's clock was behind when the letter was sent.</summary>
    public TimeSpan Lead { get; set; }

    private bool NeverEnds => View.ExpireTime == UTCDateTime.MaxValue;

    /// <summary>What was sent while the machine's date was behind must not lose the days that the server has caught up since.</summary>
    public void DateRight(ServerClock clock)
    {
        TimeSpan early = clock.DatedEarly(View.SendTime, Lead);
        if (early == TimeSpan.Zero || NeverEnds) return;
        View.SendTime += early;
        View.ExpireTime += early;
        Lead = clock.Lead;
    }

    /// <summary>It lasts as long as promised, in time that has really passed.</summary>
    public UTCDateTime EndBy(ServerClock clock) => NeverEnds ? View.ExpireTime : View.ExpireTime + clock.GoneBackSince(View.SendTime, Lead);
}
