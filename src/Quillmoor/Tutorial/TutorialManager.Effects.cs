/*
 * Fades, flashes, shakes and hit effects for tutorial scenes, drawn largely on three shared
 * overlays: ClickShieldFader, BlackTexture and FlashTexture. Methods that start a coroutine
 * through Run return without waiting for its end. Coroutines that complete a step note
 * currentTutorial when they begin and hand it to CompleteStepOf, so one that outlasts its run
 * cannot advance another. Hit tasks started by a step are kept in genHitEffectCoroutines, because
 * they may have to be stopped by a later one.
 */
namespace Quillmoor;

// What the scenes do to the whole screen, and blows out of nowhere. Each frame's step is part of the picture, whatever the clock does.
public sealed partial class TutorialManager
{
    /// <summary>
    /// Alpha added or taken per frame, so a larger step means a shorter change: .2 reaches white
    /// from nothing in about five frames.
    /// </summary>
    private const float FlashStep = .15f, WhiteOutStep = .2f, EntranceStep = .3f, ClearingStep = .05f;
    private const float FlashPause = .5f, EntrancePause = .2f, ShakeSeconds = 2, ShakeStrength = 2, HitSpread = 3, LongestHitPause = .2f;

    private readonly List<FrameTask> genHitEffectCoroutines = [];

    public void StartFadeOutUsingFader(float duration, float alpha)
    {
        ClickShieldFader.Owner.Active = true;
        // The fade sets out from whatever alpha the fader has now, and it follows game time.
        Tween.Fade(ClickShieldFader, alpha, duration, Clock.Game, Ease.InCubic);
    }

    public void StartFadeOutUsingFaderImmediately(float alpha)
    {
        ClickShieldFader.Owner.Active = true;
        ClickShieldFader.Alpha = alpha;
    }

    public void StopFadeOut()
    {
        // Tweens go first: one still running would write its own alpha over the zero set below.
        Tween.KillAll(ClickShieldFader.Owner);
        ClickShieldFader.Owner.Active = false;
        ClickShieldFader.Alpha = 0;
    }

    public void StopFadeOutAfterFrames(int frames) => Run(StopFadeOutAfter(frames));

    public void Flash(Color color) => Run(FlashOnce(color));

    public void ClearFlash() => FlashTexture.Alpha = 0;

    /// <summary>Three flashes, then all is white and the view changes. Completes the step.</summary>
    public void RepeatFlashForScene06() => Run(WhiteOut());

    /// <summary>The white goes away. Completes the step.</summary>
    public void RepeatFlashForScene06_RemoveFlash() => Run(ClearWhite());

    /// <summary>The wizard enters the opening fight. Completes the step; the hits on the monsters go on.</summary>
    public void RepeatFlashForRovuvirodAppearance() => Run(BurstIn());

    public void SetBlackTexture(float duration) => FadeBlack(from: 0, to: 1, duration);

    public void ClearBlackTexture(float duration) => FadeBlack(from: 1, to: 0, duration);

    /// <summary>A blow to somebody of the event's party. Completes the step.</summary>
    public void GenHitEffectsOnHero() => Run(HitSomebody());

    /// <summary>One blow to one of the event's party.</summary>
    public List<FrameTask> GenHitEffectsRandomlyOnOneHero()
    {
        List<HeroActor> heroes = Game.EventDungeonController.AllFriendList;
        // With nobody in the party there is nobody to pick, and the caller gets an empty list.
        return heroes.Count == 0 ? [] : [Run(GenHitEffectsRandomlyOnce(heroes[Game.RandomGenerator.Next(heroes.Count)]))];
    }

    /// <summary>Until they are stopped.</summary>
    public List<FrameTask> GenHitEffectsRandomlyOnMonsters() =>
        Game.ScenarioDungeonController.AllEnemyList.ConvertAll(monster => Run(GenHitEffectsRandomly(monster)));

    /// <summary>
    /// BurstIn leaves its hit loops running after its step; they last until this is called or their
    /// monsters are gone.
    /// </summary>
    public void StopGenHitEffectCoroutines()
    {
        genHitEffectCoroutines.ForEach(task => task.Stop());
        genHitEffectCoroutines.Clear();
    }

    private static IEnumerator<Wait> GenHitEffectsRandomly(HeroActor target)
    {
        while (target.Exists())
        {
            // Each axis gets from -1.5 up to just under 1.5: a chance of .9 gives (.9 - .5) * 3 =
            // 1.2.
            Vector3 aside = new Vector3(Chance() - .5f, Chance() - .5f, Chance() - .5f) * HitSpread;
            yield return Wait.Seconds(LongestHitPause * Chance());
            // The target may have gone during the pause.
            if (target.Exists()) ShowHit(target, aside);
        }

        static float Chance() => Game.RandomGenerator.NextSingle();
    }

    private static IEnumerator<Wait> GenHitEffectsRandomlyOnce(HeroActor target)
    {
        ShowHit(target, aside: default);
        yield return Wait.Frame;
    }

    /// <summary>The innkeeper's own character lends effect and sound.</summary>
    private static void ShowHit(HeroActor target, Vector3 aside)
    {
        if (Game.User?.Actor is not { } attacker) return;
        // Expects the target to have at least one hit box; the first marks the place.
        Vector3 place = target.actionControl.boxConnector.HitBoxes[0].Owner.Position + aside;
        // The sound below is played even when no effect could be made.
        if (EffectProcedure.CreateSkillHitEffectObject(attacker) is { } effect) EffectProcedure.AdjustEffectHeight(target, effect, place);
        FingerProcedure.CreatePickingSound(target);
    }

    private IEnumerator<Wait> StopFadeOutAfter(int frames)
    {
        // Waits one frame fewer than the number given: 3 gives two waits, while 1 or less stops
        // the fade without any.
        for (int frame = 1; frame < frames; frame++) yield return Wait.Frame;
        StopFadeOut();
    }

    private IEnumerator<Wait> FlashOnce(Color color)
    {
        FlashTexture.Color = color.WithAlpha(0);
        // The first step is taken before the first wait, so the rise shows .15 to .9 over six
        // frames; the seventh step ends it and the fall begins.
        for (FlashTexture.Alpha += FlashStep; FlashTexture.Alpha < 1; FlashTexture.Alpha += FlashStep) yield return Wait.Frame;
        while (FlashTexture.Alpha > 0)
        {
            yield return Wait.Frame;
            FlashTexture.Alpha -= FlashStep;
        }

        ClearFlash();
    }

    private IEnumerator<Wait> RiseToWhite(float step)
    {
        while (FlashTexture.Alpha < 1)
        {
            FlashTexture.Alpha += step;
            yield return Wait.Frame;
        }

        // Steps need not add up to 1: with .3, the fourth one would pass it, so the end is set
        // exactly.
        FlashTexture.Alpha = 1;
    }

    private IEnumerator<Wait> WhiteOut()
    {
        TutorialData? run = currentTutorial;
        yield return Wait.For(FlashOnce(Color.White));
        // These two flashes are not awaited as the first one is; only the pauses keep them apart.
        for (int more = 0; more < 2; more++)
        {
            yield return Wait.Seconds(FlashPause);
            Flash(Color.White);
        }

        yield return Wait.Seconds(FlashPause);
        yield return Wait.For(RiseToWhite(WhiteOutStep));
        // The view changes behind full white. That white stays on after the step, so a later one
        // has to clear it, as ClearWhite does.
        Views.ChangeToNextLeftView(usingTransition: true);
        yield return Wait.Seconds(FlashPause);
        CompleteStepOf(run);
    }

    private IEnumerator<Wait> ClearWhite()
    {
        TutorialData? run = currentTutorial;
        while (FlashTexture.Alpha >= 0)
        {
            FlashTexture.Alpha -= ClearingStep;
            yield return Wait.Frame;
        }

        ClearFlash();
        CompleteStepOf(run);
    }

    private IEnumerator<Wait> BurstIn()
    {
        TutorialData? run = currentTutorial;
        for (int flashes = 0; flashes < 2; flashes++)
        {
            Flash(Color.White);
            yield return Wait.Seconds(EntrancePause);
        }

        Game.GlobalObjects.CameraManager.SetShaking(ScreenType.ScenarioDungeon, ShakeSeconds, ShakeStrength);
        genHitEffectCoroutines.AddRange(GenHitEffectsRandomlyOnMonsters());
        yield return Wait.For(RiseToWhite(EntranceStep));
        yield return Wait.Seconds(.1f);
        // Here the white drops at once instead of fading.
        ClearFlash();
        yield return Wait.Seconds(1);
        CompleteStepOf(run);
    }

    private IEnumerator<Wait> HitSomebody()
    {
        TutorialData? run = currentTutorial;
        genHitEffectCoroutines.AddRange(GenHitEffectsRandomlyOnOneHero());
        yield return Wait.Seconds(.5f);
        // Stops all that the list holds, including monster loops still running from BurstIn.
        StopGenHitEffectCoroutines();
        yield return Wait.Seconds(.5f);
        CompleteStepOf(run);
    }

    private void FadeBlack(float from, float to, float duration)
    {
        // Set at once, so clearing begins at full black even if the texture was lighter before.
        BlackTexture.Alpha = from;
        Tween.Fade(BlackTexture, to, duration, Clock.Game);
    }
}
