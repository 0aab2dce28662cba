namespace Quillmoor;

/// <summary>The title's account buttons for developers. Both make this machine forget its files first.</summary>
public static class AccountButtonClickHandler
{
    public static void LogOut()
    {
        AccountAPIs.ClearAllLocalFiles();
        PlatformAccountProcedure.ShowPopupAndLogOutWithRestart();
    }

    /// <summary>Deletes the inn of whoever is signed in to the game services; only a developer's server does it.</summary>
    public static void ResetAccount(PlatformTypes platform)
    {
        AccountAPIs.ClearAllLocalFiles();
        PlatformAccountProcedure.TryLoginAndGetPlatformAccountInfo(account =>
        {
            if (account?.AccessToken is not { Length: > 0 } token) UiWinSimpleNotification.CreateA1(ConstString.UI_CannotLogout);
            else Game.Network.Account.ResetForDev(token, platform,
                () => UiWinSimpleNotification.CreateA1(ConstString.UI_ResetAccountCompleteMsg), PlatformAccountProcedure.OnResetFailed);
        });
    }
}
