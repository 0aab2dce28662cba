namespace Orvane.Network.API.Definitions.PlatformAccounts;

/// <summary>What an identity finds in the saved game beside it.</summary>
public enum KeyFit
{
    /// <summary>No inn, and none is missed. So it is, too, where a server elsewhere keeps the inns.</summary>
    NothingKnown,
    OwnInn,
    OnlyOtherInns,

    /// <summary>Nobody has ever had an inn here.</summary>
    NoInnYet,
}
