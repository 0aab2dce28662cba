namespace Quillmoor.Server.Players;

/// <summary>Which occurrence of a returning event a player's progress belongs to.</summary>
internal sealed class EventVisit
{
    public UTCDateTime? BeginTime { get; set; }

    /// <summary>
    /// True once for each occurrence, from the end of the one before: a client that is started between them sees it begin.
    /// An earlier one never begins again.
    /// </summary>
    public bool Turns(EventTimeInfo next)
    {
        if (BeginTime >= next.EventBeginTime) return false;
        BeginTime = next.EventBeginTime;
        return true;
    }
}
