using System.Numerics;

namespace Hearth.Desktop;

/// <summary>Keeps what stands beside the screen in the window's own size, so that showing it is a plain copy.</summary>
internal sealed class SidePainter
{
    private static readonly Vector2 Reference = QuadPainter.Reference;

    private readonly QuadPainter quads = new();
    private RenderTexture picture = new(0, 0);
    private Texture? painted;

    /// <summary>Draws the picture anew if it or the window has changed, and says whether it had to.</summary>
    public bool Prepare(Texture? sides, Letterbox screen, int windowWidth)
    {
        if (sides is { IsReleased: true }) sides = null;
        int width = windowWidth - screen.Width;
        if (sides == painted && width == picture.Width && screen.Height == picture.Height) return false;
        painted = sides;
        picture.Release();
        picture = new(width, screen.Height);
        if (width <= 0 || sides is null) return true;

        // A picture that is still too narrow is stretched until a wider one has been painted.
        float half = Math.Max(screen.Left + 1, sides.Width / 2f * screen.Height / sides.Height);
        float unit = Reference.X / width, left = screen.Left * unit - Reference.X / 2;
        // Half a pixel short, or each half would show a line of the other one.
        float edge = .5f / sides.Width;
        QuadCorner[] right = Quad(left, left + half * unit, .5f + edge, 1 - edge), other = Quad(left - half * unit, left, edge, .5f - edge);
        quads.Begin(picture, InterfacePainter.Background);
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

    private static QuadCorner[] Quad(float left, float right, float from, float to)
    {
        float high = Reference.Y / 2;
        return
        [
            new(new(left, high), new(from, 0), uint.MaxValue), new(new(right, high), new(to, 0), uint.MaxValue),
            new(new(right, -high), new(to, 1), uint.MaxValue), new(new(left, -high), new(from, 1), uint.MaxValue),
        ];
    }
}
