namespace Orvane.Network.API.Definitions.PlatformAccounts;

/// <summary>Why the game can't start.</summary>
public enum StartProblem
{
    Unknown,

    /// <summary>Another running game has the saved one.</summary>
    InUse,

    /// <summary>A newer version has saved the game.</summary>
    Newer,

    Damaged,

    /// <summary>The disk doesn't give all of the saved game at the moment.</summary>
    Unreadable,

    /// <summary>The game may not write where it keeps its files.</summary>
    Forbidden,

    DiskFull,

    /// <summary>Other games were to join this one at a port that it can't have.</summary>
    PortTaken,
}
