namespace Quillmoor;

public sealed partial class GameInstance
{
    private int isExceptionReported;
    private volatile bool isReportUnderWay;

    /// <summary>
    /// Runs steps that the player can only wait for. When they fail and no report brings its popup, one opens without a number.
    /// </summary>
    public void RunVital(SceneComponent owner, IEnumerator<Wait> steps) => Run(Watch(owner.Run(steps)));

    /// <summary>
    /// Notes what goes wrong, and reports the first exception of a session, which ends that; one in a lesson ends only the lesson.
    /// The engine calls this from any thread.
    /// </summary>
    public void OnLogMessageReceived(LogKind kind, string condition, string stackTrace)
    {
        if (kind != LogKind.Info) LocalLogger.Log($"{TimeManager.NowString()} {kind}: {condition}\n{stackTrace}".TrimEnd());
        if (kind != LogKind.Exception) return;
        if (GlobalObjects is { TutorialManager.IsPlayingLesson: true })
        {
            LoggerQM.Exception($"{condition}\n{stackTrace}");
            DoOnMainThread.Add(() => TutorialManager.AbandonLesson(condition));
            return;
        }

        if (Interlocked.Exchange(ref isExceptionReported, 1) == 1) return;
        AccountData? account = PlayerData?.AccountData;
        bool hadKey = !string.IsNullOrEmpty(account?.APIKey);
        account?.APIKey = "";
        isReportUnderWay = true;
        DoOnMainThread.Add(() => ReportError(hadKey, condition, stackTrace));
    }

    /// <summary>What the back key does when no window has claimed it.</summary>
    public void OnEscapeKeyPressed()
    {
        UiWindowStack stack = MainUiConnector.Instance.WindowStack;
        UiWindow? top = stack.Peek();
        if (IsExit || top is UiWinErrorNotification) TerminateApplication();
        else if (top is WinPopUp2C1 or UiWinStoryPlayer || stack.LoadingIndicatorWindow is not null) return;
        // Another window may have taken the key from it, but what its button leads to must not get lost.
        else if (top is UiPopUp { BackKeyHandler: { } answer }) answer();
        else if (top is not (null or UiWindowCreateNickName)) top.LeaveUnlessWriting(stack.CloseTopWindow);
        else if (ModuleDungeonControllerProcedure.ShownRun?.GetUIController().PlayingUI?.ExitButtonControl is { ActiveInTree: true } retreat)
            retreat.OnExitButtonClicked();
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

    private IEnumerator<Wait> Watch(FrameTask vital)
    {
        yield return Wait.ForOutcome(vital);
        if (!vital.HasFailed) yield break;
        yield return Wait.Until(() => !isReportUnderWay);
        Explain(ConstString.UI_ErrorMsgTitle, ConstString.UI_ErrorMsgDefault);
    }

    /// <summary>A start that misses some of the game's data says that, and not how its steps have failed.</summary>
    private void Explain(string title, string message)
    {
        if (!GameInitializer.IsInitialized && AssetResourceLoader is { HasLostData: true }) UiWinErrorNotification.Create(TitleTexts.DataIsBroken);
        else UiWinErrorNotification.Create(title, message);
    }

    private void ReportError(bool hadKey, string condition, string stackTrace)
    {
        isReportUnderWay = this.Exists() && NetworkEnvironment is { IsGivenUp: false };
        if (!isReportUnderWay) return;
        LogContent report = new() { LogType = LogTypes.Exception, Message = condition + "\n" + stackTrace, time = TimeManager.Now };
        if (hadKey) Network.LogError.ReportError(report, Answered, Drop);
        else Network.LogError.ReportErrorBeforeLogin(report, Answered, Drop);

        void Answered(long id)
        {
            isReportUnderWay = false;
            Explain(string.Format(CultureInfo.InvariantCulture, ConstString.UI_ErrorIDFormat, id), ConstString.UI_ErrorNotificationMessage);
        }

        FailoverActions Drop(ServerFailureType failure)
        {
            isReportUnderWay = false;
            return EngineLogObserver.DropReport(failure);
        }
    }
}
