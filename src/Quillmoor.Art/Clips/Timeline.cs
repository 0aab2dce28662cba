namespace Quillmoor.Art.Clips;

/// <summary>A motion written as stances, each with the seconds that it takes to get there.</summary>
internal sealed class Timeline(Stance start)
{
    private readonly List<(float Time, Stance Stance, Ease Ease)> keys = [(0, start, Ease.Linear)];
    private readonly List<ClipEvent> events = [];

    private float Now => keys[^1].Time;

    public static implicit operator Motion(Timeline line) => line.Done();

    public Timeline To(float seconds, Stance stance, Ease ease = Ease.InOutSine)
    {
        keys.Add((Now + seconds, stance, ease));
        return this;
    }

    /// <summary>Gets faster until it lands: blows and falls.</summary>
    public Timeline Strike(float seconds, Stance stance) => To(seconds, stance, Ease.InQuad);

    /// <summary>Starts at full speed and runs out: jumps and follow-throughs.</summary>
    public Timeline Glide(float seconds, Stance stance) => To(seconds, stance, Ease.OutQuad);

    /// <summary>Goes a little too far and comes back.</summary>
    public Timeline Spring(float seconds, Stance stance) => To(seconds, stance, Ease.OutBack);

    public Timeline Hold(float seconds) => To(seconds, keys[^1].Stance);

    /// <summary>An event at the last stance; never at the very start, which playback on real time would pass over.</summary>
    public Timeline Tell(params ReadOnlySpan<string> names)
    {
        foreach (string name in names) events.Add(new(MathF.Max(Now, .01f), name));
        return this;
    }

    public Motion Done() => new(Now, At) { Events = [.. events] };

    private Stance At(float time)
    {
        for (int i = 1; i < keys.Count; i++)
        {
            if (time >= keys[i].Time) continue;
            float part = (time - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time);
            return Stance.Mix(keys[i - 1].Stance, keys[i].Stance, Easing.At(keys[i].Ease, part));
        }

        return keys[^1].Stance;
    }
}
