using System.Numerics;
using Hearth;
using Quillmoor.Art.Clips;
using Quillmoor.Art.Meshes;

namespace Quillmoor.Art.Figures;

/// <summary>A finished figure: its mesh, its bones, its clips and the measures that fit them to it.</summary>
internal sealed class FigureModel
{
    private const float SeatHeight = .43f;
    private static readonly string[] GaitClips = ["Walk_01", "Walk_02", "MakingWalk_01", "Run_01", "Run_02"];
    private readonly float seated, lying, padding;

    public FigureModel(FigureKit kit)
    {
        (Mesh, Skeleton, Manner) = (kit.ToMesh(), Bones.Skeleton(kit.Pivots), kit.Manner);
        float size = kit.Build.Size * kit.Scale;
        (seated, lying, padding) = (SeatHeight + kit.Underside * size, kit.Backside * size, kit.Padding * size);
        LegCover = kit.LegCover;
        Width = kit.Width * size * MathF.Sqrt(kit.Build.Girth);
        Face = kit.Build.Place(Bone.Head, kit.Portrait.Middle) * kit.Scale;
        FaceSize = kit.Portrait.Radius * kit.Build.Head * size;
        bool strides = Manner.Anatomy is Anatomy.Person or Anatomy.Stubby or Anatomy.Winged;
        Paces = strides ? [.. GaitClips.Select(name => (name, MeasurePace(ClipBook.Of(Manner)[name])))] : [];
    }

    public Mesh Mesh { get; }

    public Skeleton Skeleton { get; }

    public Manner Manner { get; }

    /// <summary>The middle of the face icon, as the viewer sees it, and half its width.</summary>
    public Vector3 Face { get; }

    public float FaceSize { get; }

    /// <summary>Of the body, without what sticks out.</summary>
    public float Width { get; }

    public float LegCover { get; }

    /// <summary>At which speed each gait carries this body without sliding; none for what hops, floats or crawls.</summary>
    public (string Clip, float GroundSpeed)[] Paces { get; }

    public Vector3 PivotOf(Bone bone) => Skeleton.Pivots[(int)bone];

    /// <summary>Brings a pose, which is the same for tall and small, to this body: hips to their height, things into the hands.</summary>
    public void Fit(Pose pose)
    {
        Support support = Support.Of(pose);
        ref BonePose root = ref pose[(int)Bone.Root];
        float hips = PivotOf(Bone.Root).Y, standing = hips * (root.Scale.Y - support.Sunk);
        root.Shift.Y += float.Lerp(float.Lerp(standing, seated, support.Sit), lying, support.Lie) - hips;
        Hold(pose, Bone.Main, Bone.ForeR, Bone.ArmR);
        Hold(pose, Bone.Off, Bone.ForeL, Bone.ArmL);
        if (LegCover == 0) return;
        KeepUnderCloth(pose, Bone.LegL, Bone.ShinL);
        KeepUnderCloth(pose, Bone.LegR, Bone.ShinR);
    }

    /// <summary>Hangs what a hand has held on the back, whatever the arm does.</summary>
    public void Stow(Pose pose, Bone thing)
    {
        // what is out of sight altogether leaves its bone in the hand, for a cup to go with
        if (pose[(int)thing].Scale.X <= 0) return;
        Vector3 back = PivotOf(Bone.Back), place = thing == Bone.Main ? new(.14f, -.3f, -.12f) : new(0, -.2f, -.16f);
        Posing.LowerArm(pose, thing, Manner.HasShield);
        pose[(int)thing].Shift = back + MeshKit.ToGame(place - new Vector3(0, 0, padding)) - PivotOf(thing);
        pose.Turn(thing, thing == Bone.Main ? new(-8, 90, 44) : new(0, 180, -24));
    }

    /// <summary>How fast the left sole goes backwards while the body passes over it.</summary>
    private float MeasurePace(Clip gait)
    {
        const float From = .36f, To = .64f;
        return (SoleAt(From) - SoleAt(To)) / ((To - From) * gait.Length);

        float SoleAt(float turn)
        {
            Pose pose = new(Bones.Count);
            Matrix4x4[] bones = new Matrix4x4[Bones.Count];
            gait.Shape(turn * gait.Length, pose);
            Skeleton.Solve(pose, bones);
            return Vector3.Transform(PivotOf(Bone.ShinL) with { Y = 0 }, bones[(int)Bone.ShinL]).Z;
        }
    }

    /// <summary>Feet that run lift themselves through the cloth: they stay lower and closer, where nobody sees it, and the hem gives way.</summary>
    private void KeepUnderCloth(Pose pose, Bone thigh, Bone shin)
    {
        const float MostForward = 35;
        float mostBack = LegCover == 1 ? 50 : 46;
        float knee = pose[(int)thigh].Angles.X;
        ref BonePose lower = ref pose[(int)shin];
        float lean = Math.Clamp(knee + lower.Angles.X, -MostForward, mostBack), part = MathF.Abs(lean) / 50, wider = 1 + .07f * part;
        lower.Angles.X = lean - knee;
        bool isOutOfSight = LegCover == 1 || lean > 0;
        lower.Scale = new(isOutOfSight ? 1 - .25f * part : 1, LegCover == 1 ? 1 + .5f * Support.Of(pose).Sit : 1, isOutOfSight ? 1 - .6f * part : 1);
        pose[(int)Bone.Skirt].Scale *= new Vector3(wider, 1, wider);
    }

    private void Hold(Pose pose, Bone thing, Bone forearm, Bone arm)
    {
        Vector3 hand = PivotOf(thing);
        foreach (Bone joint in (ReadOnlySpan<Bone>)[forearm, arm])
            hand = PivotOf(joint) + pose[(int)joint].Shift + Vector3.Transform(hand - PivotOf(joint), pose[(int)joint].Turn);
        pose[(int)thing].Shift = hand - PivotOf(thing);
    }
}
