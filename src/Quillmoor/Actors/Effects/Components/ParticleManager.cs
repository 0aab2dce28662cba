namespace Quillmoor;

/// <summary>Says how large an effect is, and lets it follow an actor.</summary>
public sealed class ParticleManager : SceneComponent
{
    public float MaxSizeRadius;
    public Actor? TargetActor;
    public float PosOffsetX, PosOffsetY, PosOffsetZ;

    protected override void LateFrame()
    {
        if (TargetActor.Exists()) Owner.Position = TargetActor.Position + new Vector3(PosOffsetX, PosOffsetY, PosOffsetZ);
    }
}
