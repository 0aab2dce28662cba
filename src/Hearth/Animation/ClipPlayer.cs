namespace Hearth;

/// <summary>
/// Plays named clips on a body or a room. Clocks and events go on unseen; the pose is made when somebody asks for it.
/// </summary>
public sealed partial class ClipPlayer : SceneComponent
{
    private const float HandBackSeconds = .12f, SlowestStride = .4f, FastestStride = 2.2f;

    private static readonly List<ClipPlayer> All = [];
    private static readonly Predicate<ClipPlayer> Gone = player => player.IsGone;

    /// <summary>Null for a clip that was removed.</summary>
    private readonly Dictionary<string, Track?> known = new(StringComparer.Ordinal);

    /// <summary>Those that have ever been shown.</summary>
    private readonly List<Track> tracks = [];
    private readonly List<(string Event, Delegate Receiver)> receivers = [];
    private long begun;

    private sealed class Track(Clip clip)
    {
        public readonly Clip Clip = clip;
        public double Time, RaisedUntil;
        public float Speed = 1, Pace, Weight, WeightEnd, WeightStep;
        public bool IsPlaying, HasEnded, Loops = clip.Loops;
        public long Begun;
    }

    public Clock Clock { get; set; }

    /// <summary>Multiplies the speed of every clip.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How fast the body is being moved, in its own units; clips with a pace keep step with it. 0 leaves them as they are.</summary>
    public float GroundSpeed { get; set; }

    public bool IsPaused { get; set; }

    /// <summary>Clips shared by many bodies. Each knows a hundred, and takes notes only of the handful that it plays.</summary>
    public IReadOnlyDictionary<string, Clip>? Repertoire { get; set; }

    public IEnumerable<string> ClipNames => known.Keys.Union(Repertoire?.Keys ?? []).Where(Has);

    public void Add(Clip clip)
    {
        Remove(clip.Name);
        known[clip.Name] = new(clip);
    }

    public void Remove(string clip)
    {
        if (Find(clip) is not { } track) return;
        Stop(track);
        tracks.Remove(track);
        known[clip] = null;
    }

    public bool Has(string clip) => ClipOf(clip) is not null;

    public Clip? ClipOf(string name) => known.TryGetValue(name, out Track? track) ? track?.Clip : Repertoire?.GetValueOrDefault(name);

    /// <summary>Plays from the start; all others stop. A missing clip is logged once and changes nothing.</summary>
    public void Play(string clip) => CrossFade(clip, 0);

    /// <summary>Goes over to a clip; it counts as playing at once.</summary>
    public void CrossFade(string clip, float seconds)
    {
        if (Wanted(clip) is not { } next) return;
        if (seconds <= 0 || next.Weight > 0) SoftenCut();
        bool othersShow = false;
        foreach (Track track in tracks)
        {
            if (track == next) continue;
            FadeTo(track, 0, seconds);
            othersShow |= track.Weight > 0;
        }

        Begin(next);
        FadeTo(next, 1, othersShow ? seconds : 0);
    }

    /// <summary>Blends a clip in beside the others. When it ends, the body goes back to those that still play.</summary>
    public void Blend(string clip, float weight = 1, float seconds = .3f)
    {
        if (Wanted(clip) is not { } next) return;
        if (!next.IsPlaying) Begin(next);
        FadeTo(next, weight, seconds);
    }

    public void Stop(string clip)
    {
        if (known.GetValueOrDefault(clip) is { } track) Stop(track);
    }

    public void Stop()
    {
        foreach (Track track in tracks) Stop(track);
    }

    /// <summary>Ends all clips, and keeps the pose that they have reached.</summary>
    public void Freeze()
    {
        foreach (Track track in tracks)
        {
            track.IsPlaying = track.HasEnded = false;
            track.WeightStep = 0;
        }
    }

    /// <summary>Jumps within a clip; the events before that time are left out.</summary>
    public void SetTime(string clip, float time)
    {
        if (Find(clip) is not { } track) return;
        track.Time = time;
        track.RaisedUntil = time - 1e-6;
        posedAt = -1;
    }

    /// <summary>Overrides for this body whether a clip loops.</summary>
    public void SetLoops(string clip, bool loops)
    {
        if (Find(clip) is { } track) track.Loops = loops;
    }

    /// <summary>Shows a clip at a time without playing it.</summary>
    public void Sample(string clip, float time)
    {
        if (Wanted(clip) is not { } track) return;
        foreach (Track other in tracks)
        {
            other.IsPlaying = other.HasEnded = false;
            other.Weight = other.WeightStep = 0;
        }

        track.Time = time;
        track.Weight = 1;
        track.Begun = ++begun;
        cutLeft = 0;
        posedAt = -1;
        PoseBound();
    }

    /// <summary>The clip keeps its speed until it is set anew.</summary>
    public void SetSpeed(string clip, float speed)
    {
        if (Find(clip) is { } track) track.Speed = speed;
    }

    /// <summary>Says at which <see cref="GroundSpeed"/> the feet of a clip don't slide.</summary>
    public void SetPace(string clip, float groundSpeed) => Find(clip)?.Pace = groundSpeed;

    public bool IsPlaying(string clip) => known.GetValueOrDefault(clip) is { IsPlaying: true };

    /// <summary>It has a share in the pose, whether it still plays or has ended.</summary>
    public bool Shows(string clip) => known.GetValueOrDefault(clip) is { Weight: > 0 };

    public bool IsPlayingAny => tracks.Exists(track => track.IsPlaying);

    /// <summary>Seconds since the clip began; past its length when it has ended.</summary>
    public float TimeOf(string clip) => (float)(known.GetValueOrDefault(clip)?.Time ?? 0);

    /// <summary>Adds a receiver of a clip event; several are called in the order in which they were added. Events without one do nothing.</summary>
    public void On(string clipEvent, Action receiver) => receivers.Add((clipEvent, receiver));

    /// <summary>Adds a receiver that reads the event's arguments.</summary>
    public void On(string clipEvent, Action<ClipEvent> receiver) => receivers.Add((clipEvent, receiver));

    /// <summary>Calls the receivers of an event; for whoever runs the clock of a clip by hand.</summary>
    public void Raise(in ClipEvent clipEvent)
    {
        for (int i = 0, count = receivers.Count; i < count && !IsGone; i++)
        {
            if (receivers[i].Event != clipEvent.Name) continue;
            try
            {
                if (receivers[i].Receiver is Action plain) plain();
                else ((Action<ClipEvent>)receivers[i].Receiver)(clipEvent);
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
    }

    internal static void StepAll()
    {
        All.RemoveAll(Gone);
        int count = All.Count;
        for (int i = 0; i < count; i++)
        {
            ClipPlayer player = All[i];
            if (!player.Enabled || player.IsPaused || !player.ActiveInTree) continue;
            try
            {
                player.Step(player.Clock == Clock.Game ? GameTime.Step : GameTime.RealStep);
            }
            catch (Exception error)
            {
                player.Stop();
                Log.Exception(error);
            }
        }
    }

    protected internal override void Created() => All.Add(this);

    protected internal override void CopiedFrom(SceneComponent original, CloneMap map)
    {
        ClipPlayer from = (ClipPlayer)original;
        foreach ((string name, Track? track) in from.known)
            known[name] = track is null ? null : new(track.Clip) { Speed = track.Speed, Pace = track.Pace, Loops = track.Loops };
        foreach (var one in from.bound) bound.Add(one with { Thing = map.CopyOf(one.Thing) });
        foreach ((string name, Delegate receiver) in from.receivers) receivers.Add((name, map.CopyOf(receiver)));
    }

    private Track? Find(string clip)
    {
        if (known.TryGetValue(clip, out Track? track)) return track;
        return Repertoire?.GetValueOrDefault(clip) is { } shared ? known[clip] = new(shared) : null;
    }

    private Track? Wanted(string clip)
    {
        Track? found = Find(clip);
        if (found is null) Log.Once($"'{Owner.Name}' has no clip '{clip}'.");
        else if (!tracks.Contains(found)) tracks.Add(found);
        return found;
    }

    private void Begin(Track track)
    {
        track.Time = 0;
        track.RaisedUntil = -1;
        track.IsPlaying = true;
        track.HasEnded = false;
        track.Begun = ++begun;
        posedAt = -1;
    }

    private void Stop(Track track)
    {
        track.IsPlaying = track.HasEnded = false;
        track.Time = track.Weight = track.WeightStep = 0;
        track.Begun = 0;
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

        track.Weight = weight;
        track.WeightStep = 0;
        if (weight == 0) track.IsPlaying = false;
    }

    private void Step(float passed)
    {
        posedAt = -1;
        cutLeft -= passed * Speed;
        bool shows = false;
        for (int i = 0; i < tracks.Count; i++)
        {
            Track track = tracks[i];
            if (track.WeightStep != 0) Fade(track, passed);
            shows |= track.Weight > 0;
            if (!track.IsPlaying && !track.HasEnded) continue;
            track.Time += passed * Speed * track.Speed * StrideRate(track);
            if (track.HasEnded) continue;
            if (!track.Loops && track.Time >= track.Clip.Length - 1e-6) End(track);
            if (track.Clip.Events.Count > 0) RaiseDueEvents(track);
        }

        if (bound.Count > 0 && shows) PoseBound();
    }

    private float StrideRate(Track track) =>
        track.Pace > 0 && GroundSpeed > 0 ? Math.Clamp(GroundSpeed / track.Pace, SlowestStride, FastestStride) : 1;

    /// <summary>A finished clip holds its last pose, unless it was blended in beside one that goes on.</summary>
    private void End(Track ended)
    {
        ended.IsPlaying = false;
        ended.HasEnded = true;
        ended.Time = Math.Max(ended.Time, ended.Clip.Length);
        if (ended.Clip.Bone >= 0 || ended.WeightEnd == 0) return;
        foreach (Track track in tracks)
            if (track is { IsPlaying: true, WeightEnd: > 0, Clip.Bone: < 0 }) FadeTo(ended, 0, HandBackSeconds);
    }

    private static void Fade(Track track, float passed)
    {
        float left = track.WeightEnd - track.Weight;
        track.Weight += track.WeightStep * passed;
        if (MathF.Abs(track.WeightStep * passed) < MathF.Abs(left)) return;
        track.Weight = track.WeightEnd;
        track.WeightStep = 0;
        if (track.Weight == 0) track.IsPlaying = false;
    }

    /// <summary>Each event in the time passed, once in each turn of a loop. A receiver may play the clip anew.</summary>
    private void RaiseDueEvents(Track track)
    {
        (double from, double to, long began) = (track.RaisedUntil, track.Time, track.Begun);
        track.RaisedUntil = to;
        float length = MathF.Max(track.Clip.Length, 1e-3f);
        int first = track.Loops ? (int)(Math.Max(from, 0) / length) : 0, last = track.Loops ? (int)(to / length) : 0;
        for (int turn = first; turn <= last; turn++)
            for (int i = 0; i < track.Clip.Events.Count; i++)
            {
                ClipEvent one = track.Clip.Events[i];
                double at = turn * (double)length + Math.Min(one.Time, length);
                if (at <= from || at > to) continue;
                Raise(one);
                if (track.Begun != began || IsGone) return;
            }
    }
}
