using System.Collections.Concurrent;

namespace Quillmoor.Art.Sound;

/// <summary>How every sound of the game but its music is made. Each takes some milliseconds, but only when it is first to be heard.</summary>
public static partial class SoundBook
{
    private const int FullRate = 44100;

    /// <summary>Enough for the long, dull loops of rooms, at half the memory.</summary>
    private const int CalmRate = 22050;

    private static readonly Dictionary<string, Recipe> Recipes =
        new[] { Interface, Jingles, House, Places, Fights, Voices }.SelectMany(chapter => chapter).ToDictionary(StringComparer.Ordinal);

    private static readonly ConcurrentDictionary<string, SoundClip> Made = new(StringComparer.Ordinal);

    /// <param name="Loop">Seconds of a sound that goes on without an end.</param>
    /// <param name="Loudness">Below 1 for what the game never turns down.</param>
    private sealed record Recipe(Action<Sketch> Draw, float Loop = 0, float Loudness = 1)
    {
        public int Rate => Loop > 0 ? CalmRate : FullRate;

        public SoundClip Record(string name) => new(name, Loop > 0 ? (int)(Loop * Rate) : null, Rate, channels: 1, () =>
        {
            Sketch sketch = new(name, Rate, Loop);
            Draw(sketch);
            return sketch.Finish(Loudness);
        });
    }

    public static IEnumerable<string> Names => Recipes.Keys;

    /// <summary>Made once, however often the game starts anew; null for a name that nobody knows.</summary>
    public static SoundClip? Clip(string name) =>
        Recipes.TryGetValue(name, out Recipe? recipe) ? Made.GetOrAdd(name, static (name, recipe) => recipe.Record(name), recipe) : null;

    private static float[] Harp(int rate, float pitch, float seconds) => Timbres.Pluck(rate, pitch, seconds + 1.1f, 3.5f, .55f);

    private static float[] Chime(int rate, float pitch, float seconds) => Timbres.Bell(rate, pitch, seconds + .9f, .3f);
}
