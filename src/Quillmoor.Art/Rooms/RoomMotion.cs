using System.Numerics;
using Hearth;

namespace Quillmoor.Art.Rooms;

internal enum Movement
{
    /// <summary>A door swings wide open, or back to where it rests.</summary>
    OpenLeft,
    CloseLeft,
    OpenRight,
    CloseRight,

    /// <summary>A hanging cloth or sign swings out.</summary>
    Swing,

    /// <summary>Hardly visible life, again and again.</summary>
    Stir,
    Hop,
    Wobble,
    Spin,
    Pump,

    /// <summary>Comes up out of the floor.</summary>
    Rise,

    /// <summary>There and back in the sky; the game plays it twenty times slower.</summary>
    Drift,
}

/// <summary>A named clip that moves one part of a room.</summary>
internal readonly record struct RoomMotion(string Clip, int Piece, Movement Movement)
{
    private const float Wide = 62;

    private (float Length, bool Loops) Time => Movement switch
    {
        Movement.OpenLeft or Movement.OpenRight => (.5f, false),
        Movement.CloseLeft or Movement.CloseRight => (.45f, false),
        Movement.Swing => (4, true),
        Movement.Stir => (6, true),
        Movement.Drift => (4, true),
        Movement.Hop => (.7f, false),
        _ => (1, false),
    };

    public Clip ToClip(int bone)
    {
        (float length, bool loops) = Time;
        RoomMotion motion = this;
        return new(Clip, length, (time, pose) => pose[bone] = motion.At(time / length)) { Loops = loops, Bone = bone };
    }

    private BonePose At(float u) => Movement switch
    {
        Movement.OpenLeft => Turn(0, Wide * Settle(u), 0),
        Movement.CloseLeft => Turn(0, Wide * (1 - Ease(u)), 0),
        Movement.OpenRight => Turn(0, -Wide * Settle(u), 0),
        Movement.CloseRight => Turn(0, -Wide * (1 - Ease(u)), 0),
        Movement.Swing => Turn(12 * MathF.Exp(-u * 7) * MathF.Sin(u * 34), 0, 5 * MathF.Exp(-u * 6) * MathF.Sin(u * 29)),
        Movement.Stir => Turn(0, 0, 1.6f * MathF.Sin(u * MathF.Tau) + .8f * MathF.Sin(u * MathF.Tau * 3)),
        Movement.Hop => Hop(u),
        Movement.Wobble => Turn(0, 0, 14 * (1 - u) * MathF.Sin(u * 22)),
        Movement.Spin => Turn(0, 0, 720 * Ease(u)),
        Movement.Pump => new() { Scale = new(1, 1 - .45f * MathF.Abs(MathF.Sin(u * MathF.Tau)), 1) },
        Movement.Rise => new() { Scale = Vector3.One, Shift = new(0, 2.2f * (Settle(u) - 1), 0) },
        Movement.Drift => new() { Scale = Vector3.One, Shift = new(1.6f * MathF.Sin(u * MathF.Tau), 0, 0) },
        _ => throw new InvalidOperationException($"{Movement} has no curve."),
    };

    private static BonePose Turn(float x, float y, float z) => new() { Angles = new(x, y, z), Scale = Vector3.One };

    private static BonePose Hop(float u)
    {
        float up = MathF.Sin(MathF.Min(1, u * 1.4f) * MathF.PI), land = u > .72f ? MathF.Sin((u - .72f) / .28f * MathF.PI) : 0;
        return new() { Shift = new(0, .3f * up, 0), Scale = new(1 + .12f * land, 1 - .2f * land, 1 + .12f * land) };
    }

    private static float Ease(float u) => u * u * (3 - 2 * u);

    /// <summary>Runs a little too far and comes back.</summary>
    private static float Settle(float u) => u >= 1 ? 1 : 1 - MathF.Exp(-5 * u) * MathF.Cos(u * 9) * (1 - u);
}
