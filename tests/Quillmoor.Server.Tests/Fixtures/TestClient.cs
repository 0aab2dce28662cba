/*
 * Builds the game's requests by hand: Body wraps and encodes the content, Send adds the headers,
 * and Call or Fail judges the reply. Login must come before requests that need a session, and from
 * then on bodies are encoded with the session's key. Tests can set Session and PacketIndex or use
 * Send directly to break the protocol on purpose.
 */
using System.Globalization;
using System.Text;
using Kestrom.Engine.TwoPartToken;
using Orvane.Network.API.Definitions.Network.RawClients;

namespace Quillmoor.Server.Tests;

/// <summary>Speaks the protocol by hand, so that a test can also speak it wrongly.</summary>
internal sealed class TestClient(Uri address) : IDisposable
{
    private readonly HttpClient http = new() { BaseAddress = address };

    /// <summary>
    /// Null until signed in; bodies then travel as plain JSON and the account headers are left out.
    /// </summary>
    public AuthLoginToClient? Session { get; set; }
    public int PacketIndex { get; set; }

    public async Task<TestClient> Login(string token = "local:test")
    {
        // The old session must go first, or the login itself would be encoded with its key.
        Session = null;
        PacketIndex = 0;
        LoginRequestInfo request = new() { AccessToken = token, LoginPlatformType = PlatformTypes.GOOGLE };
        Session = await Call<AuthLoginToClient>("/auth/login", request);
        return this;
    }

    /// <summary>The same session on a server that has started anew.</summary>
    public TestClient MoveTo(Uri next) => new(next) { Session = Session, PacketIndex = PacketIndex };

    /// <summary>The reply of a request that succeeds.</summary>
    public async Task<T> Call<T>(string path, object? content = null)
    {
        Reply reply = await Send(path, Body(content));
        Assert.True(reply.Failure is null, $"{path}: {reply.Failure}");
        // Only a success moves the number on. A refused request leaves it, so the next one is sent
        // under the same number.
        PacketIndex++;
        return reply.Read<T>(Session?.apikey);
    }

    /// <summary>Why a request was refused.</summary>
    public async Task<ServerFailureType> Fail(string path, object? content = null) =>
        (await Send(path, Body(content))).Failure ?? throw new InvalidOperationException($"{path} succeeded");

    /// <summary>Content as it is written, which no record could hold.</summary>
    public async Task<Reply> SendJson(string path, string content)
    {
        // The text is pasted in unchecked: [1,2] becomes {"Content":[1,2]}. A session is required.
        Reply reply = await Send(path, JsonWebToken.Encode($$"""{"Content":{{content}}}""", Session!.apikey));
        if (reply.Failure is null) PacketIndex++;
        return reply;
    }

    public string Body(object? content)
    {
        string json = JsonSerializer.Serialize(new RequestPacket<object?> { Content = content });
        return Session is null ? json : JsonWebToken.Encode(json, Session.apikey);
    }

    /// <summary>
    /// Leaves PacketIndex alone, so sending twice repeats the same number.
    /// </summary>
    public async Task<Reply> Send(string path, string body)
    {
        using HttpRequestMessage request = new(HttpMethod.Post, path) { Content = new StringContent(body, Encoding.UTF8, "application/json") };
        // Written independently of the culture, since some tests change it.
        request.Headers.Add("packetindex", PacketIndex.ToString(CultureInfo.InvariantCulture));
        if (Session is not null)
        {
            request.Headers.Add("accountid", Session.AccountID);
            request.Headers.Add("sessionindex", Session.SessionIndex.ToString(CultureInfo.InvariantCulture));
        }
        using HttpResponseMessage response = await http.SendAsync(request);
        // Single throws if a header comes with several values.
        Dictionary<string, string> headers = response.Headers.ToDictionary(header => header.Key, header => header.Value.Single());
        return new((int)response.StatusCode, headers, await response.Content.ReadAsStringAsync());
    }

    public void Dispose() => http.Dispose();

    internal sealed record Reply(int Status, Dictionary<string, string> Headers, string Body)
    {
        /// <summary>
        /// Refusal is told by this header and not by the status. Without it the request counts as a
        /// success, and an unknown name throws.
        /// </summary>
        public ServerFailureType? Failure => Headers.TryGetValue("failuretype", out string? name) ? Enum.Parse<ServerFailureType>(name) : null;

        /// <summary>
        /// With a key the signature is checked too, so a reply signed with another key fails the
        /// test.
        /// </summary>
        public T Read<T>(string? key) =>
            JsonSerializer.Deserialize<ResponsePacket<T>>(key is null ? Body : JsonWebToken.Decode(Body, key, verify: true))!.ReturnValue;
    }
}
