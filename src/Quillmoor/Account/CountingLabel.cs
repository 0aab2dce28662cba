namespace Quillmoor;

/// <summary>A number that runs towards its value and pulses as long as it runs.</summary>
internal sealed class CountingLabel(Label label, Func<long> value)
{
    private const float PulseSeconds = .15f, PulseSize = 1.1f;
    private const long LongestStep = 1_000_000;

    private long? shown;
    private Tween? pulse;

    /// <summary>One step a frame. The first one shows the value at once.</summary>
    public void Step()
    {
        long target = value();
        if (shown == target)
        {
            if (pulse is null) return;
            pulse.Kill();
            pulse = null;
            label.Owner.LocalScale = Vector3.One;
            return;
        }

        if (shown is { } before)
        {
            long way = target - before;
            shown = before + Math.Sign(way) * CountUpAnimator.StepFor(Math.Abs(way), LongestStep);
            pulse ??= Tween.Scale(label.Owner, new(PulseSize, PulseSize, 1), PulseSeconds, Clock.Game).Repeat(Loops.Swing);
        }
        else
        {
            shown = target;
        }

        label.Text = shown.Value.ToString("#,##0", CultureInfo.CurrentCulture);
    }
}
