namespace Quillmoor;

/// <summary>Sky and moor go on beside the screen in a wide window: at sunset around the title, and by night around the inn.</summary>
public sealed class WindowSides : SceneComponent
{
    /// <summary>A window that grows a little needs no new picture.</summary>
    private const int WidthStep = 128;

    /// <summary>Sunset and night both stay, also through a restart, or they would come later than the screen they belong to.</summary>
    private static readonly string[] Kept = ["", ""];

    private readonly Texture?[] painted = new Texture?[Kept.Length];
    private int paintedWidth;
    private bool isPainting;

    /// <summary>The road home is lit like a stage: its hills roll by, so nothing beside the screen could go on with them.</summary>
    private static int Hour => GameInitializer.IsInitialized || MainUiConnector.Instance is { LoadingScreen.Contents.ActiveInTree: true } ? 1 : 0;

    /// <summary>After all that may open the inn in this frame.</summary>
    protected override void LateFrame()
    {
        MainUiConnector? ui = MainUiConnector.Instance;
        float curtain = MainTitlePanel.Instance?.Cover ?? (ui is { LoadingScreen.IsCurtained: true } ? 1 : 0);
        Color veil = Hue.Evening.WithAlpha(curtain).Over(Hue.Night.WithAlpha(ui?.WindowStack.Veiling ?? 0));
        Host.Current.SidesVeil = GameInstance.Exists ? WithFlashes(veil, GameInstance.Instance.GlobalObjects) : veil;
        (int width, int height) = Host.Current.WindowSize;
        int beside = (width * InterfaceRoot.ReferenceHeight / Math.Max(1, height) - InterfaceRoot.ReferenceWidth) / 2;
        if (beside <= 0) return;

        Show();
        int next = (beside + WidthStep - 1) / WidthStep * WidthStep;
        if (isPainting || next == paintedWidth) return;
        paintedWidth = next;
        isPainting = true;
        Run(Paint());
    }

    /// <summary>What flashes or goes black over the whole screen fills the window as well.</summary>
    private static Color WithFlashes(Color veil, GlobalObjectHolder all)
    {
        TutorialManager scenes = all.TutorialManager;
        foreach (Sprite cover in (ReadOnlySpan<Sprite>)[all.GachaPresentationManager.Flash, scenes.BlackTexture, scenes.FlashTexture])
            if (cover.ActiveInTree) veil = cover.Color.WithAlpha(cover.FinalAlpha).Over(veil);
        return veil;
    }

    private void Show() => Host.Current.Sides = painted[Hour] ?? Host.Current.Sides;

    private IEnumerator<Wait> Paint()
    {
        int first = Hour;
        yield return Wait.For(Paint(first));
        // The title's own pictures come before what only the inn needs.
        yield return Wait.Until(() => MainTitlePanel.Instance is not { Cover: > 0 });
        yield return Wait.For(Paint(1 - first));
        isPainting = false;
    }

    private IEnumerator<Wait> Paint(int hour)
    {
        string path = FormattableString.Invariant($"Textures/beside_{(hour == 0 ? "evening" : "night")}_{paintedWidth}");
        Task<Texture?> painting = BuiltInPictures.Prepare(path);
        yield return Wait.Until(() => painting.IsCompleted);
        painted[hour] = painting.Result;
        Show();
        if (Kept[hour] != path) BuiltInPictures.Release(Kept[hour]);
        Kept[hour] = path;
    }
}
