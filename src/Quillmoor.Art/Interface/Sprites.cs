namespace Quillmoor.Art.Interface;

/// <summary>Paints sprites in units of the interface and puts them on the shared pages.</summary>
public static class Sprites
{
    /// <summary>Larger things are soft, or take longer to paint than a frame has time.</summary>
    private const int LargestFine = 128;

    private const int Finest = 4;

    /// <summary>Pixels a unit. Set it before the first sprite is painted, in steps of a half, so that cuts stay whole.</summary>
    public static float Density { get; set; } = 1;

    public static SpritePicture Make(int width, int height, Cuts cuts, Action<Brush> paint) => Make(width, height, cuts, paint, Density);

    private static SpritePicture Make(int width, int height, Cuts cuts, Action<Brush> paint, float density)
    {
        Picture picture = Painting.Make(Pixels(width), Pixels(height), canvas =>
        {
            canvas.Scale(density);
            using Brush brush = new(canvas);
            paint(brush);
        });
        Cuts scaled = new(Pixels(cuts.Left), Pixels(cuts.Top), Pixels(cuts.Right), Pixels(cuts.Bottom));
        bool hasFiner = cuts == default && Math.Max(width, height) <= LargestFine && density < Density * Finest;
        return new(TexturePages.Shared.Add(picture), scaled, density)
        {
            Finer = hasFiner ? new(() => Make(width, height, cuts, paint, density * 2)) : null,
        };

        int Pixels(int units) => (int)MathF.Round(units * density);
    }
}
