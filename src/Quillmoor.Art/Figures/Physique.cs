namespace Quillmoor.Art.Figures;

/// <summary>A figure's bones, and the measures that fit all clips to them.</summary>
internal class Physique
{
    private const float SeatHeight = .43f;
    private readonly float seated, lying;

    public Physique(FigureKit kit)
    {
        (Skeleton, Manner) = (Bones.Skeleton(kit.Pivots), kit.Manner);
        float size = kit.Build.Size * kit.Scale;
        (seated, lying) = (SeatHeight + kit.Underside * size, kit.Backside * size);
        LegCover = kit.LegCover;
        Width = kit.Width * size * MathF.Sqrt(kit.Build.Girth);
        Face = kit.Build.Place(Bone.Head, kit.Portrait.Middle) * kit.Scale;
        FaceSize = kit.Portrait.Radius * kit.Build.Head * size;
    }

    public Skeleton Skeleton { get; }

    public Manner Manner { get; }

    /// <summary>The middle of the face icon, as the viewer sees it, and half its width.</summary>
    public Vector3 Face { get; }

    public float FaceSize { get; }

    /// <summary>Of the body, without what sticks out.</summary>
    public float Width { get; }

    public float LegCover { get; }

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
