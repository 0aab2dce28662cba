/*
 * Plays the battle cry's start clip, then its loop clip again whenever a clip stops; nothing here
 * ends it.
 */
namespace Quillmoor;

/// <summary>Cheers until the fusion is over.</summary>
public sealed class HeroActorStateFusionMain(HeroActor actor)
    : HeroActorState(HeroActorStateType.FusionMain, actor, HeroAnimationType.BATTLECRYSTART_01)
{
    public override bool IsFusionMain => true;

    protected override void OnAnimationStop() => PlayAnimation(HeroAnimationType.BATTLECRYLOOP_01);
}
