/*
 * Poses a body for standing, walking and running, straight from the time in seconds. Stand layers
 * slow waves of one common length, while Walk and Run share Stride and differ only in pace and in
 * haste, which is 0 or 1. Stride hands each leg to Leg with opposite signs, so that the two take
 * turns.
 */
using Hearth;
using Quillmoor.Art.Figures;
using static Quillmoor.Art.Clips.Posing;

namespace Quillmoor.Art.Clips;

/// <summary>Standing, walking and whatever people do in an inn.</summary>
internal static class Everyday
{
    public const float StandLength = 2.8f, WalkLength = .8f, RunLength = .52f;

    /// <summary>Breathes, shifts the weight and looks about.</summary>
    public static void Stand(float time, Pose pose)
    {
        // The waves all last StandLength, so the pose at the end meets the one at the start; the
        // sway is shifted, so that it does not move in time with the breath.
        float breath = Wave(time, StandLength), sway = Wave(time, StandLength, .2f);
        pose.Squash(1 + .013f * breath);
        pose.Turn(Bone.Root, 0, 0, 1.2f * sway);
        pose.Turn(Bone.Torso, 1.5f * breath, 2 * sway, -1.5f * sway);
        pose.Turn(Bone.Head, -1.2f * breath, 7 * Wave(time, StandLength, .3f), 2 + 2 * sway);
        pose.Turn(Bone.ArmL, -4, 0, 13 + 2.5f * breath);
        pose.Turn(Bone.ForeL, -16 - 2 * breath);
        pose.Turn(Bone.ArmR, -4, 0, -38 - 2.5f * breath);
        pose.Turn(Bone.ForeR, -70, 0, 52);
        pose.Turn(Bone.Main, 0, -24);
        pose.Turn(Bone.Tip, 3 * sway);
        pose.Turn(Bone.Back, 2 + 2 * breath);
        pose.Turn(Bone.Tail, 0, 10 * sway);
    }

    public static void Walk(float time, Pose pose) => Stride(time / WalkLength, 0, pose);

    public static void Run(float time, Pose pose) => Stride(time / RunLength, 1, pose);

    /// <summary>One turn of <paramref name="phase"/> is two steps. The body sinks when a foot lands and rises over the standing leg.</summary>
    private static void Stride(float phase, float haste, Pose pose)
    {
        // The bounce goes round twice in a phase, once for each step. At phase 0 it is 1 and the
        // body is at its lowest; at .25 it is -1, which lifts a walker by .036 and a runner by
        // .0864.
        float swing = Wave(phase, 1), push = Wave(phase, 1, .25f), bounce = MathF.Cos(phase * 2 * MathF.Tau), wide = 36 + 20 * haste;
        pose.Move(Bone.Root, 0, .018f * (1 + 1.4f * haste) * (1 - bounce), 0);
        pose.Squash(1 - .018f * (1 + haste) * bounce);
        pose.Turn(Bone.Root, 0, 4 * swing, 3 * push);
        pose.Turn(Bone.Torso, 4 + 12 * haste + 2 * bounce, -9 * swing, -3 * push);
        // Takes back part of the trunk's lean: a runner's trunk leans 16 degrees, his head 11 the
        // other way.
        pose.Turn(Bone.Head, -3 - 8 * haste - 2.5f * bounce, 6 * swing, -1.5f * push);
        Leg(pose, Bone.LegL, Bone.ShinL, swing, push, wide, haste);
        Leg(pose, Bone.LegR, Bone.ShinR, -swing, -push, wide, haste);
        // The sign is opposite to that of the left thigh, so each arm swings against the leg on
        // its own side.
        pose.Turn(Bone.ArmL, wide * .9f * swing, 0, 12 + 4 * haste);
        pose.Turn(Bone.ForeL, -22 - 56 * haste + 12 * swing);
        pose.Turn(Bone.ArmR, -wide * .6f * swing - 8, 0, -13);
        pose.Turn(Bone.ForeR, -36 - 40 * haste - 8 * swing);
        pose.Turn(Bone.Back, 12 + 20 * haste + 6 * bounce);
        pose.Turn(Bone.Tip, -5 - 12 * haste - 8 * bounce);
        pose.Turn(Bone.Tail, 8 * bounce, 14 * swing);
    }

    private static void Leg(Pose pose, Bone thigh, Bone shin, float swing, float push, float wide, float haste)
    {
        pose.Turn(thigh, -wide * swing - 4 * haste);
        // Both terms are cut off at 0, so the knee never bends less than 6 degrees and cannot fold
        // forwards.
        pose.Turn(shin, 6 + MathF.Max(0, push) * (46 + 34 * haste) + MathF.Max(0, -swing) * 10 * (1 + haste));
    }
}
