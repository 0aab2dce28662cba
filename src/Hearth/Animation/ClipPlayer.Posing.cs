namespace Hearth;

// What the clips make of the body.
public sealed partial class ClipPlayer
{
    /// <summary>For the clip that is being mixed in. All players use the same, whose bones suffice for the largest body so far.</summary>
    private static Pose scratch = new(0);

    private readonly List<(int Bone, SceneObject Thing, Vector3 Position, Quaternion Rotation, Vector3 Scale)> bound = [];
    private Pose? pose, beforeCut;
    private float cutLeft;
    private Matrix4x4[] matrices = [];
    private long posedAt = -1;
    private bool isSolved;

    public Skeleton? Skeleton { get; set; }

    /// <summary>For so long, a clip that is played without a fade still shows some of the pose before it. Clocks and events don't notice.</summary>
    public float SoftCutSeconds { get; set; }

    /// <summary>Further changes of the pose, after the clips: blinking eyes, a turned head.</summary>
    public Action<Pose>? Adjust { get; set; }

    /// <summary>Lets a bone move a scene object, starting from where that stands now.</summary>
    public void Bind(int bone, SceneObject thing) =>
        bound.Add((bone, thing, thing.LocalPosition, thing.LocalRotation, thing.LocalScale));

    /// <summary>The pose of this moment.</summary>
    public Pose? CurrentPose()
    {
        if (Skeleton is not { } skeleton) return null;
        if (pose is not null && posedAt == GameTime.Frame) return pose;
        posedAt = GameTime.Frame;
        isSolved = false;
        pose ??= new(skeleton.Count);
        MixClips(pose);
        MixSingleBones(pose);
        Adjust?.Invoke(pose);
        return pose;
    }

    /// <summary>Matrices of the bones in the body's own space.</summary>
    public Matrix4x4[]? BoneMatrices()
    {
        if (Skeleton is not { } skeleton) return null;
        Pose now = CurrentPose()!;
        if (isSolved) return matrices;
        isSolved = true;
        if (matrices.Length != skeleton.Count) matrices = new Matrix4x4[skeleton.Count];
        skeleton.Solve(now, matrices);
        return matrices;
    }

    /// <summary>Where a bone's pivot is in the world.</summary>
    public Vector3 BonePosition(int bone) => BoneMatrices() is { } all && bone >= 0 && bone < all.Length
        ? Owner.ToWorld(Vector3.Transform(Skeleton!.Pivots[bone], all[bone])) : Owner.Position;

    private static void Write(Track track, Pose into)
    {
        into.Clear();
        Clip clip = track.Clip;
        float time = track.Loops && clip.Length > 0 ? (float)(track.Time % clip.Length) : MathF.Min((float)track.Time, clip.Length);
        clip.Shape(time, into);
    }

    /// <summary>False, and a pose at rest, when no clip shows.</summary>
    private bool MixClips(Pose into)
    {
        float done = 0;
        foreach (Track track in tracks)
        {
            if (track.Weight <= 0 || track.Clip.Bone >= 0) continue;
            bool isFirst = done == 0;
            done += track.Weight;
            Write(track, isFirst ? into : ScratchFor(into));
            if (!isFirst) Mix(into, scratch, track.Weight / done);
        }

        if (done <= 0) into.Clear();
        else if (cutLeft > 0) Mix(into, beforeCut!, cutLeft / SoftCutSeconds);
        return done > 0;
    }

    /// <summary>A body that nobody has looked at yet has no pose to come from.</summary>
    private void SoftenCut()
    {
        if (SoftCutSeconds <= 0 || pose is null) return;
        cutLeft = MixClips(pose) ? SoftCutSeconds : 0;
        pose.Bones.CopyTo((beforeCut ??= new(pose.Bones.Length)).Bones, 0);
    }

    private static Pose ScratchFor(Pose into) => scratch.Bones.Length >= into.Bones.Length ? scratch : scratch = new(into.Bones.Length);

    private static void Mix(Pose into, Pose with, float part)
    {
        for (int i = 0; i < into.Bones.Length; i++) Mix(ref into.Bones[i], with.Bones[i], part);
    }

    private static void Mix(ref BonePose to, in BonePose with, float part)
    {
        to.Angles = Vector3.Lerp(to.Angles, with.Angles, part);
        to.Shift = Vector3.Lerp(to.Shift, with.Shift, part);
        to.Scale = Vector3.Lerp(to.Scale, with.Scale, part);
    }

    private void MixSingleBones(Pose into)
    {
        for (long last = 0; ;)
        {
            Track? next = null;
            foreach (Track track in tracks)
                if (track.Clip.Bone >= 0 && track.Weight > 0 && track.Begun > last && (next is null || track.Begun < next.Begun)) next = track;
            if (next is null) return;
            last = next.Begun;
            Write(next, ScratchFor(into));
            Mix(ref into[next.Clip.Bone], scratch[next.Clip.Bone], next.Weight);
        }
    }

    private void PoseBound()
    {
        posedAt = -1;
        if (CurrentPose() is not { } now) return;
        foreach ((int bone, SceneObject thing, Vector3 position, Quaternion rotation, Vector3 scale) in bound)
        {
            thing.LocalPosition = position + now[bone].Shift;
            thing.LocalRotation = rotation * Quaternion.CreateFromRotationMatrix(now[bone].Turn);
            thing.LocalScale = scale * now[bone].Scale;
        }
    }
}
