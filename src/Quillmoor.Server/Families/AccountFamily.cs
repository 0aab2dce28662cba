/*
 * Serves the operations on accounts: creating, naming, loading, linking, looking up and deleting
 * them. PlatformIdentity turns a platform and its token into the account id by which Players finds
 * or binds an account. A wanted name goes through IsTaken, which refuses a malformed one before it
 * asks whether somebody bears it; CheckName turns a taken one into an error. Lookups by user id
 * share FindPlayer, so they fail in the same way.
 */
using ChatServer.Definitions;
using Kestrom.Engine.UserNameVerification;

namespace Quillmoor.Server.Families;

internal sealed class AccountFamily(Realm realm) : Family(realm)
{
    /// <summary>The chat shows whoever bears such a name as one of the staff.</summary>
    private const string StaffName = "^" + ChatMessages.GameMaster;

    /// <summary>
    /// Built on first use and then kept, with the staff name and the swear expressions copied into
    /// one list. Later changes to the table do not reach a verifier that exists.
    /// </summary>
    private UserNameVerifier Verifier => field ??= new(
        new() { BlacklistExpressions = [StaffName, .. Tables.SwearExpressions] }, SharedConstants.UserNameMaxUTF8Bytes);

    [Operation("/account/create", BeforeLogin = true)]
    public void Create(CreateAccountRequestInfo request)
    {
        if (string.IsNullOrEmpty(request.AccessToken)) throw new GameServerException(ServerFailureType.EmptyAccountID);
        string accountId = PlatformIdentity.AccountID(request.PlatformType, request.AccessToken);
        if (Players.FindByAccountId(accountId) is not null) throw new GameServerException(ServerFailureType.AlreadyHaveAccount);
        // The name is checked before the account is made, so a refused name leaves no account
        // without one.
        CheckName(request.UserName);
        Players.Rename(NewAccount.Make(Realm, accountId), request.UserName);
    }

    /// <summary>
    /// Before login there is no session, and the asker's id is null. A malformed name brings an
    /// error here, not true or false.
    /// </summary>
    [Operation("/account/isexistusername", BeforeLogin = true)]
    public bool IsExistUserName(Caller caller, string name) => IsTaken(name, caller.Session?.UserId);

    /// <summary>The first name is free. Who pays for another keeps it for a while.</summary>
    [Operation("/account/changeusername")]
    public void ChangeUserName(Player player, string name)
    {
        // Comes before the payment, so that a refused name costs no gems.
        CheckName(name, player.UserId);
        AccountInfo account = player.Account;
        if (account.name.Length > 0)
        {
            // A first name skips this block and leaves name_timestamp alone; a paid change starts
            // the wait anew. The wait is checked before the gems are taken.
            Require.That(CommonCalculator.NextUserNameTime(account.name_timestamp) <= Clock.Now, ServerFailureType.CannotChangeUserName);
            Wallet.Pay(player, CostType.Gem, Tables.Constants.ChangeNameGemCost);
            account.name_timestamp = Clock.Now;
        }
        Players.Rename(player, name);
    }

    [Operation("/account/retrieve")]
    public AccountInfo Retrieve(Player player)
    {
        // Every family has its turn before the account is gathered, so that the answer can show
        // what they changed.
        Realm.Families.ForEach(family => family.AtLogin(player));
        AccountInfo account = player.WholeAccount();
        account.EventInfo = Tables.Calendar.EventsAt(Clock.Now);
        // Worked out from the clock on each call, for the season that runs now.
        account.ArenaRewardEventActivated = GameCalendar.HasArenaRewardEvent(GameCalendar.SeasonAt(Clock.Now, GameCalendar.WeekDays).Number);
        return account;
    }

    [Operation("/account/getaccountlevel")]
    public int GetAccountLevel(long userId) => FindPlayer(userId).Account.level;

    /// <summary>Deletes the caller's own account.</summary>
    [Operation("/account/resetaccount")]
    public void Reset(Player player, LoginRequestInfo identity)
    {
        // The identity sent along must lead to the account of the caller, or nothing is removed.
        if (PlatformIdentity.AccountID(identity.LoginPlatformType, identity.AccessToken) != player.Account.accountId)
            throw new GameServerException(ServerFailureType.NonexistentAccount);
        Players.Remove(player);
    }

    [Operation("/account/resetaccount_for_dev", BeforeLogin = true)]
    public void ResetForDev(LoginRequestInfo identity)
    {
        // With developer commands off the call ends here, before an account is looked up.
        if (!Realm.Options.DeveloperCommands) throw new GameServerException(ServerFailureType.HotkeyNotAllowed);
        Players.Remove(Players.FindByAccountId(PlatformIdentity.AccountID(identity.LoginPlatformType, identity.AccessToken))
            ?? throw new GameServerException(ServerFailureType.NonexistentAccount));
    }

    [Operation("/account/setaccountmascot")]
    public void SetAccountMascot(Player player, AccountMascotInfo mascot)
    {
        // Set and grade must match in the same unlocked entry: holding set 3 in grade 1 does not
        // permit set 3 in grade 2.
        if (!player.Account.AccountMascotUnlockState.Values.Any(known => known.SetID == mascot.SetID && known.Grade == mascot.Grade))
            throw new GameServerException(ServerFailureType.NotUnlocked);
        player.Account.AccountMascot = mascot;
    }

    [Operation("/account/enquiryaccountbyid")]
    public AccountEnquiryResult EnquiryAccount(long userId) => FindPlayer(userId).Profile();

    /// <summary>
    /// Finds the user id by name and hands it to the overload above. An unknown name fails with
    /// CouchbaseReadFailed, an unknown id with InvalidUserID.
    /// </summary>
    [Operation("/account/enquiryaccountbyname")]
    public AccountEnquiryResult EnquiryAccount(string name) =>
        EnquiryAccount(Require.Present(Players.FindByName(name), ServerFailureType.CouchbaseReadFailed).UserId);

    /// <summary>The name of the player under a platform identity; empty when there is none.</summary>
    [Operation("/account/enquiryaccountbyaccountid")]
    public string EnquiryAccountByAccountID(string accountId) => Players.NameUnder(accountId);

    /// <summary>
    /// Stored as text, the name of the enum member, not as its number.
    /// </summary>
    [Operation("/account/updatelanguage")]
    public void ChangeLanguage(Player player, LanguageType language) => player.Account.language = language.ToString();

    [Operation("/account/linkaccount")]
    public void LinkAccount(Player player, AccountLinkRequestInfo identity)
    {
        if (string.IsNullOrEmpty(identity.AccessToken)) throw new GameServerException(ServerFailureType.AccountLinkFailed);
        Players.Bind(player, PlatformIdentity.AccountID(identity.PlatformType, identity.AccessToken));
    }

    [Operation("/account/updatemidnightpush")]
    public void SetMidnightPushNotification(Player player, bool wanted) => player.Visits.WantsMidnightPush = wanted;

    /// <summary>
    /// The asker is null for a new account, which has no user id yet.
    /// </summary>
    private void CheckName(string name, long? askerId = null)
    {
        if (IsTaken(name, askerId)) throw new GameServerException(ServerFailureType.UserNameExist);
    }

    private bool IsTaken(string name, long? askerId)
    {
        // Clean must leave the name as it is. A name that it would alter is refused, not
        // corrected, so players get exactly the name they typed or an error.
        Require.That(Verifier.IsVerified(name) && NameRules.Clean(name) == name, ServerFailureType.UserNameNotVerified);
        return Players.IsTaken(name, askerId);
    }

    /// <summary>
    /// Searches Realm.Neighbours, not Players; a null result becomes InvalidUserID.
    /// </summary>
    private Player FindPlayer(long userId) => Require.Present(Realm.Neighbours.FindAnybody(userId), ServerFailureType.InvalidUserID);
}
