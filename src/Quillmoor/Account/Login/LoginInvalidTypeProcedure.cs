namespace Quillmoor;

public static class LoginInvalidTypeProcedure
{
    /// <summary>Lets the player choose a way in.</summary>
    public static void LoginInvalidTypeForGlobalServer(PlatformTypes platformType)
    {
        PlatformAccountProcedure.GameServices.Logout();
        UIWinSelectLoginTypeGoogle.Create(
            socialHandler: () => GoogleLoginProcedure.StartGame(PlatformTypes.GOOGLE),
            localHandler: () => LocalLoginProcedure.LocalLogin(platformType, withWarning: true),
            fbHandler: FacebookLoginProcedure.FacebookAccountLogin,
            // Who brings an inn along has agreed to the house rules before.
            dataTransferHandler: () => DataTransferLoginProcedure.OnDataTransferLoginSelected(platformType, new PolicyAgreementControl().OnAgreed),
            cancelHandler: LoginProcedure.SetLoginRequestAvailable);
    }
}
