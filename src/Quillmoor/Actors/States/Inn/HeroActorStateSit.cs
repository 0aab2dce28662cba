/*
 * Takes a body through sitting down, sitting and standing up within a single state.
 * CurrentAnimation is the only record of the phase: the flags compare against it, and
 * OnAnimationStop uses it to choose what comes next. The start type decides at which phase the
 * state enters.
 */
namespace Quillmoor;

public sealed class HeroActorStateSit(HeroActor actor, HeroActorSitStartType startType)
    : HeroActorState(HeroActorStateType.Sit, actor, HeroAnimationType.SITSTART_01)
{
    /// <summary>
    /// Also true before StartState has run, whatever the start type, because the constructor passes
    /// SITSTART_01.
    /// </summary>
    public override bool IsStartSitting => CurrentAnimation == HeroAnimationType.SITSTART_01;

    public override bool IsSat => CurrentAnimation == HeroAnimationType.SITLOOP_01;

    public override bool IsSitting => IsStartSitting || IsSat;

    public override bool IsStandingUpFromChair => CurrentAnimation == HeroAnimationType.SITEND_01;

    public override void StartState()
    {
        switch (startType)
        {
            case HeroActorSitStartType.Loop:
                CrossFadeAnimation(HeroAnimationType.SITLOOP_01);
                break;
            case HeroActorSitStartType.End:
                ExitState();
                break;
            default:
                StartSpeech(SpeechType.SitLoop);
                base.StartState();
                break;
        }
    }

    /// <summary>
    /// Only starts the clip. The state lasts until that clip stops and OnAnimationStop calls
    /// moveControl.Stop.
    /// </summary>
    public override void ExitState() => PlayAnimation(HeroAnimationType.SITEND_01);

    public override void FinalizeState() => EndSpeech(SpeechType.SitEnd);

    /// <summary>
    /// Sitting down leads to the loop and standing up ends the sitting; the loop itself falls to
    /// the base, which restarts it after an interruption.
    /// </summary>
    protected override void OnAnimationStop()
    {
        if (IsStartSitting) CrossFadeAnimation(HeroAnimationType.SITLOOP_01);
        else if (IsStandingUpFromChair) Actor.moveControl.Stop();
        else base.OnAnimationStop();
    }
}
