namespace Quillmoor.Art;

/// <summary>Pictures painted with Skia.</summary>
public static class Painting
{
    /// <summary>A clear picture of that size, painted by <paramref name="paint"/>. Safe on any thread.</summary>
    public static unsafe Picture Make(int width, int height, Action<SKCanvas> paint)
    {
        Picture picture = new(width, height);
        fixed (byte* pixels = picture.Pixels)
        {
            using SKSurface surface = SKSurface.Create(Form(width, height), (nint)pixels, width * 4);
            paint(surface.Canvas);
        }

        return picture;
    }

    /// <summary>For drawing a picture into another one; it shares the pixels' values, not their memory.</summary>
    public static unsafe SKImage Image(Picture picture)
    {
        fixed (byte* pixels = picture.Pixels) return SKImage.FromPixelCopy(Form(picture.Width, picture.Height), (nint)pixels, picture.Width * 4);
    }

    /// <summary>How the pixels of a <see cref="Picture"/> lie in memory.</summary>
    internal static SKImageInfo Form(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
}
