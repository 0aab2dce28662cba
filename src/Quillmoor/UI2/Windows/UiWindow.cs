namespace Quillmoor;

/// <summary>Base of every window: fades in when all its pictures are there, and lives on a stack.</summary>
public class UiWindow : SceneComponent
{
    /// <summary>What covers any screen.</summary>
    public const int ShieldWidth = 1600, ShieldHeight = 2400;

    private const float ClickShieldAlphaVisible = .7f, ClickShieldAlphaInvisible = .01f, FadeSeconds = .15f, FaintAlpha = .1f;

    private bool doNotHideWhenWindowStacked, isHiddenByNewWindowStacked;
    private Vector3 originalPos, originalClickShieldLocalPos;
    private SceneObject? openingShield;
    private Tween? fade;

    public enum WindowState
    {
        Opening,
        Open,
        Closing,
        ClosingForced,
        Closed,
    }

    public UiWindowStack WindowStack { get; internal set; } = null!;

    /// <summary>In drawing order; the alpha of the first carries every fade.</summary>
    public List<Panel> PanelsInDepth = [];

    /// <summary>Swallows touches meant for the windows below.</summary>
    public Widget? ClickShield;

    public SceneObject PanelContents;

    public bool ClickShieldAlphaZero { get; set; }

    /// <summary>Stays when all windows, or those below it, are closed: the game can't go on without its answer.</summary>
    public bool MustBeAnswered { get; set; }

    /// <summary>It hasn't yet shown what it was opened for, and no news may come before that.</summary>
    public virtual bool IsPresenting => false;

    public WindowState CurrentState { get; private set; } = WindowState.Closed;

    /// <summary>When it came up last, anew, from below another window or with another question; in real time.</summary>
    public double ShownAt { get; private set; }

    /// <summary>False as soon as it has been removed, although its object lasts to the end of the frame.</summary>
    public bool IsInStack => this.Exists() && WindowStack?.Contains(this) == true;

    public int WindowDepth
    {
        get => PanelsInDepth.Count == 0 ? 0 : PanelsInDepth[0].Depth;
        set
        {
            for (int i = 0; i < PanelsInDepth.Count; i++) PanelsInDepth[i].Depth = value + i;
        }
    }

    /// <summary>Fields for more than a name or a number. A page that isn't shown may have some.</summary>
    protected virtual IEnumerable<InputField> Writings => Owner.FindAll<InputField>(inactive: true).Where(input => input.IsMultiline);

    /// <summary>Only the player closes it, whatever happens behind it: by default, while something typed stands in it that isn't sent.</summary>
    public virtual bool IsLeftToPlayer => Owner.FindAll<InputField>(inactive: true).Exists(IsWritten);

    protected virtual string LeavingQuestion => ConstString.UI_LeaveWordsMsg;

    public virtual void Refresh() => OnOpenEvent(true);

    /// <summary>Makes a window, still closed, on top of all others.</summary>
    /// <param name="layout">Which one, if its class has several.</param>
    protected static T Push<T>(string? layout = null, bool hideBackWindow = true, bool hideMe = true, bool blur = true) where T : UiWindow =>
        MainUiConnector.Instance.WindowStack.PushWindow<T>(layout ?? Layouts.PathOf<T>(), hideBackWindow, hideMe, blur);

    protected virtual void OnOpeningEvent() { }

    /// <param name="isByRefresh">False when the window has just opened, true when it is refreshed or back on top.</param>
    protected virtual void OnOpenEvent(bool isByRefresh) { }

    /// <summary>Comes once, like the next, however a window leaves: by itself, with one below it, or before it has opened.</summary>
    protected virtual void OnClosingEvent() { }

    /// <summary>It has left the stack. What waits for its end goes on from here.</summary>
    protected virtual void OnClosedEvent() { }

    public virtual void Show() => Show(true);

    /// <summary>For a button that gives way to another one: nobody has read that yet.</summary>
    protected void AskAnew() => ShownAt = GameTime.RealNow;

    protected virtual void OnShowAgainAnimationDone() { }

    protected virtual void PlayOpeningSound() => UiSoundManager.Instance?.PlayWindowOpened();

    public virtual void Hide() => HideImmediately();

    public void Show(bool withCreateAnimation)
    {
        if (CurrentState is not (WindowState.Opening or WindowState.Open)) Prepare();
        if (PanelsInDepth.Count > 0) Game.Run(ShowWhenReady(withCreateAnimation));
    }

    public void HideImmediately()
    {
        if (CurrentState != WindowState.Open) return;
        PanelContents.Get<HangingSign>()?.PullUp();
        UiSoundManager.Instance?.PlayWindowClosed();
        ClickShield?.Owner.Active = false;
        WindowStack.RemoveWindowFromStack(this);
        if (GameInitializer.IsInitialized) MainTopPanel.Instance.ChatBar.OnMessageListChanged();
    }

    /// <summary>For every way out that the player has: asks before something written is thrown away.</summary>
    public void LeaveUnlessWriting(Action leave)
    {
        List<InputField> written = [.. Writings.Where(IsWritten)];
        if (written.Count == 0) leave();
        else UiWinSimpleConfirm.CreateB1(LeavingQuestion, ThrowAway);

        void ThrowAway()
        {
            written.ForEach(input => input.Value = "");
            leave();
        }
    }

    public void BlockHideWhenWindowStacked() => doNotHideWhenWindowStacked = true;

    public virtual void OnButtonClicked_Base_Close() => MainUiConnector.Instance.WindowStack.CloseTopWindow();

    /// <summary>All windows are being closed, and this is the top one. A window that fades out by itself must cut that short.</summary>
    public virtual void CloseAtOnce()
    {
        if (CurrentState == WindowState.Open) OnButtonClicked_Base_Close();
        else WindowStack.RemoveWindowFromStack(this);
    }

    internal void BeginToLeave()
    {
        if (CurrentState is not (WindowState.Opening or WindowState.Open)) return;
        CurrentState = WindowState.Closing;
        OnClosingEvent();
    }

    internal void HaveLeft()
    {
        if (CurrentState != WindowState.Closing) return;
        CurrentState = WindowState.Closed;
        OnClosedEvent();
    }

    public void HideTemporarilyByNewWinddowStacked()
    {
        if (doNotHideWhenWindowStacked) return;
        isHiddenByNewWindowStacked = true;
        if (PanelsInDepth.Count > 0) FadeTo(0).Then(() => Owner.Active = false);
    }

    public void ShowAgainWhenItBecomesTopWindow()
    {
        if (doNotHideWhenWindowStacked || PanelsInDepth.Count == 0 || !isHiddenByNewWindowStacked) return;
        isHiddenByNewWindowStacked = false;
        ShownAt = GameTime.RealNow;
        Owner.Active = true;
        PanelsInDepth[0].Alpha = FaintAlpha;
        FadeTo(1).Then(OnShowAgainAnimationDone);
    }

    private static bool IsWritten(InputField input) => input is { IsTyped: true, Value.Length: > 0 };

    /// <summary>In real time, or a window that opens while the game stands still could never be pressed.</summary>
    private Tween FadeTo(float alpha)
    {
        fade?.Kill();
        return fade = Tween.Fade(PanelsInDepth[0], alpha, FadeSeconds, Clock.Real);
    }

    /// <summary>The window waits out of sight while its shield stays where it will be.</summary>
    private void Prepare()
    {
        originalPos = Owner.LocalPosition;
        Owner.LocalPosition = ClientConstants.UICameraInvisiblePosition;
        if (ClickShield is { } shield)
        {
            originalClickShieldLocalPos = shield.Owner.LocalPosition;
            shield.Alpha = ClickShieldAlphaInvisible;
            shield.Owner.LocalPosition = originalClickShieldLocalPos + originalPos - ClientConstants.UICameraInvisiblePosition;
            shield.Owner.Active = true;
        }

        CurrentState = WindowState.Opening;
        BlockButtons();
        OnOpeningEvent();
    }

    private IEnumerator<Wait> ShowWhenReady(bool withCreateAnimation)
    {
        yield return Wait.Frame;
        yield return Wait.For(Game.TextureResourceAllocationPendingList.WaitForAllAllocationDone());
        if (!IsInStack) yield break;
        Owner.LocalPosition = originalPos;
        if (ClickShield is { } shield)
        {
            shield.Owner.LocalPosition = originalClickShieldLocalPos;
            shield.Alpha = ClickShieldAlphaZero ? 0 : ClickShieldAlphaVisible;
        }

        Appear(withCreateAnimation);
        MenuPanel.Instance?.InnMenuController.HideAllMenu();
    }

    /// <summary>A window that has been covered meanwhile opens unseen.</summary>
    private void Appear(bool withCreateAnimation)
    {
        if (!isHiddenByNewWindowStacked) PanelsInDepth[0].Alpha = withCreateAnimation ? FaintAlpha : 1;
        if (!isHiddenByNewWindowStacked && withCreateAnimation)
        {
            FadeTo(1);
            PlayOpeningSound();
        }

        if (withCreateAnimation) Game.Run(BecomeOpenAfterFade());
        else BecomeOpen();
    }

    private IEnumerator<Wait> BecomeOpenAfterFade()
    {
        yield return Wait.RealSeconds(FadeSeconds);
        if (IsInStack) BecomeOpen();
    }

    private void BecomeOpen()
    {
        openingShield?.DestroyNow();
        openingShield = null;
        CurrentState = WindowState.Open;
        ShownAt = GameTime.RealNow;
        OnOpenEvent(false);
    }

    /// <summary>A press before the window can close again would run its handler twice.</summary>
    private void BlockButtons()
    {
        if (openingShield.Exists() || PanelsInDepth.Count == 0) return;
        openingShield = new("OpeningShield", PanelsInDepth[^1].Owner);
        openingShield.Add(new Sprite { Depth = int.MaxValue, Width = ShieldWidth, Height = ShieldHeight });
        openingShield.Add(new TouchBox { AlwaysBlocks = true });
    }
}
