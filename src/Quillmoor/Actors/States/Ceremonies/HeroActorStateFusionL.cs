/*
 * Reports the floating phase of the shared side state as the left one.
 */
namespace Quillmoor;

public sealed class HeroActorStateFusionL(HeroActor actor) : HeroActorStateFusionSide(HeroActorStateType.FusionL, actor)
{
    public override bool IsFusioningL => IsFusioning;
}
