using static Quillmoor.Art.Clips.Motion;
using static Quillmoor.Art.Curves;

namespace Quillmoor.Art.Rooms;

/// <summary>How one part moves: its pose, in the game's axes, for each share of the time from 0 to 1.</summary>
internal sealed record Movement(float Length, bool Loops, Func<float, BonePose> At)
{
    /// <summary>Seconds after which all that moves by itself in a level begins anew; "times" below counts within them.</summary>
    public const float Round = 12;

    private const float DoorSwing = 62;

    public static readonly Movement Still = new(.1f, false, _ => Posed());

    /// <summary>A hanging cloth or sign swings out.</summary>
    public static readonly Movement Swing =
        new(4, true, u => Posed(turn: new(12 * MathF.Exp(-u * 7) * MathF.Sin(u * 34), 0, 5 * MathF.Exp(-u * 6) * MathF.Sin(u * 29))));

    public static readonly Movement Hop = new(.7f, false, Hopping);

    public static readonly Movement Wobble = new(1, false, u => Rolled(14 * (1 - u) * MathF.Sin(u * 22)));

    public static readonly Movement Spin = new(1, false, u => Rolled(720 * Smooth(u)));

    public static readonly Movement Pump = new(1, false, u => Posed(scale: new(1, 1 - .45f * MathF.Abs(Wave(u)), 1)));

    /// <summary>Comes up out of the floor.</summary>
    public static readonly Movement Appear = new(1, false, u => Posed(scale: new(MathF.Max(.01f, Settle(u)))));

    /// <summary>Bars are drawn up to their pivot, and let down again.</summary>
    public static readonly Movement Lift = new(.5f, false, u => Posed(scale: new(1, 1 - .85f * Smooth(u), 1)));

    public static readonly Movement Lower = new(.45f, false, u => Posed(scale: new(1, .15f + .85f * u * u, 1)));

    /// <summary>There and back in the sky; the game plays it twenty times slower.</summary>
    public static readonly Movement Drift = new(4, true, u => Posed(shift: new(1.6f * Wave(u), 0, 0)));

    /// <summary>A head that looks this way and that, and rests in between.</summary>
    public static readonly Movement Wonder = Idle(u => Rolled(13 * Math.Clamp(2.4f * Wave(u * 2) + 1.1f * Wave(u * 3 + .2f), -1, 1)));

    public static readonly Movement Breathe = Idle(u => Posed(scale: new(1 + .025f * Wave(u * 4), 1 + .08f * Wave(u * 4), 1)));

    public static readonly Movement Flap = Idle(u => Posed(scale: new(1, .65f + .55f * Wave(u * 36), 1)));

    /// <summary>Eyes that shut for a moment, three times a round.</summary>
    public static readonly Movement Blink = Idle(u => Posed(scale: new(1, Math.Clamp(MathF.Abs(Share(u * 3) - .5f) * 40 - .5f, .08f, 1), 1)));

    /// <summary>A door swings wide open, or back to where it rests; -1 is the left one.</summary>
    public static Movement Open(int side) => new(.5f, false, u => Posed(turn: new(0, -side * DoorSwing * Settle(u), 0)));

    public static Movement Close(int side) => new(.45f, false, u => Posed(turn: new(0, -side * DoorSwing * (1 - Smooth(u)), 0)));

    /// <summary>A leaf slides into the wall at its pivot, or out of it.</summary>
    public static Movement Fold(bool isAway) => new(1.2f, false, u => Posed(scale: new(1 - .95f * Smooth(isAway ? u : 1 - u), 1, 1)));

    public static Movement Sway(float degrees, int times, float late = 0) => Idle(u => Rolled(degrees * Wave(u * times - late)));

    public static Movement Turn(int times) => Idle(u => Rolled(360 * Share(u * times)));

    public static Movement Bob(float height, int times, float late = 0) => Idle(u => Posed(shift: new(0, height * Wave(u * times - late), 0)));

    public static Movement Pulse(float share, int times, float late = 0) => Idle(u => Posed(scale: new(1 + share * Wave(u * times - late))));

    /// <summary>Grows out of nothing, travels up (or down) and is gone again.</summary>
    public static Movement Stream(float height, int times, float late = 0, float sway = 0) => Idle(u =>
    {
        float way = Share(u * times - late), size = MathF.Min(1, 5 * MathF.Min(way, 1 - way));
        return Posed(shift: new(sway * Wave(way * 1.5f), height * way, 0), scale: new(MathF.Max(size, .001f)));
    });

    /// <summary>Hides below its place and looks out now and then.</summary>
    public static Movement Peek(float depth, int times, float late = 0) =>
        Idle(u => Posed(shift: new(0, -depth * Smooth(Math.Clamp(-.6f - 3 * Wave(u * times - late), 0, 1)), 0)));

    /// <summary>Something that looks to the viewer's right goes there, rests, turns and comes back.</summary>
    public static Movement Pace(float distance, float hop = 0, int times = 1) => Idle(u =>
    {
        float leg = Share(u * times) * 2, way = Smooth(MathF.Min(1, Share(leg) * 1.6f));
        float up = way < 1 ? hop * MathF.Abs(Wave(way * distance * 1.5f)) * MathF.Min(1, 9 * (1 - way)) : 0;
        return Posed(shift: new(-distance * (leg < 1 ? way : 1 - way), up, 0), scale: new(leg < 1 ? 1 : -1, 1, 1));
    });

    /// <summary>Lamps that are on for half of the time.</summary>
    public static Movement Wink(int times, float late = 0) => Idle(u => Posed(scale: new(Share(u * times - late) < .5f ? 1 : .001f)));

    private static Movement Idle(Func<float, BonePose> at) => new(Round, true, at);

    private static BonePose Posed(Vector3 shift = default, Vector3 turn = default, Vector3? scale = null) =>
        new() { Shift = shift, Angles = turn, Scale = scale ?? Vector3.One };

    private static BonePose Rolled(float degrees) => Posed(turn: new(0, 0, degrees));

    private static BonePose Hopping(float u)
    {
        float up = MathF.Sin(MathF.Min(1, u * 1.4f) * MathF.PI), land = u > .72f ? MathF.Sin((u - .72f) / .28f * MathF.PI) : 0;
        return Posed(shift: new(0, .3f * up, 0), scale: new(1 + .12f * land, 1 - .2f * land, 1 + .12f * land));
    }
}
