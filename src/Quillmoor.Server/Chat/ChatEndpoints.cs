/*
 * Serves the chat over HTTP. Handle reads a request and runs Serve inside a realm transaction,
 * which finds the session, checks the packet number and passes the work to ChatRooms. When a
 * GetMessage finds nothing new, the answer carries the waiting session instead of a body; Handle
 * then lets Poll wait outside the transaction and serve the request a second time. The counters of
 * each session keep requests in order and let a client repeat its last one without doing the work
 * twice.
 */
using System.Text;
using ChatServer.Definitions;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Quillmoor.Server.Chat;

/// <summary>The chat's side of HTTP: envelopes, packet numbers and the long poll, which holds no lock while it waits.</summary>
internal sealed class ChatEndpoints(Realm realm, CancellationToken stopping)
{
    // Clients give a request up after a minute.
    private static readonly TimeSpan LongestPoll = TimeSpan.FromSeconds(25);

    private ChatRooms Rooms => realm.Chat;

    public static void Serve(WebApplication host, Realm realm)
    {
        // One instance serves all requests; what differs between clients lives in their sessions.
        // ApplicationStopping ends the open polls, which would otherwise hold up the shutdown.
        ChatEndpoints chat = new(realm, host.Lifetime.ApplicationStopping);
        host.Map(ChatPaths.Root, branch => branch.Run(chat.Handle));
    }

    private async Task Handle(HttpContext http)
    {
        using StreamReader reader = new(http.Request.Body, Encoding.UTF8);
        // Read before the transaction, so that a slow client keeps nobody else waiting.
        string body = await reader.ReadToEndAsync(http.RequestAborted);
        Answer answer;
        try
        {
            ChatRequest request = JsonSerializer.Deserialize<ChatRequest>(body) ?? throw new FormatException("There is no request.");
            // Map has cut the root off the path, while the constants in ChatPaths include it.
            string path = ChatPaths.Root + http.Request.Path.Value;
            answer = realm.Transact(() => Serve(path, request, mayWait: true));
            if (answer.Waiting is { } session) answer = await Poll(session, request, http.RequestAborted);
        }
        catch (Exception error) when (error is FormatException || JsonSerializer.IsUnreadable(error))
        {
            answer = new(StatusCodes.Status400BadRequest);
        }

        http.Response.StatusCode = answer.Status;
        // Counts bytes, not characters: an é is one character but two bytes.
        http.Response.ContentLength = Encoding.UTF8.GetByteCount(answer.Body);
        await http.Response.WriteAsync(answer.Body, http.RequestAborted);
    }

    private async Task<Answer> Poll(ChatSession session, ChatRequest request, CancellationToken gone)
    {
        using CancellationTokenSource end = CancellationTokenSource.CreateLinkedTokenSource(stopping, gone);
        // News, 25 seconds without any, a client that has gone and a stopping server all continue
        // below without an exception, so that IsWaiting is cleared in each case.
        await session.News!.Task.WaitAsync(LongestPoll, end.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);

        // Everything is checked again: meanwhile the player may have left the guild, or the account its device.
        return realm.Transact(() =>
        {
            // Must come before Serve, which would otherwise answer 409. The packet number still
            // fits, because a waiting answer hasn't been counted.
            session.Counters[request.IdempotentChannel].IsWaiting = false;
            return Serve(ChatPaths.GetMessage, request, mayWait: false);
        });
    }

    /// <summary>
    /// Runs inside a transaction. The checks go from session to numbering to packet, and only then
    /// is anything done.
    /// </summary>
    private Answer Serve(string path, ChatRequest request, bool mayWait)
    {
        if (path == ChatPaths.Login) return Login(request);
        ChatSession? session = Rooms.Find(request.Token);
        bool isEcho = path is ChatPaths.NoAuthSessionEcho or ChatPaths.NoAuthSessionEcho2;
        // An echo works without a session, and then carries empty user data.
        if (session is null) return isEcho ? Reply(null, request.Parameter<string>(0)) : new(StatusCodes.Status401Unauthorized);
        // GetMessage has a numbering of its own, so a held poll doesn't stop the player from
        // sending. This also keeps the index into Counters at 0 or 1.
        if (request.IdempotentChannel != (path == ChatPaths.GetMessage ? 1 : 0)) return new(StatusCodes.Status400BadRequest);

        ChatSession.PacketCounter counter = session.Counters[request.IdempotentChannel];
        if (counter.IsWaiting) return new(StatusCodes.Status409Conflict);
        // With 8 expected, packet 7 gets its earlier reply again, so a message resent after a lost
        // answer isn't posted twice. Packet 8 is served, and any other number is refused.
        if (request.PacketIndex == counter.Expected - 1 && counter.LastReply is { } again) return new(StatusCodes.Status200OK, again);
        if (request.PacketIndex != counter.Expected) return new(StatusCodes.Status400BadRequest);

        Answer answer = path switch
        {
            ChatPaths.SendMessage => Reply(session, haltReason: Rooms.Send(session, request.Parameter<SendMessagePacket>(0))),
            ChatPaths.ChangeChannel => Reply(session, haltReason: Rooms.ChangeChannel(session, request.Parameter<int>(0))),
            ChatPaths.ChangeToGuildChannel => Reply(session, haltReason: Rooms.ChangeToGuildChannel(session, request.Parameter<int>(0))),
            ChatPaths.GetMessage => Receive(session, mayWait),
            ChatPaths.GetMessageImmediately => ReceiveRecent(session),
            _ when isEcho => Reply(session, request.Parameter<string>(0)),
            _ => new(StatusCodes.Status404NotFound),
        };
        // Only a finished 200 is counted, and a halt reason is one too. After an error status the
        // client can use the same number again.
        if (answer.Waiting is not null) counter.IsWaiting = true;
        else if (answer.Status == StatusCodes.Status200OK) counter.Answered(answer.Body);
        return answer;
    }

    /// <summary>
    /// Reads only parameters 0, 1 and 4. The language is checked because a number outside the enum
    /// can arrive, and the session's first channel is worked out from it.
    /// </summary>
    private Answer Login(ChatRequest request)
    {
        string accountId = PlatformIdentity.AccountID(request.Parameter<PlatformTypes>(0), request.Parameter<string>(1));
        LanguageType language = request.Parameter<LanguageType>(4);
        if (!Enum.IsDefined(language)) return new(StatusCodes.Status400BadRequest);
        return Rooms.Login(accountId, language) is { } session ? Reply(session) : new(StatusCodes.Status401Unauthorized);
    }

    private Answer ReceiveRecent(ChatSession session)
    {
        // Null makes ChatRooms treat the channel as just entered, so the recent lines come again.
        session.Received = null;
        return Receive(session, mayWait: false);
    }

    private Answer Receive(ChatSession session, bool mayWait)
    {
        if (realm.IsClosed) return Reply(session, haltReason: HaltReasons.ServerIsMaintenance);
        ReceiveMessagePacket[] messages = Rooms.Receive(session);
        if (messages.Length > 0 || !mayWait) return Reply(session, new LongPollingChannelMessage { GeneralChannelMessages = messages });
        // Made in the same transaction that found nothing, so no line can slip in between. Post
        // completes it inside a transaction; the option keeps the poll's continuation from running
        // within that call.
        session.News = new(TaskCreationOptions.RunContinuationsAsynchronously);
        return new(StatusCodes.Status200OK, Waiting: session);
    }

    /// <summary>
    /// The arguments are evaluated first, so after a change of channel the user data already show
    /// the new one.
    /// </summary>
    private Answer Reply(ChatSession? session, object? result = null, string? haltReason = null)
    {
        UserData user = session is null ? new() : Rooms.Describe(session);
        ResponsePacket<object> reply = new() { ReturnValue = result, HaltReason = haltReason, UserData = user };
        return new(StatusCodes.Status200OK, JsonSerializer.Serialize(reply));
    }

    /// <param name="Waiting">Has nothing to receive yet.</param>
    private sealed record Answer(int Status, string Body = "", ChatSession? Waiting = null);
}
