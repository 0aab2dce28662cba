using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Clips;

/// <summary>
/// What carries a figure, each from 0 to 1. It travels in a bone that moves nothing, so that it blends with the clips and every
/// body can find its own height from it.
/// </summary>
/// <param name="LeftCarries">See <see cref="Arm.Carries"/>.</param>
internal readonly record struct Support(float Sit, float Lie, float Sunk, float Abed, float LeftCarries, float RightCarries)
{
    public static Support Of(Pose pose)
    {
        ref BonePose rest = ref pose[(int)Bone.Rest];
        return new(rest.Shift.X, rest.Shift.Y, rest.Shift.Z, rest.Angles.X, rest.Angles.Y, rest.Angles.Z);
    }

    public void Write(Pose pose)
    {
        ref BonePose rest = ref pose[(int)Bone.Rest];
        rest.Shift = new(Sit, Lie, Sunk);
        rest.Angles = new(Abed, LeftCarries, RightCarries);
    }
}
