namespace Quillmoor;

/// <summary>Counts a label up, in steps that get smaller towards the end. A count that begins ends the one before.</summary>
public abstract class CountUpAnimator : SceneComponent
{
    protected const float StepSeconds = .08f;

    public Label? TargetLabel;

    /// <summary>Shown from the first count on.</summary>
    public Sprite? BackgroundSprite;
    private FrameTask? count;

    public virtual void Hide()
    {
        BackgroundSprite?.Owner.Active = false;
        TargetLabel?.Text = "";
    }

    protected void Show(string format, long value) => TargetLabel?.Text = string.Format(CultureInfo.InvariantCulture, format, value);

    protected void StartCount(IEnumerator<Wait> steps)
    {
        StopCount();
        BackgroundSprite?.Owner.Active = true;
        count = Run(steps);
    }

    protected void StopCount() => count?.Stop();

    /// <summary>Takes its first step at once.</summary>
    protected IEnumerator<Wait> Count(long from, long to, string format, float seconds)
    {
        for (long shown = from; shown < to;)
        {
            shown += StepFor(to - shown);
            Show(format, shown);
            yield return Wait.Seconds(seconds);
        }
    }

    private static int StepFor(long left) => left switch
    {
        > 10000 => 10000,
        > 1000 => 1000,
        > 100 => 100,
        > 10 => 10,
        > 5 => 5,
        _ => 1,
    };
}
