/*
 * Holds the platform services, remembers which platform the account belongs to, and carries out
 * logout and deletion. The login procedures fetch their tokens through it. TryInitialize derives
 * Platform from the account's private id, and DeleteAccount later uses that value to tell the
 * server and to choose which service to sign out of.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>By which platform the player has signed in, and the ways out again.</summary>
public static class PlatformAccountProcedure
{
    /// <summary>
    /// The order decides: an id that contains two of these names counts as the earlier one.
    /// </summary>
    private static readonly PlatformTypes[] Known =
        [PlatformTypes.GOOGLE, PlatformTypes.APPLE, PlatformTypes.FACEBOOK, PlatformTypes.TWITTER];

    public static IPlatformAccountAPI GameServices { get; set; } = new GoogleAccountAPI();

    public static ISocialNetwork SocialNetwork { get; set; } = new NoSocialNetwork();

    public static LocalAccountAPI LocalAccount { get; } = new();

    public static PlatformTypes Platform { get; private set; } = PlatformTypes.DEV;

    public static void TryLoginAndGetPlatformAccountInfo(Action<PlatformAccountInfo?> callback) => GameServices.Login(PlatformTypes.GOOGLE, callback);

    public static void TryLocalLoginAndGetPlatformAccountInfo(Action<PlatformAccountInfo?> callback) =>
        LocalAccount.Login(PlatformTypes.DEV, callback);

    /// <summary>
    /// Needs the account's private id. One that contains "FACEBOOK" is found at index 2 and sets
    /// that platform; the match is case-sensitive. An id with neither a known name nor "local"
    /// leaves Platform as it was.
    /// </summary>
    public static void TryInitialize()
    {
        string id = Game.PlayerData.AccountData.PrivateID;
        int found = Array.FindIndex(Known, platform => id.Contains(platform.ToString(), StringComparison.Ordinal));
        if (found >= 0) Platform = Known[found];
        else if (id.Contains("local", StringComparison.Ordinal)) Platform = PlatformTypes.DEV;
    }

    public static string AccountID(PlatformTypes platform, string token) => PlatformIdentity.AccountID(platform, token);

    public static void Logout()
    {
        GameServices.Logout();
        // Asks for IsInitialized first, so a network that never started is left alone.
        if (SocialNetwork is { IsInitialized: true, IsLoggedIn: true }) SocialNetwork.LogOut();
    }

    /// <summary>
    /// Nothing is forgotten until the player answers the notice. The restart comes last, so the
    /// next start finds the login type Invalid and offers all ways in.
    /// </summary>
    public static void ShowPopupAndLogOutWithRestart() => UiWinSimpleNotification.CreateA1(ConstString.UI_LogoutAccountCompleteMsg, () =>
    {
        LoginProcedure.Remember(LoginType.Invalid);
        Logout();
        Game.RestartMainScene();
    });

    /// <summary>The server forgets the player, and this machine what it kept of the inn.</summary>
    public static void DeleteAccount()
    {
        string token = Game.PlayerData.AccountData.AccessToken;
        if (string.IsNullOrEmpty(token))
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_CannotLogout);
            return;
        }

        // Local data goes only after the server has confirmed the reset and the player has
        // answered. A failed reset therefore leaves this machine's files and the guest's inn
        // untouched.
        Game.Network.Account.Reset(token, Platform, () => UiWinSimpleNotification.CreateA1(ConstString.UI_ResetAccountCompleteMsg, () =>
        {
            AccountAPIs.ClearAllLocalFiles();
            LocalAccount.ForgetInn();
            if (Platform == PlatformTypes.GOOGLE) GameServices.Logout();
            if (Platform == PlatformTypes.FACEBOOK) SocialNetwork.LogOut();
            Game.RestartMainScene();
        }).MustBeAnswered = true, OnResetFailed);
    }

    internal static FailoverActions OnResetFailed(ServerFailureType failure)
    {
        string? message = failure switch
        {
            ServerFailureType.GuildMasterCannotDeleteAccount => ConstString.UI_GuildMasterCannotDeleteAccount,
            ServerFailureType.NonexistentAccount => ConstString.UI_ResetAccountFailedMsg,
            _ => null,
        };
        // Failures without a message of their own go to the default handling.
        if (message is null) return FailoverActions.RunDefaultFailover;
        UiWinSimpleNotification.CreateA1(message);
        return FailoverActions.NONE;
    }
}
