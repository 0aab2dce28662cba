namespace Hearth;

/// <summary>Pixels in memory: R, G, B, A bytes, premultiplied, top row first.</summary>
public sealed class Picture(int width, int height, byte[] pixels)
{
    public Picture(int width, int height) : this(width, height, new byte[width * height * 4]) { }

    public int Width { get; } = width;

    public int Height { get; } = height;

    public byte[] Pixels { get; } = pixels;
}
