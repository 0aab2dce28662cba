namespace Quillmoor;

/// <summary>The way in for players who come from another device.</summary>
public static class DataTransferLoginProcedure
{
    /// <param name="callback">Run before the login.</param>
    public static void OnDataTransferLoginSelected(PlatformTypes platformType, Action? callback) => UiWinDataTransferLogin.Create(platformType, () =>
    {
        callback?.Invoke();
        LogIn(platformType);
    }, FailedToLogIn);

    public static void LogIn(PlatformTypes platformType)
    {
        LocalLoginProcedure.StartGame(platformType);
        LoginProcedure.Remember(SettingDataLocalStorage.LoginType.Local);
    }

    public static void FailedToLogIn() => LoginProcedure.SetLoginRequestAvailable();
}
