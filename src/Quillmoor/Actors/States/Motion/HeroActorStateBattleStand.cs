/*
 * Blends into the battle stance and leaves the body attackable, with speech only in the inn.
 */
namespace Quillmoor;

public sealed class HeroActorStateBattleStand(HeroActor actor) : HeroActorState(HeroActorStateType.BStand, actor, HeroAnimationType.BSTAND_01)
{
    private bool speaks;

    public override bool IsStanding => true;

    public override bool IsBattleStanding => true;

    public override bool IsAttackable => true;

    public override void StartState()
    {
        // Remembered because the body may be in another level by the end: speech begun in the inn
        // is still ended after it has left.
        speaks = IsInInnLevel;
        if (speaks) StartSpeech(SpeechType.Bstand);
        CrossFadeAnimation(CurrentAnimation);
    }

    public override void FinalizeState()
    {
        if (speaks || IsInInnLevel) EndSpeech(SpeechType.Bstand);
    }
}
