using System.Buffers.Text;
using System.Globalization;
using System.Security.Cryptography;
using ChatServer.Definitions;

namespace Quillmoor.Server.Chat;

/// <summary>Who is in which channel, and what is said there. Like every service it is used inside a transaction.</summary>
internal sealed class ChatRooms(Realm realm)
{
    public const int ChannelCapacity = 100;

    private const int SessionsPerPlayer = 4, TokenBytes = 24, LongestId = 40;

    private static readonly TimeSpan LongestSilence = TimeSpan.FromMinutes(2), NoticeTime = TimeSpan.FromMinutes(1);

    private readonly Dictionary<string, ChatSession> sessions = [];

    private SavedMap<ChatHistory> Histories => realm.Map<ChatHistory>("chat");

    /// <summary>Only the token counts: id, name and guild are the account's, whatever the client claims.</summary>
    public ChatSession? Login(string accountId, LanguageType language)
    {
        if (realm.Players.FindByAccountId(accountId) is not { } player) return null;
        ForgetOldSessions(player.UserId);
        ChatSession session = new(Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(TokenBytes)), accountId, player.UserId, language);
        session.MoveTo(FirstChannelWithRoom(session));
        return sessions[session.Token] = session;
    }

    /// <summary>A session ends when its sign-in no longer leads to the account, and leaves a guild's channel when the player has left.</summary>
    public ChatSession? Find(string? token)
    {
        if (token is null || !sessions.TryGetValue(token, out ChatSession? session)) return null;
        if (realm.Players.FindByAccountId(session.AccountId) is not { } player || player.UserId != session.UserId)
        {
            sessions.Remove(token);
            return null;
        }

        session.LastRequest = Environment.TickCount64;
        if (session.Channel.IsGuild && session.Channel.Index != GuildOf(player))
        {
            session.MoveTo(FirstChannelWithRoom(session));
            session.News?.TrySetResult();
        }

        return session;
    }

    public UserData Describe(ChatSession session) => new()
    {
        GameUserID = IdText(session.UserId),
        UserID = IdText(session.UserId),
        PublicUserCode = IdText(session.UserId),
        DisplayName = realm.Players[session.UserId].Account.name,
        Token = session.Token,
        ChannelType = session.Channel.Type,
        ChannelIndex = session.Channel.Index,
        ChannelChanges = session.ChannelChanges,
    };

    /// <returns>The halt reason, if any.</returns>
    public string? ChangeChannel(ChatSession session, int index)
    {
        if (index < 0 || !Enum.IsDefined(ChatChannels.LanguageOf(index))) return HaltReasons.NoSuchChannel;
        if (!HasRoom(ChatChannel.General(index), session)) return HaltReasons.ChannelIsFull;
        session.MoveTo(ChatChannel.General(index));
        return null;
    }

    /// <returns>The halt reason, if any.</returns>
    public string? ChangeToGuildChannel(ChatSession session, int guildId)
    {
        if (guildId != GuildOf(realm.Players[session.UserId])) return HaltReasons.NotGuildMember;
        session.MoveTo(ChatChannel.OfGuild(guildId));
        return null;
    }

    /// <returns>The halt reason, if any.</returns>
    public string? Send(ChatSession session, SendMessagePacket message)
    {
        if (realm.IsClosed) return HaltReasons.ServerIsMaintenance;
        Player player = realm.Players[session.UserId];
        string? id = message.MessageParameters?.GetValueOrDefault(ChatMessages.IdKey);
        if (id is not null && SaidBefore.Of(player).Ids.Contains(id)) return null;
        if (message.MessageParameters?.GetValueOrDefault(ChatMessages.MeantForKey) is { } channel && channel != IdText(session.Channel.Key))
            return HaltReasons.NotJoinedChannel;
        if (string.IsNullOrEmpty(player.Account.name) || id?.Length > LongestId || ChatPosts.Check(realm, player, message) is not { } parameters)
            return HaltReasons.InvalidMessage;
        if (id is not null)
        {
            SaidBefore.Of(player).Add(id);
            parameters[ChatMessages.IdKey] = id;
        }

        Post(session.Channel, message.MessageType == ChatMessages.GuildShopProduct ? null : player, message.MessageType!, parameters);
        return null;
    }

    /// <param name="sender">Without one it shows as a notice, also to the player who has caused it.</param>
    public void Post(ChatChannel channel, Player? sender, string messageType, Dictionary<string, string> parameters)
    {
        ReceiveMessagePacket line = Message(channel.Type, messageType, realm.Clock.Now, parameters);
        if (sender is not null)
        {
            line.GameUserID = line.PublicUserCode = IdText(sender.UserId);
            line.SenderName = sender.Account.name;
        }

        if (!Histories.Contains(channel.Key)) Histories.Add(channel.Key, new());
        Histories[channel.Key].Add(line);
        foreach (ChatSession listener in sessions.Values.Where(session => session.Channel == channel)) listener.News?.TrySetResult();
    }

    /// <summary>What the session has not had yet. In a channel that it has just entered, that is all the recent lines.</summary>
    public ReceiveMessagePacket[] Receive(ChatSession session)
    {
        ChatHistory history = Histories.Contains(session.Channel.Key) ? Histories[session.Channel.Key] : new();
        List<ReceiveMessagePacket> messages = [.. history.Since(session.Received ?? 0, realm.Clock.Now)];
        if (session.Received is null && !session.Channel.IsGuild)
        {
            // A notice takes the place of the players' lines in the chat bar, so only a silent channel gets one.
            if (messages.Count == 0) messages.Add(Notice());
            messages.Insert(0, Message(ChatChannels.General, ChatMessages.Welcome, realm.Clock.NextMidnight - TimeSpan.FromDays(1), []));
        }

        session.Received = history.Total;
        return [.. messages];
    }

    /// <summary>All that the chat knows of guilds.</summary>
    public static long? GuildOf(Player player) => player.Account.guildId > 0 ? player.Account.guildId : null;

    private static string IdText(long id) => id.ToString(CultureInfo.InvariantCulture);

    private static ReceiveMessagePacket Message(string channelType, string messageType, UTCDateTime time, Dictionary<string, string> parameters) =>
        new() { ChannelType = channelType, MessageType = messageType, WriteTime = time, MessageParameters = parameters };

    private ReceiveMessagePacket Notice()
    {
        UTCDateTime now = realm.Clock.Now;
        Dictionary<string, string> texts = Enum.GetValues<LanguageType>().ToDictionary(language => language.ToString(), realm.Tables.ChatNotice);
        texts[ChatMessages.ExpireTimeKey] = (now + NoticeTime).ToUniversalTime().Ticks.ToString(CultureInfo.InvariantCulture);

        // Clients hide a notice that seems to come from the future.
        return Message(ChatChannels.Notice, ChatMessages.Notice, now - ServerClock.Tolerance, texts);
    }

    private ChatChannel FirstChannelWithRoom(ChatSession session) => Enumerable.Range(0, ChatChannels.PerLanguage)
        .Select(number => ChatChannel.General(ChatChannels.IndexOf(session.Language, number)))
        .FirstOrDefault(channel => HasRoom(channel, session), ChatChannel.General(ChatChannels.IndexOf(session.Language, 0)));

    private bool HasRoom(ChatChannel channel, ChatSession entering) =>
        sessions.Values.Where(other => other.Channel == channel && other.UserId != entering.UserId && !IsGone(other))
            .DistinctBy(other => other.UserId).Count() < ChannelCapacity;

    private static bool IsGone(ChatSession session) => Environment.TickCount64 - session.LastRequest > LongestSilence.TotalMilliseconds;

    // A login leaves the player's last few sessions alone: two devices would otherwise throw each other out for ever.
    private void ForgetOldSessions(long userId)
    {
        IEnumerable<ChatSession> surplus = sessions.Values.Where(session => session.UserId == userId)
            .OrderByDescending(session => session.LastRequest).Skip(SessionsPerPlayer - 1);
        foreach (ChatSession old in surplus.Concat(sessions.Values.Where(IsGone)).ToList()) sessions.Remove(old.Token);
    }
}
