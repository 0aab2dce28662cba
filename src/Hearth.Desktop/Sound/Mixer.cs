namespace Hearth.Desktop;

/// <summary>Adds all running sounds into one stream. The sound card asks for it from a thread of its own.</summary>
public sealed class Mixer : IAudio
{
    public const int Rate = 44100, Channels = 2;

    /// <summary>Up to here a crowd of sounds is as loud as they add up to.</summary>
    private const float Knee = .7f, Ceiling = .98f;
    private const float RecoverySeconds = .15f;

    /// <summary>A blow that hits six gives the same sound six times within so many frames.</summary>
    private const int TwinFrames = 3;
    private static readonly float Recovery = MathF.Exp(-1 / (RecoverySeconds * Rate));

    private readonly Lock gate = new();
    private readonly List<Voice> voices = [];
    private float crest;

    public bool IsHeard => true;

    /// <summary>Something would be heard if it were made already.</summary>
    public bool IsWaiting
    {
        get
        {
            lock (gate) return voices.Exists(voice => voice.IsWaiting);
        }
    }

    public IVoice Play(SoundClip clip, bool loops, float volume, float pan, float pitch)
    {
        Voice voice = new(this, clip, loops, GameTime.Frame);
        voice.Set(volume, pan, pitch);
        lock (gate)
        {
            if (!loops && voices.Find(other => other.IsTwin(clip)) is { } twin) twin.KeepLouder(voice);
            if (voice.IsPlaying) voices.Add(voice);
        }

        return voice;
    }

    /// <summary>Writes the next samples, left and right in turn.</summary>
    public void Fill(Span<float> samples)
    {
        samples.Clear();
        lock (gate)
        {
            for (int i = voices.Count - 1; i >= 0; i--)
                if (!voices[i].AddTo(samples)) voices.RemoveAt(i);
        }

        Level(samples);
    }

    /// <summary>Turns a crowd down as a whole: its crests bend towards the ceiling, and what follows them keeps its shape.</summary>
    private void Level(Span<float> samples)
    {
        for (int i = 0; i < samples.Length; i += Channels)
        {
            crest = MathF.Max(crest * Recovery, MathF.Max(MathF.Abs(samples[i]), MathF.Abs(samples[i + 1])));
            if (crest <= Knee) continue;
            float gain = SoundClip.Soften(crest, Knee, Ceiling) / crest;
            samples[i] *= gain;
            samples[i + 1] *= gain;
        }
    }

    private sealed class Voice(Mixer mixer, SoundClip clip, bool loops, long startFrame) : IVoice
    {
        private double at, unheard;
        private float left, right, leftWanted, rightWanted, speed = 1;
        private bool hasBegun, isStopped, isOver = clip is { HasKnownLength: true, Frames: 0 };

        public bool IsPlaying => !isOver && !isStopped;

        public bool IsWaiting => IsPlaying && !clip.IsMade && (leftWanted, rightWanted) != default;

        /// <summary>0 while nobody knows.</summary>
        private int Frames => clip.HasKnownLength || clip.IsMade ? clip.Frames : 0;

        private float Loudness => MathF.Max(leftWanted, rightWanted);

        public float Time
        {
            get
            {
                lock (mixer.gate) return (float)((loops ? at % Math.Max(1, Frames) : at) / clip.Rate);
            }
            set
            {
                lock (mixer.gate) at = Math.Clamp(value * (double)clip.Rate, 0, Frames);
            }
        }

        public float Left => !IsPlaying ? 0 : loops ? float.PositiveInfinity : (clip.IsMade ? clip.Length : clip.SilentLength) - Time;

        public void Set(float volume, float pan, float pitch)
        {
            if (volume > 0) clip.MakeSoon();
            lock (mixer.gate)
            {
                leftWanted = volume * MathF.Min(1, 1 - pan);
                rightWanted = volume * MathF.Min(1, 1 + pan);
                speed = MathF.Max(0, pitch);
            }
        }

        public bool IsTwin(SoundClip other) => other == clip && !loops && GameTime.Frame < startFrame + TwinFrames && IsPlaying;

        public void KeepLouder(Voice twin) => (twin.Loudness > Loudness ? this : twin).isStopped = true;

        public void Stop()
        {
            lock (mixer.gate) isStopped = true;
        }

        /// <summary>Volumes glide within one call, also at a stop, since a jump can be heard as a click.</summary>
        public bool AddTo(Span<float> samples)
        {
            if (isStopped) leftWanted = rightWanted = 0;
            if (!clip.IsMade)
            {
                // It keeps its place. What goes on will glide in from silence, what is heard once begins with its beginning.
                hasBegun = loops;
                if (!loops && (leftWanted, rightWanted) == default) isOver = (unheard += samples.Length / Channels) >= clip.SilentLength * Rate;
                return IsPlaying;
            }

            int frames = clip.Frames;
            if (frames == 0) isOver = true;
            if (isOver) return false;

            if (!hasBegun)
            {
                left = leftWanted;
                right = rightWanted;
                hasBegun = true;
            }

            int count = samples.Length / Channels;
            float leftStep = (leftWanted - left) / count, rightStep = (rightWanted - right) / count;
            double step = (double)clip.Rate / Rate * speed;
            if ((left, right, leftWanted, rightWanted) == default)
            {
                at += step * count;
                isOver = !loops && at >= frames;
                return IsPlaying;
            }

            short[] source = clip.Samples;
            for (int i = 0; i < samples.Length; i += Channels, at += step)
            {
                if (at >= frames)
                {
                    if (!loops)
                    {
                        isOver = true;
                        return false;
                    }

                    at %= frames;
                }

                int frame = (int)at, next = frame + 1 < frames ? frame + 1 : loops ? 0 : frame;
                float part = (float)(at - frame);
                samples[i] += Between(source, frame, next, 0, part) * (left += leftStep);
                samples[i + 1] += Between(source, frame, next, clip.Channels - 1, part) * (right += rightStep);
            }

            left = leftWanted;
            right = rightWanted;
            return !isStopped;
        }

        private float Between(short[] source, int frame, int next, int channel, float part)
        {
            float from = source[frame * clip.Channels + channel];
            return (from + (source[next * clip.Channels + channel] - from) * part) / short.MaxValue;
        }
    }
}
