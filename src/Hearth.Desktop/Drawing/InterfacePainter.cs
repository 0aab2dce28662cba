/*
 * Draw hands the quads to the tracker, limits drawing to the area that changed, and repaints the
 * picture there; Show then copies the picture to the window, whether or not Draw had anything to
 * do. When large quads on top stay the same over a changing background, they are drawn once into
 * the layer, which then stands in for them as a single quad.
 */
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Keeps the interface in a picture of its own, and draws again only the part of it that has changed. Windows that rest above something in
/// motion are kept as one layer.
/// </summary>
internal sealed class InterfacePainter
{
    private const int PicturesUntilKept = 3;

    public static readonly Color Background = Color.Of(0x1D2148);

    private static readonly Vector2 Reference = QuadPainter.Reference;
    private static readonly float Screen = Reference.X * Reference.Y;
    private static readonly QuadCorner[] WholeScreen = [Corner(0, 0), Corner(1, 0), Corner(1, 1), Corner(0, 1)];

    private readonly QuadPainter quads = new();
    private readonly DirtyAreaTracker tracker = new();
    private RenderTexture picture = new(0, 0), layer = new(0, 0);
    private int quadsInLayer, restingPictures;

    /// <summary>False if the picture is as it was.</summary>
    public bool Draw(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches, Letterbox window)
    {
        // GpuTexture.Of uploads waiting pixels before the stamp is read, so a texture that changed
        // under an unmoved quad still counts as a change.
        foreach (QuadBatch batch in batches) tracker.Add(corners.Slice(batch.First * 4, batch.Count * 4), GpuTexture.Of(batch.Texture)?.Stamp ?? 0);
        Area? changed = tracker.TakeArea(out int sameOnTop);
        if (picture.Width != window.Width || picture.Height != window.Height)
        {
            picture.Release();
            layer.Release();
            picture = new(window.Width, window.Height);
            layer = new(window.Width, window.Height);
            // The screen reaches only half of Reference to each side of the middle, so this covers
            // it amply; KeepTo cuts off the rest.
            changed = Area.Between(-Reference, Reference);
            sameOnTop = 0;
        }

        // Something within the layer has changed, so it no longer matches its quads and the count
        // starts anew.
        if (sameOnTop < quadsInLayer) quadsInLayer = restingPictures = 0;
        if (changed is not { } area || !KeepTo(area)) return false;
        // Comes before the scissor test is switched on, because the layer must be drawn whole and
        // not just within the changed area.
        if (quadsInLayer == 0) KeepIfWorthIt(corners, batches, sameOnTop, area);
        Rlgl.EnableScissorTest();
        quads.Begin(picture, Background);
        quads.Draw(corners, batches, 0, corners.Length / 4 - quadsInLayer);
        if (quadsInLayer > 0) quads.Draw(WholeScreen, [new(layer, 0, 1)], 0, 1);
        Rlgl.DisableScissorTest();
        return true;
    }

    public void Show(Letterbox window) => GpuTexture.Of(picture)?.TargetOf(picture, hasDepth: false).CopyToWindow(window);

    private static QuadCorner Corner(float x, float y) => new(new Vector2(x - .5f, .5f - y) * Reference, new(x, y), uint.MaxValue);

    private void KeepIfWorthIt(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches, int onTop, Area changed)
    {
        // Counts only pictures drawn in a row that pass both tests: the third fills the layer, and
        // one failure sets the count back to 0.
        bool isWorthIt = changed.Width * changed.Height > Screen / 2 && QuadPainter.RoomOf(corners[^(onTop * 4)..]) > Screen;
        restingPictures = isWorthIt ? restingPictures + 1 : 0;
        if (restingPictures < PicturesUntilKept) return;
        quadsInLayer = onTop;
        quads.Begin(layer, Color.Clear);
        quads.Draw(corners, batches, corners.Length / 4 - onTop, corners.Length / 4);
    }

    /// <summary>False if nothing of the area lies on the screen.</summary>
    private bool KeepTo(Area area)
    {
        Vector2 size = new(picture.Width, picture.Height);
        // The margins make up for cutting off fractions: 10.4 to 20.6 becomes 9 to 22. Rows count
        // from the top, hence the turned y.
        Vector2 from = Vector2.Clamp(Pixel(area.Left, area.Top) - Vector2.One, default, size);
        Vector2 to = Vector2.Clamp(Pixel(area.Right, area.Bottom) + new Vector2(2), default, size);
        Rlgl.Scissor((int)from.X, (int)from.Y, (int)to.X - (int)from.X, (int)to.Y - (int)from.Y);
        return to.X > from.X && to.Y > from.Y;

        Vector2 Pixel(float x, float y) => (new Vector2(x, -y) / Reference + new Vector2(.5f)) * size;
    }
}
