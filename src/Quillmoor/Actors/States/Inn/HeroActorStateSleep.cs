namespace Quillmoor;

/// <summary>Gets into bed, sleeps until it is woken, and gets out again.</summary>
public abstract class HeroActorStateSleep(
    HeroActorStateType type, HeroActor actor, HeroAnimationType start, HeroAnimationType loop, HeroAnimationType end)
    : HeroActorState(type, actor, start)
{
    public override bool IsSleeping => true;

    public override void StartState()
    {
        base.StartState();
        StartSpeech(SpeechType.SleepLoop);
    }

    public override void ExitState()
    {
        PlayAnimation(end);
        Actor.DestroySleepEffect();
    }

    public override void FinalizeState()
    {
        Actor.DestroySleepEffect();
        EndSpeech(SpeechType.SleepEnd);
    }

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
            EffectProcedure.CreateSleepEffect(Actor, Actor.HeroActorSpec.SleepBaseEffect);
            Actor.Status.SetIsSleeping(true);
        }
        else
        {
            base.OnAnimationStop();
        }
    }
}
