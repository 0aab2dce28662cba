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

    public static void StartGame(PlatformTypes platformType)
    {
        if (HasLostKey(platformType)) UiWinSimpleConfirm.CreateB1(TitleTexts.KeyIsLost, Enter, LoginProcedure.SetLoginRequestAvailable);
        else Enter();

        void Enter() => PlatformAccountProcedure.TryLocalLoginAndGetPlatformAccountInfo(guest =>
        {
            if (guest is null) LoginProcedure.ResetLoginTypeToInvalid(LocalAccountAPI.Problem);
            else AccountAPIs.LogIn(guest.AccessToken, platformType);
        });
    }

    /// <summary>A new inn would begin beside the one that is saved here, and nobody would ever enter that again.</summary>
    private static bool HasLostKey(PlatformTypes platformType) =>
        !DeviceIdentifier.IsUnreadable
        && Launch.OpensNoInn(PlatformAccountProcedure.AccountID(platformType, PlatformAccountProcedure.LocalAccount.KnownToken ?? ""));
}
