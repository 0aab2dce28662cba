using Raylib_cs;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>The picture in the title bar and the taskbar, in the sizes that desktops ask for.</summary>
internal static unsafe class WindowIcon
{
    private static readonly int[] Sizes = [16, 24, 32, 48, 64, 128];

    public static Image[] Paint(Func<int, Picture> paint) => Array.ConvertAll(Sizes, size => Convert(paint(size)));

    /// <summary>For a window that is open; the pictures are gone then.</summary>
    public static void Show(Image[] pictures)
    {
        // There, the library only complains: a Mac shows the icon of a program, never one of a window.
        if (OperatingSystem.IsMacOS()) return;
        fixed (Image* first = pictures) Raylib.SetWindowIcons(first, pictures.Length);
        foreach (Image picture in pictures) NativeMemory.Free(picture.Data);
    }

    private static Image Convert(Picture picture)
    {
        SKImageInfo form = new(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        void* plain = NativeMemory.Alloc((nuint)form.BytesSize);
        fixed (byte* pixels = picture.Pixels)
        {
            using SKPixmap source = new(form, (nint)pixels);
            source.ReadPixels(form.WithAlphaType(SKAlphaType.Unpremul), (nint)plain, form.RowBytes);
        }

        return new() { Data = plain, Width = form.Width, Height = form.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
    }
}
