namespace Quillmoor;

// Banners, warnings and the flash of a hit. Their tasks run on the game, so that a swipe to another view leaves none half shown.
public abstract partial class ModuleDungeonPlayingUIBase
{
    private const float EngagePollSeconds = .1f, FlashStep = .06f, WarningFadeSeconds = .1f, BrokenSeconds = .5f;

    public UITexture HeroHitLeft, HeroHitRight;
    public EngageBanner EngageAnim;
    public Widget Warning, WarningBroken, Ready, Go;
    public SceneObject WarningBlow;
    public UITexture WarningBlowIcon;
    public Label WarningBlowName;
    public bool TutorialIsUsingHitEffect;

    /// <summary>How the latest great blow could have been broken. Empty while none has got through.</summary>
    protected string BlowLesson { get; private set; } = "";

    private bool isShowingEngage;
    private HeroActor? warningFrom;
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

    /// <summary>Only the one who has raised a warning can end it, also by dying.</summary>
    public void ShowWarning(HeroActor actor)
    {
        if (warningFrom.Exists()) return;
        NameBlow(actor.CurrentSkillSpec);
        SwitchWarning(actor, WarningOf(actor));
    }

    public void HideWarning(HeroActor actor)
    {
        if (actor.CurrentSkillSpec is { UsePickingCancel: true } blow) BlowLesson = LessonOf(blow, actor);
        if (warningFrom == actor) SwitchWarning(from: null, HidingWarning());
    }

    public void BreakWarning(HeroActor actor)
    {
        if (warningFrom == actor) SwitchWarning(from: null, BreakingWarning());
    }

    /// <summary>A great blow is more urgent: it is not disturbed, and takes the warning over when it begins.</summary>
    public void WarnOfWave(IEnumerator<Wait> blinking)
    {
        if (warningFrom.Exists()) return;
        NameBlow(null);
        SwitchWarning(from: null, blinking);
    }

    public IEnumerator<Wait> ShowingWarning()
    {
        WarningBroken.Alpha = 0;
        return Fade(Warning, from: 0, to: 1);
    }

    public IEnumerator<Wait> HidingWarning() => Fade(Warning, from: 1, to: 0);

    private static string LessonOf(SkillSpec blow, HeroActor actor)
    {
        string name = Game.SkillNameLangSpec.FindByName(blow.UiNameId), who = Game.HeroNameLangSpec.FindByName(actor.HeroData.HeroSpec.UiNameId);
        return string.Format(ConstString.UI_Battle_BlowLesson, name, blow.PickingCountToCancel, who);
    }

    private void NameBlow(SkillSpec? blow)
    {
        WarningBlow.Active = blow is not null;
        if (blow is null) return;
        Game.SkillIconTextureResourceManager.SetTexture(WarningBlowIcon, blow.UiIconName);
        WarningBlowName.Text = Game.SkillNameLangSpec.FindByName(blow.UiNameId);
        WarningBlowIcon.Owner.At(-(WarningBlowName.TextSize.X + BlowIconGap) / 2, 0);
    }

    private static IEnumerator<Wait> Fade(Widget widget, float from, float to)
    {
        for (float elapsed = 0; elapsed < WarningFadeSeconds; elapsed += GameTime.Step)
        {
            widget.Alpha = float.Lerp(from, to, elapsed / WarningFadeSeconds);
            yield return Wait.Frame;
        }

        widget.Alpha = to;
    }

    private IEnumerator<Wait> WarningOf(HeroActor actor)
    {
        yield return Wait.For(ShowingWarning());
        while (actor.IsLiving()) yield return Wait.Frame;
        warningFrom = null;
        yield return Wait.For(HidingWarning());
    }

    private IEnumerator<Wait> BreakingWarning()
    {
        Warning.Alpha = 0;
        WarningBroken.Alpha = 1;
        yield return Wait.Seconds(BrokenSeconds);
        yield return Wait.For(Fade(WarningBroken, from: 1, to: 0));
    }

    private void SwitchWarning(HeroActor? from, IEnumerator<Wait> steps)
    {
        warningFrom = from;
        PlaceWarnings();
        warningTask?.Stop();
        warningTask = Game.Run(steps);
    }

    /// <summary>Unseen they go on: a great blow that has begun before a defeat still threatens whoever is revived.</summary>
    protected void ShowWarnings(bool isShown) => Warning.Owner.Active = WarningBroken.Owner.Active = isShown;

    private void InitBanners()
    {
        ClearBanners();
        BlowLesson = "";
        ShowWarnings(isShown: true);
        SetCaption(Warning, ConstString.UI_Battle_Warning);
        SetCaption(WarningBroken, ConstString.UI_Battle_WarningBroken);
        SetCaption(Ready, ConstString.UI_Battle_Ready);
        SetCaption(Go, ConstString.UI_Battle_Go);
    }

    private static void SetCaption(SceneComponent banner, string text) => banner.Owner.Find<Label>(inactive: true)!.Text = text;

    private void ClearBanners()
    {
        warningTask?.Stop();
        warningFrom = null;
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
