namespace Orvane.Client.Network.RawClients;

/// <summary>A queued request: its envelope, and the step that sends it, first and again.</summary>
public class RawClientRequestContext(object packet, Action action, Action? onDropped = null)
{
    public object Packet { get; } = packet;
    public Action Action { get; } = action;

    /// <summary>Runs instead when the session ends before the request has had its turn.</summary>
    public Action? OnDropped { get; } = onDropped;
}
