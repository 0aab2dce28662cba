namespace Quillmoor;

public sealed partial class GameInstance
{
    private static readonly Lock ReportGate = new();
    private bool isExceptionReported;

    /// <summary>Reports the first exception of a session. The engine calls this from any thread.</summary>
    private void OnLogMessageReceived(LogKind kind, string condition, string stackTrace)
    {
        if (kind != LogKind.Exception) return;
        bool hadKey;
        lock (ReportGate)
        {
            if (isExceptionReported) return;
            isExceptionReported = true;
            AccountData? account = PlayerData?.AccountData;
            hadKey = !string.IsNullOrEmpty(account?.APIKey);
            account?.APIKey = "";
        }

        DoOnMainThread.Add(() => ReportError(hadKey, condition, stackTrace));
    }

    private void ReportError(bool hadKey, string condition, string stackTrace)
    {
        if (NetworkEnvironment is null) return;
        LogContent report = new() { LogType = LogTypes.Exception, Message = condition + "\n" + stackTrace, time = TimeManager.Now };
        void Answered(long id) => UiWinErrorNotification.Create(string.Format(ConstString.UI_ErrorIDFormat, id), ConstString.UI_ErrorNotificationMessage);
        FailoverActions Drop(ServerFailureType failure)
        {
            DebugPellix.LogWarning("ErrorMessageSendFailed:" + failure);
            return FailoverActions.NONE;
        }

        if (hadKey) Network.LogError.ReportError(report, Answered, Drop);
        else Network.LogError.ReportErrorBeforeLogin(report, Answered, Drop);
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
