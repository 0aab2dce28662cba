namespace Quillmoor.Server.Players;

/// <summary>When a player came last, and with which edition of the game.</summary>
internal sealed class Visits
{
    public UTCDateTime? Last { get; set; }
    public BuildType BuildType { get; set; }
    public bool WantsMidnightPush { get; set; }
}
