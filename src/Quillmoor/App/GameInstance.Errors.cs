namespace Quillmoor;

public sealed partial class GameInstance
{
    private int isExceptionReported;

    /// <summary>Notes what goes wrong, and reports the first exception of a session. The engine calls this from any thread.</summary>
    private void OnLogMessageReceived(LogKind kind, string condition, string stackTrace)
    {
        if (kind is LogKind.Error or LogKind.Exception) LocalLogger.Log($"{TimeManager.NowString()} {kind}: {condition}\n{stackTrace}".TrimEnd());
        if (kind != LogKind.Exception || Interlocked.Exchange(ref isExceptionReported, 1) == 1) return;
        AccountData? account = PlayerData?.AccountData;
        bool hadKey = !string.IsNullOrEmpty(account?.APIKey);
        account?.APIKey = "";
        DoOnMainThread.Add(() => ReportError(hadKey, condition, stackTrace));
    }

    private void ReportError(bool hadKey, string condition, string stackTrace)
    {
        if (NetworkEnvironment is null) return;
        LogContent report = new() { LogType = LogTypes.Exception, Message = condition + "\n" + stackTrace, time = TimeManager.Now };
        if (hadKey) Network.LogError.ReportError(report, Answered, Drop);
        else Network.LogError.ReportErrorBeforeLogin(report, Answered, Drop);

        static void Answered(long id) => UiWinErrorNotification.Create(
            string.Format(CultureInfo.InvariantCulture, ConstString.UI_ErrorIDFormat, id), ConstString.UI_ErrorNotificationMessage);

        // A game that runs goes on in silence; one that stopped loading would stand still for ever.
        FailoverActions Drop(ServerFailureType failure)
        {
            if (GlobalObjects.GameInitializer.HasFailed) UiWinErrorNotification.Create(ConstString.UI_ErrorNotificationMessage);
            return FailoverActions.NONE;
        }
    }

    /// <summary>What the back key does when no window has claimed it.</summary>
    public void OnEscapeKeyPressed()
    {
        UiWindowStack stack = MainUiConnector.Instance.WindowStack;
        UiWindow? top = stack.Peek();
        if (IsExit || top is UiWinErrorNotification) TerminateApplication();
        else if (top is WinPopUp2C1 or UiWinStoryPlayer || stack.LoadingIndicatorWindow is not null) return;
        else if (top is not null) stack.CloseTopWindow();
        else UiWinSimpleConfirm.CreateB1(ConstString.UI_ApplicationExitMsg, TerminateApplication);
    }

    public static void TerminateApplication() => Host.Current.Quit();

    /// <summary>Builds everything anew, from the title on.</summary>
    public void RestartMainScene()
    {
        AssetResourceLoader.RemoveAllCache();
        MainSceneLoader.Restart();
    }

    public static void ClearGameInstance() => instance = null;
}
