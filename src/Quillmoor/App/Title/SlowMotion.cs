namespace Quillmoor;

/// <summary>Keeps a painted layer alive: it drifts to and fro, or its light breathes.</summary>
public sealed class SlowMotion : SceneComponent
{
    /// <summary>Units to each side.</summary>
    public float Drift;

    /// <summary>The part of the light that comes and goes.</summary>
    public float Breath;

    public float Seconds = 1;
    private float home;

    protected override void Started() => home = Owner.LocalPosition.X;

    protected override void EachFrame()
    {
        float wave = (float)Math.Sin(GameTime.RealNow * Math.Tau / Seconds);
        if (Drift > 0) Owner.LocalPosition = Owner.LocalPosition with { X = home + wave * Drift };
        if (Breath > 0) Owner.Get<Widget>()!.Alpha = 1 - Breath * (.5f + wave / 2);
    }
}
