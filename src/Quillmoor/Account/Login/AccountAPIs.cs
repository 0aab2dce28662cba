namespace Quillmoor;

/// <summary>The two requests in which every way in ends: one opens the session, one brings the account.</summary>
public static class AccountAPIs
{
    private static readonly TimeSpan NewAccountAge = TimeSpan.FromSeconds(3);

    /// <summary>There is no sign-up: the server makes an account for a token that it sees for the first time.</summary>
    public static void LogIn(string accessToken, PlatformTypes platform)
    {
        LoginRequestInfo request = new()
        {
            AccessToken = accessToken,
            LoginPlatformType = platform,
            DevicePlatformType = ClientConstants.PlatformType,
            BuildType = SharedConstants.Edition,
            FCMToken = FirebaseInit.FCMToken,
            LanguageType = Game.Language,
            AdjustTrackerID = "",
        };
        Launch.SetOwnAccount?.Invoke(PlatformAccountProcedure.AccountID(platform, accessToken));
        Game.NetworkEnvironment.BeginLogin();
        Game.Network.Auth.Login(request, reply =>
        {
            PlatformAccountProcedure.LocalAccount.RememberInn();
            AccountData account = Game.PlayerData.AccountData;
            account.APIKey = reply.apikey;
            account.APIKeyTimeStamp = reply.apikey_timestamp;
            account.AccessToken = accessToken;
            Game.Network.SetSessionIndex(reply.SessionIndex);
            Game.Network.SetAccountID(reply.AccountID);
            LoadAccountData(platform);
        }, OnFailure);
    }

    /// <summary>Makes an account with its name and signs in to it.</summary>
    public static void CreateAccount(string accessToken, string userName, PlatformTypes platform)
    {
        CreateAccountRequestInfo request = new()
        {
            UserName = userName,
            AccessToken = accessToken,
            DevicePlatformType = ClientConstants.PlatformType,
            PlatformType = platform,
            LanguageType = Game.PlayerData.AccountData.AccountLang,
            BuildType = SharedConstants.Edition,
            FCMToken = FirebaseInit.FCMToken,
        };
        Game.Network.Account.Create(request, () =>
        {
            LogIn(accessToken, platform);
            MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
        }, new NickNameCheck().Explain);
    }

    /// <summary>This machine forgets settings, marks and the guest's token. Folders stay, and so does the device's own identifier.</summary>
    public static void ClearAllLocalFiles() => Array.ForEach(Directory.GetFiles(Host.Current.DataFolder, "*.dat"), LocalFile.Delete);

    public static void LoadAccountData(PlatformTypes platform) => Game.Network.Account.Retrieve(info =>
    {
        Game.PlatformType = platform;
        Game.PlayerData.AccountData.UserName = info.name;
        Game.PlayerData.AccountData.EventInfo = info.EventInfo;
        Game.GlobalObjects.GameInitializer.StartInitializingGame(info);
        FirebaseLoginEventLogger.LoginEventLogger(info);
        if (info.LoginCount <= 1 && info.lastLoginTime - info.AccountCreateTime < NewAccountAge) FirebaseLoginEventLogger.AccountCreated();
    }, OnFailure);

    /// <summary>Whatever has gone wrong, the title takes a touch again.</summary>
    public static FailoverActions OnFailure(ServerFailureType failure)
    {
        if (failure == ServerFailureType.IsSuspiciousAccount)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_SuspiciousAccountDetected, Game.RestartMainScene).MustBeAnswered = true;
            return FailoverActions.NONE;
        }

        FailoverActions answer = Game.NetworkEnvironment.DefaultFailOver(failure);
        if (answer == FailoverActions.NONE) LoginProcedure.SetLoginRequestAvailable();
        return answer;
    }
}
