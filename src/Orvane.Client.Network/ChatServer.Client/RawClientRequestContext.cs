using ChatServer.Definitions;

namespace ChatServer.Client;

/// <param name="Action">Sends the packet, also again.</param>
internal sealed record RawClientRequestContext(RequestPacket Packet, Action<RawClientRequestContext> Action);
