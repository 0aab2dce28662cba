namespace Quillmoor;

/// <summary>Shakes a camera by moving its parent, so that the camera's own movements go on.</summary>
public sealed class CameraShaker(Camera camera)
{
    private const float FadeSeconds = .2f;

    private float elapsedTimeInS, durationInS, strength = 1;
    private Vector3 shakedDelta;

    /// <summary>A shake that would end before the running one is left out. The time that has passed counts for the new one too.</summary>
    public void Begin(float duration, float power)
    {
        if (duration >= durationInS - elapsedTimeInS)
        {
            durationInS = duration;
            strength = power;
        }
    }

    public void Reset()
    {
        MoveTo(default);
        elapsedTimeInS = durationInS = 0;
    }

    public void Update()
    {
        if (durationInS <= 0) return;
        elapsedTimeInS += GameTime.Step;
        float left = durationInS - elapsedTimeInS;
        if (left <= 0)
        {
            Reset();
            return;
        }

        Vector3 at = camera.Owner.Position * elapsedTimeInS;
        float power = left <= FadeSeconds ? strength * left : strength;
        MoveTo(new(Noise.At(at.X, at.X) * power, Noise.At(at.Y, at.Y) * power, 0));
    }

    private void MoveTo(Vector3 delta)
    {
        camera.Owner.Parent!.Position += delta - shakedDelta;
        shakedDelta = delta;
    }
}
