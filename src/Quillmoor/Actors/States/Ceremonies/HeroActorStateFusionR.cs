/*
 * Reports the floating phase of the shared side state as the right one.
 */
namespace Quillmoor;

public sealed class HeroActorStateFusionR(HeroActor actor) : HeroActorStateFusionSide(HeroActorStateType.FusionR, actor)
{
    public override bool IsFusioningR => IsFusioning;
}
