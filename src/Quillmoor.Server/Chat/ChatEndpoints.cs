using System.Buffers.Text;
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Quillmoor.Server.Chat;

/// <summary>Signs players in to the chat and keeps their line open; nobody can speak yet.</summary>
[Awaits("Chat")]
internal sealed class ChatEndpoints(CancellationToken stopping)
{
    private const string Root = "/ChatServer/Implementation/Services";
    private const int ChannelsPerLanguage = 200;

    // Clients give a request up after a minute.
    private static readonly TimeSpan LongestPoll = TimeSpan.FromSeconds(25);

    private readonly ConcurrentDictionary<string, ChatUser> users = [];

    public static void Serve(WebApplication host)
    {
        ChatEndpoints chat = new(host.Lifetime.ApplicationStopping);
        host.Map(Root, branch => branch.Run(chat.Handle));
    }

    private async Task Handle(HttpContext http)
    {
        using StreamReader reader = new(http.Request.Body, Encoding.UTF8);
        ChatRequest request = JsonSerializer.Deserialize<ChatRequest>(await reader.ReadToEndAsync(http.RequestAborted))!;
        string? service = http.Request.Path.Value;
        ChatReply? reply = service switch
        {
            "/AuthService/Login" => new ChatReply { UserData = SignIn(request.Parameters) },
            "/TestService/NoAuthSessionEcho" or "/TestService/NoAuthSessionEcho2" => new ChatReply { ReturnValue = request.Parameters[0] },
            _ => users.TryGetValue(request.Token ?? "", out ChatUser? user) ? await Serve(service, user, http.RequestAborted) : null,
        };
        if (reply is null) http.Response.StatusCode = StatusCodes.Status401Unauthorized;
        else await http.Response.WriteAsync(JsonSerializer.Serialize(reply), http.RequestAborted);
    }

    private async Task<ChatReply> Serve(string? service, ChatUser user, CancellationToken gone)
    {
        if (service is not ("/LongPollingChannelService/GetMessage" or "/LongPollingChannelService/GetMessageImmediately"))
            return new() { UserData = user, HaltReason = "NotBuilt" };
        if (service.EndsWith("/GetMessage", StringComparison.Ordinal))
        {
            using CancellationTokenSource end = CancellationTokenSource.CreateLinkedTokenSource(stopping, gone);
            await Task.Delay(LongestPoll, end.Token).ContinueWith(_ => { }, TaskScheduler.Default);
        }
        return new() { UserData = user, ReturnValue = new ChatMessages() };
    }

    private ChatUser SignIn(List<JsonNode?> parameters)
    {
        LanguageType language = Enum.Parse<LanguageType>((string)parameters[4]!);
        ChatUser user = new()
        {
            GameUserID = (string?)parameters[2],
            UserID = (string?)parameters[2],
            DisplayName = (string?)parameters[3],
            PublicUserCode = (string?)parameters[2],
            Token = Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(24)),
            ChannelType = "General",
            ChannelIndex = (int)language * ChannelsPerLanguage,
        };
        users[user.Token] = user;
        return user;
    }
}
