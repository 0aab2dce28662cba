namespace Quillmoor;

[Awaits("Inn world")]
public sealed class LevelActorManager : SceneComponent
{
    /// <summary>The floors of the inn stand on it.</summary>
    public SceneObject? InnLvBase;
}
