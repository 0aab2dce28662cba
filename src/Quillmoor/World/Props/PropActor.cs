namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PropActor : Actor
{
    /// <summary>Makes a prop of a bare model.</summary>
    public static PropActor Attach(SceneObject model) => model.Add<PropActor>();
}
