/*
 * Walks with the clip that the hero's spec gives for inn or dungeon, chosen at the start.
 */
namespace Quillmoor;

public sealed class HeroActorStateWalk(HeroActor actor) : HeroActorState(HeroActorStateType.Walk, actor)
{
    public override bool IsWalking => true;

    /// <summary>
    /// Speed matters only in a working party: 1 still gives Work, 1.5 gives WorkFast.
    /// </summary>
    private SpeechType Speech => !Actor.IsInWorkingParty ? SpeechType.Walk : Actor.CurrentActorSpeed > 1 ? SpeechType.WorkFast : SpeechType.Work;

    public override void StartState()
    {
        StartSpeech(Speech);
        PlayAnimation(IsInInnLevel ? Actor.HeroActorSpec.InnWalkAniType : Actor.HeroActorSpec.DungeonWalkAniType);
    }

    public override void FinalizeState() => EndSpeech(Speech);
}
