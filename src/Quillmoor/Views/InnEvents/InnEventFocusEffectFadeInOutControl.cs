/*
 * Runs an endless chain of tweens on one overlay, where each finished fade starts the opposite one
 * until Stop kills the running tween.
 */
namespace Quillmoor;

/// <summary>Lets an overlay pulse, faster and brighter with every beat.</summary>
public sealed class InnEventFocusEffectFadeInOutControl
{
    private const float FirstSeconds = .6f, LeastSeconds = .1f, SecondsStep = .1f, FirstAlpha = .6f, AlphaStep = .1f, AlphaMinRatio = .2f;

    private Tween? tweener;
    private Widget? target;
    private float tweenTimeInSeconds, alphaMax;

    public void BeginTween(bool fadeIn, Widget overlay)
    {
        // Set ahead of Stop, so that the new overlay starts from alpha 0.
        target = overlay;
        Stop();
        tweenTimeInSeconds = FirstSeconds;
        alphaMax = FirstAlpha;
        Fade(fadeIn);
    }

    public void Stop()
    {
        tweener?.Kill();
        target?.Alpha = 0;
    }

    private void Fade(bool fadeIn)
    {
        // Steps come before the fade: the first lasts .5 seconds towards .7, the next .4 seconds
        // down to .2 * .8 = .16, and from the fifth on each lasts .1.
        tweenTimeInSeconds = MathF.Max(tweenTimeInSeconds - SecondsStep, LeastSeconds);
        alphaMax = MathF.Min(alphaMax + AlphaStep, 1);
        tweener = Tween.Fade(target!, fadeIn ? alphaMax : AlphaMinRatio * alphaMax, tweenTimeInSeconds, Clock.Game).Then(() => Fade(!fadeIn));
    }
}
