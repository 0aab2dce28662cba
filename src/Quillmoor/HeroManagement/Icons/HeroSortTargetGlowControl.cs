/*
 * Drives size and opacity from one clock that flips direction after each second, so a full swing
 * takes about two.
 */
namespace Quillmoor;

/// <summary>Lets a glow grow and brighten, then shrink and fade.</summary>
public sealed class HeroSortTargetGlowControl : SceneComponent
{
    private const float BlinkPeriodInSec = 1, MinScale = 1, MaxScale = 1.2f, MinAlpha = .5f, MaxAlpha = 1;

    public Sprite Sprite;
    private float elapsedTimeInSec;
    private bool isHiding;

    protected override void EachFrame()
    {
        elapsedTimeInSec += GameTime.Step;
        if (elapsedTimeInSec > BlinkPeriodInSec)
        {
            elapsedTimeInSec = 0;
            isHiding = !isHiding;
        }

        // Example: .25 s into fading, strength is .75, which gives scale 1.15 and alpha .875. At a
        // flip the strength stays near its end value, so nothing jumps.
        float passed = elapsedTimeInSec / BlinkPeriodInSec, strength = isHiding ? 1 - passed : passed;
        Sprite.Owner.LocalScale = new(float.Lerp(MinScale, MaxScale, strength));
        Sprite.Alpha = float.Lerp(MinAlpha, MaxAlpha, strength);
    }
}
