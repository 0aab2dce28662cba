namespace Quillmoor;

// Banners, warnings and the flash of a hit. Their tasks run on the game, so that a swipe to another view leaves none half shown.
public abstract partial class ModuleDungeonPlayingUIBase
{
    private const float EngagePollSeconds = .1f, FlashStep = .06f, WarningFadeSeconds = .1f, BrokenSeconds = .5f, TellingSeconds = 1;

    public UITexture HeroHitLeft, HeroHitRight;
    public EngageBanner EngageAnim;
    public Widget Warning, WarningBroken, Ready, Go;
    public bool TutorialIsUsingHitEffect;

    /// <summary>How the latest great blow that has struck the party could have been broken. Empty while none has.</summary>
    protected string BlowLesson { get; private set; } = "";

    /// <summary>All who wind up for a great blow, in the order in which they began. The warning is about the first.</summary>
    private readonly List<HeroActor> strikers = [];

    private bool isShowingEngage;
    private FrameTask? flashTask, warningTask;

    public IEnumerator<Wait> ShowAndHideEngage()
    {
        if (isShowingEngage) yield break;
        isShowingEngage = true;
        EngageAnim.Play();
        while (EngageAnim.IsPlaying) yield return Wait.Seconds(EngagePollSeconds);
        isShowingEngage = false;
    }

    public void ShowHeroHitEffect(Color color)
    {
        if (!isHiddenCommonUI && ActiveInTree && !TutorialIsUsingHitEffect) StartHitFlash(color);
    }

    public void ShowFlashEffectUsingHitEffect() => StartHitFlash(Color.White);

    /// <summary>One at a time. Whoever begins meanwhile has the next, and a sign overhead at once.</summary>
    public void ShowWarning(HeroActor actor)
    {
        if (strikers.Contains(actor)) return;
        strikers.Add(actor);
        if (strikers.Count == 1) SwitchWarning(WarningOfStrikers());
    }

    /// <summary>In a crowd it would be hard to tell what has hit everybody, so a great blow is named.</summary>
    public void HideWarning(HeroActor actor)
    {
        if (actor.CurrentSkillSpec is { UsePickingCancel: true } blow)
        {
            if (strikers.Remove(actor)) SwitchWarning(Telling(NameOf(blow)));
        }
        else if (EndsWarning(actor)) SwitchWarning(HidingWarning());
    }

    /// <summary>For each of the party whom a great blow has struck.</summary>
    public void LearnFrom(SkillSpec blow, HeroActor actor) => BlowLesson = LessonOf(blow, actor);

    /// <summary>Whoever dies takes the blow along, and nobody has broken anything.</summary>
    public void BreakWarning(HeroActor actor)
    {
        bool lives = actor.AmIAlive && actor.HeroData.Parameters.CurHP > 0;
        if (EndsWarning(actor)) SwitchWarning(lives ? BreakingWarning(actor) : HidingWarning());
    }

    /// <summary>A great blow is more urgent: it is not disturbed, and takes the warning over when it begins.</summary>
    public void WarnOfBoss(IEnumerator<Wait> blinking)
    {
        if (strikers.Count > 0) return;
        SwitchWarning(blinking);
        SetCaption(Warning, ConstString.UI_Battle_Warning);
    }

    public IEnumerator<Wait> ShowingWarning()
    {
        WarningBroken.Alpha = 0;
        return Fade(Warning, from: 0, to: 1);
    }

    public IEnumerator<Wait> HidingWarning() => Fade(Warning, from: 1, to: 0);

    private static string LessonOf(SkillSpec blow, HeroActor actor) =>
        string.Format(ConstString.UI_Battle_BlowLesson, NameOf(blow), blow.PickingCountToCancel, NameOf(actor));

    private static string NameOf(SkillSpec blow) => Game.SkillNameLangSpec.FindByName(blow.UiNameId);

    private static string NameOf(HeroActor actor) => Game.HeroNameLangSpec.FindByName(actor.HeroData.HeroSpec.UiNameId);

    private static IEnumerator<Wait> Fade(Widget widget, float from, float to)
    {
        for (float elapsed = 0; elapsed < WarningFadeSeconds; elapsed += GameTime.Step)
        {
            widget.Alpha = float.Lerp(from, to, elapsed / WarningFadeSeconds);
            yield return Wait.Frame;
        }

        widget.Alpha = to;
    }

    private bool EndsWarning(HeroActor actor)
    {
        bool isFirst = strikers.Count > 0 && strikers[0] == actor;
        strikers.Remove(actor);
        return isFirst;
    }

    private IEnumerator<Wait> WarningOfStrikers()
    {
        while (strikers.Count > 0)
        {
            HeroActor striker = strikers[0];
            SetCaption(Warning, ConstString.UI_Battle_Warning);
            yield return Wait.For(ShowingWarning());
            while (striker.IsLiving()) yield return Wait.Frame;
            strikers.Remove(striker);
            yield return Wait.For(HidingWarning());
        }
    }

    private IEnumerator<Wait> Telling(string text)
    {
        SetCaption(Warning, text);
        WarningBroken.Alpha = 0;
        Warning.Alpha = 1;
        yield return Wait.Seconds(TellingSeconds);
        yield return Wait.For(HidingWarning());
    }

    private IEnumerator<Wait> BreakingWarning(HeroActor actor)
    {
        Warning.Alpha = 0;
        WarningBroken.Alpha = 1;

        // By then the body is in its next state.
        yield return Wait.EndOfFrame;
        SetCaption(WarningBroken, actor is { actorState.IsStunned: true, Provoker: { } stunner }
            ? string.Format(ConstString.UI_Battle_WarningStunned, NameOf(stunner))
            : ConstString.UI_Battle_WarningBroken);
        yield return Wait.Seconds(BrokenSeconds);
        yield return Wait.For(Fade(WarningBroken, from: 1, to: 0));
    }

    /// <param name="steps">Before the warning of those who are still about to strike.</param>
    private void SwitchWarning(IEnumerator<Wait> steps)
    {
        PlaceWarnings();
        warningTask?.Stop();
        warningTask = Game.Run(ThenWarnAgain());

        IEnumerator<Wait> ThenWarnAgain()
        {
            yield return Wait.For(steps);
            yield return Wait.For(WarningOfStrikers());
        }
    }

    /// <summary>Unseen they go on: a great blow that has begun before a defeat still threatens whoever is revived.</summary>
    protected void ShowWarnings(bool isShown) => Warning.Owner.Active = WarningBroken.Owner.Active = isShown;

    private void InitBanners()
    {
        ClearBanners();
        BlowLesson = "";
        ShowWarnings(isShown: true);
        SetCaption(Ready, ConstString.UI_Battle_Ready);
        SetCaption(Go, ConstString.UI_Battle_Go);
    }

    private static void SetCaption(SceneComponent banner, string text) => banner.Owner.Find<Label>(inactive: true)!.Text = text;

    private void ClearBanners()
    {
        warningTask?.Stop();
        strikers.Clear();
        isShowingEngage = false;
        Warning.Alpha = WarningBroken.Alpha = Ready.Alpha = Go.Alpha = 0;
    }

    private void StartHitFlash(Color color)
    {
        StopHitFlash();
        HeroHitLeft.Color = HeroHitRight.Color = color.WithAlpha(0);
        flashTask = Game.Run(Flash());
    }

    private void StopHitFlash()
    {
        flashTask?.Stop();
        HeroHitLeft.Alpha = HeroHitRight.Alpha = 0;
    }

    private IEnumerator<Wait> Flash()
    {
        while (HeroHitLeft.Alpha < 1)
        {
            HeroHitRight.Alpha = HeroHitLeft.Alpha += FlashStep;
            yield return Wait.Frame;
        }

        while (HeroHitLeft.Alpha > 0)
        {
            HeroHitRight.Alpha = HeroHitLeft.Alpha -= FlashStep;
            yield return Wait.Frame;
        }
    }
}
