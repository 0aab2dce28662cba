using System.Globalization;

namespace Quillmoor.Art.Sound;

/// <summary>At and length in beats, pitch in hertz.</summary>
internal readonly record struct Note(float At, float Length, float Pitch);

/// <summary>
/// Notes as text: "c5 e5 f#5+a5 r g4:2 |". A name, its octave and, after a colon, its length in beats, which holds until another one is
/// given; plus signs join notes that sound together, r is a rest, and bars are there for the eye and for <see cref="Bars"/>.
/// </summary>
internal static class Notes
{
    private static readonly Dictionary<char, int> Steps = new() { ['c'] = 0, ['d'] = 2, ['e'] = 4, ['f'] = 5, ['g'] = 7, ['a'] = 9, ['b'] = 11 };

    public static List<Note> Read(string text) => Read(text, out _);

    /// <param name="bars">Where the bars end, in beats.</param>
    public static List<Note> Read(string text, out List<float> bars)
    {
        List<Note> notes = [];
        bars = [];
        float at = 0, length = 1;
        foreach (string word in text.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "|")
            {
                bars.Add(at);
                continue;
            }

            string[] halves = word.Split(':');
            if (halves.Length > 1) length = float.Parse(halves[1], CultureInfo.InvariantCulture);
            if (halves[0] != "r")
                foreach (string name in halves[0].Split('+')) notes.Add(new(at, length, Pitch(Key(name))));
            at += length;
        }

        bars.Add(at);
        return notes;
    }

    public static float Pitch(int key) => 440 * MathF.Pow(2, (key - 69) / 12f);

    /// <summary>60 for c4.</summary>
    public static int Key(string name)
    {
        if (name.Length < 2 || !Steps.TryGetValue(name[0], out int step) || !char.IsAsciiDigit(name[^1])) throw new FormatException($"'{name}' is no note.");
        foreach (char sign in name.AsSpan(1, name.Length - 2)) step += sign == '#' ? 1 : sign == 'b' ? -1 : throw new FormatException($"'{name}' is no note.");
        return (name[^1] - '0' + 1) * 12 + step;
    }
}
