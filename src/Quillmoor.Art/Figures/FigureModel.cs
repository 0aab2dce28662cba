namespace Quillmoor.Art.Figures;

/// <summary>A finished figure: its mesh, and what it needs to stand and walk.</summary>
internal sealed class FigureModel : Physique
{
    private static readonly string[] GaitClips = ["Walk_01", "Walk_02", "MakingWalk_01", "Run_01", "Run_02"];
    private readonly float padding;

    public FigureModel(FigureKit kit) : base(kit)
    {
        (Mesh, padding) = (kit.ToMesh(), kit.Padding * (kit.Build.Size * kit.Scale));
        bool strides = Manner.Anatomy is Anatomy.Person or Anatomy.Stubby or Anatomy.Winged;
        Paces = strides ? [.. GaitClips.Select(name => (name, MeasurePace(ClipBook.Of(Manner)[name])))] : [];
    }

    public Mesh Mesh { get; }

    /// <summary>At which speed each gait carries this body without sliding; none for what hops, floats or crawls.</summary>
    public (string Clip, float GroundSpeed)[] Paces { get; }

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
}
