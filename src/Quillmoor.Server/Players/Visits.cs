namespace Quillmoor.Server.Players;

/// <summary>When a player came last, and with which edition of the game.</summary>
internal sealed class Visits
{
    public UTCDateTime? Last { get; set; }
    public BuildType BuildType { get; set; }
    public bool WantsMidnightPush { get; set; }

    /// <summary>The key to this account isn't kept beside the saved game, where nobody may miss it.</summary>
    public bool IsFromOtherGame { get; set; }
}
