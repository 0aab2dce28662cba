namespace Quillmoor;

/// <summary>Where a body can be hit.</summary>
[Awaits("Combat")]
public sealed class ActorHitBox : SceneComponent
{
    public HeroActor actor;
}
