namespace Quillmoor;

/// <summary>Counts a label up, in steps that get smaller towards the end. A count that begins ends the one before.</summary>
public abstract class CountUpAnimator : SceneComponent
{
    protected const float StepSeconds = .08f;
    private const long LongestStep = 10_000;

    public Label TargetLabel;
    private FrameTask? count;

    public virtual void Hide() => TargetLabel.Text = "";

    protected void Show(string format, long value) => TargetLabel.Text = string.Format(CultureInfo.CurrentCulture, format, value);

    protected void StartCount(IEnumerator<Wait> steps)
    {
        StopCount();
        count = Run(steps);
    }

    protected void StopCount() => count?.Stop();

    /// <summary>Takes its first step at once.</summary>
    protected IEnumerator<Wait> Count(long from, long to, string format, float seconds)
    {
        for (long shown = from; shown < to;)
        {
            shown += StepFor(to - shown, LongestStep);
            Show(format, shown);
            yield return Wait.Seconds(seconds);
        }
    }

    /// <param name="longest">A power of ten.</param>
    public static long StepFor(long left, long longest)
    {
        if (left <= 10) return left <= 5 ? 1 : 5;
        long step = 10;
        while (step * 10 < left && step < longest) step *= 10;
        return step;
    }
}
