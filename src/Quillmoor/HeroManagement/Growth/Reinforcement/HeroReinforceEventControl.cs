/*
 * Stages the meal that follows a hero's reinforcement. ReadyHeroForReinforce sets up the hero's
 * control and loads its body; Reinforce then runs Perform within the frame of GrowthSceneControl.
 * Perform brings in the table, lets the hero eat ever faster while it glows, and ends with a
 * battle cry. Finish releases the hero and hides the chair, also when Perform never ran or broke
 * off.
 */
namespace Quillmoor;

/// <summary>A hero is seated at a table and eats a cake, faster and faster, until it shines.</summary>
public sealed class HeroReinforceEventControl : GrowthSceneControl
{
    private const float FirstBiteSeconds = .5f, MusicDelay = 1;

    private static readonly Vector3 TableOffset = new(0, -1, -1);

    private HeroData oriHero = null!;
    private HeroReinforceHeroActorControl heroControl = null!;

    protected override RoomEventCameraControl CameraControl => Camera.HeroReinforceControl;

    public IEnumerator<Wait> ReadyHeroForReinforce(HeroData oriHero)
    {
        // Kept beside the control, which may play with a copy, so that the callback can return the
        // hero that was chosen.
        this.oriHero = oriHero;
        heroControl = new(oriHero);
        return Prepare(heroControl);
    }

    /// <summary>Follows a preparation that is done. The callback gets the chosen hero, also when a copy has played.</summary>
    public IEnumerator<Wait> Reinforce(Action<HeroData>? callback) => Play(() => callback?.Invoke(oriHero));

    protected override IEnumerator<Wait> Perform()
    {
        yield return Wait.For(TableIncoming());
        heroControl.StartEating();
        // Runs alongside the meal: the music starts one second in, half a second after the glow
        // has begun.
        Game.ActorController.Run(PlayMainSound());
        yield return Wait.Seconds(FirstBiteSeconds);
        yield return Wait.For(Glow(heroControl.ChangeAnimationSpeed));

        HeroActor body = heroControl.Body;
        heroControl.HideGlow();
        EffectProcedure.CreateReinforceFinalEffect(Scenery, body.Position);
        // Takes the hero off the chair and resets its speed. This has to precede CleanTable, which
        // switches the chair off, and the battle cry, which would otherwise play at up to ten
        // times its speed.
        heroControl.StopEat();
        CleanTable();
        CameraControl.HideFocusEffect();
        body.actionControl.BattleCry();
        yield return Wait.For(WaitUntilStanding(body));
    }

    protected override void Finish()
    {
        heroControl.Release(HeroVoiceType.Enhance, leavesInn: heroControl.IsCopy);
        (TrainingRoomProcedure.Room?.LvRendering as TrainingRoom_01_Actor)?.ChairForReinforceEvent?.Active = false;
    }

    private static IEnumerator<Wait> PlayMainSound()
    {
        yield return Wait.Seconds(MusicDelay);
        UiSoundManager.Instance?.Fusion.PlayMusic();
    }

    private IEnumerator<Wait> TableIncoming()
    {
        // The exception ends only the performance; the closing steps still follow.
        SceneObject chair = Scenery.ChairForReinforceEvent ?? throw new InvalidOperationException("The training room has no chair.");
        chair.Active = true;
        // The hero is seated before the clip starts, so it moves along with the chair.
        yield return Wait.For(heroControl.SitHero(TrainingRoom, chair));
        yield return Wait.For(PlayRoomClip(Scenery.AnimationNameForReinforceEvent));
    }

    private void CleanTable()
    {
        EffectProcedure.CreateDisappearEffect(heroControl.Body.Position + TableOffset);
        Scenery.ChairForReinforceEvent!.Active = false;
    }
}
