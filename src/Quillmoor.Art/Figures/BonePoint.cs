namespace Quillmoor.Art.Figures;

/// <summary>A point that goes with a bone. It rests while nothing hangs on it, so that unseen bodies need no pose.</summary>
internal sealed class BonePoint : SceneComponent
{
    public ClipPlayer Player = null!;
    public Bone Bone;
    public Vector3 AtRest;

    protected override void LateFrame()
    {
        if (Owner.Children.Count == 0) return;
        Matrix4x4[] bones = Player.BoneMatrices()!;
        // an empty hand is scaled to nothing, and can still hold a cup
        bool isHand = Bone is Bone.Main or Bone.Off;
        Matrix4x4 turn = isHand ? Player.CurrentPose()![(int)Bone].Turn * bones[(int)Bone.Torso] : bones[(int)Bone];
        // the figure can be turned within its body
        Quaternion figure = Player.Owner.LocalRotation;
        Owner.LocalPosition = Vector3.Transform(Vector3.Transform(AtRest, bones[(int)Bone]), figure);
        Vector3 forward = Vector3.TransformNormal(Vector3.UnitZ, turn), up = Vector3.TransformNormal(Vector3.UnitY, turn);
        Owner.LocalRotation = figure * Maths.Look(forward, up);
    }
}
