/*
 * Scales a target up to 1.3 and back to its normal size within 0.15 seconds of real time; a new
 * pulse replaces one that is still running.
 */
namespace Quillmoor;

/// <summary>Lets the counter of the emergency bar jump at every tap.</summary>
public sealed class EmergencyRequestUITweenControl
{
    private const float ScaleUpDuration = .05f, ScaleDownDuration = .1f;
    private static readonly Vector3 UpScale = new(1.3f, 1.3f, 1);

    private Tween? sequence;

    public void Pulse(SceneObject target)
    {
        sequence?.Kill();
        // A pulse cut short would leave the target enlarged.
        target.LocalScale = Vector3.One;
        sequence = Tween.Sequence(target, Clock.Real,
            (0, Tween.Scale(target, UpScale, ScaleUpDuration, Clock.Real, Ease.InQuad)),
            (ScaleUpDuration, Tween.Scale(target, Vector3.One, ScaleDownDuration, Clock.Real)));
    }
}
