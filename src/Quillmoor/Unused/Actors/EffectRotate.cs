namespace Quillmoor;

/// <summary>Turns its object about its own axes, by degrees a second, also in a pause.</summary>
public sealed class EffectRotate : SceneComponent
{
    public float SpeedX, SpeedY, SpeedZ;

    protected override void EachFrame() =>
        Owner.LocalRotation = Quaternion.Normalize(Owner.LocalRotation * Maths.Rotation(new Vector3(SpeedX, SpeedY, SpeedZ) * GameTime.RealStep));
}
