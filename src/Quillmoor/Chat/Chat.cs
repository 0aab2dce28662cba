/*
 * Runs the receiving side of the chat. The constructor starts the login, and once that succeeds
 * GetMessage keeps one long poll open. Each result passes through OnReceiveMessage, which
 * completes a pending channel change, stores new lines, clears them from the outbox and polls
 * again. Callbacks carry the ChatAPI they were made with, so those of a former session are
 * dropped. Maintenance stops the polling and leads to a restart of the main scene.
 */
using ChatServer.Client;
using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>The game's one chat session: logs in, keeps a long poll running, and holds what has been said.</summary>
public sealed partial class Chat
{
    /// <summary>
    /// With MostRetries at 3, the fourth failure within a session ends it and leads to a new login.
    /// Conflicts are retried without being counted, and 401 ends the session at once.
    /// </summary>
    private const int MostRetries = 3, StatusUnauthorized = 401, StatusTimeout = 408, StatusConflict = 409;

    private static readonly TimeSpan RestartPause = TimeSpan.FromSeconds(3);

    private readonly ChatMessageHolder messageHolder = new(ClientConstants.MaxChatMessageHolderCount);

    private bool isMaintenance, isPolling;
    private int retries;

    /// <summary>
    /// The sender and the subscription are set up before the login, so they are ready for whatever
    /// it reports.
    /// </summary>
    public Chat(PlatformTypes platform, string accessToken, long userID, string userName, long guildID)
    {
        GeneralChannel = new(this);
        messageHolder.ListChanged += () => MessageListChanged?.Invoke();
        Login(platform, accessToken, userID, userName, guildID, null);
    }

    public event Action? MessageListChanged;

    /// <summary>Every attempt to log in makes a new one.</summary>
    public ChatAPI ChatAPI { get; private set; } = null!;

    /// <summary>Posts lines and announcements.</summary>
    public GeneralChannelMessageSender GeneralChannel { get; }

    public bool IsLogined { get; private set; }

    public IUserDataReadOnly? UserData => ChatAPI.UserData;

    public ReceiveMessagePacket[] MessageList => messageHolder.GetMessageList();

    private static AccountData Account => Game.PlayerData.AccountData;

    private static string ServerUrl =>
        Game.IsAppleReview && ClientConstants.ChatServerAPIBaseQA.Length > 0 ? ClientConstants.ChatServerAPIBaseQA : Launch.ServerUrl;

    /// <summary>Starts the long poll, unless one is under way.</summary>
    public void GetMessage()
    {
        // At most one long poll runs per session; callers may therefore ask freely.
        if (!IsLogined || isMaintenance || isPolling) return;
        isPolling = true;
        ChatAPI api = ChatAPI;
        api.LongPollingChannel.GetMessage((result, haltReason) =>
        {
            // Returns before touching isPolling, which by now belongs to the newer session.
            if (!IsCurrent(api)) return;
            isPolling = false;
            OnReceiveMessage(result, haltReason);
        });
    }

    /// <summary>
    /// Leaves isPolling alone, so it can run beside a long poll that is still open.
    /// </summary>
    public void GetMessageImmediately()
    {
        if (!IsLogined || isMaintenance) return;
        ChatAPI api = ChatAPI;
        api.LongPollingChannel.GetMessageImmediately((result, haltReason) =>
        {
            if (IsCurrent(api)) OnReceiveMessage(result, haltReason);
        });
    }

    public void RemoveAllGeneralMessage() => messageHolder.RemoveAllGeneralMessage();

    public void RemoveAllNotifyMessage() => messageHolder.RemoveAllNotifyMessage();

    private static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);

    private void OnReceiveMessage(LongPollingChannelMessage? result, string? haltReason)
    {
        // The server has answered, so the next login may start without a pause. LoginAgain uses
        // this once and then goes back to three seconds.
        loginPause = TimeSpan.Zero;
        try
        {
            // Comes before the new messages are stored, so that the old notices are cleared and
            // the arrival is announced ahead of them.
            CompleteChannelChange();
            if (result?.GeneralChannelMessages is { Length: > 0 } messages)
            {
                messageHolder.AddReceived(messages);

                // Of what has come back, only the answer was lost.
                foreach (ReceiveMessagePacket message in messages) outbox.Remove(message.MessageParameters.GetValueOrDefault(ChatMessages.IdKey));
                // Raised after the outbox has been cleared, so that listeners no longer find these
                // lines among WaitingLines.
                MessageListChanged?.Invoke();
                if (messages.Any(ChatLines.IsOfStrangerToGuild)) RefreshGuild();
            }

            // Not having joined a channel is no cause for a warning here.
            if (haltReason is not (null or HaltReasons.NotJoinedChannel)) DebugPellix.LogWarning("Chat Message Receive Failed: " + haltReason);
            if (haltReason == HaltReasons.ServerIsMaintenance) OnMaintenance();
        }
        finally
        {
            // Polling goes on even if handling a result throws. During maintenance, or with a poll
            // still open, the call does nothing.
            GetMessage();
        }
    }

    /// <summary>The lines of somebody who has only just joined would stay hidden.</summary>
    private void RefreshGuild() => Game.NetworkEnvironment.InBackground(() => Game.Network.Guild.GetGuildInfo(info =>
    {
        Game.PlayerData.GuildDataManager.UpdateGuildInfo(info);
        MessageListChanged?.Invoke();
    }));

    private void OnMaintenance()
    {
        // A long poll and an immediate request can both report maintenance; only the first report
        // may open the notification and schedule the restart.
        if (isMaintenance) return;
        isMaintenance = true;
        // Takes down the loading indicator of an accepted change, since no further result will
        // complete it.
        AbandonChannelChange();
        UiWinSimpleNotification.CreateA1(ConstString.UI_ServerIsMaintenanceMsgFormat, Game.RestartMainScene);
        // Restarts after three seconds even if the player leaves the notification alone.
        Game.RealTimeEventManager.RegisterInstantEvent(TimeManager.Now + RestartPause, Game.RestartMainScene);
    }
}
