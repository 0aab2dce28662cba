namespace Quillmoor;

/// <summary>Base of every window: fades in when all its pictures are there, and lives on a stack.</summary>
public class UiWindow : SceneComponent
{
    private const float ClickShieldAlphaInvisible = .01f, ClickShieldAlphaVisible = .7f, FadeSeconds = .15f;

    private bool doNotHideWhenWindowStacked, isHiddenByNewWindowStacked;
    private Vector3 originalPos, originalClickShieldLocalPos;
    private SceneObject? openingShield;

    public enum WindowState
    {
        Opening,
        Open,
        Closing,
        ClosingForced,
        Closed,
    }

    public UiWindowStack WindowStack { get; internal set; }

    /// <summary>In drawing order; the alpha of the first carries every fade.</summary>
    public List<Panel> PanelsInDepth = [];

    /// <summary>Swallows touches meant for the windows below.</summary>
    public Widget? ClickShield;

    public SceneObject? PanelContents;

    public virtual bool ClickShieldAlphaZero => false;

    public WindowState CurrentState { get; private set; } = WindowState.Closed;

    public int WindowDepth
    {
        get => PanelsInDepth.Count == 0 ? 0 : PanelsInDepth[0].Depth;
        set
        {
            for (int i = 0; i < PanelsInDepth.Count; i++) PanelsInDepth[i].Depth = value + i;
        }
    }

    public virtual void Refresh() => OnOpenEvent(true);

    protected virtual void OnOpeningEvent() { }

    /// <param name="isByRefresh">False when the window has just opened, true when it is refreshed or back on top.</param>
    protected virtual void OnOpenEvent(bool isByRefresh) { }

    protected virtual void OnClosingEvent() { }

    protected virtual void OnClosedEvent() { }

    public virtual void Show() => Show(true);

    protected virtual void OnShowAgainAnimationDone() { }

    public virtual void Hide() => HideImmediately();

    public void Show(bool withCreateAnimation)
    {
        if (CurrentState is not (WindowState.Opening or WindowState.Open)) Prepare();
        if (PanelsInDepth.Count > 0) GameInstance.Instance.Run(ShowWhenReady(withCreateAnimation));
    }

    public void HideImmediately()
    {
        if (CurrentState != WindowState.Open) return;
        PanelContents?.Get<HangingSign>()?.PullUp();
        UiSoundManager.Instance?.PlayWindowClosed();
        ClickShield?.Owner.Active = false;
        CurrentState = WindowState.Closing;
        OnClosingEvent();
        CurrentState = WindowState.Closed;
        WindowStack.RemoveWindowFromStack(this);
        OnClosedEvent();
        if (GameInitializer.IsInitialized) MainTopPanel.Instance.ChatBar?.OnMessageListChanged();
    }

    public void BlockHideWhenWindowStacked() => doNotHideWhenWindowStacked = true;

    public virtual void OnButtonClicked_Base_Close() => MainUiConnector.Instance.WindowStack.CloseTopWindow();

    public void HideTemporarilyByNewWinddowStacked()
    {
        if (doNotHideWhenWindowStacked) return;
        isHiddenByNewWindowStacked = true;
        if (PanelsInDepth.Count > 0) Tween.Fade(PanelsInDepth[0], 0, FadeSeconds, Clock.Real).Then(() => Owner.Active = !isHiddenByNewWindowStacked);
    }

    public void ShowAgainWhenItBecomesTopWindow()
    {
        if (doNotHideWhenWindowStacked || PanelsInDepth.Count == 0 || !isHiddenByNewWindowStacked) return;
        isHiddenByNewWindowStacked = false;
        Owner.Active = true;
        Tween.KillAll(PanelsInDepth[0].Owner);
        PanelsInDepth[0].Alpha = .1f;
        Tween.Fade(PanelsInDepth[0], 1, FadeSeconds, Clock.Real).Then(() =>
        {
            Owner.Active = true;
            OnShowAgainAnimationDone();
        });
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
        yield return Wait.For(GameInstance.Instance.TextureResourceAllocationPendingList.WaitForAllAllocationDone());
        if (!this.Exists()) yield break;
        Owner.LocalPosition = originalPos;
        if (ClickShield is { } shield)
        {
            shield.Owner.LocalPosition = originalClickShieldLocalPos;
            shield.Alpha = ClickShieldAlphaZero ? 0 : ClickShieldAlphaVisible;
        }

        if (PanelContents is not null)
        {
            if (withCreateAnimation)
            {
                PanelsInDepth[0].Alpha = .1f;
                Tween.Fade(PanelsInDepth[0], 1, FadeSeconds, Clock.Real).Then(BecomeOpen);
                UiSoundManager.Instance?.PlayWindowOpened();
            }
            else
            {
                BecomeOpen();
            }
        }

        MenuPanel.Instance?.InnMenuController.HideAllMenu();
    }

    private void BecomeOpen()
    {
        PanelsInDepth[0].Alpha = 1;
        openingShield?.DestroyNow();
        openingShield = null;
        CurrentState = WindowState.Open;
        OnOpenEvent(false);
    }

    /// <summary>A press before the window can close again would run its handler twice.</summary>
    private void BlockButtons()
    {
        if (openingShield.Exists() || PanelsInDepth.Count == 0) return;
        openingShield = new("OpeningShield", PanelsInDepth[^1].Owner);
        openingShield.Add(new Sprite { Depth = int.MaxValue, Width = 1600, Height = 2400 });
        openingShield.Add(new TouchBox { AlwaysBlocks = true });
    }
}
