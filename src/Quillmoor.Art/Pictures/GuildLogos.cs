/*
 * Paints the two layers of a guild logo, a coloured field with a metal rim and an emblem, chosen
 * by number. The numbers are positions in the two tables, and Names lists the same positions with
 * two digits. Reordering a table therefore changes which picture a name stands for.
 */
namespace Quillmoor.Art.Pictures;

/// <summary>A guild's logo is an emblem on a field; both are pictures of 128 by 128 that are laid on one another.</summary>
internal static class GuildLogos
{
    public const int Size = 128;

    /// <summary>
    /// The second shape is a circle whose arc ends at 63 instead of 64, because SVG leaves out an
    /// arc that ends where it starts.
    /// </summary>
    private static readonly (string Shape, uint Color)[] Fields =
    [
        ("M64 6L114 20Q120 92 64 122Q8 92 14 20Z", Palette.Coral),
        ("M64 6A58 58 0 1 1 63 6Z", Palette.Sky),
        ("M16 10L112 10L112 96L88 84L64 120L40 84L16 96Z", Palette.Leaf),
        ("M64 4L116 34L116 94L64 124L12 94L12 34Z", Palette.Violet),
        ("M64 4L82 20L108 20L108 46L124 64L108 82L108 108L82 108L64 124L46 108L20 108L20 82L4 64L20 46L20 20L46 20Z", Palette.Honey),
    ];

    private static readonly string[] Emblems =
        ["quill_paper", "mug", "swords", "crown", "dragon", "lantern", "paw_paper", "tree", "star", "skull"];

    public static IEnumerable<string> Names =>
        [.. Fields.Select((_, i) => $"ui_guildlogo_bg_{i:00}"), .. Emblems.Select((_, i) => $"ui_guildlogo_fg_{i:00}")];

    /// <summary>
    /// Numbers past the end wrap around, so 7 gives field 2; a negative number fails at the table.
    /// </summary>
    public static void Field(Brush brush, int number)
    {
        (string shape, uint color) = Fields[number % Fields.Length];
        using SKPath path = Shapes.Svg(shape);
        brush.Outline(path, Palette.Ink, 4);
        brush.Shape(path, Palette.BrassShine, Palette.BrassShade, 0);
        brush.Canvas.Save();
        // Shrinks the same path about the middle, so the metal painted before stays visible as a
        // rim: x 114 moves to 107.
        brush.Canvas.Concat(SKMatrix.CreateScale(.86f, .86f, Size / 2, Size / 2));
        brush.Outline(path, Palette.Dark(color, .6f), 2);
        brush.Shape(path, Palette.Light(color, .2f), Palette.Dark(color, .2f), 0);
        using (brush.Inside(path)) brush.Rays(Size / 2, Size / 2, Size * .6f, Palette.White, .4f, 10);
        brush.Canvas.Restore();
    }

    public static void Emblem(Brush brush, int number) =>
        IconPictures.Draw(brush, Emblems[number % Emblems.Length], SKRect.Create(24, 20, 80, 80));
}
