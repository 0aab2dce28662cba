/*
 * Performs a fusion on top of the frame in GrowthSceneControl. RedayHeroesForFusion creates both
 * actors' controls and must come before GenuineFusion, which plays Perform if the stage is ready
 * and goes straight to Finish if not. Perform lets the heroes float together while they glow, then
 * leaves the main hero in the middle. Finish also runs after a performance that broke off, so it
 * repeats the removal of the consumed hero.
 */
namespace Quillmoor;

/// <summary>Two heroes of one line meet and shine, and one of them is left.</summary>
public sealed class FusionControl : GrowthSceneControl
{
    private const float FinalEffectDelay = .2f, Nearness = 1.1f;

    private static readonly Vector3 EffectOffset = new(0, 2.75f, 1);

    private FusionHeroActorControl main = null!, sub = null!;
    private Effect? fusionEffect;

    protected override RoomEventCameraControl CameraControl => Camera.FusionControl;

    public IEnumerator<Wait> RedayHeroesForFusion(HeroData oriMainHero, HeroData subHero)
    {
        // The main hero may be played by a copy when a party or room owns it. The other must be
        // the real one, because RemoveSubHero deletes the data of whoever plays.
        main = new(oriMainHero, mayBeCopied: true);
        sub = new(subHero, mayBeCopied: false);
        return Prepare(main, sub);
    }

    /// <summary>Plays with the heroes of the last preparation, and takes the consumed one out of the game.</summary>
    public IEnumerator<Wait> GenuineFusion(Action? callback) => Play(callback);

    protected override IEnumerator<Wait> Perform()
    {
        main.RunToFusionPosition(TrainingRoom, ClientConstants.Tactics_GenuineFusionLeft, partner: sub);
        sub.RunToFusionPosition(TrainingRoom, ClientConstants.Tactics_GenuineFusionRight, partner: main);
        yield return Wait.For(WaitFor(() => main.HasBegunMotion && sub.HasBegunMotion, "the two heroes"));

        fusionEffect = EffectProcedure.CreateGenuineFusionMainEffect(Scenery, Scenery.Owner.Position + EffectOffset);
        UiSoundManager.Instance?.Fusion.PlayMusic();
        // The distance is checked in each frame of the three-second glow, so the heroes stop as
        // soon as they are close enough.
        yield return Wait.For(Glow(_ => StopWhereTheyMeet()));

        MoveMainHeroToFinPos();
        main.HideGlow();
        RemoveSubHero();
        CameraControl.HideFocusEffect();
        main.Body.actionControl.BattleCry();
        yield return Wait.Seconds(FinalEffectDelay);
        EffectProcedure.CreateReinforceFinalEffect(Scenery, main.Body.Position);
        yield return Wait.For(WaitUntilStanding(main.Body));
        yield return Wait.For(WaitFor(() => !fusionEffect.Exists() || !fusionEffect.IsAlive, "the end of the light"));
    }

    protected override void Finish()
    {
        if (fusionEffect.Exists()) fusionEffect.Owner.Destroy();
        RemoveSubHero();
        main.Release(HeroVoiceType.SkillUp, leavesInn: main.IsCopy);
    }

    /// <summary>Face to face: left to themselves, they would float through each other and away.</summary>
    private void StopWhereTheyMeet()
    {
        // The main hero comes from the lower X. A gap of 2 lets them float on, 1.1 stops them, and
        // so does a negative gap, when one long frame has carried them past each other.
        if (sub.Body.Position.X - main.Body.Position.X > Nearness) return;
        main.StopFloating();
        sub.StopFloating();
    }

    private void MoveMainHeroToFinPos()
    {
        HeroActor body = main.Body;
        body.moveControl.SetPosition(body.Position with { X = Scenery.Owner.Position.X });
        body.moveControl.ImmediateRotateAndStop(Scenery.Owner.Angles.Y);
    }

    private void RemoveSubHero()
    {
        // The body goes first, because its release still clears the fusion target and status on
        // the hero.
        sub.RemoveBody();
        HeroProcedure.RemoveHeroDataOnly(sub.Hero);
    }
}
