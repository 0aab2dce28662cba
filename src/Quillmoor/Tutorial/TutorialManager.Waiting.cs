namespace Quillmoor;

// Ways to end a step later. A wait ends only steps of the run that began it.
public sealed partial class TutorialManager
{
    /// <summary>A window that needs longer than this will not come.</summary>
    private const float SecondsToOpenWindow = 15;

    /// <summary>Nothing in a lesson takes longer by itself.</summary>
    private const float MostSecondsShielded = 90;

    private static UiWindowStack Windows => MainUiConnector.Instance.WindowStack;

    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    private bool TakesTouches => !ClickEater.Active || ClickIndicatorOnUI.TargetButtonObject is not null || SwipeController.CurrentTween is not null
        || Windows.Peek() is UiWinStoryPlayer or UiWinSimpleNotification;

    public static void ShowLevelUpMsgAndWaitUntilMsgHidden(int level)
    {
        UiSysMsgLevelUp.CreateAndPushMessage(level, Game.TutorialManager.CurrentSequenceActionCompleted);
        Game.PlayerData.MailBox.UpdateNow();
    }

    /// <param name="mostSeconds">Of game time. Then it won't come any more.</param>
    public void CurrentSequenceActionCompleteWhenFalse(Func<bool> predicate, float mostSeconds = float.PositiveInfinity)
    {
        if (IsPlayingTutorial) Run(WaitUntilFalse(predicate, mostSeconds));
    }

    /// <summary>Of game time, which stands still during most scenes.</summary>
    public void CurrentSequenceActionCompleteAfterSeconds(float seconds)
    {
        if (IsPlayingTutorial) Run(WaitUntilSeconds(seconds));
    }

    /// <summary>Until a window of this type is on top, open and fully visible.</summary>
    public void WaitForWindowShowing<T>() where T : UiWindow => Run(WaitForWindow<T>());

    /// <summary>The player swipes to the view on the right.</summary>
    public void WaitLeftSwipe()
    {
        SwipeController.ShowLeftSwipeUI();
        DragHandler.OnLeftSwipeEventAction = () =>
        {
            DragHandler.OnLeftSwipeEventAction = null;
            FollowSwipe(Views.ChangeToNextRightView);
        };
    }

    public void WaitRightSwipe()
    {
        SwipeController.ShowRightSwipeUI();
        DragHandler.OnRightSwipeEventAction = () =>
        {
            DragHandler.OnRightSwipeEventAction = null;
            FollowSwipe(Views.ChangeToNextLeftView);
        };
    }

    /// <summary>Leads through all windows that lie over the result of a run, and out of that.</summary>
    public void DoSomethingComplexUntilUiWinPopUpScenarioDungeonResultIsClosed() => Run(LeaveResults());

    /// <summary>For whatever goes wrong during a lesson: the next start would bring it again, and with it the fault.</summary>
    public void AbandonLesson(string reason)
    {
        if (!IsPlayingLesson) return;
        GiveUp(reason);
        Windows.CloseAllWindowStack();
    }

    /// <summary>For a step that can never end: what it waits for won't come, or its request was refused. The player gets the game back.</summary>
    public void GiveUp(string reason)
    {
        if (!IsPlayingTutorial) return;
        DebugPellix.LogWarning($"The tutorial {CurrentTutorialName} ends at step {sequenceIndex + 1}. {reason}");
        IsPlayingTutorial = false;
        Game.TimeScaler.Clear();
        Views.UnblockSwipe();
        MainTopPanel.Instance.SetAccountName(Game.PlayerData.AccountData.UserName);
        Game.GlobalObjects.InnBottomMenu.IsMyTutorialGoing = false;
        if (Game.GlobalObjects.InnEventCameraControl is { IsRunning: true } scene) scene.CloseEvent();
        MenuPanel.Instance!.Owner.Active = true;
        Views.GetCurrnetView().TurnOnUI();
        IsPlayingIntroBattleTutorial = false;
        Game.ScenarioDungeonController.UseFakeClearForTutorial = false;
        catForShopTutorial = null;
        Windows.RemoveWindowOnlyFromStack(Windows.FindWindow<UiWinMercenaryTrade>());
        ClickIndicatorOnUI.Clear();
        ClickConverterManager.Clear();
        SwipeController.Hide();
        DragHandler.OnLeftSwipeEventAction = DragHandler.OnRightSwipeEventAction = null;
        SimpleBoxDescController.Hide();
        HeroSkillActivator.Owner.Active = false;
        StopFadeOut();
        BlackTexture.Alpha = FlashTexture.Alpha = 0;
        Rest();
        Game.NetworkEnvironment.InBackground(() => Game.Network.GemGoldDetail.GetInfo(TakeBackGems));
    }

    /// <summary>Tutorials lend and spend some that the server knows nothing of.</summary>
    private static void TakeBackGems(GemGoldDetailInfo purse)
    {
        Game.PlayerData.AccountData.SetGem(purse.ChargedGem + purse.FreeGem);
        Game.PlayerData.AccountData.UpdateChargedMoney(purse);
    }

    private static IEnumerator<Wait> GameSeconds(float seconds)
    {
        for (double passed = GameTime.Step; passed < seconds; passed += GameTime.Step) yield return Wait.Frame;
    }

    private IEnumerator<Wait> WaitUntilFalse(Func<bool> predicate, float mostSeconds)
    {
        TutorialData? run = currentTutorial;
        double passed = 0;
        yield return Wait.Until(() => run != currentTutorial || !predicate() || (passed += GameTime.Step) > mostSeconds);
        if (run == currentTutorial && passed > mostSeconds) GiveUp("It has waited in vain.");
        else CompleteStepOf(run);
    }

    private IEnumerator<Wait> WaitUntilSeconds(float seconds)
    {
        TutorialData? run = currentTutorial;
        yield return Wait.For(GameSeconds(seconds));
        CompleteStepOf(run);
    }

    private IEnumerator<Wait> WaitForWindow<T>() where T : UiWindow
    {
        TutorialData? run = currentTutorial;
        double latest = GameTime.RealNow + SecondsToOpenWindow;
        while (run == currentTutorial)
        {
            UiWindow? top = Windows.Peek();
            if (top is T { CurrentState: UiWindow.WindowState.Open })
            {
                yield return Wait.Until(() => !top.Exists() || top.PanelsInDepth[0].Alpha == 1);
                CompleteStepOf(run);
                yield break;
            }

            bool isRefused = top is UiWinSimpleNotification { CurrentState: UiWindow.WindowState.Open };
            if (isRefused || GameTime.RealNow > latest) GiveUp($"In place of {typeof(T).Name} there is {top?.GetType().Name ?? "nothing"}.");
            else yield return Wait.Frame;
        }
    }

    private IEnumerator<Wait> LeaveResults()
    {
        TutorialData? run = currentTutorial;
        while (run == currentTutorial)
        {
            yield return Wait.Until(() => Windows.Count > 0);
            UiWindow top = Windows.Peek()!;
            if (top is UiWinPopUpScenarioDungeonResult result)
            {
                CreateIndicatorWithClickShield(result.Owner, "ExitButton", _ =>
                {
                    CurrentSequenceActionCompleted();
                    result.OnClickedWorldMap();
                }, tween: true);
                yield break;
            }

            CreateIndicatorWithClickShield(top.Owner, "OK", _ => top.OnButtonClicked_Base_Close(), tween: true);
            yield return Wait.Until(() => Windows.Peek() != top);
        }
    }

    private void FollowSwipe(Action<bool> changeView)
    {
        SwipeController.Hide();
        changeView(true);
        CurrentSequenceActionCompleteWhenFalse(() => Views.IsViewChanging);
    }

    private void CompleteStepOf(TutorialData? run)
    {
        if (run == currentTutorial) CurrentSequenceActionCompleted();
    }
}
