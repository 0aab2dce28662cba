using Hearth;

namespace Quillmoor.Art.Interface;

/// <summary>Paints sprites in units of the interface and puts them on the shared pages.</summary>
public static class Sprites
{
    /// <summary>Pixels a unit. Set it before the first sprite is painted, in steps of a half, so that cuts stay whole.</summary>
    public static float Density { get; set; } = 1;

    public static SpritePicture Make(int width, int height, Cuts cuts, Action<Brush> paint)
    {
        Picture picture = Painting.Make(Pixels(width), Pixels(height), canvas =>
        {
            canvas.Scale(Density);
            using Brush brush = new(canvas);
            paint(brush);
        });
        Cuts scaled = new(Pixels(cuts.Left), Pixels(cuts.Top), Pixels(cuts.Right), Pixels(cuts.Bottom));
        return new(TexturePages.Shared.Add(picture), scaled, Density);
    }

    private static int Pixels(int units) => (int)MathF.Round(units * Density);
}
