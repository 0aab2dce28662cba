using ChatServer.Client;
using ChatServer.Definitions;

namespace Quillmoor;

// Whatever is posted waits in the outbox until the server confirms it, also over a new login. Its id lets the server say it once.
public sealed partial class Chat
{
    private const int MostLoginsForMessage = 3;

    /// <summary>What is older may no longer fit into the talk.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(10);

    private readonly ChatOutbox outbox = new();

    /// <summary>What the player has said in this channel and nobody has heard yet.</summary>
    public IEnumerable<ReceiveMessagePacket> WaitingLines =>
        outbox.Waiting.Where(unsent => HasSender(unsent) && unsent.Channel == Channel).Select(EchoOf);

    /// <summary>A line for this audience that couldn't be sent, for the field. Each is given back once.</summary>
    public string? TakeReturnedLine(string audience) => outbox.TakeReturned(audience);

    public void SendGeneralChannelMessageRaw(SendMessagePacket message)
    {
        if (!IsLogined || Channel is not { } channel) return;
        Post(outbox.Add(message, channel));
        MessageListChanged?.Invoke();
    }

    private static bool IsWorthAnotherTry(UnsentMessage unsent) =>
        unsent.Logins < MostLoginsForMessage && TimeManager.Now - unsent.WriteTime < LongestWait;

    private static bool HasSender(UnsentMessage unsent) => !string.IsNullOrEmpty(unsent.Message.SenderName);

    private ReceiveMessagePacket EchoOf(UnsentMessage unsent) => new()
    {
        SenderName = Account.UserName,
        WriteTime = UTCDateTime.MinValue,
        GameUserID = Text(Account.UserID),
        MessageType = unsent.Message.MessageType!,
        MessageParameters = unsent.Message.MessageParameters,
        PublicUserCode = UserData?.PublicUserCode ?? "",
        ChannelType = unsent.Channel.Type,
    };

    private void Post(UnsentMessage unsent)
    {
        unsent.Logins++;
        ChatAPI api = ChatAPI;
        api.GeneralChannel.SendMessage(unsent.Message, haltReason =>
        {
            if (haltReason is null)
            {
                if (outbox.Remove(unsent.Id) && HasSender(unsent)) messageHolder.Add(EchoOf(unsent));
            }
            else if (IsCurrent(api))
            {
                OnRefused(unsent, haltReason);
            }
        });
    }

    private void OnRefused(UnsentMessage unsent, string haltReason)
    {
        DebugPellix.LogWarning("Chat Message Send Failed: " + haltReason);
        if (haltReason != HaltReasons.ServerIsMaintenance) GiveBack(unsent);
    }

    private void GiveBack(UnsentMessage unsent)
    {
        if (!unsent.IsTyped)
        {
            outbox.Remove(unsent.Id);
            return;
        }

        unsent.IsReturned = true;
        messageHolder.Add(LocalNotice("line_returned", (Channel ?? unsent.Channel).Type, new() { [ChatMessages.TextKey] = unsent.Text }));
    }
}
