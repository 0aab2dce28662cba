namespace Orvane.Client.Network.RawClients;

/// <summary>A queued request: its envelope, and the step that sends it, first and again.</summary>
public class RawClientRequestContext(object packet, Action action)
{
    public object Packet { get; } = packet;
    public Action Action { get; } = action;
}
