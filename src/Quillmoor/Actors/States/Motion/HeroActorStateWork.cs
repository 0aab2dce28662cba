/*
 * Counts as walking through IsWalking, but has its own type, speech and clip. The speech follows
 * the speed: above 1 it is MakingWorkFast.
 */
namespace Quillmoor;

/// <summary>Walks with a box in the arms.</summary>
public sealed class HeroActorStateWork(HeroActor actor) : HeroActorState(HeroActorStateType.Work, actor)
{
    public override bool IsWalking => true;

    private SpeechType Speech => Actor.CurrentActorSpeed > 1 ? SpeechType.MakingWorkFast : SpeechType.MakingWork;

    public override void StartState()
    {
        StartSpeech(Speech);
        // Checked first because a clip that the body lacks would count as ended at once; such a
        // body uses the plain walk, and a warning is logged.
        bool canCarry = Actor.actionControl.IsExist(HeroAnimationType.MAKINGWALK_01.ClipName());
        if (!canCarry) LoggerQM.Warning("no MAKINGWALK_01 anim.");
        PlayAnimation(canCarry ? HeroAnimationType.MAKINGWALK_01 : HeroAnimationType.WALK_01);
    }

    public override void FinalizeState() => EndSpeech(Speech);
}
