namespace Quillmoor;

/// <summary>Sky and moor go on beside the screen in a wide window: at sunset around the title, and by night around the inn.</summary>
public sealed class WindowSides : SceneComponent
{
    /// <summary>A window that grows a little needs no new picture.</summary>
    private const int WidthStep = 128;

    /// <summary>What a frame may change there: a closing window takes as long to fade, and short flashes would dazzle on a whole monitor.</summary>
    private const float VeilStep = .04f;

    /// <summary>Sunset and night both stay, also through a restart, or they would come later than the screen they belong to.</summary>
    private static readonly string[] Kept = ["", ""];

    /// <summary>What all shades of this frame leave.</summary>
    private static float light = 1;

    private readonly Texture?[] painted = new Texture?[Kept.Length];
    private readonly float[] veils = new float[3];
    private int paintedWidth;
    private bool isPainting;

    /// <summary>The road home is lit like a stage: its hills roll by, so nothing beside the screen could go on with them.</summary>
    private static int Hour => GameInitializer.IsInitialized || MainUiConnector.Instance is { LoadingScreen.Contents.ActiveInTree: true } ? 1 : 0;

    /// <summary>For one frame.</summary>
    public static void Darken(float strength) => light *= 1 - strength;

    /// <summary>After all that may open the inn in this frame.</summary>
    protected override void LateFrame()
    {
        float curtain = MainTitlePanel.Instance?.Cover ?? (MainUiConnector.Instance is { LoadingScreen.IsCurtained: true } ? 1 : 0);
        Host.Current.SidesVeil = Hue.Evening.WithAlpha(curtain).Over(FollowScreen());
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

    /// <summary>What darkens or flashes over the whole screen does so in the whole window.</summary>
    private Color FollowScreen()
    {
        Color veil = Hue.Night.WithAlpha(Follow(ref veils[0], 1 - light));
        light = 1;
        if (!GameInstance.Exists) return veil;

        GlobalObjectHolder all = Game.GlobalObjects;
        ReadOnlySpan<Sprite> flashes = [all.GachaPresentationManager.Flash, all.TutorialManager.FlashTexture];
        for (int i = 0; i < flashes.Length; i++)
            veil = flashes[i].Color.WithAlpha(Follow(ref veils[i + 1], flashes[i].ActiveInTree ? flashes[i].FinalAlpha : 0)).Over(veil);
        return veil;

        static float Follow(ref float veil, float target) => veil += Math.Clamp(target - veil, -VeilStep, VeilStep);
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
