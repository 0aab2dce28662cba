/*
 * Describes the clip for a new floor as two shifts over time, upwards for the attic and sideways
 * for the floor. Create ties Shape to three events that InnCustomizingPresentationManager handles
 * by name. Both shifts are zero at the end, so the rooms rest where they belong.
 */
namespace Quillmoor;

/// <summary>How the attic and a new floor move, each measured from where it will stand.</summary>
internal static class NewFloorClip
{
    public const string Name = "AddNewInnLevel";
    /// <summary>
    /// Indexes into the pose, in the order of the names in Skeleton; the two must change together.
    /// </summary>
    public const int Attic = 0, Floor = 1;

    /// <summary>
    /// The times from LeapAt to RestAt must keep rising: AtticHeight tests them in turn, and Share
    /// divides by the differences.
    /// </summary>
    private const float LeapAt = .55f, SlideAt = .85f, ArriveAt = 1.5f, FallAt = 1.7f, LandAt = 2, RestAt = 2.3f, Length = 2.35f;
    private const float Headroom = 2.4f, Bounce = .45f, Rattle = .14f, RattleSpeed = 42, Aside = 22, Overshoot = .7f;

    public static Skeleton Skeleton => new([nameof(Attic), nameof(Floor)], [-1, -1], [default, default]);

    public static Clip Create() => new(Name, Length, Shape)
    {
        Events =
        [
            new(ArriveAt, nameof(InnCustomizingPresentationManager.AddEffect_NewLevelAdded)),
            new(LandAt, nameof(InnCustomizingPresentationManager.AddEffect_StoneDown)),
            new(Length, nameof(InnCustomizingPresentationManager.OnAnimationEnded)),
        ],
    };

    private static void Shape(float time, Pose pose)
    {
        pose[Attic].Shift = Vector3.UnitY * AtticHeight(time);
        // The floor waits at 22, runs to -0.7 by 1.5 s and is back at 0 by 1.7 s, just when the
        // attic begins to fall.
        pose[Floor].Shift = Vector3.UnitX * FloorAside(time);
    }

    /// <summary>
    /// The attic rattles one floor height below its place, leaps to 2.4 by 1.5 s and hangs there
    /// until 1.7 s, as Share stops at 1. Halfway through the fall, at 1.85 s, it is at 2.4 * (1 -
    /// 0.25) = 1.8. After landing it bounces up to 0.45 at 2.15 s and rests from 2.3 s.
    /// </summary>
    private static float AtticHeight(float time) => time switch
    {
        < LeapAt => MathF.Abs(MathF.Sin(time * RattleSpeed)) * Rattle - ClientConstants.InnLevelHeight,
        < FallAt => float.Lerp(Headroom, -ClientConstants.InnLevelHeight, MathF.Pow(1 - Share(time, LeapAt, ArriveAt), 5)),
        < LandAt => Headroom * (1 - MathF.Pow(Share(time, FallAt, LandAt), 2)),
        _ => Bounce * MathF.Sin(MathF.PI * Share(time, LandAt, RestAt)),
    };

    /// <summary>It runs a little too far, and comes back before the attic is on it.</summary>
    private static float FloorAside(float time) => time < ArriveAt
        ? float.Lerp(-Overshoot, Aside, MathF.Pow(1 - Share(time, SlideAt, ArriveAt), 2))
        : float.Lerp(-Overshoot, 0, Share(time, ArriveAt, FallAt));

    /// <summary>
    /// The part of the span that has passed, held at 0 before it and at 1 after it.
    /// </summary>
    private static float Share(float time, float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);
}
