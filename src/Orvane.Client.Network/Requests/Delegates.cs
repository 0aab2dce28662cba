namespace Orvane.Client.Network.RawClients;

public delegate void CallbackDelegate();

public delegate void CallbackDelegate<T>(T value);

/// <summary>Decides what becomes of a failed request.</summary>
public delegate FailoverActions FailoverDelegate(ServerFailureType failureType);

public enum FailoverActions
{
    /// <summary>Drops the request; the queue goes on.</summary>
    NONE,

    /// <summary>Sends it again after a second.</summary>
    Retry,

    /// <summary>Leaves the decision to the default policy.</summary>
    RunDefaultFailover,
}
