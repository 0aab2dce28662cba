using Orvane.Client.Network.Services;

namespace Quillmoor;

/// <summary>One request for a hero's growth, and what has become of it.</summary>
public abstract class GrowthServerControl
{
    /// <summary>True once the answer to the last request has been applied.</summary>
    public bool IsServerResponsReached { get; protected set; }

    /// <summary>Called when the request has failed and will not be sent again.</summary>
    public Action? Refused { get; set; }

    protected static TrainingRoom Server => Game.NetworkEnvironment.NetworkAPI.TrainingRoom;

    protected static PlayerData Player => Game.PlayerData;

    /// <returns>The failure handler for the new request.</returns>
    protected FailoverDelegate BeginRequest()
    {
        IsServerResponsReached = false;
        return Game.NetworkEnvironment.FailOverThen(() => Refused?.Invoke());
    }
}
