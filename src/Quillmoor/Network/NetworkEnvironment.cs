namespace Quillmoor;

/// <summary>The game server that the client talks to.</summary>
public sealed class NetworkEnvironment
{
    public NetworkEnvironment(string serverUrl, WebClient channel, VersionInfo version)
    {
        channel.ServerUrl = serverUrl;
        RawClient = new(serverUrl, version, channel, _ => FailoverActions.NONE);
        Network = new(RawClient);
    }

    public RawClient RawClient { get; }

    public NetworkAPI Network { get; }
}
