/*
 * Signs in with the social network's user id as the login token. A running network session goes
 * straight to StartGame; otherwise the network's own login runs first and its callback leads
 * there. Whatever fails on the way ends in LoginProcedure.LoginFailed.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>Signing in to the game with the identity of a social network.</summary>
public static class FacebookLoginProcedure
{
    private static ISocialNetwork Network => PlatformAccountProcedure.SocialNetwork;

    public static void FacebookAccountLogin()
    {
        // Stored before the outcome is known; LoginFailed puts it back to Invalid once its notice
        // is answered.
        LoginProcedure.Remember(LoginType.Facebook);
        if (!Network.IsInitialized) LoginProcedure.LoginFailed();
        else if (Network.IsLoggedIn) StartGame(PlatformTypes.FACEBOOK, Network.UserID);
        else Network.LogIn(FacebookAuthCallback);
    }

    private static void FacebookAuthCallback(string? userID)
    {
        if (Network.IsLoggedIn)
        {
            StartGame(PlatformTypes.FACEBOOK, userID);
            return;
        }

        Network.LogOut();
        LoginProcedure.LoginFailed();
    }

    public static void StartGame(PlatformTypes platform, string? token)
    {
        if (string.IsNullOrEmpty(token)) LoginProcedure.LoginFailed();
        else AccountAPIs.LogIn(token, platform);
    }
}
