using System.Numerics;

namespace Hearth;

/// <summary>
/// Plays named clips on a body or a room. Clocks and events go on unseen; the pose is made when somebody asks for it.
/// </summary>
public sealed class ClipPlayer : SceneComponent
{
    private static readonly List<ClipPlayer> All = [];
    private readonly List<Track> tracks = [];
    private readonly Dictionary<string, Action> receivers = new(StringComparer.Ordinal);
    private readonly List<(int Bone, SceneObject Thing, Vector3 Position, Quaternion Rotation, Vector3 Scale)> bound = [];
    private Pose? pose, scratch;
    private Matrix4x4[] matrices = [];
    private long posedAt = -1, begun;

    private sealed class Track(Clip clip)
    {
        public readonly Clip Clip = clip;
        public double Time, ToldUntil;
        public float Speed = 1, Weight, WeightEnd, WeightStep;
        public bool IsPlaying, HasEnded;
        public long Begun;
    }

    public Skeleton? Skeleton { get; set; }

    public Clock Clock { get; set; }

    /// <summary>Multiplies the speed of every clip.</summary>
    public float Speed { get; set; } = 1;

    public bool IsPaused { get; set; }

    /// <summary>Further changes of the pose, after the clips: blinking eyes, a turned head.</summary>
    public Action<Pose>? Adjust { get; set; }

    public IEnumerable<string> ClipNames => tracks.Select(track => track.Clip.Name);

    public void Add(Clip clip)
    {
        tracks.RemoveAll(track => track.Clip.Name == clip.Name);
        tracks.Add(new(clip));
    }

    public bool Has(string clip) => Find(clip) is not null;

    public Clip? ClipOf(string name) => Find(name)?.Clip;

    /// <summary>Plays from the start; all others stop. A missing clip is logged once and changes nothing.</summary>
    public void Play(string clip) => CrossFade(clip, 0);

    /// <summary>Goes over to a clip; it counts as playing at once.</summary>
    public void CrossFade(string clip, float seconds)
    {
        if (Wanted(clip) is not { } next) return;
        foreach (Track track in tracks)
            if (track != next) FadeTo(track, 0, seconds);
        Begin(next);
        FadeTo(next, 1, tracks.Exists(track => track != next && track.Weight > 0) ? seconds : 0);
    }

    /// <summary>Blends a clip in beside the others.</summary>
    public void Blend(string clip, float weight = 1, float seconds = .3f)
    {
        if (Wanted(clip) is not { } next) return;
        if (!next.IsPlaying) Begin(next);
        FadeTo(next, weight, seconds);
    }

    public void Stop(string clip)
    {
        if (Find(clip) is not { } track) return;
        track.IsPlaying = track.HasEnded = false;
        track.Time = track.Weight = track.WeightStep = 0;
    }

    public void Stop()
    {
        foreach (Track track in tracks) Stop(track.Clip.Name);
    }

    public void Rewind(string clip)
    {
        if (Find(clip) is { } track) (track.Time, track.ToldUntil) = (0, -1);
    }

    /// <summary>Shows a clip at a time without playing it.</summary>
    public void Sample(string clip, float time)
    {
        if (Wanted(clip) is not { } track) return;
        foreach (Track other in tracks) (other.IsPlaying, other.HasEnded, other.Weight, other.WeightStep) = (false, false, 0, 0);
        (track.Time, track.Weight, track.Begun) = (time, 1, ++begun);
        posedAt = -1;
        PoseBound();
    }

    /// <summary>The clip keeps its speed until it is set anew.</summary>
    public void SetSpeed(string clip, float speed)
    {
        if (Find(clip) is { } track) track.Speed = speed;
    }

    public bool IsPlaying(string clip) => Find(clip) is { IsPlaying: true };

    public bool IsPlayingAny => tracks.Exists(track => track.IsPlaying);

    /// <summary>Seconds since the clip began; past its length when it has ended.</summary>
    public float TimeOf(string clip) => (float)(Find(clip)?.Time ?? 0);

    /// <summary>Says what a clip event does. Events without a receiver do nothing.</summary>
    public void On(string clipEvent, Action receiver) => receivers[clipEvent] = receiver;

    /// <summary>Lets a bone move a scene object, starting from where that stands now.</summary>
    public void Bind(int bone, SceneObject thing) =>
        bound.Add((bone, thing, thing.LocalPosition, thing.LocalRotation, thing.LocalScale));

    /// <summary>The pose of this moment.</summary>
    public Pose? CurrentPose()
    {
        if (Skeleton is not { } skeleton) return null;
        if (pose is not null && posedAt == GameTime.Frame) return pose;
        posedAt = GameTime.Frame;
        pose ??= new(skeleton.Count);
        float done = 0;
        foreach (Track track in tracks)
        {
            if (track.Weight <= 0 || track.Clip.Bone >= 0) continue;
            done += track.Weight;
            if (done == track.Weight) Write(track, pose);
            else Mix(track, track.Weight / done, scratch ??= new(skeleton.Count));
        }

        if (done <= 0) pose.Clear();
        MixSingleBones(pose);
        Adjust?.Invoke(pose);
        return pose;
    }

    /// <summary>Matrices of the bones in the body's own space.</summary>
    public Matrix4x4[]? BoneMatrices()
    {
        if (Skeleton is not { } skeleton) return null;
        if (matrices.Length == skeleton.Count && posedAt == GameTime.Frame) return matrices;
        Pose now = CurrentPose()!;
        if (matrices.Length != skeleton.Count) matrices = new Matrix4x4[skeleton.Count];
        skeleton.Solve(now, matrices);
        return matrices;
    }

    /// <summary>Where a bone's pivot is in the world.</summary>
    public Vector3 BonePosition(int bone) => BoneMatrices() is { } all && bone >= 0 && bone < all.Length
        ? Owner.ToWorld(Vector3.Transform(Skeleton!.Pivots[bone], all[bone])) : Owner.Position;

    internal static void StepAll()
    {
        int count = All.Count;
        for (int i = 0; i < count && i < All.Count; i++)
        {
            ClipPlayer player = All[i];
            if (player.Enabled && !player.IsPaused && player.ActiveInTree) player.Step(player.Clock == Clock.Game ? GameTime.Step : GameTime.RealStep);
        }
    }

    protected internal override void Created() => All.Add(this);

    protected internal override void Destroyed() => All.Remove(this);

    protected internal override void CopiedFrom(SceneComponent original, CloneMap map)
    {
        ClipPlayer from = (ClipPlayer)original;
        foreach (Track track in from.tracks) tracks.Add(new(track.Clip) { Speed = track.Speed });
        foreach (var one in from.bound) bound.Add(one with { Thing = (SceneObject)map.Turn(one.Thing)! });
        foreach ((string name, Action action) in from.receivers) receivers[name] = (Action)map.Turn(action)!;
    }

    private Track? Find(string clip)
    {
        foreach (Track track in tracks)
            if (track.Clip.Name == clip) return track;
        return null;
    }

    private Track? Wanted(string clip)
    {
        Track? found = Find(clip);
        if (found is null) Log.Once($"'{Owner.Name}' has no clip '{clip}'.");
        return found;
    }

    private void Begin(Track track)
    {
        (track.Time, track.ToldUntil, track.IsPlaying, track.HasEnded) = (0, -1, true, false);
        track.Begun = ++begun;
        posedAt = -1;
    }

    private static void FadeTo(Track track, float weight, float seconds)
    {
        track.WeightEnd = weight;
        if (seconds > 0 && track.Weight != weight)
        {
            track.WeightStep = (weight - track.Weight) / seconds;
            return;
        }

        (track.Weight, track.WeightStep) = (weight, 0);
        if (weight == 0) track.IsPlaying = false;
    }

    private void Step(float passed)
    {
        bool shows = false;
        for (int i = 0; i < tracks.Count; i++)
        {
            Track track = tracks[i];
            if (track.WeightStep != 0) Fade(track, passed);
            shows |= track.Weight > 0;
            if (!track.IsPlaying && !track.HasEnded) continue;
            track.Time += passed * Speed * track.Speed;
            if (track.HasEnded) continue;
            if (!track.Clip.Loops && track.Time >= track.Clip.Length - 1e-6)
            {
                (track.IsPlaying, track.HasEnded) = (false, true);
                track.Time = Math.Max(track.Time, track.Clip.Length);
            }

            if (track.Clip.Events.Count > 0) Tell(track);
        }

        if (bound.Count > 0 && shows) PoseBound();
    }

    private void Fade(Track track, float passed)
    {
        float left = track.WeightEnd - track.Weight;
        track.Weight += track.WeightStep * passed;
        if (MathF.Abs(track.WeightStep * passed) < MathF.Abs(left)) return;
        (track.Weight, track.WeightStep) = (track.WeightEnd, 0);
        if (track.Weight == 0) track.IsPlaying = false;
    }

    /// <summary>Each event in the time passed, once in each turn of a loop. A receiver may play the clip anew.</summary>
    private void Tell(Track track)
    {
        (double from, double to, long began) = (track.ToldUntil, track.Time, track.Begun);
        track.ToldUntil = to;
        float length = MathF.Max(track.Clip.Length, 1e-3f);
        int first = track.Clip.Loops ? (int)(Math.Max(from, 0) / length) : 0, last = track.Clip.Loops ? (int)(to / length) : 0;
        for (int turn = first; turn <= last; turn++)
            foreach (ClipEvent one in track.Clip.Events)
            {
                double at = turn * length + Math.Min(one.Time, length);
                if (at <= from || at > to || !receivers.TryGetValue(one.Name, out Action? receiver)) continue;
                Scene.Guard(receiver);
                if (track.Begun != began) return;
            }
    }

    private static void Write(Track track, Pose into)
    {
        into.Clear();
        Clip clip = track.Clip;
        float time = clip.Loops && clip.Length > 0 ? (float)(track.Time % clip.Length) : MathF.Min((float)track.Time, clip.Length);
        clip.Shape(time, into);
    }

    private void Mix(Track track, float part, Pose with)
    {
        Write(track, with);
        for (int i = 0; i < with.Bones.Length; i++) Mix(ref pose!.Bones[i], with.Bones[i], part);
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
            Write(next, scratch ??= new(into.Bones.Length));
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
