namespace Quillmoor;

/// <summary>Tells the inn's story in pictures while a large patch comes in.</summary>
public sealed class LoadingSceneControl(MainTitlePanel title)
{
    private const float FadeInOutTimeInS = 1;
    private const int LoadingTextPosType_Center = 1, LoadingTextPosType_Bottom = 2;

    private bool isLoadingSceneStopRequested, onceLooped;

    public Label CenterLoadingTextLabel;
    public Label BottomLoadingTextLabel;
    public Sprite BottomLoadingTextBackground;

    /// <summary>The story's picture; covers the title while it shows.</summary>
    public TextureWidget BackgroundTexture1;

    public SceneObject SkipButton;

    /// <summary>From the start until the title is back.</summary>
    public bool IsLoadingSceneShowing { get; private set; }

    private static bool IsPatched => ResourceManager.LoadPatchDone && !GameInstance.Instance.ResourceManager.IsThereZipFileRemained;

    public void StartLoadingScene()
    {
        IsLoadingSceneShowing = true;
        title.RevisionNumberLabel.Owner.Active = false;
        title.Run(LoadingSceneCoroutine());
    }

    /// <summary>Ends the story after the picture that shows.</summary>
    public void StopLoadingScene() => isLoadingSceneStopRequested |= IsLoadingSceneShowing;

    internal static bool IsUsingSamesceneImage(IntroSceneSpec? one, IntroSceneSpec? other) => one is not null && other is not null && one.SceneImage == other.SceneImage;

    private IEnumerator<Wait> LoadingSceneCoroutine()
    {
        List<IntroSceneSpec> scenes = GameInstance.Instance.IntroSceneSpecManager.SpecList;
        IntroSceneSpec? previous = null;
        for (int index = 0; scenes.Count > 0 && !isLoadingSceneStopRequested;)
        {
            IntroSceneSpec next = scenes[index];
            if (previous is not null) yield return Wait.For(Fade(previous, from: 1, to: 0, !IsUsingSamesceneImage(previous, next)));
            Prepare(previous, next);
            yield return Wait.For(Fade(next, from: 0, to: 1, !IsUsingSamesceneImage(previous, next)));
            if (!isLoadingSceneStopRequested && next.PrintTimeInS > 0) yield return Wait.Seconds(next.PrintTimeInS);
            previous = next;
            index = (index + 1) % scenes.Count;
            onceLooped |= index == 0;
            if (!IsPatched) continue;
            ResourceManager.HideProgressStatus();
            if (onceLooped) isLoadingSceneStopRequested = true;
        }

        SkipButton.Active = false;
        if (previous is not null) yield return Wait.For(Fade(previous, from: 1, to: 0, withPicture: true));
        BuiltInPictures.Release(BackgroundTexture1.Texture);
        BackgroundTexture1.Texture = null;
        IsLoadingSceneShowing = isLoadingSceneStopRequested = false;
    }

    private void Prepare(IntroSceneSpec? previous, IntroSceneSpec next)
    {
        if (!IsUsingSamesceneImage(previous, next))
        {
            BuiltInPictures.Release(BackgroundTexture1.Texture);
            BackgroundTexture1.Texture = BuiltInPictures.Load("Textures/" + next.SceneImage);
        }

        string text = GameInstance.Instance.IntroLangSpec.FindByName(next.SceneText ?? "");
        CenterLoadingTextLabel.Text = next.TextOutputType == LoadingTextPosType_Center ? text : "";
        BottomLoadingTextLabel.Text = next.TextOutputType == LoadingTextPosType_Bottom ? text : "";
    }

    private IEnumerator<Wait> Fade(IntroSceneSpec scene, float from, float to, bool withPicture)
    {
        for (float elapsed = 0; elapsed < FadeInOutTimeInS; elapsed += GameTime.Step)
        {
            SetLoadingSceneAlpha(withPicture, from + (to - from) * elapsed / FadeInOutTimeInS, scene.TextOutputType);
            yield return Wait.Frame;
        }

        SetLoadingSceneAlpha(withPicture, to, scene.TextOutputType);
    }

    private void SetLoadingSceneAlpha(bool includingBackground, float alpha, int textType)
    {
        if (textType is not (LoadingTextPosType_Center or LoadingTextPosType_Bottom)) return;
        if (includingBackground) BackgroundTexture1.Alpha = alpha;
        bool isBelow = textType == LoadingTextPosType_Bottom;
        BottomLoadingTextBackground.Alpha = BottomLoadingTextLabel.Alpha = isBelow ? alpha : 0;
        CenterLoadingTextLabel.Alpha = isBelow ? 0 : alpha;
    }
}
