using Hearth;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Clips;

/// <summary>
/// What carries a figure, each from 0 to 1. It travels in a bone that moves nothing, so that it blends with the clips and every
/// body can find its own height from it.
/// </summary>
internal readonly record struct Support(float Sit, float Lie, float Sunk, float Abed)
{
    public static Support Of(Pose pose)
    {
        ref BonePose rest = ref pose[(int)Bone.Rest];
        return new(rest.Shift.X, rest.Shift.Y, rest.Shift.Z, rest.Angles.X);
    }

    public void Write(Pose pose) => (pose[(int)Bone.Rest].Shift, pose[(int)Bone.Rest].Angles.X) = (new(Sit, Lie, Sunk), Abed);
}
