using Hearth;

namespace Quillmoor.Art.Rooms;

/// <summary>What the movements of rooms and props are made of; each takes a share of the time from 0 to 1.</summary>
internal static class Curves
{
    /// <summary>How far the turn that is under way has come.</summary>
    public static float Share(float turns) => turns - MathF.Floor(turns);

    public static float Smooth(float u) => u * u * (3 - 2 * u);

    /// <summary>Up to 1 and down again, as a thing that is thrown.</summary>
    public static float Arc(float u) => 4 * u * (1 - u);

    /// <summary>From next to nothing to 1, a little too far on the way.</summary>
    public static float Pop(float u) => MathF.Max(.001f, Easing.At(Ease.OutBack, u));

    /// <summary>Runs too far, swings back and comes to rest at 1.</summary>
    public static float Settle(float u) => u >= 1 ? 1 : 1 - MathF.Exp(-5 * u) * MathF.Cos(u * 9) * (1 - u);
}
