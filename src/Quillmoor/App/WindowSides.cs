namespace Quillmoor;

/// <summary>Sky and moor go on beside the screen in a wide window: at sunset around the title, and by night around the inn.</summary>
public sealed class WindowSides : SceneComponent
{
    /// <summary>A window that grows a little needs no new picture.</summary>
    private const int WidthStep = 128;

    private string shown = "", wanted = "";

    protected override void EachFrame()
    {
        (int width, int height) = Host.Current.WindowSize;
        int beside = (width * InterfaceRoot.ReferenceHeight / Math.Max(1, height) - InterfaceRoot.ReferenceWidth) / 2;
        if (beside <= 0) return;
        int painted = (beside + WidthStep - 1) / WidthStep * WidthStep;
        string hour = GameInitializer.IsInitialized ? "night" : "evening";
        string next = FormattableString.Invariant($"Textures/beside_{hour}_{painted}");
        if (next != wanted && wanted == shown) this.Run(Show(wanted = next));
    }

    private IEnumerator<Wait> Show(string path)
    {
        Task<Texture?> painting = BuiltInPictures.Prepare(path);
        yield return Wait.Until(() => painting.IsCompleted);
        Host.Current.Sides = painting.Result;
        BuiltInPictures.Release(shown);
        shown = path;
    }
}
