/*
 * Handles a press on the social network's button. If Facebook is the remembered login, the link is
 * taken away; otherwise a user ID is obtained, after a login if need be, and passed on as the
 * access token.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>The button that links the inn to the social network, or takes the link away.</summary>
public static class FBAccountConnectProcedure
{
    private static ISocialNetwork Network => PlatformAccountProcedure.SocialNetwork;

    public static void OnFBAccountConnectButtonClicked(string accountTypeText)
    {
        if (LoginProcedure.Remembered == LoginType.Facebook) AccountDisconnectProcedure.DisconnectSNSAndLoginLocally(accountTypeText);
        else if (Network is { IsInitialized: true, IsLoggedIn: false }) Network.LogIn(Connect);
        else Connect(Network.UserID);

        // Serves both as the login's callback and as a direct call. An empty ID isn't stopped
        // here; SocialAccountConnect tells the player.
        void Connect(string? userID) => FBAccountConnect(PlatformTypes.FACEBOOK, userID, accountTypeText);
    }

    public static void FBAccountConnect(PlatformTypes targetPlatform, string? accessToken, string accountTypeText) =>
        SocialAccountConnectProcedure.SocialAccountConnect(targetPlatform, accessToken, accountTypeText, LoginType.Facebook);
}
