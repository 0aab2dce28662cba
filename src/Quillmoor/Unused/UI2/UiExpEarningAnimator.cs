/*
 * Shows the label and runs a count on it from 0 up to the gained amount.
 */
namespace Quillmoor;

/// <summary>Counts up gained experience.</summary>
public sealed class UiExpEarningAnimator : CountUpAnimator
{
    public void StartAnimation(int gain)
    {
        // Leaves both objects as they were, shown or hidden.
        if (gain < 1) return;
        Owner.Active = TargetLabel.Owner.Active = true;
        StartCount(Count(0, gain, "Exp +{0}", StepSeconds));
    }
}
