/*
 * Asks the game services for an account and logs in with its access token; without one it signs
 * the services out and reports the failure.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

public static class GoogleLoginProcedure
{
    public static void StartGame(PlatformTypes platform) => PlatformAccountProcedure.TryLoginAndGetPlatformAccountInfo(account =>
    {
        if (string.IsNullOrEmpty(account?.AccessToken))
        {
            PlatformAccountProcedure.GameServices.Logout();
            LoginProcedure.LoginFailed();
            return;
        }

        // Stored only with a token in hand.
        LoginProcedure.Remember(LoginType.Google);
        AccountAPIs.LogIn(account.AccessToken, platform);
    });
}
