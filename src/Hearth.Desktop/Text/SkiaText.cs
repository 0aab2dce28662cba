using HarfBuzzSharp;

namespace Hearth.Desktop;

/// <summary>Text in the fonts of the system. It measures without a window too.</summary>
public sealed class SkiaText : IText
{
    private const int ScaleSteps = 16;

    /// <summary>From Hebrew to the scripts of India and its neighbours.</summary>
    private const char FirstShapedScript = '\u0590', LastShapedScript = '\u1CFF';
    private const char LatinEnd = '\u0250';

    private readonly FontFinder fontFinder;
    private readonly Typeface builtIn = new BuiltInTypeface(), boxes = new BoxTypeface();
    private readonly GlyphCache glyphCache = new();
    private readonly Dictionary<string, Style>[] styles = new Dictionary<string, Style>[2];

    /// <summary>Apart, since nearly every letter is one of them, and each is looked up whenever it is set.</summary>
    private readonly Style[][] latinStyles = new Style[2][];

    private readonly List<Typeface>[] fonts = new List<Typeface>[2];
    private readonly List<ShapedGlyph> shaped = [];
    private string language = "en";
    private float scale = 1;

    private readonly record struct Style(Typeface Font, Script Script);

    /// <param name="fontFolders">By default the program's own and those of the system.</param>
    public SkiaText(IEnumerable<string>? fontFolders = null)
    {
        fontFinder = new(fontFolders ?? FontFinder.Folders);
        ChooseFonts();
    }

    public int Version { get; private set; }

    public string Language
    {
        get => language;
        set
        {
            if (language == value) return;
            language = value;
            ChooseFonts();
        }
    }

    /// <summary>Pixels a reference unit. Letters are painted for sizes in steps, so that resizing a window doesn't fill the pages.</summary>
    public float Scale
    {
        get => scale;
        set
        {
            float next = MathF.Max(1, MathF.Round(value * ScaleSteps)) / ScaleSteps;
            if (next == scale) return;
            scale = next;
            Version++;
        }
    }

    public float Shape(ReadOnlySpan<char> text, FontFace face, float size, float outline, List<Glyph> glyphs, bool isBackward = false)
    {
        float pen = 0;
        for (int first = 0, end; first < text.Length; first = end)
        {
            end = EndOfRun(text, first, face, out Typeface font);
            shaped.Clear();
            font.Shape(text, first, end - first, isBackward, shaped);
            foreach (ShapedGlyph letter in shaped)
            {
                Ink fill = glyphCache.Find(font, letter.Glyph, size, scale, 0);
                Ink line = outline > 0 ? glyphCache.Find(font, letter.Glyph, size, scale, outline) : default;
                System.Numerics.Vector2 shift = new(letter.X * size, letter.Y * size);
                glyphs.Add(new(letter.Index, pen, letter.Advance * size,
                    fill with { Area = fill.Area.Moved(shift) }, line with { Area = line.Area.Moved(shift) }));
                pen += letter.Advance * size;
            }
        }

        return pen;
    }

    public float Ascent(FontFace face) => (1 + StyleOf("H", face).Font.CapHeight) / 2;

    /// <summary>
    /// A run ends where the next sign needs another font or belongs to another script. Spaces stay with the run before them, but those of emoji are
    /// too wide for a text.
    /// </summary>
    private int EndOfRun(ReadOnlySpan<char> text, int first, FontFace face, out Typeface font)
    {
        int end = first + Graphemes.LengthAt(text, first);
        (font, Script script) = StyleOf(text[first..end], face);
        bool keepsSpaces = fonts[(int)face].Contains(font);
        for (int next; end < text.Length; end = next)
        {
            next = end + Graphemes.LengthAt(text, end);
            if (text[end] == ' ' && keepsSpaces) continue;
            Style style = StyleOf(text[end..next], face);
            if (style.Font != font || (style.Script != script && style.Script != Script.Common && script != Script.Common)) break;
            if (script == Script.Common) script = style.Script;
        }

        return end;
    }

    private Style StyleOf(ReadOnlySpan<char> sign, FontFace face)
    {
        if (sign is [< LatinEnd])
        {
            ref Style latin = ref latinStyles[(int)face][sign[0]];
            if (latin.Font is null) latin = ChooseStyle(sign, face);
            return latin;
        }

        Dictionary<string, Style>.AlternateLookup<ReadOnlySpan<char>> known = styles[(int)face].GetAlternateLookup<ReadOnlySpan<char>>();
        return known.TryGetValue(sign, out Style style) ? style : known[sign] = ChooseStyle(sign, face);
    }

    private Style ChooseStyle(ReadOnlySpan<char> sign, FontFace face) => new(ChooseFont(sign.ToString(), face), ScriptOf(sign));

    private Typeface ChooseFont(string sign, FontFace face)
    {
        if ((fonts[(int)face].Find(font => font.Has(sign)) ?? fontFinder.Any(sign)) is { } found) return found;
        if (builtIn.Has(sign)) return builtIn;
        if (string.IsNullOrWhiteSpace(sign)) return StyleOf(" ", face).Font;
        string letter = sign.EnumerateRunes().First(letter => !Graphemes.IsInvisible(letter)).ToString();
        if (letter.Length < sign.Length) return StyleOf(letter, face).Font;
        Log.Once(fonts[(int)face].Count == 0 ? "This system has no fonts." : $"No font of this system has the letter '{letter}'.");
        return boxes;
    }

    /// <summary>Only where the script decides about the forms of its letters.</summary>
    private static Script ScriptOf(ReadOnlySpan<char> sign) =>
        sign[0] is >= FirstShapedScript and <= LastShapedScript ? UnicodeFunctions.Default.GetScript(sign[0]) : Script.Common;

    private void ChooseFonts()
    {
        foreach (FontFace face in Enum.GetValues<FontFace>())
        {
            styles[(int)face] = [];
            latinStyles[(int)face] = new Style[LatinEnd];
            fonts[(int)face] = fontFinder.For(face, language);
        }

        Version++;
    }
}
