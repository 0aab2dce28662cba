/*
 * Runs the gauge's alpha, its pop and its warning flash as tweens on the widget and sprite it is
 * given. Both ways of showing go through HideImmediately first, so a fade left from the last kick
 * can't dim the new one.
 */
namespace Quillmoor;

/// <summary>The gauge pops up with each kick and fades soon after the last.</summary>
public sealed class FingerKickGaugeAnimationControl(Widget gaugeWidget, Sprite warningColorSprite)
{
    private const float showingTimeInSec = 1, hideAnimationDurationInSec = .5f, scaleUpRatio = 1.02f, scaleAnimationDurationInSec = .1f;
    private const float WarningSeconds = .1f;

    private readonly ScalePulse pop = new(gaugeWidget.Owner, new(scaleUpRatio), scaleAnimationDurationInSec, scaleAnimationDurationInSec);
    private Tween? hideTween, warningTween;

    public void Show()
    {
        HideImmediately();
        gaugeWidget.Alpha = 1;
        pop.Play();
        hideTween = Tween.Fade(gaugeWidget, 0, hideAnimationDurationInSec, Clock.Game).After(showingTimeInSec);
    }

    public void ShowEmpty()
    {
        Show();
        // Must follow Show, which would kill it. The flash runs on real time, the fade on the game
        // clock.
        warningTween = Tween.Fade(warningColorSprite, 1, WarningSeconds, Clock.Real).Repeat(Loops.Swing, 2);
    }

    public void HideImmediately()
    {
        hideTween?.Kill();
        warningTween?.Kill();
        gaugeWidget.Alpha = warningColorSprite.Alpha = 0;
    }
}
