namespace Hearth.Desktop;

/// <summary>Keeps what stands beside the screen in the window's own size, so that showing it is a plain copy.</summary>
internal sealed class SidePainter
{
    private static readonly Vector2 Reference = QuadPainter.Reference;

    private readonly QuadPainter quads = new();
    private RenderTexture picture = new(0, 0);
    private Texture? painted;
    private Color veil;

    /// <summary>Draws the picture anew if it or the window has changed, and says whether it had to.</summary>
    public bool Prepare(Texture? sides, Color over, Letterbox screen, int windowWidth)
    {
        if (sides is { IsReleased: true }) sides = null;
        int width = windowWidth - screen.Width;
        bool isAsLarge = width == picture.Width && screen.Height == picture.Height;
        if (sides == painted && over == veil && isAsLarge) return false;
        (painted, veil) = (sides, over);
        if (!isAsLarge)
        {
            picture.Release();
            picture = new(width, screen.Height);
        }

        if (width <= 0 || sides is null) return true;

        // A picture that is still too narrow is stretched until a wider one has been painted.
        float half = Math.Max(screen.Left + 1, sides.Width / 2f * screen.Height / sides.Height);
        float unit = Reference.X / width, left = screen.Left * unit - Reference.X / 2;
        // Half a pixel short, or each half would show a line of the other one.
        float edge = .5f / sides.Width;
        // Drawn thinner over the veil's colour, they look as if it lay over them.
        uint light = Color.White.WithAlpha(1 - veil.A).Premultiplied;
        QuadCorner[] right = Quad(left, left + half * unit, .5f + edge, 1 - edge, light);
        QuadCorner[] other = Quad(left - half * unit, left, edge, .5f - edge, light);
        quads.Begin(picture, veil.WithAlpha(1));
        quads.Draw([.. right, .. other], [new(sides, 0, 2)], 0, 2);
        return true;
    }

    /// <summary>False if there is nothing to show.</summary>
    public bool Show(Letterbox screen)
    {
        if (painted is null || picture.Width <= 0 || GpuTexture.Of(picture) is not { } texture) return false;
        DrawTarget target = texture.TargetOf(picture, hasDepth: false);
        target.CopyToWindow(screen with { Left = 0, Width = screen.Left });
        target.CopyToWindow(screen with { Left = screen.Left + screen.Width, Width = picture.Width - screen.Left }, from: screen.Left);
        return true;
    }

    private static QuadCorner[] Quad(float left, float right, float from, float to, uint light)
    {
        float high = Reference.Y / 2;
        return
        [
            new(new(left, high), new(from, 0), light), new(new(right, high), new(to, 0), light),
            new(new(right, -high), new(to, 1), light), new(new(left, -high), new(from, 1), light),
        ];
    }
}
