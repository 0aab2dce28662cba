namespace Quillmoor;

public static class LoginInvalidTypeProcedure
{
    /// <summary>Lets the player choose a way in.</summary>
    public static void LoginInvalidTypeForGlobalServer(PlatformTypes platformType) => UIWinSelectLoginTypeGoogle.Create(
        socialHandler: () => GoogleLoginProcedure.StartGame(PlatformTypes.GOOGLE),
        localHandler: () => LocalLoginProcedure.LocalLogin(platformType, withWarning: true),
        fbHandler: LoginProcedure.LoginFailed,
        dataTransferHandler: LoginProcedure.LoginFailed,
        cancelHandler: LoginProcedure.SetLoginRequestAvailable);
}
