/*
 * Turns a platform token into an account ID, finds or makes the player under it, notes the visit
 * and begins a session. Login runs before any session exists, so it takes a Caller where other
 * operations take a Player.
 */
using Quillmoor.Server.Sessions;

namespace Quillmoor.Server.Families;

internal sealed class AuthFamily(Realm realm) : Family(realm)
{
    /// <summary>There is no sign-up: an identity that nobody has yet gets a new account.</summary>
    [Operation("/auth/login", BeforeLogin = true)]
    public AuthLoginToClient Login(Caller caller, LoginRequestInfo request)
    {
        if (string.IsNullOrEmpty(request.AccessToken)) throw new GameServerException(ServerFailureType.EmptyAccountID);
        string accountId = PlatformIdentity.AccountID(request.LoginPlatformType, request.AccessToken);
        Player player = Players.FindByAccountId(accountId) ?? MakeGuest(accountId);

        AccountInfo account = player.Account;
        Visits visits = player.Visits;
        // Must come before visits.Last is overwritten below: the client gets the time of the
        // previous visit, or of the account's creation when there was none.
        account.lastLoginTime = visits.Last ?? account.AccountCreateTime;
        account.language = request.LanguageType.ToString();
        // Raised before the session begins, because the count is also its index: 2 becomes 3, and
        // the session gets 3.
        account.LoginCount++;
        visits.Last = Clock.Now;
        visits.BuildType = request.BuildType;
        visits.IsFromOtherGame = accountId != Realm.OwnAccount;

        Session session = Realm.Sessions.Begin(player.UserId, accountId, index: account.LoginCount, caller.PacketIndex);
        return new() { AccountID = accountId, SessionIndex = session.Index, apikey = session.ApiKey, apikey_timestamp = Clock.Now };
    }

    private Player MakeGuest(string accountId)
    {
        Player player = NewAccount.Make(Realm, accountId);
        player.Account.CurrentTutorialName = Realm.Options.FirstTutorial;
        return player;
    }
}
