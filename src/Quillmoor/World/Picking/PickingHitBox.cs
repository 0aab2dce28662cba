namespace Quillmoor;

/// <summary>Says what a collider belongs to.</summary>
public sealed class PickingHitBox : SceneComponent
{
    public PickingObjectType Type;
    public HeroActor? AttachedActor;
    public LevelActor? AttachedLevelActor;
    public PropActor? AttachedPropActor;
}
