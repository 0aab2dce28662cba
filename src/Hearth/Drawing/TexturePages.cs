namespace Hearth;

/// <summary>Puts small pictures together on shared textures, so that a window draws in few batches. Sprites and letters use the same pages.</summary>
public sealed class TexturePages(int size = 2048)
{
    private const int Gap = 1;
    private readonly List<Page> pages = [];

    private sealed class Page(int size)
    {
        public readonly Texture Texture = new(size, size);
        public readonly List<Row> Rows = [];
        public int Used;
    }

    private sealed record Row(int Top, int Height)
    {
        public int Used { get; set; }
    }

    /// <summary>The pages of the running program.</summary>
    public static TexturePages Shared { get; set; } = new();

    /// <summary>A picture too large for a page gets a texture of its own.</summary>
    public Region Add(Picture picture)
    {
        int width = picture.Width + Gap * 2, height = picture.Height + Gap * 2;
        if (width > size || height > size) return new(new Texture(picture), 0, 0, picture.Width, picture.Height);
        foreach (Page page in pages)
            if (TryPlace(page, width, height, out int x, out int y)) return Write(page, picture, x, y);

        Page fresh = new(size);
        pages.Add(fresh);
        TryPlace(fresh, width, height, out int left, out int top);
        return Write(fresh, picture, left, top);
    }

    private bool TryPlace(Page page, int width, int height, out int x, out int y)
    {
        Row? best = null;
        foreach (Row row in page.Rows)
            if (row.Height >= height && row.Height <= height * 3 / 2 + 2 && row.Used + width <= size && (best is null || row.Height < best.Height))
                best = row;
        if (best is null && page.Used + height <= size)
        {
            best = new(page.Used, height);
            page.Used += height;
            page.Rows.Add(best);
        }

        x = best?.Used ?? 0;
        y = best?.Top ?? 0;
        if (best is not null) best.Used += width;
        return best is not null;
    }

    /// <summary>Repeats the picture's edge in the gap, so that stretched sprites have no seams.</summary>
    private static Region Write(Page page, Picture picture, int x, int y)
    {
        Picture patch = new(picture.Width + Gap * 2, picture.Height + Gap * 2);
        for (int row = 0; row < patch.Height; row++)
        {
            ReadOnlySpan<byte> from = picture.Pixels.AsSpan(Math.Clamp(row - Gap, 0, picture.Height - 1) * picture.Width * 4, picture.Width * 4);
            Span<byte> to = patch.Pixels.AsSpan(row * patch.Width * 4, patch.Width * 4);
            from[..4].CopyTo(to);
            from.CopyTo(to[4..]);
            from[^4..].CopyTo(to[^4..]);
        }

        page.Texture.Patches.Add(new(patch, x, y));
        return new(page.Texture, x + Gap, y + Gap, picture.Width, picture.Height);
    }
}
