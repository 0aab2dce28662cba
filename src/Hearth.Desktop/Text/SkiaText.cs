using System.Text;

namespace Hearth.Desktop;

/// <summary>Text in the fonts of the system. It measures without a window too.</summary>
public sealed class SkiaText : IText
{
    private const int ScaleSteps = 16;
    private readonly FontFinder fontFinder;
    private readonly Typeface builtIn = new BuiltInTypeface();
    private readonly GlyphCache glyphCache = new();
    private readonly Dictionary<(FontFace, int), Typeface> chosen = [];
    private readonly List<Typeface>[] fonts = new List<Typeface>[2];
    private readonly List<ShapedGlyph> shaped = [];
    private string language = "en";
    private float scale = 1;

    /// <param name="fontFolders">By default those of the system.</param>
    public SkiaText(IEnumerable<string>? fontFolders = null)
    {
        fontFinder = new(fontFolders ?? FontFinder.SystemFolders);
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

    public float Shape(ReadOnlySpan<char> text, FontFace face, float size, float outline, List<Glyph> glyphs)
    {
        float pen = 0;
        for (int first = 0, end; first < text.Length; first = end)
        {
            end = EndOfRun(text, first, face, out Typeface font);
            shaped.Clear();
            font.Shape(text, first, end - first, shaped);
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

    public float Measure(ReadOnlySpan<char> text, FontFace face, float size)
    {
        float width = 0;
        for (int first = 0, end; first < text.Length; first = end)
        {
            end = EndOfRun(text, first, face, out Typeface font);
            shaped.Clear();
            font.Shape(text, first, end - first, shaped);
            foreach (ShapedGlyph letter in shaped) width += letter.Advance;
        }

        return width * size;
    }

    public float Ascent(FontFace face) => (1 + FontOf('H', face).CapHeight) / 2;

    /// <summary>A run ends where the next letter needs another font; spaces stay with the run before them.</summary>
    private int EndOfRun(ReadOnlySpan<char> text, int first, FontFace face, out Typeface font)
    {
        Rune.DecodeFromUtf16(text[first..], out Rune letter, out int length);
        font = FontOf(letter.Value, face);
        int end = first + length;
        for (; end < text.Length; end += length)
        {
            Rune.DecodeFromUtf16(text[end..], out letter, out length);
            if (letter.Value != ' ' && FontOf(letter.Value, face) != font) break;
        }

        return end;
    }

    private Typeface FontOf(int codepoint, FontFace face) =>
        chosen.TryGetValue((face, codepoint), out Typeface? known) ? known : ChooseFont(codepoint, face);

    /// <summary>Apart from the look-up, which happens for every letter and must not allocate what this search captures.</summary>
    private Typeface ChooseFont(int codepoint, FontFace face)
    {
        Typeface? known = fonts[(int)face].Find(font => font.Has(codepoint)) ?? fontFinder.Any(codepoint);
        if (known is null)
        {
            known = fonts[(int)face].FirstOrDefault() ?? fontFinder.Any('a') ?? builtIn;
            Log.Once(known == builtIn ? "This system has no fonts." : $"No font of this system has the letter U+{codepoint:X4}.");
        }

        return chosen[(face, codepoint)] = known;
    }

    private void ChooseFonts()
    {
        chosen.Clear();
        foreach (FontFace face in Enum.GetValues<FontFace>()) fonts[(int)face] = fontFinder.For(face, language);
        Version++;
    }
}
