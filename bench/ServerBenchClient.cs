/*
 * Posts requests to one server, one after the other, and gives back the body of each answer as
 * text. Until Login has stored a session, bodies go out as plain JSON; from then on they are
 * encoded with the session's apikey. The login request itself therefore goes unsigned.
 */
using System.Text;
using Kestrom.Engine.TwoPartToken;
using Orvane.Network.API.Definitions.Network.RawClients;
using JsonSerializer = Kestrom.Engine.Serialize.JsonSerializer;

namespace Quillmoor.Bench;

/// <summary>The least of a game client: it signs and counts, and waits for every answer.</summary>
internal sealed class ServerBenchClient(Uri address) : IDisposable
{
    private readonly HttpClient http = new() { BaseAddress = address };
    private AuthLoginToClient? session;
    /// <summary>
    /// Goes up by one with every Post: the login sends 0, retrieving the account 1, and the first
    /// request after that 2.
    /// </summary>
    private int packetIndex;

    /// <summary>Gives the id of the player.</summary>
    public long Login()
    {
        session = Read<AuthLoginToClient>(Post("/auth/login", new LoginRequestInfo { AccessToken = "local:bench" }));
        // Post gives the answer as it came. This one is encoded with the session's key, unlike
        // that of the login, so it is decoded and verified before it is read.
        return Read<AccountInfo>(JsonWebToken.Decode(Post("/account/retrieve"), session.apikey, verify: true)).userId;
    }

    /// <summary>
    /// Throws on a status that is no success, so a refused request ends the measurement instead of
    /// counting as a quick one.
    /// </summary>
    public string Post(string path, object? content = null)
    {
        string json = JsonSerializer.Serialize(new RequestPacket<object?> { Content = content });
        using HttpRequestMessage request = new(HttpMethod.Post, path)
        {
            Content = new StringContent(session is null ? json : JsonWebToken.Encode(json, session.apikey), Encoding.UTF8),
        };
        request.Headers.Add("packetindex", packetIndex++.ToString(CultureInfo.InvariantCulture));
        request.Headers.Add("accountid", session?.AccountID);
        request.Headers.Add("sessionindex", session?.SessionIndex.ToString(CultureInfo.InvariantCulture));
        using HttpResponseMessage response = http.Send(request);
        using StreamReader reader = new(response.EnsureSuccessStatusCode().Content.ReadAsStream());
        return reader.ReadToEnd();
    }

    public void Dispose() => http.Dispose();

    private static T Read<T>(string json) => JsonSerializer.Deserialize<ResponsePacket<T>>(json)!.ReturnValue;
}
