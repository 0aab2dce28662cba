namespace Hearth.Desktop;

/// <summary>Adds all running sounds into one stream. The sound card asks for it from a thread of its own.</summary>
public sealed class Mixer : IAudio
{
    public const int Rate = 44100, Channels = 2;
    private readonly Lock door = new();
    private readonly List<Voice> voices = [];

    public IVoice Play(SoundClip clip, bool loops, float volume, float pan, float pitch)
    {
        Voice voice = new(this, clip, loops);
        voice.Set(volume, pan, pitch);
        lock (door)
            if (clip.Samples.Length > 0) voices.Add(voice);
        return voice;
    }

    /// <summary>Writes the next samples, left and right in turn.</summary>
    public void Fill(Span<float> samples)
    {
        samples.Clear();
        lock (door)
        {
            for (int i = voices.Count - 1; i >= 0; i--)
                if (!voices[i].AddTo(samples)) voices.RemoveAt(i);
        }

        foreach (ref float sample in samples) sample = Math.Clamp(sample, -1, 1);
    }

    private sealed class Voice(Mixer mixer, SoundClip clip, bool loops) : IVoice
    {
        private readonly int frames = clip.Samples.Length / clip.Channels;
        private double at;
        private float left, right, leftWanted, rightWanted, speed = 1;
        private bool hasBegun, isOver = clip.Samples.Length == 0;

        public bool IsPlaying => !isOver;

        public float Time
        {
            get
            {
                lock (mixer.door) return (float)((loops ? at % Math.Max(1, frames) : at) / clip.Rate);
            }
            set
            {
                lock (mixer.door) at = Math.Clamp(value * (double)clip.Rate, 0, frames);
            }
        }

        public void Set(float volume, float pan, float pitch)
        {
            lock (mixer.door)
            {
                leftWanted = volume * MathF.Min(1, 1 - pan);
                rightWanted = volume * MathF.Min(1, 1 + pan);
                speed = MathF.Max(0, pitch);
            }
        }

        public void Stop()
        {
            lock (mixer.door) isOver = true;
        }

        /// <summary>Volumes glide within one call, since a jump can be heard as a click.</summary>
        public bool AddTo(Span<float> samples)
        {
            if (isOver) return false;
            if (!hasBegun) (left, right, hasBegun) = (leftWanted, rightWanted, true);
            int count = samples.Length / Channels;
            float leftStep = (leftWanted - left) / count, rightStep = (rightWanted - right) / count;
            double step = (double)clip.Rate / Rate * speed;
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
                samples[i] += Between(frame, next, 0, part) * (left += leftStep);
                samples[i + 1] += Between(frame, next, clip.Channels - 1, part) * (right += rightStep);
            }

            (left, right) = (leftWanted, rightWanted);
            return true;
        }

        private float Between(int frame, int next, int channel, float part)
        {
            float from = clip.Samples[frame * clip.Channels + channel];
            return (from + (clip.Samples[next * clip.Channels + channel] - from) * part) / short.MaxValue;
        }
    }
}
