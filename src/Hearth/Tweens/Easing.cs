/*
 * Derives the sides of a curve from its in form: At splits an Ease into curve and side, In gives
 * the rising form, and out and in-out mirror it.
 */
namespace Hearth;

public static class Easing
{
    private enum Side
    {
        In,
        Out,
        InOut,
    }

    /// <summary>How far a movement has come at a part of its time, both from 0 to 1.</summary>
    public static float At(Ease ease, float t)
    {
        // The ends must be exact: Expo gives about .001 at 0, and tweens set their end value only
        // at exactly 1.
        if (t <= 0) return 0;
        if (t >= 1) return 1;
        if (ease == Ease.Linear) return t;
        (Curve curve, Side side) = (Curve.Quad + ((int)ease - 1) / 3, (Side)(((int)ease - 1) % 3));
        // InOutCubic is 6, so 5 / 3 gives Cubic and 5 % 3 gives InOut; both enums must keep Ease's
        // order.
        return side switch
        {
            Side.In => In(curve, t),
            Side.Out => 1 - In(curve, 1 - t),
            _ => t < .5f ? In(curve, t * 2) / 2 : 1 - In(curve, 2 - t * 2) / 2,
        };
    }

    private enum Curve
    {
        Quad,
        Cubic,
        Quart,
        Quint,
        Sine,
        Expo,
        Circ,
        Back,
        Bounce,
    }

    private static float In(Curve curve, float t) => curve switch
    {
        Curve.Quad => t * t,
        Curve.Cubic => t * t * t,
        Curve.Quart => t * t * t * t,
        Curve.Quint => t * t * t * t * t,
        Curve.Sine => 1 - MathF.Cos(t * MathF.PI / 2),
        Curve.Expo => MathF.Pow(2, 10 * (t - 1)),
        Curve.Circ => 1 - MathF.Sqrt(1 - t * t),
        Curve.Back => t * t * (2.70158f * t - 1.70158f),
        _ => 1 - Bounce(1 - t),
    };

    /// <summary>
    /// The assignment runs before the second factor is read, so both use t measured from the middle
    /// of its arc.
    /// </summary>
    private static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + .75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + .9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + .984375f,
    };
}
