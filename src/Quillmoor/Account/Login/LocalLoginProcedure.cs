using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

public static class LocalLoginProcedure
{
    /// <param name="withWarning">Says first what a guest risks.</param>
    public static void LocalLogin(PlatformTypes platformType, bool withWarning)
    {
        if (withWarning) UiWinSimpleConfirm.CreateB1(ConstString.UI_LocalLoginWarning, Enter, Refuse);
        else Enter();

        void Enter()
        {
            LoginProcedure.Remember(LoginType.Local);
            StartGame(platformType);
        }

        void Refuse()
        {
            LoginProcedure.Remember(LoginType.Invalid);
            LoginProcedure.SetLoginRequestAvailable();
        }
    }

    public static void StartGame(PlatformTypes platformType) => PlatformAccountProcedure.TryLocalLoginAndGetPlatformAccountInfo(guest =>
    {
        if (guest is null) LoginProcedure.ResetLoginTypeToInvalid(TitleTexts.GuestCannotBeKept);
        else AccountAPIs.LogIn(guest.AccessToken, platformType);
    });
}
