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

    /// <summary>Looks first whether the inn has moved away: the server would begin a new one in its place.</summary>
    public static void StartGame(PlatformTypes platformType)
    {
        SettingHolder settings = Game.GlobalObjects.SettingHolder;
        long giver = settings.GetSettingValue(SettingTypes.HasMovingCode);
        LocalAccountAPI guest = PlatformAccountProcedure.LocalAccount;
        // Where the whole saved game is gone, nothing has moved.
        if ((giver != 1 && giver != Launch.ServerNumber) || guest.KnownToken is not { } token || guest.TryKeys() == KeyFit.NoInnYet)
        {
            Start(platformType);
            return;
        }

        Game.Network.DataTransfer.CheckAccountExists(PlatformAccountProcedure.AccountID(platformType, token), keeper =>
        {
            if (string.IsNullOrEmpty(keeper))
            {
                UiWinSimpleNotification.CreateA1(TitleTexts.InnHasMoved, () =>
                {
                    guest.ForgetInn();
                    Refuse();
                    settings.SetSettingValue(SettingTypes.HasMovingCode, 0);
                });
            }
            else
            {
                Start(platformType);
            }
        }, failure =>
        {
            // A guild's leader is there.
            if (failure != ServerFailureType.GuildMasterCannotDeleteAccount) return AccountAPIs.OnFailure(failure);
            Start(platformType);
            return FailoverActions.NONE;
        });
    }

    private static void Start(PlatformTypes platformType)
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

    /// <summary>The next touch offers all ways in.</summary>
    private static void Refuse()
    {
        LoginProcedure.Remember(LoginType.Invalid);
        LoginProcedure.SetLoginRequestAvailable();
    }
}
