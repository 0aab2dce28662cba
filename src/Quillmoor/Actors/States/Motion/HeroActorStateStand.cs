/*
 * Blends into the ordinary stance and leaves the body attackable. It shares IsStanding with the
 * battle stance, but IsInnStanding tells them apart, and it speaks in every kind of level.
 */
namespace Quillmoor;

public sealed class HeroActorStateStand(HeroActor actor) : HeroActorState(HeroActorStateType.Stand, actor, HeroAnimationType.STAND_01)
{
    public override bool IsStanding => true;

    public override bool IsInnStanding => true;

    public override bool IsAttackable => true;

    public override void StartState()
    {
        StartSpeech(SpeechType.Stand);
        CrossFadeAnimation(CurrentAnimation);
    }

    public override void FinalizeState() => EndSpeech(SpeechType.Stand);
}
