using ChatServer.Client;
using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>The game's one chat session: logs in, keeps a long poll running, and holds what has been said.</summary>
public sealed partial class Chat
{
    private const int MostRetries = 3, StatusUnauthorized = 401, StatusTimeout = 408, StatusConflict = 409;

    private static readonly TimeSpan LoginPause = TimeSpan.FromSeconds(3), RestartPause = TimeSpan.FromSeconds(3);

    private readonly ChatMessageHolder messageHolder = new(ClientConstants.MaxChatMessageHolderCount);

    private bool isMaintenance, isPolling;
    private int retries;

    /// <summary>What the player has said since then is on the list as an echo. A change of channel clears the list.</summary>
    private UTCDateTime echoedSince = TimeManager.Now;

    public Chat(PlatformTypes platform, string accessToken, long userID, string userName, long guildID)
    {
        GeneralChannel = new(this);
        messageHolder.ListChanged += () => MessageListChanged?.Invoke();
        Login(platform, accessToken, userID, userName, guildID, null);
    }

    public event Action? MessageListChanged;

    /// <summary>Every attempt to log in makes a new one. What a former one still reports is ignored.</summary>
    public ChatAPI ChatAPI { get; private set; } = null!;

    /// <summary>Posts lines and announcements.</summary>
    public GeneralChannelMessageSender GeneralChannel { get; }

    public bool IsLogined { get; private set; }

    public IUserDataReadOnly? UserData => ChatAPI.UserData;

    public ReceiveMessagePacket[] MessageList => messageHolder.GetMessageList();

    private static GameInstance Game => GameInstance.Instance;

    private static AccountData Account => Game.PlayerData.AccountData;

    private static string ServerUrl =>
        Game.IsAppleReview && ClientConstants.ChatServerAPIBaseQA.Length > 0 ? ClientConstants.ChatServerAPIBaseQA : Launch.ServerUrl;

    /// <param name="callback">Called when the login has succeeded or timed out.</param>
    public void TryLogin(Action? callback) =>
        Login(Game.PlatformType, Account.AccessToken, Account.UserID, Account.UserName, Game.PlayerData.GuildDataManager.GuildID, callback);

    public void Login(PlatformTypes platform, string accessToken, long userID, string userName, long guildID, Action? callback)
    {
        if (IsLogined) return;
        ChatAPI api = InitializeChatAPI(LoginAgain);
        api.Auth.Login(platform, accessToken, Text(userID), userName, Account.AccountLang, Text(guildID), OnReply, OnFailure);

        void LoginAgain() => Login(platform, accessToken, userID, userName, guildID, null);

        void OnReply(string? haltReason)
        {
            if (api != ChatAPI) return;
            if (haltReason is not null)
            {
                DebugPellix.LogWarning("Chat Server Login Failed: " + haltReason);
                return;
            }

            IsLogined = true;
            GetMessage();
            callback?.Invoke();
        }

        FailoverActions OnFailure(int status, string content)
        {
            if (api != ChatAPI) return FailoverActions.NONE;
            DebugPellix.LogWarning($"Chat Server Login Error: {status} {content}");
            if (status == StatusTimeout) callback?.Invoke();
            else Game.RealTimeEventManager.RegisterInstantEvent(TimeManager.Now + LoginPause, LoginAgain);
            return FailoverActions.NONE;
        }
    }

    public void SendGeneralChannelMessageRaw(SendMessagePacket message)
    {
        if (!IsLogined) return;
        ChatAPI api = ChatAPI;
        api.GeneralChannel.SendMessage(message, haltReason =>
        {
            if (haltReason is not null) DebugPellix.LogWarning("Chat Message Send Failed: " + haltReason);
            else if (!string.IsNullOrEmpty(message.SenderName)) messageHolder.Add(EchoOf(message, api.UserData!));
        });
    }

    /// <summary>Starts the long poll, unless one is under way.</summary>
    public void GetMessage()
    {
        if (!IsLogined || isMaintenance || isPolling) return;
        isPolling = true;
        ChatAPI api = ChatAPI;
        api.LongPollingChannel.GetMessage((result, haltReason) =>
        {
            if (api != ChatAPI) return;
            isPolling = false;
            OnReceiveMessage(result, haltReason);
        });
    }

    public void GetMessageImmediately()
    {
        if (!IsLogined || isMaintenance) return;
        ChatAPI api = ChatAPI;
        api.LongPollingChannel.GetMessageImmediately((result, haltReason) =>
        {
            if (api == ChatAPI) OnReceiveMessage(result, haltReason, hasAllRecent: true);
        });
    }

    public void RemoveAllGeneralMessage() => messageHolder.RemoveAllGeneralMessage();

    public void RemoveAllNotifyMessage() => messageHolder.RemoveAllNotifyMessage();

    private static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);

    private static ReceiveMessagePacket EchoOf(SendMessagePacket message, IUserDataReadOnly user) => new()
    {
        SenderName = Account.UserName,
        WriteTime = UTCDateTime.MinValue,
        GameUserID = Text(Account.UserID),
        MessageType = message.MessageType!,
        MessageParameters = message.MessageParameters,
        PublicUserCode = user.PublicUserCode!,
        ChannelType = user.ChannelType!,
    };

    private ChatAPI InitializeChatAPI(Action loginAgain)
    {
        GlobalObjectHolder objects = Game.GlobalObjects;
        objects.ChatDefaultChannel.ServerUrl = objects.ChatLongPollingChannel.ServerUrl = ServerUrl;
        retries = 0;
        isPolling = false;
        ChatAPI? api = null;
        api = new(objects.ChatDefaultChannel, objects.ChatLongPollingChannel, new JsonTextSerializerWrapper(),
            (status, content) => api == ChatAPI ? DefaultFailover(status, content, loginAgain) : FailoverActions.NONE);
        return ChatAPI = api;
    }

    private FailoverActions DefaultFailover(int status, string content, Action loginAgain)
    {
        if (!IsLogined) return FailoverActions.NONE;
        if (status == StatusConflict) return FailoverActions.Retry;
        if (status != StatusUnauthorized)
        {
            DebugPellix.LogWarning($"Chat Server Communication Failed: {status} {content}");
            if (retries++ < MostRetries) return FailoverActions.Retry;
        }

        IsLogined = false;
        AbandonChannelChange();
        loginAgain();
        return FailoverActions.NONE;
    }

    private void OnReceiveMessage(LongPollingChannelMessage? result, string? haltReason, bool hasAllRecent = false)
    {
        try
        {
            bool hasArrived = CompleteChannelChange();
            if (result?.GeneralChannelMessages is { Length: > 0 } messages)
            {
                // A poll may have come first, with only the last of these lines.
                List<ReceiveMessagePacket> last = hasAllRecent ? messageHolder.TakeGeneralMessages() : [];
                foreach (ReceiveMessagePacket message in messages)
                {
                    bool isEchoed = message.GameUserID == UserData?.GameUserID && message.WriteTime >= echoedSince && !hasArrived;
                    if (!isEchoed) messageHolder.AddWithoutChangedEvent(message);
                }

                last.ForEach(messageHolder.AddWithoutChangedEvent);
                MessageListChanged?.Invoke();
                if (messages.Any(ChatLines.IsOfStrangerToGuild)) RefreshGuild();
            }

            if (haltReason is not (null or HaltReasons.NotJoinedChannel)) DebugPellix.LogWarning("Chat Message Receive Failed: " + haltReason);
            if (haltReason == HaltReasons.ServerIsMaintenance) OnMaintenance();
        }
        finally
        {
            GetMessage();
        }
    }

    /// <summary>The lines of somebody who has only just joined would stay hidden.</summary>
    private void RefreshGuild() => Game.Network.Guild.GetGuildInfo(info =>
    {
        Game.PlayerData.GuildDataManager.UpdateGuildInfo(info);
        MessageListChanged?.Invoke();
    });

    private void OnMaintenance()
    {
        if (isMaintenance) return;
        isMaintenance = true;
        AbandonChannelChange();
        UiWinSimpleNotification.CreateA1(ConstString.UI_ServerIsMaintenanceMsgFormat, Game.RestartMainScene);
        Game.RealTimeEventManager.RegisterInstantEvent(TimeManager.Now + RestartPause, Game.RestartMainScene);
    }
}
