/*
 * Splits a sound, sample by sample, into what lies below, around and above a pitch. Low, Band and
 * High each run Step, which moves the kept state on by one sample, so a filter should hear a
 * sample through just one of them.
 */
namespace Quillmoor.Art.Sound;

/// <summary>Lets through what lies below, or around, a tone.</summary>
internal struct Filter
{
    private float speed, loss, low, band;

    /// <param name="narrow">.7 for a gentle slope, 10 for nearly a tone.</param>
    public Filter(int rate, float pitch, float narrow) => Tune(rate, pitch, narrow);

    public void Tune(int rate, float pitch, float narrow)
    {
        // The tangent grows without bound towards half the rate, so the pitch is held at .45 of
        // it.
        float g = MathF.Tan(MathF.PI * MathF.Min(pitch, rate * .45f) / rate);
        speed = g;
        loss = 1 / narrow;
    }

    public float Low(float sample)
    {
        Step(sample, out float below);
        return below;
    }

    public float Band(float sample) => Step(sample, out _) * loss;

    public float High(float sample)
    {
        float around = Step(sample, out float below);
        return sample - below - loss * around;
    }

    private float Step(float sample, out float below)
    {
        float high = (sample - (loss + speed) * band - low) / (1 + speed * (loss + speed)), around = band + speed * high;
        below = low + speed * around;
        band = around + speed * high;
        low = below + speed * around;
        return around;
    }
}
