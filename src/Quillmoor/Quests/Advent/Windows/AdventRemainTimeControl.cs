/*
 * Shows the time left until a given moment and clears the text when it is over. Init sets the
 * moment and draws once; after that EachFrame compares the seconds left with those last shown and
 * writes only on a change.
 */
namespace Quillmoor;

/// <summary>Counts down to the end of a phase.</summary>
public sealed class AdventRemainTimeControl : SceneComponent
{
    private const int Width = 170;

    public Label RemainTimeLabel;

    public UTCDateTime FinishTime { get; private set; }

    /// <summary>The time has run out while it was shown.</summary>
    public bool AdventIsNotActive { get; private set; }

    private long shownSeconds;

    public static SceneObject Build(out AdventRemainTimeControl control)
    {
        control = new();
        return Kit.Purse("Time", Width, "hourglass").Into(out control.RemainTimeLabel).With(control);
    }

    public void Init(UTCDateTime finishTime)
    {
        FinishTime = finishTime;
        RemainTimeLabel.Text = "";
        // With 0 here, a count that starts at 0 seconds leaves EachFrame at once: the label stays
        // empty and AdventIsNotActive keeps its value.
        shownSeconds = 0;
        EachFrame();
    }

    protected override void EachFrame()
    {
        int seconds = TimeManager.SecondsUntil(FinishTime);
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        AdventIsNotActive = seconds == 0;
        RemainTimeLabel.Text = AdventIsNotActive ? "" : DurationUIProcedure.GetEventLabel(seconds);
    }
}
