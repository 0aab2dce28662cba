/*
 * Carries the messages of a long poll; the array starts empty, not null.
 */
namespace ChatServer.Definitions;

public class LongPollingChannelMessage
{
    public ReceiveMessagePacket[] GeneralChannelMessages { get; set; } = [];
}
