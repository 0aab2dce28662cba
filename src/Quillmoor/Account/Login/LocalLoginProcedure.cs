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
    }

    public static void StartGame(PlatformTypes platformType)
    {
        KeyFit fit = PlatformAccountProcedure.LocalAccount.TryKeys();
        if (fit == KeyFit.OnlyOtherInns && LocalAccountAPI.UnreadableFile is not null)
            LoginProcedure.ResetLoginTypeToInvalid(LocalAccountAPI.Problem);
        // A new inn would begin where another is missed, or beside one that nobody would ever enter again.
        else if (fit == KeyFit.OnlyOtherInns) UiWinSimpleConfirm.CreateB1(TitleTexts.KeyIsLost, Enter, Refuse);
        else if (fit == KeyFit.NoInnYet) UiWinSimpleConfirm.CreateB1(TitleTexts.InnIsLost, Enter, Refuse);
        else Enter();

        void Enter() => PlatformAccountProcedure.TryLocalLoginAndGetPlatformAccountInfo(guest =>
        {
            if (guest is null) LoginProcedure.ResetLoginTypeToInvalid(LocalAccountAPI.Problem);
            else AccountAPIs.LogIn(guest.AccessToken, platformType);
        });
    }

    /// <summary>To be called while the title waits for a touch.</summary>
    public static void Expect(PlatformTypes platformType)
    {
        if (Launch.ExpectLogin is not { } expect || PlatformAccountProcedure.LocalAccount.KnownToken is not { Length: > 0 } token) return;
        string accountId = PlatformAccountProcedure.AccountID(platformType, token);
        Workers.Run(() => expect(accountId));
    }

    /// <summary>The next touch offers all ways in.</summary>
    private static void Refuse()
    {
        LoginProcedure.Remember(LoginType.Invalid);
        LoginProcedure.SetLoginRequestAvailable();
    }
}
