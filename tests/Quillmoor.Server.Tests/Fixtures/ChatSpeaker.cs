/*
 * Signs a player in to both the game and the chat, then sends chat packets and unpacks the
 * replies. Enter must come first, since it fetches the token that later packets carry. Say, Send,
 * Ask, Receive and Lines all go through Call, which numbers the packet, demands status 200 and
 * keeps the returned user. Post and PostText lie below it, for tests that choose the number or the
 * text themselves and want to see the status.
 */
using System.Net;
using ChatServer.Definitions;

namespace Quillmoor.Server.Tests;

/// <summary>A real account that speaks the chat's protocol by hand.</summary>
internal sealed class ChatSpeaker(GameServer server, TestClient game) : IDisposable
{
    private readonly HttpClient http = new() { BaseAddress = server.Address };
    /// <summary>
    /// The next packet number of each channel: the first for ordinary requests, the second for the
    /// held poll.
    /// </summary>
    private readonly long[] indexes = [0, 0];

    public TestClient Game => game;

    /// <summary>
    /// Replaced by each reply to Call, so the token, name and channel are those the server gave
    /// last.
    /// </summary>
    public UserData User { get; private set; } = new();

    /// <summary>
    /// Asks the server's own memory inside a transaction. The speaker must be signed in, or there
    /// is no session to find.
    /// </summary>
    public bool IsWaiting => server.Realm.Transact(() => server.Realm.Chat.Find(User.Token)!.Counters[1].IsWaiting);

    /// <summary>Claims to be somebody else, which must not matter.</summary>
    public static async Task<ChatSpeaker> Enter(GameServer server, string name, LanguageType language = LanguageType.English)
    {
        ChatSpeaker speaker = new(server, await new TestClient(server.Address).Login("local:" + name));
        // Entering again under the same name finds it already set and skips the renaming.
        if ((await speaker.Game.Call<AccountInfo>("/account/retrieve")).name != name)
            await speaker.Game.Call<object>("/account/changeusername", name);
        await speaker.Call<object>(ChatPaths.Login, PlatformTypes.GOOGLE, "local:" + name, "1", "Somebody", language, "1");
        // The login used up number 0, but the session it opens counts from 0 again.
        speaker.indexes[0] = 0;
        return speaker;
    }

    /// <summary>
    /// Finds the player by the name in the last reply, so after a renaming another Call is needed
    /// before this works again.
    /// </summary>
    public void Change(Action<Player> change) =>
        server.Realm.Transact(() => change(server.Realm.Players.FindByName(User.DisplayName!)!));

    /// <param name="id">Of a line that may have been said before.</param>
    public Task<string?> Say(string text, string? id = null) => Send(ChatMessages.Line, new()
    {
        [ChatMessages.TextKey] = text,
        [ChatMessages.IdKey] = id ?? Guid.NewGuid().ToString(),
        [ChatMessages.MeantForKey] = $"{ChatChannel.Of(User).Key}",
    });

    /// <summary>
    /// The sender's name is a false claim. Lines shows the name that comes back, so it tells
    /// whether the claim was believed.
    /// </summary>
    public Task<string?> Send(string type, Dictionary<string, string> parameters) =>
        Ask(ChatPaths.SendMessage, new SendMessagePacket { MessageType = type, MessageParameters = parameters, SenderName = "GM" });

    /// <returns>The halt reason.</returns>
    public async Task<string?> Ask(string path, object parameter) => (await Call<object>(path, parameter)).HaltReason;

    public async Task<ReceiveMessagePacket[]> Receive(string path = ChatPaths.GetMessageImmediately) =>
        (await Call<LongPollingChannelMessage>(path)).ReturnValue!.GeneralChannelMessages;

    /// <summary>What players have said lately in the session's channel.</summary>
    public async Task<string[]> Lines() => LinesOf(await Receive());

    /// <summary>
    /// Messages without a sender are left out, and a line without text ends after the colon, as in
    /// "Anna: ".
    /// </summary>
    public static string[] LinesOf(ReceiveMessagePacket[] messages) =>
    [
        .. messages.Where(message => message.SenderName is not null)
            .Select(message => $"{message.SenderName}: {message.MessageParameters.GetValueOrDefault(ChatMessages.TextKey)}"),
    ];

    /// <summary>Returns when the server holds the poll.</summary>
    public async Task<Task<ReceiveMessagePacket[]>> BeginPoll()
    {
        // Fetches what is already there, since a poll with something to deliver would be answered
        // at once and not held.
        await Receive();
        Task<ReceiveMessagePacket[]> poll = Receive(ChatPaths.GetMessage);
        while (!IsWaiting && !poll.IsCompleted) await Task.Delay(1);
        // The poll is wrapped in a second task, so awaiting this method does not also await the
        // poll's answer.
        return poll;
    }

    public async Task<ResponsePacket<T>> Call<T>(string path, params object?[] parameters)
    {
        (HttpStatusCode status, string text) = await Post(path, indexes[ChannelOf(path)]++, parameters);
        Assert.Equal(HttpStatusCode.OK, status);
        ResponsePacket<T> reply = JsonSerializer.Deserialize<ResponsePacket<T>>(text)!;
        User = reply.UserData!;
        return reply;
    }

    public Task<(HttpStatusCode Status, string Text)> Post(string path, long index, params object?[] parameters) => PostText(path,
        JsonSerializer.Serialize(
            new RequestPacket { PacketIndex = index, IdempotentChannel = ChannelOf(path), Token = User.Token, Parameters = parameters }));

    public async Task<(HttpStatusCode Status, string Text)> PostText(string path, string body)
    {
        using HttpResponseMessage reply = await http.PostAsync(path, new StringContent(body));
        return (reply.StatusCode, await reply.Content.ReadAsStringAsync());
    }

    /// <summary>
    /// Also disposes the game client it was given, which belongs to the speaker from then on.
    /// </summary>
    public void Dispose()
    {
        http.Dispose();
        game.Dispose();
    }

    /// <summary>
    /// The poll counts on its own, so requests sent while it is held keep an unbroken sequence.
    /// </summary>
    private static int ChannelOf(string path) => path == ChatPaths.GetMessage ? 1 : 0;
}
