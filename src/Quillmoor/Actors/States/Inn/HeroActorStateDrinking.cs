/*
 * Plays the drinking clip once, with speech from start to finalization, then puts the body back on
 * its seat and drops the drink.
 */
namespace Quillmoor;

public sealed class HeroActorStateDrinking(HeroActor actor) : HeroActorState(HeroActorStateType.Drinking, actor, HeroAnimationType.DRINKING_01)
{
    public override bool IsDrinking => true;

    public override void StartState()
    {
        base.StartState();
        StartSpeech(SpeechType.Drinking);
    }

    public override void FinalizeState() => EndSpeech(SpeechType.Drinking);

    protected override void OnAnimationStop()
    {
        // Loop skips the sitting-down clip, because a drinker is seated already.
        Actor.ChangeState(HeroActorStateType.Sit, HeroActorSitStartType.Loop);
        Actor.DumpDrinkProp();
    }
}
