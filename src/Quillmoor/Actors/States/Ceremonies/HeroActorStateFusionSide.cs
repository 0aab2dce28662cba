namespace Quillmoor;

/// <summary>Takes off, and then floats sideways towards the main hero until the fusion says that it has arrived.</summary>
public abstract class HeroActorStateFusionSide(HeroActorStateType type, HeroActor actor)
    : HeroActorState(type, actor, HeroAnimationType.FUSIONSTART_01)
{
    public override bool IsFusioning => CurrentAnimation == HeroAnimationType.FUSIONLOOP_01 && !Actor.Status.IsFusionMoveDone;

    protected override void OnAnimationStop()
    {
        PlayAnimation(HeroAnimationType.FUSIONLOOP_01);
        Actor.Status.SetIsFusionMoveBegun(true);
    }
}
