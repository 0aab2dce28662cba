namespace Hearth.Desktop;

/// <summary>
/// Textures that cameras need beside the ones that are shown. What none has drawn on for ten seconds goes: the dungeon's while the player is in the
/// inn, and the inn's during a run.
/// </summary>
internal sealed class Canvases
{
    private const int FramesKept = 600;
    private readonly List<RenderTexture> all = [];

    /// <summary>The canvas that is there, or a new one in place of one that has gone or doesn't fit.</summary>
    public RenderTexture Keep(RenderTexture? canvas, int width, int height, int samples)
    {
        if (canvas is not { IsReleased: false } || canvas.Width != width || canvas.Height != height || canvas.Samples != samples)
        {
            canvas?.Release();
            canvas = new(width, height) { Samples = samples };
            all.Add(canvas);
        }

        canvas.Use();
        return canvas;
    }

    public void ReleaseUnused()
    {
        for (int i = all.Count - 1; i >= 0; i--)
        {
            if (GameTime.Frame - all[i].LastUse > FramesKept) all[i].Release();
            if (all[i].IsReleased) all.RemoveAt(i);
        }
    }
}
