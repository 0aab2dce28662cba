namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PropActor : Actor
{
    /// <summary>Makes a prop of a bare model.</summary>
    public static PropActor Attach(SceneObject model) => model.Add<PropActor>();

    public PropActorSpec PropActorSpec { get; set; }
}

[Awaits("Inn world")]
public static class PropProcedure
{
    public static PropActor? GenUnattachedPropAt(PropActorSpec propSpec, Vector3 pos, Vector3 angle, LevelData level) => null;
}
