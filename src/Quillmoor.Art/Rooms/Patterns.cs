namespace Quillmoor.Art.Rooms;

/// <summary>Floors, walls and cloth of all scenery in one texture: nearly white, so that the colours of the corners tint them.</summary>
public static partial class Patterns
{
    private const int Tile = 224;
    private const int Gutter = 16;
    private const int Pitch = Tile + Gutter * 2;
    private const int Side = 4;
    private static readonly Lazy<Texture> Painted = new(Paint);

    public static Texture Texture => Painted.Value;

    /// <summary>A white place for parts in one colour.</summary>
    public static Vector2 Plain { get; } = At(Pattern.Plain, .5f, .5f);

    /// <summary>A place in a tile, 0 to 1 from its upper left corner.</summary>
    public static Vector2 At(Pattern pattern, float u, float v)
    {
        (int column, int row) = ((int)pattern % Side, (int)pattern / Side);
        return new Vector2(column * Pitch + Gutter + u * Tile, row * Pitch + Gutter + v * Tile) / (Pitch * Side);
    }

    private static Texture Paint()
    {
        Picture all = Painting.Make(Pitch * Side, Pitch * Side, PaintTiles);
        return new(all) { Picture = all, Name = "Patterns", HasMipmaps = true };
    }

    private static void PaintTiles(SKCanvas canvas)
    {
        canvas.Clear(SKColors.White);
        foreach (Pattern pattern in Enum.GetValues<Pattern>())
        {
            using SKImage tile = Painting.Image(Painting.Make(Tile, Tile, inner => new TileBrush(inner, pattern).Paint()));
            int x = (int)pattern % Side * Pitch, y = (int)pattern / Side * Pitch;
            canvas.Save();
            canvas.ClipRect(SKRect.Create(x, y, Pitch, Pitch));
            for (int i = 0; i < 9; i++)   // the tile wraps into its gutter, so that smaller copies don't bleed
                canvas.DrawImage(tile, x + Gutter + (i % 3 - 1) * Tile, y + Gutter + (i / 3 - 1) * Tile, new SKSamplingOptions());
            canvas.Restore();
        }
    }
}
