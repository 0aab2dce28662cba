/*
 * Moves a scene object from wherever it stands to a pose handed over earlier through Init, which
 * has to run before Restore. Restore takes the start pose and runs a tween on the real clock; each
 * step stores its ratio, from which RestorePosition works out the place.
 */
namespace Quillmoor;

/// <summary>Brings a skill's camera back to a remembered place in a sideways arc, at full speed also in slow motion.</summary>
public sealed class SkillCameraRestoreMover(SceneObject skillCamera)
{
    private const float Seconds = .3f, SwingPerDistance = .25f;

    private readonly PosRatio posRatio = new();
    private Vector3 savedCameraPos, startPos;
    private Quaternion savedCameraAngle = Quaternion.Identity;

    public void Init(Vector3 position, Quaternion rotation)
    {
        savedCameraPos = position;
        savedCameraAngle = rotation;
    }

    public IEnumerator<Wait> Restore()
    {
        posRatio.Value = 0;
        startPos = skillCamera.Position;
        Quaternion startAngle = skillCamera.Rotation;
        Tween.Value(skillCamera, 0, 1, Seconds, Clock.Real, ratio =>
        {
            posRatio.Value = ratio;
            skillCamera.Rotation = Quaternion.Slerp(startAngle, savedCameraAngle, ratio);
            RestorationMovement();
        });
        yield return Wait.RealSeconds(Seconds);
    }

    public void RestorationMovement() => RestorePosition();

    public void RestorePosition()
    {
        // The sine is about 0 at both ends and 1 halfway, so the swing fades out on arrival: over
        // a distance of 4 it peaks at 4 * .25 = 1 along X.
        float swing = Vector3.Distance(startPos, savedCameraPos) * SwingPerDistance * MathF.Sin(MathF.PI * posRatio.Value);
        skillCamera.Position = Vector3.Lerp(startPos, savedCameraPos, posRatio.Value) + swing * Vector3.UnitX;
    }

    private sealed class PosRatio
    {
        public float Value { get; set; }
    }
}
