namespace Quillmoor.Server.Players;

/// <summary>Which occurrence of a returning event a player's progress belongs to.</summary>
internal sealed class EventVisit
{
    public UTCDateTime? BeginTime { get; set; }

    /// <summary>True once for each occurrence, at the first look while it runs. An earlier one never begins again.</summary>
    public bool Begins(EventTimeInfo occurrence, UTCDateTime now)
    {
        if (!occurrence.IsEventActivated(now) || BeginTime >= occurrence.EventBeginTime) return false;
        BeginTime = occurrence.EventBeginTime;
        return true;
    }
}
