using System.Globalization;

namespace Quillmoor.Art.Sound;

/// <summary>At and length in beats; key 60 is the middle c.</summary>
internal readonly record struct Note(float At, float Length, int Key)
{
    /// <summary>In hertz.</summary>
    public float Pitch => Notes.Pitch(Key);
}

/// <summary>
/// Notes as text: "c5 e5 f#5+a5 r g4:2 |". A name, its octave and, after a colon, its length in beats, which holds until another one is
/// given; plus signs join notes that sound together, r is a rest, and bar lines are there for the eye and to catch a miscount.
/// </summary>
internal static class Notes
{
    private static readonly Dictionary<char, int> Steps = new() { ['c'] = 0, ['d'] = 2, ['e'] = 4, ['f'] = 5, ['g'] = 7, ['a'] = 9, ['b'] = 11 };

    public static List<Note> Read(string text) => Read(text, 0, out _);

    public static List<Note> Read(string text, int beatsInBar, out float beats) =>
        [.. Words(text, beatsInBar, out beats).Select(word => new Note(word.At, word.Length, Key(word.Name)))];

    /// <summary>The rhythm of a text, whatever its names mean.</summary>
    /// <param name="beatsInBar">Bar lines and the end must fall on a multiple of it; 0 for free time.</param>
    public static List<(float At, float Length, string Name)> Words(string text, int beatsInBar, out float beats)
    {
        List<(float, float, string)> words = [];
        float at = 0, length = 1;
        foreach (string word in (text + " |").Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "|")
            {
                if (beatsInBar > 0 && at % beatsInBar != 0) throw new FormatException($"A bar ends after {at} beats in '{text}'.");
                continue;
            }

            string[] halves = word.Split(':');
            if (halves.Length > 1) length = float.Parse(halves[1], CultureInfo.InvariantCulture);
            if (halves[0] != "r")
                foreach (string name in halves[0].Split('+')) words.Add((at, length, name));
            at += length;
        }

        beats = at;
        return words;
    }

    public static float Pitch(int key) => 440 * MathF.Pow(2, (key - 69) / 12f);

    /// <summary>60 for c4.</summary>
    public static int Key(string name) =>
        name.Length > 1 && char.IsAsciiDigit(name[^1]) ? (name[^1] - '0' + 1) * 12 + Step(name[..^1]) : throw NoNote(name);

    /// <summary>Half tones above c of a name without an octave, like "f#" or "Bb".</summary>
    public static int Step(string name)
    {
        if (name.Length == 0 || !Steps.TryGetValue(char.ToLowerInvariant(name[0]), out int step)) throw NoNote(name);
        foreach (char sign in name.AsSpan(1)) step += sign == '#' ? 1 : sign == 'b' ? -1 : throw NoNote(name);
        return step;
    }

    private static FormatException NoNote(string name) => new($"'{name}' is no note.");
}
