namespace Quillmoor;

/// <summary>Sky and moor go on beside the screen in a wide window: at sunset around the title, and by night around the inn.</summary>
public sealed class WindowSides : SceneComponent
{
    /// <summary>A window that grows a little needs no new picture.</summary>
    private const int WidthStep = 128;

    private string shown = "";
    private (int Width, bool IsNight) wanted;
    private bool isPainting;

    protected override void EachFrame()
    {
        (int width, int height) = Host.Current.WindowSize;
        int beside = (width * InterfaceRoot.ReferenceHeight / Math.Max(1, height) - InterfaceRoot.ReferenceWidth) / 2;
        if (beside <= 0) return;

        // Without a fade, or they would have to be drawn anew for each of its shades.
        Host.Current.SidesVeil = Hue.Night.WithAlpha(MainUiConnector.Instance is { WindowStack.IsVeiling: true } ? Kit.WindowVeil : 0);
        (int, bool) next = ((beside + WidthStep - 1) / WidthStep * WidthStep, GameInitializer.IsInitialized);
        if (isPainting || next == wanted) return;
        wanted = next;
        isPainting = true;
        Run(Show(FormattableString.Invariant($"Textures/beside_{(wanted.IsNight ? "night" : "evening")}_{wanted.Width}")));
    }

    private IEnumerator<Wait> Show(string path)
    {
        Task<Texture?> painting = BuiltInPictures.Prepare(path);
        yield return Wait.Until(() => painting.IsCompleted);
        Host.Current.Sides = painting.Result;
        BuiltInPictures.Release(shown);
        shown = path;
        isPainting = false;
    }
}
