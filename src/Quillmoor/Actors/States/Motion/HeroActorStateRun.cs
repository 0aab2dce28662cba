/*
 * Passes no first animation to the base, because the running clip depends on where the body is:
 * the hero's spec holds one for the inn and one for dungeons.
 */
namespace Quillmoor;

public sealed class HeroActorStateRun(HeroActor actor) : HeroActorState(HeroActorStateType.Run, actor)
{
    public override bool IsRunning => true;

    public override void StartState()
    {
        StartSpeech(SpeechType.Run);
        PlayAnimation(IsInInnLevel ? Actor.HeroActorSpec.InnRunAniType : Actor.HeroActorSpec.DungeonRunAniType);
    }

    public override void FinalizeState() => EndSpeech(SpeechType.Run);
}
