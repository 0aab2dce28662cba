using Orvane.Network.API.Definitions.PacketInfo;

namespace ChatServer.Definitions;

public class LongPollingChannelMessage
{
    public ReceiveMessagePacket[] GeneralChannelMessages { get; set; } = [];
}
