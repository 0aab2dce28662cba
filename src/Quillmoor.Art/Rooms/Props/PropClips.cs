/*
 * Makes the clips of a prop from small functions of u, the share of the clip that has passed. Of
 * picks a function for each clip, some of them by the kind of prop, and Make wraps it so that it
 * writes straight into the pose of the two bones. A function sets just the fields it moves.
 * PropKit.Hinged decides which shapes follow the part.
 */
using static Quillmoor.Art.Clips.Motion;
using static Quillmoor.Art.Curves;

namespace Quillmoor.Art.Rooms.Props;

/// <summary>How a prop behaves in its clips.</summary>
internal enum PropKind
{
    /// <summary>Keeps still, in a hand.</summary>
    Held,
    Find,
    Relic,
    Chest,
    Gate,
    Carpet,
    Hammer,
    Ward,
}

/// <summary>The seven clips that every prop has. The game waits for the end of all but the first two.</summary>
internal static class PropClips
{
    public const string GateEvent = "PropActorAction_AnimationEvent_01";

    /// <summary>What is dropped lands this far towards the viewer, or the feet of whoever dropped it would hide it.</summary>
    public const float Toss = .6f;

    private static readonly Shape FromHand = Falling(1);

    private delegate void Shape(float u, ref BonePose whole, ref BonePose part);

    public static Clip[] Of(PropKind kind) =>
    [
        Make("Loop_01", 2.4f, Resting(kind), loops: true),
        Make("Run_01", .5f, Run, loops: true),
        kind switch
        {
            PropKind.Chest => Make("Start_01", .8f, Falling(3.5f)),
            PropKind.Gate => Make("Start_01", 1.2f, GateOpens, gateAt: .8f),
            PropKind.Carpet => Make("Start_01", .6f, (u, ref whole, ref _) => whole.Scale.X = Pop(u)),
            PropKind.Hammer => Make("Start_01", .55f, Bonk),
            _ => Make("Start_01", .3f, (u, ref whole, ref _) => whole.Scale = new(Pop(u))),
        },
        kind switch
        {
            PropKind.Chest => Make("End_01", 1.1f, ChestOpens),
            PropKind.Gate => Make("End_01", .9f, (u, ref whole, ref part) => GateOpens(1 - u, ref whole, ref part), gateAt: .15f),
            _ => Make("End_01", .3f, (u, ref whole, ref _) => whole.Scale = new(Pop(1 - u))),
        },
        Make("BattleCry_01", 1.4f, Cheer),
        Make("Drop_01", .7f, Tossed),
        Make("Hit_01", .45f, Collected),
    ];

    /// <summary>
    /// Shapes get time as a share, so .6 in a clip of 1.2 is u = .5. gateAt isn't divided: .8 in
    /// that clip falls at u = .67. Null gives no events.
    /// </summary>
    private static Clip Make(string name, float length, Shape shape, bool loops = false, float? gateAt = null) =>
        new(name, length, (time, pose) => shape(time / length, ref pose[PropKit.Whole], ref pose[PropKit.Part]))
        {
            Loops = loops,
            Events = gateAt is { } time ? [new(time, GateEvent)] : [],
        };

    /// <summary>
    /// A loop must end in a pose that looks like its first. The ward makes a full turn, but 45
    /// degrees are enough for the gate with its eight like studs. Kinds without a case stay still.
    /// </summary>
    private static Shape Resting(PropKind kind) => (u, ref whole, ref part) =>
    {
        switch (kind)
        {
            case PropKind.Find: whole.Angles.Y = 28 * Wave(u); break;
            case PropKind.Relic:
                whole.Shift.Y = .07f * Wave(u);
                part.Scale.X = .85f + .15f * Wave(u * 4);
                break;
            case PropKind.Chest: part.Angles.X = u > .75f ? -7 * MathF.Abs(Wave(u * 6)) * Arc((u - .75f) * 4) : 0; break;
            case PropKind.Gate: part.Angles.Z = 45 * u; break;
            case PropKind.Ward: part.Angles.Y = 360 * u; break;
        }
    };

    private static void Run(float u, ref BonePose whole, ref BonePose part)
    {
        whole.Angles.X = 16;
        whole.Shift.Y = .16f * Arc(u);
        part.Scale.X = .75f + .25f * Wave(u * 2);
    }

    private static void Cheer(float u, ref BonePose whole, ref BonePose part)
    {
        whole.Shift.Y = .5f * MathF.Abs(Wave(u));
        whole.Angles.Y = 360 * Smooth(u);
        part.Scale.X = 1 + .25f * Wave(u * 5);
    }

    /// <summary>From a height onto the floor, with a squash and one small bounce.</summary>
    private static Shape Falling(float height) => (u, ref whole, ref _) =>
    {
        // Up to .45 the height falls with the square of u: from 3.5 it is 2.625 at u = .225.
        // Between .45 and .6 the prop stays on the floor and is squashed; a squash of .25 makes it
        // .75 high and 1.15 wide.
        const float Lands = .45f, Leaves = .6f;
        float squash = u is > Lands and < Leaves ? .25f * Arc((u - Lands) / (Leaves - Lands)) : 0;
        whole.Shift.Y = u < Lands ? height * (1 - u * u / (Lands * Lands)) : u > Leaves ? .2f * Arc((u - Leaves) / (1 - Leaves)) : 0;
        whole.Scale = new(1 + squash * .6f, 1 - squash, 1 + squash * .6f);
    };

    private static void Tossed(float u, ref BonePose whole, ref BonePose part)
    {
        FromHand(u, ref whole, ref part);
        // It ends at Toss, where Collected starts, so a find doesn't jump when picked up. PropArt
        // stretches the hit box by the same length.
        whole.Shift.Z = Toss * Smooth(u);
    }

    private static void Collected(float u, ref BonePose whole, ref BonePose part)
    {
        whole.Shift = new(0, 1.1f * Smooth(MathF.Min(1, u * 1.3f)), Toss);
        whole.Angles.Y = 540 * u;
        // Grows, then shrinks: 1.8 * .75 = 1.35 at u = .5. The .001 keeps the scale above zero at
        // the end.
        whole.Scale = new((1 + 1.6f * u) * MathF.Max(.001f, 1 - u * u));
    }

    private static void ChestOpens(float u, ref BonePose whole, ref BonePose lid)
    {
        const float Bursts = .4f;
        // Strain runs from 0 to 1, then drops to 0 and open takes over. At u = .2 strain is .5 and
        // open 0; at .7 strain is 0 and open .5, which ends the hop.
        float strain = u < Bursts ? u / Bursts : 0, open = MathF.Max(0, (u - Bursts) / (1 - Bursts));
        whole.Angles.Z = 6 * strain * Wave(u * 12);
        whole.Scale = new Vector3(1 + .1f * strain, 1 - .16f * strain, 1 + .1f * strain);
        whole.Shift.Y = .3f * Arc(MathF.Min(1, open * 2));
        lid.Angles.X = -108 * Pop(open);
    }

    private static void GateOpens(float u, ref BonePose whole, ref BonePose studs)
    {
        whole.Scale = new(Pop(u), Pop(MathF.Min(1, u * 1.6f)), Pop(u));
        studs.Angles.Z = -180 * (1 - Smooth(u));
    }

    private static void Bonk(float u, ref BonePose whole, ref BonePose hammer)
    {
        const float Lands = .35f;
        // The hammer falls from 75 degrees to 0 at u = .35, then lifts again to .45 * 75, about
        // 34. It keeps its full size until u = 5/6 and is down to .6 at u = .9.
        float raised = u < Lands ? 1 - MathF.Pow(u / Lands, 3) : .45f * Smooth((u - Lands) / (1 - Lands));
        hammer.Angles.Z = 75 * raised;
        hammer.Scale = new(MathF.Max(.001f, MathF.Min(1, 6 * (1 - u))));
    }
}
