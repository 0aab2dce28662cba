using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>Binds the player's inn to another identity. Whatever inn was bound to that one is gone.</summary>
public static class AccountConnectProcedure
{
    private static Orvane.Client.Network.Services.Account Server => Game.Network.Account;

    /// <param name="accountID">What the inn will be known by.</param>
    /// <param name="accountTypeText">How the player calls that way in.</param>
    public static void AccountConnect(string accountID, string accountTypeText, AccountLinkRequestInfo requestInfo, LoginType logInType) =>
        UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_AccountConnectWarningMsg, accountTypeText), () =>
            Server.EnquiryAccountByAccountID(accountID, keeper => ConnectAfterWarning(
                string.IsNullOrEmpty(keeper) ? null : string.Format(ConstString.UI_AccountConnect_AlreadyHaveInn, accountTypeText, keeper),
                requestInfo, logInType, ConstString.UI_AccountConnectComplete)));

    /// <param name="warning">Says which inn will be lost; null when there is none.</param>
    public static void ConnectAfterWarning(string? warning, AccountLinkRequestInfo requestInfo, LoginType logInType, string completeMsg)
    {
        if (warning is null) Link();
        else UiWinSimpleConfirm.CreateB1(warning, Link);

        void Link() => AccountConnectWithCurrentDataAndRemoveOldData(requestInfo, logInType, completeMsg);
    }

    public static void AccountConnectWithCurrentDataAndRemoveOldData(AccountLinkRequestInfo requestInfo, LoginType logInType, string completeMsg) =>
        Server.LinkAccount(requestInfo, () => CreateLinkCompletePopupAndRestart(logInType, completeMsg), OnFailure);

    public static void CreateLinkCompletePopupAndRestart(LoginType type, string popupMsg)
    {
        LoginProcedure.Remember(type);
        UiWinSimpleNotification.CreateA1(popupMsg, Game.RestartMainScene).MustBeAnswered = true;
    }

    private static FailoverActions OnFailure(ServerFailureType failure)
    {
        string? message = failure switch
        {
            ServerFailureType.GuildMasterCannotDeleteAccount => ConstString.UI_AccountLinkFailed_GuildMasterCannotBeDeleted,
            ServerFailureType.AccountLinkFailed => ConstString.UI_AccountLinkFailed,
            _ => null,
        };
        if (message is null) return failure == ServerFailureType.TimeOut ? InsistOnAnswer() : FailoverActions.RunDefaultFailover;
        UiWinSimpleNotification.CreateA1(message);
        return FailoverActions.NONE;
    }

    /// <summary>Without one, nobody knows which way in leads to the inn: the next start looks for it, and begins no new one in its place.</summary>
    private static FailoverActions InsistOnAnswer()
    {
        FailoverActions action = Game.NetworkEnvironment.FailOverInsisting(ServerFailureType.TimeOut);
        if (action == FailoverActions.Retry) return action;
        LoginProcedure.Remember(LoginType.Local);
        Game.GlobalObjects.SettingHolder.SetSettingValue(SettingTypes.HasMovingCode, Launch.ServerNumber);
        return action;
    }
}
