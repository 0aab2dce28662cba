using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

public static class LocalLoginProcedure
{
    private static Task rehearsal = Task.CompletedTask;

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

    /// <summary>An early touch waits for the server, and the title goes on moving meanwhile.</summary>
    public static void StartGame(PlatformTypes platformType)
    {
        if (rehearsal.IsCompleted) StartUnlessMoved(platformType);
        else GameInstance.Instance.RunVital(GameInstance.Instance.GlobalObjects.GameInitializer, StartSoon());

        IEnumerator<Wait> StartSoon()
        {
            yield return Wait.Until(() => rehearsal.IsCompleted);
            StartUnlessMoved(platformType);
        }
    }

    /// <summary>The server would begin a new inn where the old one has been.</summary>
    private static void StartUnlessMoved(PlatformTypes platformType)
    {
        SettingHolder settings = GameInstance.Instance.GlobalObjects.SettingHolder;
        long giver = settings.GetSettingValue(SettingTypes.HasMovingCode);
        LocalAccountAPI guest = PlatformAccountProcedure.LocalAccount;
        // Where the whole saved game is gone, nothing has moved.
        if ((giver != 1 && giver != Launch.ServerNumber) || guest.KnownToken is not { } token || guest.TryKeys() == KeyFit.NoInnYet)
        {
            Start(platformType);
            return;
        }

        GameInstance.Instance.Network.DataTransfer.CheckAccountExists(PlatformAccountProcedure.AccountID(platformType, token), keeper =>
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

    /// <summary>To be called while the title waits for a touch. Where that only leads to a question, no login is expected.</summary>
    public static void Expect(PlatformTypes platformType)
    {
        if (Launch.ExpectLogin is not { } expect) return;
        LocalAccountAPI guest = PlatformAccountProcedure.LocalAccount;
        KeyFit fit = guest.TryKeys();
        if (fit != KeyFit.OwnInn && (fit != KeyFit.NothingKnown || LocalAccountAPI.UnreadableFile is not null)) return;
        string token = guest.KnownToken ?? LocalAccountAPI.NewcomersToken;
        rehearsal = Workers.Run(() => expect(platformType, token));
    }

    /// <summary>The next touch offers all ways in.</summary>
    private static void Refuse()
    {
        LoginProcedure.Remember(LoginType.Invalid);
        LoginProcedure.SetLoginRequestAvailable();
    }
}
