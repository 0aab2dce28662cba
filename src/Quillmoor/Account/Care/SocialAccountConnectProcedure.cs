using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>The buttons that link the inn to another way in, or take the link away.</summary>
public static class SocialAccountConnectProcedure
{
    private static ISocialNetwork Network => PlatformAccountProcedure.SocialNetwork;

    private static LoginType Stored => (LoginType)GameInstance.Instance.GlobalObjects.SettingHolder.GetSettingValue(SettingTypes.LoginType);

    public static void OnSocialAccountConnectButtonClicked(string accountTypeText)
    {
        if (Stored == LoginType.Google) AccountDisconnectProcedure.DisconnectSNSAndLoginLocally(accountTypeText);
        else PlatformAccountProcedure.TryLoginAndGetPlatformAccountInfo(account =>
            SocialAccountConnect(PlatformTypes.GOOGLE, account?.AccessToken, accountTypeText, LoginType.Google));
    }

    public static void OnFBAccountConnectButtonClicked(string accountTypeText)
    {
        if (Stored == LoginType.Facebook) AccountDisconnectProcedure.DisconnectSNSAndLoginLocally(accountTypeText);
        else if (Network is { IsInitialized: true, IsLoggedIn: false }) Network.LogIn(Connect);
        else Connect(Network.UserID);

        void Connect(string? userID) => SocialAccountConnect(PlatformTypes.FACEBOOK, userID, accountTypeText, LoginType.Facebook);
    }

    /// <param name="accessToken">Empty when that way is closed, which the player is told.</param>
    public static void SocialAccountConnect(PlatformTypes targetPlatform, string? accessToken, string accountTypeText, LoginType logInType)
    {
        if (string.IsNullOrEmpty(accessToken)) UiWinSimpleNotification.CreateA1(ConstString.UI_CannotLoginSocialAccount);
        else AccountConnectProcedure.AccountConnect(PlatformAccountProcedure.AccountID(targetPlatform, accessToken), accountTypeText,
            new() { AccessToken = accessToken, PlatformType = targetPlatform }, logInType);
    }
}
