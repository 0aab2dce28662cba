using System.Net;
using System.Text;
using System.Text.Json.Nodes;

namespace Quillmoor.Server.Tests;

public sealed class ChatTests : DataFolderTest
{
    [Fact]
    public async Task The_chat_knows_who_it_has_signed_in_and_lets_go_of_them_when_the_server_stops()
    {
        GameServer server = await Start();
        using HttpClient http = new(new SocketsHttpHandler { Expect100ContinueTimeout = TimeSpan.FromMinutes(1) });
        http.BaseAddress = new(server.Address, "/ChatServer/Implementation/Services/");
        Task<HttpResponseMessage> Post(string service, string body) => http.PostAsync(service, new StringContent(body, Encoding.UTF8));

        using TestClient client = await new TestClient(server.Address).Login("local:x");
        await client.Call<object>("/account/changeusername", "Anna");
        string[] refused = ["", "{}", """{"Parameters":["GOOGLE","local:nobody","7","Anna","Spanish","0"]}"""];
        foreach (string body in refused) Assert.InRange((int)(await Post("AuthService/Login", body)).StatusCode, 400, 401);

        HttpResponseMessage login =
            await Post("AuthService/Login", """{"PacketIndex":0,"Parameters":["GOOGLE","local:x","7","Somebody else","Spanish","0"]}""");
        JsonNode user = JsonNode.Parse(await login.Content.ReadAsStringAsync())!["UserData"]!;
        Assert.Equal(("Anna", 1000), ((string?)user["DisplayName"], (int)user["ChannelIndex"]!));
        HttpResponseMessage messages =
            await Post("LongPollingChannelService/GetMessageImmediately", $$"""{"Token":"{{user["Token"]}}","Parameters":[]}""");
        Assert.Contains("\"GeneralChannelMessages\":[]", await messages.Content.ReadAsStringAsync());
        HttpResponseMessage stranger = await Post("LongPollingChannelService/GetMessageImmediately", """{"Token":"?","Parameters":[]}""");
        Assert.Equal(HttpStatusCode.Unauthorized, stranger.StatusCode);

        using AskedFor poll = new($$"""{"Token":"{{user["Token"]}}","Parameters":[]}""");
        http.DefaultRequestHeaders.ExpectContinue = true;
        Task<HttpResponseMessage> waiting = http.PostAsync("LongPollingChannelService/GetMessage", poll);
        await poll.Sent.Task;
        Assert.False(waiting.IsCompleted);
        await server.DisposeAsync();
        Assert.Equal(HttpStatusCode.OK, (await waiting).StatusCode);
    }

    /// <summary>Sent only when the server asks for it, so that a test knows that the request has arrived.</summary>
    private sealed class AskedFor(string text) : StringContent(text)
    {
        public TaskCompletionSource Sent { get; } = new(TaskCreationOptions.RunContinuationsAsynchronously);

        protected override async Task SerializeToStreamAsync(Stream stream, TransportContext? context, CancellationToken cancellationToken)
        {
            await base.SerializeToStreamAsync(stream, context, cancellationToken);
            await stream.FlushAsync(cancellationToken);
            Sent.SetResult();
        }
    }
}
