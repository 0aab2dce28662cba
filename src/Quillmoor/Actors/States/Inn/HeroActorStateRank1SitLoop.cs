namespace Quillmoor;

/// <summary>The champion of the arena on the throne.</summary>
public sealed class HeroActorStateRank1SitLoop(HeroActor actor)
    : HeroActorState(HeroActorStateType.Rank1SitLoop, actor, HeroAnimationType.RANK1SITLOOP_01)
{
    public override void StartState() => CrossFadeAnimation(CurrentAnimation);
}
