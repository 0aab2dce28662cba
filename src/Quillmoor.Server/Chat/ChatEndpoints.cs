using System.Buffers.Text;
using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Quillmoor.Server.Chat;

/// <summary>Signs players in to the chat and keeps their line open; nobody can speak yet.</summary>
[Awaits("Chat")]
internal sealed class ChatEndpoints(Realm realm, CancellationToken stopping)
{
    private const string Root = "/ChatServer/Implementation/Services";
    private const int ChannelsPerLanguage = 200;

    // Clients give a request up after a minute.
    private static readonly TimeSpan LongestPoll = TimeSpan.FromSeconds(25);

    private readonly ConcurrentDictionary<string, ChatUser> users = [];

    public static void Serve(WebApplication host, Realm realm)
    {
        ChatEndpoints chat = new(realm, host.Lifetime.ApplicationStopping);
        host.Map(Root, branch => branch.Run(chat.Handle));
    }

    private async Task Handle(HttpContext http)
    {
        using StreamReader reader = new(http.Request.Body, Encoding.UTF8);
        if (Read(await reader.ReadToEndAsync(http.RequestAborted)) is not { Parameters: not null } request)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }

        string? service = http.Request.Path.Value;
        ChatReply? reply = service switch
        {
            "/AuthService/Login" => SignIn(request.Parameters) is { } signedIn ? new ChatReply { UserData = signedIn } : null,
            "/TestService/NoAuthSessionEcho" or "/TestService/NoAuthSessionEcho2" =>
                new ChatReply { ReturnValue = request.Parameters.FirstOrDefault() },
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

    private static ChatRequest? Read(string body)
    {
        try
        {
            return JsonSerializer.Deserialize<ChatRequest>(body);
        }
        catch (Exception error) when (Operation.IsUnreadable(error))
        {
            return null;
        }
    }

    /// <summary>Only the token counts: id and name are the account's, whatever the client claims.</summary>
    private ChatUser? SignIn(List<JsonNode?> parameters)
    {
        if (parameters is not [JsonValue platformName, JsonValue token, _, _, JsonValue languageName, ..]
            || !Enum.TryParse(platformName.ToString(), out PlatformTypes platform)
            || !Enum.TryParse(languageName.ToString(), out LanguageType language) || !Enum.IsDefined(language)) return null;

        return realm.Transact(() =>
        {
            if (realm.Players.FindByAccountId(PlatformIdentity.AccountID(platform, token.ToString())) is not { } player) return null;
            string userId = player.UserId.ToString(CultureInfo.InvariantCulture);
            ChatUser user = new()
            {
                GameUserID = userId,
                UserID = userId,
                DisplayName = player.Account.name,
                PublicUserCode = userId,
                Token = Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(24)),
                ChannelType = "General",
                ChannelIndex = (int)language * ChannelsPerLanguage,
            };
            return users[user.Token] = user;
        });
    }
}
