using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>From a touch on the title to the account, by the way in that the player took last time.</summary>
public static class LoginProcedure
{
    private static bool loginRequested;

    private static SettingHolder Settings => Game.GlobalObjects.SettingHolder;

    /// <summary>The way in that the next start takes.</summary>
    public static LoginType Remembered => (LoginType)Settings.GetSettingValue(SettingTypes.LoginType);

    /// <summary>Does nothing while a login is under way.</summary>
    public static void StartGame(bool loginIsAvailable, PlatformTypes platformType)
    {
        if (!loginIsAvailable || loginRequested) return;
        loginRequested = true;
        switch (Remembered)
        {
            case LoginType.Invalid: LoginInvalidTypeProcedure.LoginInvalidTypeForGlobalServer(platformType); break;
            case LoginType.Local: LocalLoginProcedure.StartGame(platformType); break;
            case LoginType.Google: GoogleLoginProcedure.StartGame(platformType); break;
            case LoginType.Facebook: FacebookLoginProcedure.FacebookAccountLogin(); break;
            default: LoginFailed(); break;
        }
    }

    /// <summary>The title takes a touch again.</summary>
    public static void SetLoginRequestAvailable()
    {
        loginRequested = false;
        MainTitlePanel.Instance?.SetLoginEnable();
    }

    /// <summary>That way in is closed: the player may choose another.</summary>
    public static void LoginFailed() => ResetLoginTypeToInvalid(ConstString.UI_CannotLoginSocialAccount);

    /// <param name="reason">What the player reads first.</param>
    public static void ResetLoginTypeToInvalid(string reason) => UiWinSimpleNotification.CreateA1(reason, () =>
    {
        Remember(LoginType.Invalid);
        SetLoginRequestAvailable();
    });

    public static void Remember(LoginType type) => Settings.SetSettingValue(SettingTypes.LoginType, (long)type);
}
