using Kestrom.Engine.TwoPartToken;
using Orvane.Network.API.Definitions.Network.RawClients;
using Quillmoor.Server.Sessions;

namespace Quillmoor.Server.Http;

/// <summary>
/// Plays a login while the title is shown, with all that the neighbours have to do on a new day, and takes everything back.
/// The player's own login, which comes at any moment or never, finds code and tables ready and nothing changed.
/// </summary>
internal sealed class LoginRehearsal(Realm realm, IReadOnlyDictionary<string, Operation> operations)
{
    /// <summary>What a client asks for at once, as far as it takes long the first time.</summary>
    private static readonly string[] Questions = ["/account/retrieve", "/friend/enquiryallfriend"];

    /// <param name="token">Of nobody yet for somebody's first inn.</param>
    public void Play(PlatformTypes platform, string token)
    {
        LoginRequestInfo who = new() { LoginPlatformType = platform, AccessToken = token };
        string login = JsonSerializer.Serialize(new RequestPacket<LoginRequestInfo> { Content = who });
        Session? session = null;
        realm.Rehearse(() =>
        {
            operations["/auth/login"].Run(new(0, null), login);
            session = realm.Sessions.Find(PlatformIdentity.AccountID(platform, token))!;
            return Questions.Select(question => operations[question].Run(new(1, session), "")).ToList();
        }, replies =>
        {
            realm.Sessions.SaveAnswer(session!, 1, "", replies[0]);
            JsonWebToken.Decode(JsonWebToken.Encode(replies[0], session!.ApiKey), session.ApiKey, verify: true);
        });
    }
}
