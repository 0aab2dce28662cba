namespace Hearth.Desktop;

/// <summary>Says how many steps are due. At most four go with one picture; time beyond that is forgotten.</summary>
internal sealed class FramePacer
{
    private const int MostSteps = 4;
    private const double Near = .002;
    private double last = double.NaN, saved;
    private bool hasWaited;

    /// <param name="now">Seconds.</param>
    public int StepsDue(double now)
    {
        double passed = double.IsNaN(last) ? GameTime.FrameLength : now - last;
        if (saved + passed < GameTime.FrameLength - (hasWaited ? 1e-6 : Near))
        {
            hasWaited = true;
            return 0;
        }

        last = now;
        saved += passed;
        // The screen sets the pace when nobody had to wait, and no screen has exactly 60 Hz: what is nearly one step is one.
        if (!hasWaited && Math.Abs(saved - GameTime.FrameLength) < Near) saved = GameTime.FrameLength;
        hasWaited = false;
        int steps = (int)(saved / GameTime.FrameLength + 1e-3);
        saved = steps > MostSteps ? 0 : saved - steps * GameTime.FrameLength;
        return Math.Min(steps, MostSteps);
    }

    /// <summary>Seconds until the next step is due.</summary>
    public double Left(double now) => Math.Max(0, GameTime.FrameLength - saved - (now - last));
}
