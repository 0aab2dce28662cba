/*
 * Plays the scene in which a hero evolves. ReadyHeroForEvolution prepares the present form, and
 * Evolution starts loading the new one and begins the play. Perform runs the steps in order: room
 * clip, carpet, entrance, circling icons, then the exchange of the two bodies. Finish removes the
 * props and the old body and releases the evolved one.
 */
namespace Quillmoor;

/// <summary>A hero runs in over a carpet, takes up the materials that circle it, and stands there in its next form.</summary>
public sealed class HeroEvolutionEventControl : GrowthSceneControl
{
    private const string CarpetProp = "Carpet_01";
    private const float PauseSeconds = .5f;

    private readonly HeroEvolutionUIIconControl iconControl = new();
    private GrowthHeroActorControl heroControl = null!, evolvedControl = null!;
    private FrameTask evolvedLoading = null!;
    private PropActor? carpet;

    protected override RoomEventCameraControl CameraControl => Camera.HeroEvolutionControl;

    /// <summary>
    /// Not an iterator itself, so heroControl is assigned at the call and not at the first step of
    /// the returned routine.
    /// </summary>
    public IEnumerator<Wait> ReadyHeroForEvolution(HeroData oriHero) => Prepare(heroControl = new(oriHero));

    /// <summary>Follows a preparation that is done.</summary>
    public IEnumerator<Wait> Evolution(HeroData newHero, Action? callback)
    {
        evolvedControl = new(newHero, mayBeCopied: false);
        // Loading starts before the play, so it can go on while the old form enters and glows.
        // Perform waits for whatever is still missing just before the exchange.
        evolvedLoading = Game.ActorController.Run(evolvedControl.LoadHeroActor());
        return Play(callback);
    }

    protected override IEnumerator<Wait> Perform()
    {
        HeroActor body = heroControl.Body;
        yield return Wait.For(PlayRoomClip(Scenery.AnimationNameForEvolutionEvent));
        CreateCarpet();
        TrainingRoom.AddEnteringHeroFromDoor(
            heroControl.Hero, ActorFoeType.Friend, ClientConstants.Tactics_EvolutionHeroEntering, ActionProcDoorway.RightDoor, isEventHero: true);
        // The hero has to arrive before its state changes to Evolution, and the pause lets it
        // stand for half a second.
        yield return Wait.For(WaitFor(() => body.Status.IsEvolutionMoveDone, "the hero"));
        yield return Wait.Seconds(PauseSeconds);

        body.ChangeState(HeroActorStateType.Evolution);
        iconControl.ShowIcons(heroControl.Hero);
        yield return Wait.For(Glow());
        iconControl.DestroyIcons();
        // The steps below use the evolved body, so the task has to be done by here.
        yield return Wait.For(WaitFor(() => evolvedLoading.IsDone, "the new form"));

        EffectProcedure.CreateEvolutionFinalEffect(Scenery, body.Position);
        ChangeHeroToEvolovedOne();
        // Follows the exchange, because the icon hangs over the evolved body.
        ShowRewardSkillIcon();
        CameraControl.HideFocusEffect();
        evolvedControl.Body.actionControl.BattleCry();
        yield return Wait.For(WaitUntilStanding(evolvedControl.Body));
    }

    protected override void Finish()
    {
        iconControl.DestroyIcons();
        // The carpet is null until Perform has reached CreateCarpet, hence the test.
        if (carpet.Exists()) carpet.Destroy();
        evolvedLoading.Stop();
        // After a full run the exchange has already called this once. Here it covers a play that
        // did not get so far.
        heroControl.RemoveBody();
        evolvedControl.Release(HeroVoiceType.Transcend, leavesInn: heroControl.IsCopy);
    }

    private void CreateCarpet()
    {
        carpet = Game.ActorController.CreateProp(CarpetProp)!;
        // The spec is assigned before Init, which then places the carpet at the scenery's own
        // position and angles.
        carpet.PropActorSpec = Game.PropActorSpec.FindByName(CarpetProp)!;
        carpet.Init(Scenery.Owner, Scenery.Owner.Position, Scenery.Owner.Angles, TrainingRoom);
    }

    private void ChangeHeroToEvolovedOne()
    {
        // Position and angles are read from the old body, so it is removed only after the new one
        // stands in its place.
        Vector3 place = heroControl.Body.Position;
        TrainingRoom.AddActor(evolvedControl.Body, ActorFoeType.Friend, place, heroControl.Body.Owner.Angles, isEventHero: true);
        HeroProcedure.RevealHero(evolvedControl.Body, place);
        heroControl.RemoveBody();
    }

    private void ShowRewardSkillIcon()
    {
        HeroData hero = evolvedControl.Hero;
        // A skill comes only at levels 2 and 4. Level 4 gives index 4 / 2 - 1 = 1, the second
        // passive row, and if that row is missing no icon appears.
        if (EvolutionReward.NewPassiveOf(hero) is { } skill)
            EvolutionRewardIconHandler.ShowIcon(skill, hero.HeroSkill.SkillLevel, evolvedControl.Body);
    }
}
