/*
 * Moves through a start, a loop and an end clip, supplied by the subclass for its side of the bed.
 * OnAnimationStop compares CurrentAnimation with them to find the phase. Blanket, sleep effect and
 * sleeping status come with the loop, not with the start clip. ExitState begins the way out, and
 * FinalizeState clears up even when the state is replaced without it.
 */
namespace Quillmoor;

/// <summary>Gets into bed, sleeps until it is woken, and gets out again.</summary>
public abstract class HeroActorStateSleep(
    HeroActorStateType type, HeroActor actor, HeroAnimationType start, HeroAnimationType loop, HeroAnimationType end)
    : HeroActorState(type, actor, start)
{
    private const float TuckSeconds = .3f, Folded = .35f;

    /// <summary>
    /// Null unless this state has covered the body.
    /// </summary>
    private SceneObject? blanket;

    public override bool IsSleeping => true;

    public override void StartState()
    {
        base.StartState();
        StartSpeech(SpeechType.SleepLoop);
    }

    /// <summary>
    /// May come while the start clip still plays: the end clip then replaces it, and the loop with
    /// its blanket is skipped.
    /// </summary>
    public override void ExitState()
    {
        Uncover();
        PlayAnimation(end);
        Actor.DestroySleepEffect();
    }

    public override void FinalizeState()
    {
        Uncover();
        Actor.DestroySleepEffect();
        EndSpeech(SpeechType.SleepEnd);
    }

    /// <summary>
    /// When the start clip stops, the loop begins; when the end clip stops, the body is released
    /// and its status cleared.
    /// </summary>
    protected override void OnAnimationStop()
    {
        if (CurrentAnimation == end)
        {
            Actor.moveControl.Stop();
            Actor.Status.SetIsSleeping(false);
        }
        else if (CurrentAnimation != loop)
        {
            PlayAnimation(loop);
            TuckIn();
            EffectProcedure.CreateSleepEffect(Actor, Actor.HeroActorSpec.SleepBaseEffect);
            Actor.Status.SetIsSleeping(true);
        }
        else
        {
            base.OnAnimationStop();
        }
    }

    private void TuckIn()
    {
        // Only a bedroom has blankets; anywhere else the body sleeps uncovered.
        blanket = Actor.ContainingLevel?.LvRendering is Bedroom_01_Actor bedroom ? bedroom.BlanketOf(Actor) : null;
        if (blanket is null) return;
        blanket.Active = true;
        // Starts at 35% of its height and unfolds to full size in 0.3 seconds.
        blanket.LocalScale = new(1, Folded, 1);
        Tween.Scale(blanket, Vector3.One, TuckSeconds, Clock.Game, Ease.OutBack);
    }

    private void Uncover()
    {
        if (blanket.Exists()) blanket.Active = false;
        // Forgotten here, so the second call, from FinalizeState after ExitState, finds nothing to
        // hide.
        blanket = null;
    }
}
