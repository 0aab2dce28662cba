namespace Quillmoor;

/// <summary>Plays a scene line by line, a tap for each. It runs on real time, so also while the game stands still.</summary>
public sealed partial class UiWinStoryPlayer : UiWindow
{
    private const float BackgroundAlpha = .5f, SlideSeconds = .2f, BoxSeconds = .3f, Beat = .1f;

    /// <summary>A line stands so long before a tap takes it away: who double-clicks would read every second one.</summary>
    private const float ReadingSeconds = .5f;

    public Sprite Background, LeftPortrait, RightPortrait, ScriptBg;
    public Label NameLabel, ScriptLabel;
    public TutorialArrow TutorialArrow;

    /// <summary>Both come with the first words and go with the last: a box without any looks broken.</summary>
    public SceneObject Plate, SkipButton;
    public Panel PanelAboveTutorialPanel;

    private readonly List<Tween> tweeners = [];
    private List<StoryScriptSpec> scripts = [];
    private int scriptIndex;
    private Action? callback, outerCallback;
    private bool needToStopTime, needToAlphaTransition, canSkip, alreadyHidden;
    private TimeScaleController.Request? timeStop;

    /// <summary>The line can have been read, and a tap brings the next one.</summary>
    public bool CanSkip => canSkip;

    public override bool IsPresenting => true;

    /// <param name="list">A scene without lines closes by itself.</param>
    public static UiWinStoryPlayer Create(List<StoryScriptSpec> list, Action? callback, bool needToTimeStop = true, bool needToAlphaTransition = true)
    {
        UiWinStoryPlayer player = Push<UiWinStoryPlayer>(hideBackWindow: false);
        player.scripts = list;
        player.callback = callback;
        player.needToStopTime = needToTimeStop;
        player.needToAlphaTransition = needToAlphaTransition;
        if (list.Count > 0) player.PreparePortraits(list[0]);
        if (Game.TutorialManager.TutorialPanel is { } tutorial) player.WindowDepth = tutorial.Depth + 1;
        player.Show();
        return player;
    }

    /// <summary>A second thing to do at the end, after that of <see cref="Create"/>; it replaces an earlier one.</summary>
    public void SetOuterCallBack(Action action) => outerCallback = action;

    public void ClearOuterCallback() => outerCallback = null;

    /// <summary>Lifts the speakers and their words off what they talk about.</summary>
    public void Raise(float units)
    {
        foreach (SceneObject part in (SceneObject[])[LeftPortrait.Owner.Parent!, RightPortrait.Owner.Parent!, ScriptBg.Owner])
            part.LocalPosition += Vector3.UnitY * units;
    }

    public override void Show()
    {
        if (needToStopTime) timeStop = Game.TimeScaler.InsertExclusiveAtFirst(0, float.PositiveInfinity);
        ClearBox();
        foreach (Sprite portrait in (Sprite[])[LeftPortrait, RightPortrait]) portrait.Owner.LocalPosition = OffPosition(portrait);
        Show(withCreateAnimation: false);

        Background.Alpha = needToAlphaTransition ? 0 : BackgroundAlpha;
        Start(Tween.Fade(Background, BackgroundAlpha, SlideSeconds, Clock.Real), at: 0);
        ScriptBg.Alpha = 0;
        if (scripts.Count == 0) Start(Tween.Fade(ScriptBg, 0, seconds: 0, Clock.Real), at: Beat).Then(CloseAtOnce);
        else OncePortraitsAreMade(() => Start(Tween.Fade(ScriptBg, 1, BoxSeconds, Clock.Real), at: Beat).Then(() => Play(scripts[0])));
    }

    /// <summary>The tap on the scene.</summary>
    public void Skip()
    {
        if (alreadyHidden) return;
        Game.SoundControl.UiSoundManager.PlayClick();
        if (!canSkip) return;
        if (++scriptIndex < scripts.Count) Play(scripts[scriptIndex]);
        else Hide();
    }

    public void OnButtonClicked_SkipToNextPart() => Hide();

    public override void Hide()
    {
        if (alreadyHidden) return;
        StopPlaying();
        foreach (Sprite portrait in (Sprite[])[LeftPortrait, RightPortrait]) SlideOut(portrait, at: 0);
        Start(Tween.Fade(ScriptBg, 0, SlideSeconds, Clock.Real), at: SlideSeconds);
        if (needToAlphaTransition) Start(Tween.Fade(Background, 0, SlideSeconds, Clock.Real), at: SlideSeconds + Beat).Then(CloseAtOnce);
        else CloseAtOnce();
    }

    /// <summary>A window that has opened above the scene stays.</summary>
    public override void CloseAtOnce()
    {
        if (IsInStack) WindowStack.RemoveWindowOnlyFromStack(this);
    }

    protected override void OnClosingEvent() => StopPlaying();

    /// <summary>Both completions run while the time still stands.</summary>
    protected override void OnClosedEvent()
    {
        TimeScaleController.Request? stop = timeStop;
        timeStop = null;
        callback?.Invoke();
        outerCallback?.Invoke();
        Game.TimeScaler.Remove(stop);
    }

    /// <summary>The game may have started anew.</summary>
    protected override void Destroyed()
    {
        if (!GameInstance.Exists || !GameInitializer.IsInitialized) return;
        Game.TimeScaler.Remove(timeStop);
    }

    private void StopPlaying()
    {
        alreadyHidden = true;
        ClearBox();
        SetReady(false);
        tweeners.ForEach(tween => tween.Kill());
        tweeners.Clear();
    }

    private void ClearBox()
    {
        ScriptLabel.Text = "";
        Plate.Active = SkipButton.Active = false;
    }

    private void SetReady(bool isReady)
    {
        canSkip = isReady;
        if (isReady) TutorialArrow.Show();
        else TutorialArrow.Hide();
    }

    private Tween Start(Tween tween, float at)
    {
        tweeners.Add(tween);
        return tween.After(at);
    }
}
