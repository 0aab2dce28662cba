/*
 * Poses a body for one slash, straight from the time in seconds. Slash draws two curves over the
 * attack, one for the turn of the body and one for its weight, and derives the bones from them, so
 * that all parts stay in step.
 */
using Hearth;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Clips;

/// <summary>Attacks. Each winds up, strikes fast, stays for a moment and comes back.</summary>
internal static class Blows
{
    public const float SlashLength = .66f, SlashHit = .3f;

    public static void Slash(float time, Pose pose)
    {
        // Runs from 1, wound up at .2 s, to -1 at the hit, overshoots to -1.12 and settles at 0.
        float swing = Key.At(time, (0, 0), (.2f, 1), Key.Strike(SlashHit, -1), (.38f, -1.12f), (.48f, -.95f), (SlashLength, 0));
        float weight = Key.At(time, (0, 0), (.2f, -1), Key.Strike(SlashHit, 1), (.48f, .85f), (SlashLength, 0));
        // Splits the swing into two halves of which at least one is 0: at -1.12, back is 0 and
        // through is 1.12.
        float back = MathF.Max(0, swing), through = MathF.Max(0, -swing);
        pose.Move(Bone.Root, 0, -.035f * MathF.Abs(weight), .13f * weight);
        pose.Squash(1 + .05f * back - .05f * through);
        pose.Turn(Bone.Root, 4 * weight, -10 * swing);
        pose.Turn(Bone.Torso, 10 * weight, -36 * swing, 6 * swing);
        pose.Turn(Bone.Head, -6 * weight, 34 * swing, -4 * swing);
        pose.Turn(Bone.ArmR, -92 - 70 * swing, -34, 12 + 40 * back);
        pose.Turn(Bone.ForeR, -18 - 44 * back);
        pose.Turn(Bone.ArmL, -24 + 34 * swing, 0, 28 + 12 * through);
        pose.Turn(Bone.ForeL, -34);
        pose.Turn(Bone.LegL, -10 - 22 * weight, 0, 6);
        pose.Turn(Bone.LegR, 10 + 22 * weight, 0, -6);
        pose.Turn(Bone.ShinL, 12 + 12 * weight);
        pose.Turn(Bone.ShinR, 12 - 6 * weight);
        pose.Turn(Bone.Back, 10 + 20 * through);
        pose.Turn(Bone.Tip, -14 * weight);
        pose.Eyes(1 - .35f * through);
        pose.Mouth(1 + .8f * through);
    }
}
