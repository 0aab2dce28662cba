namespace Quillmoor;

/// <summary>Destroys its object some seconds after its start.</summary>
public sealed class Destroy : SceneComponent
{
    public float destroyTime;

    protected override void Started() => Owner.Destroy(destroyTime);
}
