using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>The button that links the inn to the game services, or takes the link away.</summary>
public static class SocialAccountConnectProcedure
{
    public static void OnSocialAccountConnectButtonClicked(string accountTypeText)
    {
        if (LoginProcedure.Remembered == LoginType.Google) AccountDisconnectProcedure.DisconnectSNSAndLoginLocally(accountTypeText);
        else PlatformAccountProcedure.TryLoginAndGetPlatformAccountInfo(account =>
            SocialAccountConnect(PlatformTypes.GOOGLE, account?.AccessToken, accountTypeText, LoginType.Google));
    }

    /// <param name="accessToken">Empty when that way is closed, which the player is told.</param>
    public static void SocialAccountConnect(PlatformTypes targetPlatform, string? accessToken, string accountTypeText, LoginType logInType)
    {
        if (string.IsNullOrEmpty(accessToken)) UiWinSimpleNotification.CreateA1(ConstString.UI_CannotLoginSocialAccount);
        else AccountConnectProcedure.AccountConnect(PlatformAccountProcedure.AccountID(targetPlatform, accessToken), accountTypeText,
            new() { AccessToken = accessToken, PlatformType = targetPlatform }, logInType);
    }
}
