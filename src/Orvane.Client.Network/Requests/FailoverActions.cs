namespace Orvane.Client.Network.RawClients;

public enum FailoverActions
{
    /// <summary>Drops the request; the queue goes on.</summary>
    NONE,

    /// <summary>Sends it again after a second.</summary>
    Retry,

    /// <summary>Leaves the decision to the default policy.</summary>
    RunDefaultFailover,
}
