/*
 * Writes numbers to a label, at once through SetValue or step by step through the inherited count.
 * A gain counts from 0 in PrintFormat, a total from its old value in plain digits. GetValue reads
 * the number back out of the label's text.
 */
namespace Quillmoor;

/// <summary>Counts up a gain, or a total that has grown.</summary>
public sealed class UiPointEarningAnimator : CountUpAnimator
{
    public const string PrintFormatGained = "+{0:n0}", PrintFormatLost = "-{0:n0}";

    public string PrintFormat = PrintFormatGained;

    /// <summary>Seconds between two steps of a gain.</summary>
    public float Duration = StepSeconds;

    public void StartAnimation(int gain)
    {
        StopCount();
        // A negative gain goes on as 0. While the label is out of sight the end value is written
        // without a count.
        if (gain < 1 || !ActiveInTree) SetValue(Math.Max(0, gain));
        else StartCount(Count(0, gain, PrintFormat, Duration));
    }

    /// <summary>In plain digits.</summary>
    public void StartAnimation(long total, int gain)
    {
        // The total is the one before the gain: 100 and 20 count from 100 to 120. Without a gain
        // nothing is written.
        if (gain > 0 && ActiveInTree) StartCount(Count(total, total + gain, "{0}", StepSeconds));
    }

    public void SetValue(int value) => Show(PrintFormat, value);

    public void SetValue(string text) => TargetLabel.Text = text;

    /// <summary>0 while the label shows no number.</summary>
    public int GetValue() => int.TryParse(TargetLabel.Text, NumberStyles.Number, CultureInfo.CurrentCulture, out int value) ? value : 0;

    public void SetEmpty() => SetValue("");

    public override void Hide()
    {
        base.Hide();
        StopCount();
    }

    public void SetPrintFormat(string format) => PrintFormat = format;

    public void SetDuration(float seconds) => Duration = seconds;

    public void SetBaseSetting(string format, float seconds)
    {
        PrintFormat = format;
        Duration = seconds;
    }
}
