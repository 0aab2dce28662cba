using System.Runtime.InteropServices;

namespace Quillmoor.Art.Clips;

/// <summary>Degrees: lifted from hanging, turned from straight ahead to its own side, held off the body, bent at the elbow.</summary>
/// <param name="Carries">1 for an arm that is lifted only to carry something, and would hang if that were put away.</param>
internal record struct Arm(float Raise, float Turn = 0, float Spread = 0, float Bend = 0, float Carries = 0)
{
    public static readonly Arm Hanging = new(4, 0, 14, 16);
    public static readonly Arm WithWeapon = new(26, 34, 16, 52, Carries: 1);
    public static readonly Arm WithBow = new(14, 24, 18, 44, Carries: 1), WithShield = new(6, 40, 26, 28, Carries: 1);
}

/// <summary>Degrees: swung forward, bent at the knee, set out to its own side.</summary>
internal record struct Leg(float Swing, float Bend = 0, float Spread = 0);

/// <summary>
/// A body at one moment, as the viewer sees a figure that looks at him. Angles are degrees: forward, to the figure's left, and
/// against the clock. All members are numbers, so that stances can be mixed.
/// </summary>
internal record struct Stance
{
    /// <summary>Units to the viewer's right, up and forward.</summary>
    public Vector3 Shift;

    public Vector3 Root, Torso, Head;

    /// <summary>How things in the hands stand to the torso, whatever the arms do. At zero they are upright and face forward.</summary>
    public Vector3 Main, Off;

    public Arm Left, Right;

    public Leg LeftLeg, RightLeg;

    /// <summary>Degrees by which both knees give way; the feet stay on the floor.</summary>
    public float Crouch;

    /// <summary>The part by which the body is longer and thinner, or squashed if negative.</summary>
    public float Stretch;

    /// <summary>Degrees by which cape and plume stream back.</summary>
    public float Wind;

    /// <summary>From 0 to 1: eyes closed, mouth open, hands empty, gone.</summary>
    public float Shut, Shout, Bare, Shrink;

    /// <summary>From 0 to 1: on a seat, on the back, in night clothes.</summary>
    public float Sit, Lie, Abed;

    public static Stance Mix(Stance from, Stance to, float part)
    {
        Span<float> mixed = Numbers(ref from), end = Numbers(ref to);
        for (int i = 0; i < mixed.Length; i++) mixed[i] += (end[i] - mixed[i]) * part;
        return from;
    }

    /// <summary>The same stance with further movement laid over it.</summary>
    public static Stance operator +(Stance stance, Stance more)
    {
        Span<float> sum = Numbers(ref stance), added = Numbers(ref more);
        for (int i = 0; i < sum.Length; i++) sum[i] += added[i];
        return stance;
    }

    public readonly Stance Arms(Arm both) => this with { Left = both, Right = both };

    public readonly Stance Legs(Leg both) => this with { LeftLeg = both, RightLeg = both };

    private static Span<float> Numbers(ref Stance stance) => MemoryMarshal.Cast<Stance, float>(new Span<Stance>(ref stance));
}
