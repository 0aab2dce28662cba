/*
 * Plays one idle clip with its speech, then calls moveControl.Stop. That override replaces the
 * base's replay, so the clip isn't restarted here.
 */
namespace Quillmoor;

public sealed class HeroActorStateIdle(HeroActor actor) : HeroActorState(HeroActorStateType.Idle, actor, HeroAnimationType.IDLE_01)
{
    public override bool IsIdle => true;

    public override void StartState()
    {
        base.StartState();
        StartSpeech(SpeechType.Idle);
    }

    public override void FinalizeState() => EndSpeech(SpeechType.Idle);

    protected override void OnAnimationStop() => Actor.moveControl.Stop();
}
