namespace Hearth;

/// <summary>Plays sounds at the place of its object. Nothing fails without a sound card or a clip.</summary>
public class SoundSource : SceneComponent
{
    private static long starts;

    private readonly List<(IVoice Voice, float Scale, float Pitch)> oneShots = [];
    private IVoice? voice;
    private float tuning = 1;

    public SoundClip? Clip { get; set; }

    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    /// <summary>The part of the pitch by which starts may differ from each other; a sound that comes often wears out without it.</summary>
    public float PitchSpread { get; set; }

    public bool Loops { get; set; }

    /// <summary>Silent, but it keeps running.</summary>
    public bool Mute { get; set; }

    public bool PlaysWhenCreated { get; set; }

    /// <summary>Full volume up to here, silence from <see cref="Range"/> on; without a range it is heard everywhere alike.</summary>
    public float NearRange { get; set; } = 1;

    public float Range { get; set; }

    /// <summary>Also while something plays once.</summary>
    public bool IsPlaying => voice is { IsPlaying: true } || oneShots.Exists(one => one.Voice.IsPlaying);

    /// <summary>Seconds until the last of it has ended.</summary>
    public float Left => oneShots.Aggregate(voice?.Left ?? 0, static (longest, one) => MathF.Max(longest, one.Voice.Left));

    public float Time
    {
        get => voice?.Time ?? 0;
        set
        {
            if (voice is not null) voice.Time = value;
        }
    }

    public void Play()
    {
        voice?.Stop();
        voice = null;
        if (Clip is not { } clip || !ActiveInTree) return;
        (float volume, float pan) = Heard();
        tuning = Tune();
        voice = Host.Current.Audio.Play(clip, Loops, volume, pan, Pitch * tuning);
    }

    public void Stop()
    {
        voice?.Stop();
        voice = null;
        foreach ((IVoice one, _, _) in oneShots) one.Stop();
        oneShots.Clear();
    }

    /// <summary>Plays a clip once beside what the source plays; <paramref name="scale"/> multiplies the source's volume.</summary>
    public void PlayOnce(SoundClip? clip, float scale = 1)
    {
        if (clip is null || !ActiveInTree) return;
        (float volume, float pan) = Heard();
        float tuned = Tune();
        oneShots.Add((Host.Current.Audio.Play(clip, false, volume * scale, pan, Pitch * tuned), scale, tuned));
    }

    protected internal override void Created()
    {
        if (PlaysWhenCreated) Play();
    }

    protected internal override void LateFrame()
    {
        if (voice is null && oneShots.Count == 0) return;
        (float volume, float pan) = Heard();
        voice?.Set(volume, pan, Pitch * tuning);
        for (int i = oneShots.Count - 1; i >= 0; i--)
        {
            if (oneShots[i].Voice.IsPlaying) oneShots[i].Voice.Set(volume * oneShots[i].Scale, pan, Pitch * oneShots[i].Pitch);
            else oneShots.RemoveAt(i);
        }
    }

    protected internal override void Deactivated() => Stop();

    /// <summary>Steps of the golden section: neighbours lie far apart, and no chance of the game is used up.</summary>
    private float Tune() => PitchSpread == 0 ? 1 : 1 + PitchSpread * (float)(starts++ * .6180339887 % 1 * 2 - 1);

    private (float Volume, float Pan) Heard()
    {
        if (Mute) return (0, 0);
        if (Range <= 0 || SoundListener.Current is not { } ear || !ear.Exists()) return (Volume, 0);
        Vector3 way = Owner.Position - ear.Owner.Position;
        float distance = way.Length(), part = 1 - Math.Clamp((distance - NearRange) / MathF.Max(Range - NearRange, 1e-3f), 0, 1);
        float pan = distance < 1e-3f ? 0 : Math.Clamp(Vector3.Dot(way, ear.Owner.Right) / MathF.Max(distance, NearRange), -1, 1) * .7f;
        return (Volume * part, pan);
    }
}
