/*
 * Collects the lines of recipes as entries, then builds an effect from each entry that isn't
 * marked as a piece. Layers hands a line either to Sprites, which makes one Bits, or to Piece,
 * which calls Layers again for another entry and places the outcome. Tints travel down this path,
 * and errors travel up it, gaining the entry and line.
 */
using System.Collections.Frozen;
using System.Globalization;

namespace Quillmoor.Art.Effects;

/// <summary>Turns the text of recipes into effects. docs/effects.md describes the text.</summary>
internal sealed class EffectReader
{
    /// <summary>
    /// Bits fits whole lives into this: sprites of 7 seconds get 9 rounds of about 6.67.
    /// </summary>
    private const float LoopLength = 60;

    /// <summary>
    /// Recipes name pictures by these constants in lower case. Every field that isn't left out must
    /// be a constant int.
    /// </summary>
    private static readonly FrozenDictionary<string, int> Cells = typeof(EffectCells).GetFields()
        .Where(field => field.Name is not (nameof(EffectCells.Columns) or nameof(EffectCells.Rows)))
        .ToFrozenDictionary(field => field.Name.ToLowerInvariant(), field => (int)field.GetRawConstantValue()!);

    private readonly Dictionary<string, Entry> entries = [];

    private sealed record Entry(string Name, float Life, string[] Marks, List<string> Lines);

    /// <summary>Throws a <see cref="FormatException"/> that names the line that can't be read.</summary>
    public IEnumerable<LayeredEffect> Read(IEnumerable<string> lines)
    {
        List<Entry> read = [];
        foreach (string line in lines)
        {
            // A leading space marks a layer of the entry above, so the first line must be a head
            // and no line may be empty.
            if (line[0] == ' ')
            {
                read[^1].Lines.Add(line);
                continue;
            }

            // "spark: 1.5 loop" gives the name spark, a life of 1.5 seconds and the mark loop.
            string[] head = line.Split([':', ' '], StringSplitOptions.RemoveEmptyEntries);
            read.Add(new(head[0], Number(head[1]), head[2..], []));
            // Throws on a name that is already there, even from an earlier Read.
            entries.Add(head[0], read[^1]);
        }

        // Effects are built only as the caller enumerates, when all entries are known, so a line
        // may use a piece from further down.
        return read.Where(entry => !entry.Marks.Contains("piece")).Select(Effect);
    }

    private LayeredEffect Effect(Entry entry)
    {
        // Seeds come from the finished effect's name and the layer's index, so a piece scatters
        // differently in each effect, and reordering lines changes the look.
        Bits[] layers = [.. Layers(entry, Palette.Lamp).Select((bits, i) => bits with { Seed = Palette.Hash(entry.Name + i) })];
        bool loops = entry.Marks.Contains("loop");
        // What plays once lasts until its last layer ends, and needs at least one, because Max
        // throws on none.
        return new(entry.Name, loops ? LoopLength : layers.Max(bits => bits.End), loops, layers)
        {
            IsDirected = entry.Marks.Contains("directed"),
            IsOnScreen = entry.Marks.Contains("screen"),
        };
    }

    private List<Bits> Layers(Entry entry, uint tint)
    {
        List<Bits> layers = [];
        foreach (string line in entry.Lines)
        {
            Queue<string> words = new(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
            try
            {
                // Names of entries win over names of pictures, and an entry needs no mark to be
                // used here.
                if (entries.TryGetValue(words.Peek(), out Entry? piece)) layers.AddRange(Piece(piece, words, tint));
                else layers.Add(Sprites(words, entry.Life, tint));
            }
            catch (Exception error) when (error is FormatException or KeyNotFoundException or InvalidOperationException)
            {
                throw new FormatException($"{entry.Name}: '{line.Trim()}': {error.Message}", error);
            }
        }

        return layers;
    }

    private IEnumerable<Bits> Piece(Entry piece, Queue<string> words, uint tint)
    {
        words.Dequeue();
        (float scale, float delay, Vector3 at) = (1, 0, default);
        while (words.TryDequeue(out string? word))
        {
            if (word == "scale") scale = Number(words.Dequeue());
            else if (word == "delay") delay = Number(words.Dequeue());
            else if (word == "at") at = Point(words.Dequeue());
            else tint = Color(word, tint);
        }

        // Only the layer's own offset is scaled: one at 1,0,0 under "scale 2 at 0,1,0" ends up at
        // 2,1,0. Its life stays the same.
        return Layers(piece, tint).Select(bits => bits.Placed(scale, delay, at));
    }

    /// <summary>
    /// The count may be left out, but picture, colors and sizes must come in this order. Add and
    /// shine are preset by picture before the options are read, so that options win. The test
    /// against Note makes the numbering of the cells matter.
    /// </summary>
    private static Bits Sprites(Queue<string> words, float life, uint tint)
    {
        Bits bits = new() { Life = life };
        if (char.IsAsciiDigit(words.Peek()[0])) bits.Count = (int)Number(words.Dequeue());
        bits.Cell = Cells[words.Dequeue()];
        string[] colors = words.Dequeue().Split('>'), sizes = words.Dequeue().Split('>');
        bits.Color = Color(colors[0], tint);
        bits.ColorEnd = Color(colors[^1], tint);
        bits.Size = Number(sizes[0]);
        bits.SizeEnd = Number(sizes[^1]);
        (bits.Add, bits.Shine) = bits.Cell switch
        {
            EffectCells.Soft or EffectCells.Beam or EffectCells.Rays => (1, Shine.Fades),
            EffectCells.Smoke => (0, Shine.Fades),
            < EffectCells.Note => (.3f, Shine.Fades),
            _ => (0, Shine.Pops),
        };
        while (words.TryDequeue(out string? word)) Set(bits, word, words);
        return bits;
    }

    private static void Set(Bits bits, string word, Queue<string> words)
    {
        float Next() => Number(words.Dequeue());
        switch (word)
        {
            case "alpha": bits.Alpha = Next(); break;
            case "add": bits.Add = Next(); break;
            case "vary": bits.Vary = Next(); break;
            case "tall": bits.Tall = Next(); break;
            case "life": bits.Life = Next(); break;
            case "delay": bits.Delay = Next(); break;
            case "over": bits.Stagger = Next(); break;
            case "at": bits.At = Point(words.Dequeue()); break;
            case "spread": bits.Spread = Point(words.Dequeue()); break;
            case "move": bits.Move = Point(words.Dequeue()); break;
            case "burst": bits.Burst = Next(); break;
            case "ground": bits.Ground = Next(); break;
            case "orbit":
                bits.Orbit = Next();
                bits.Turns = Next();
                break;
            case "fall": bits.Fall = Next(); break;
            case "sway": bits.Sway = Next(); break;
            case "roll": bits.Roll = float.DegreesToRadians(Next()); break;
            case "tumble": bits.RollSpread = float.DegreesToRadians(Next()); break;
            case "spin": bits.Spin = float.DegreesToRadians(Next()); break;
            case "flat": bits.IsFlat = true; break;
            case "aimed": bits.IsAimed = true; break;
            case "outwards": bits.PointsOut = true; break;
            // Other words must name a Shine, in upper or lower case.
            default: bits.Shine = Enum.TryParse(word, true, out Shine shine) ? shine : throw new FormatException($"'{word}' means nothing."); break;
        }
    }

    /// <summary>
    /// The first three words follow the tint handed in, which lets a piece be recolored. A known
    /// name wins over reading the word as hex.
    /// </summary>
    private static uint Color(string word, uint tint) => word switch
    {
        "tint" => tint,
        "pale" => Palette.Light(tint, .6f),
        "deep" => Palette.Dark(tint, .25f),
        _ => Colors.Named.TryGetValue(word, out uint named) ? named : uint.Parse(word, NumberStyles.HexNumber, CultureInfo.InvariantCulture),
    };

    /// <summary>
    /// A point is one word, like "0,1.5,0"; a space after a comma would split it.
    /// </summary>
    private static Vector3 Point(string word) =>
        word.Split(',') is [string x, string y, string z]
            ? new(Number(x), Number(y), Number(z))
            : throw new FormatException($"'{word}' is no point.");

    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
