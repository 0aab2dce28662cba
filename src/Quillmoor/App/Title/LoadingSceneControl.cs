/*
 * Runs a slide show on the title's widgets by changing their alpha. StartLoadingScene starts one
 * coroutine, which in each round fades the old picture out over the next one, fades the new
 * caption in and lets it stand for its print time. StopLoadingScene and a finished patch merely
 * set a flag that the loop checks between its steps, so the end comes with a delay. After that the
 * title fades back and IsLoadingSceneShowing becomes false.
 */
namespace Quillmoor;

/// <summary>Tells the inn's story in pictures while a large patch comes in. Each picture fades away over the next one.</summary>
public sealed class LoadingSceneControl
{
    private const float FadeInOutTimeInS = 1;
    private const int LoadingTextPosType_Center = 1, LoadingTextPosType_Bottom = 2;

    private readonly MainTitlePanel title;
    private readonly List<IntroSceneSpec> scenes = Game.IntroSceneSpecManager.SpecList;
    private bool isLoadingSceneStopRequested, onceLooped;

    public LoadingSceneControl(MainTitlePanel title)
    {
        this.title = title;
        title.BottomIntroTextBackground.Alpha = 0;
    }

    /// <summary>From the start until the title is back.</summary>
    public bool IsLoadingSceneShowing { get; private set; }

    public void StartLoadingScene()
    {
        // Without scenes nothing starts and IsLoadingSceneShowing stays false; the coroutine
        // relies on at least one for its index.
        if (scenes.Count == 0) return;
        IsLoadingSceneShowing = true;
        title.RevisionNumberLabel.Owner.Active = false;
        Game.RunVital(title, LoadingSceneCoroutine());
    }

    /// <summary>Ends the story after the picture that shows.</summary>
    public void StopLoadingScene() => isLoadingSceneStopRequested |= IsLoadingSceneShowing;

    public void ReleaseResources() => scenes.ForEach(scene => BuiltInPictures.Release(PathOf(scene)));

    /// <summary>
    /// A missing scene equals nothing, so the first fade in and the last fade out count as a change
    /// of picture.
    /// </summary>
    private static bool IsUsingSamesceneImage(IntroSceneSpec? one, IntroSceneSpec? other) =>
        one is not null && other is not null && one.SceneImage == other.SceneImage;

    private static string PathOf(IntroSceneSpec scene) => "Textures/" + scene.SceneImage;

    /// <summary>
    /// The loop stays below 1, so the closing call makes sure of the exact end value. With steps of
    /// 0.25 seconds, show gets 0, 0.25, 0.5, 0.75 and 1.
    /// </summary>
    private static IEnumerator<Wait> Fade(Action<float> show)
    {
        for (float elapsed = 0; elapsed < FadeInOutTimeInS; elapsed += GameTime.Step)
        {
            show(elapsed / FadeInOutTimeInS);
            yield return Wait.Frame;
        }

        show(1);
    }

    private IEnumerator<Wait> LoadingSceneCoroutine()
    {
        Tween.Fade(title.QuillmoorTextureNA, 0, FadeInOutTimeInS, Clock.Game);
        IntroSceneSpec? previous = null;
        for (int index = 0; !isLoadingSceneStopRequested;)
        {
            IntroSceneSpec next = scenes[index];
            if (previous is not null) yield return Wait.For(FadeOutBackgroundTexture(previous, next));
            yield return Wait.For(FadeInBackgroundTexture(previous, next));
            previous = next;
            index = (index + 1) % scenes.Count;
            // The index already points at the coming scene, whose picture can be prepared while
            // the present one stands.
            BuiltInPictures.Prepare(PathOf(scenes[index]));
            if (!isLoadingSceneStopRequested && next.PrintTimeInS > 0) yield return Wait.Seconds(next.PrintTimeInS);
            // An index back at 0 means that the last scene has just been shown: with three scenes
            // it runs 1, 2, 0. A finished patch ends the story only from then on.
            onceLooped |= index == 0;
            isLoadingSceneStopRequested |= onceLooped && ResourceManager.LoadPatchDone;
        }

        title.SkipButton.Active = false;
        if (previous is not null) yield return Wait.For(FadeOutBackgroundTexture(previous, null));
        title.BackgroundTexture1.Alpha = 0;
        ReleaseResources();
        yield return Wait.For(Fade(alpha => title.QuillmoorTextureNA.Alpha = alpha));
        IsLoadingSceneShowing = isLoadingSceneStopRequested = false;
    }

    /// <param name="next">What comes out from behind; without one it is the title.</param>
    private IEnumerator<Wait> FadeOutBackgroundTexture(IntroSceneSpec previous, IntroSceneSpec? next)
    {
        bool changes = !IsUsingSamesceneImage(previous, next);
        if (changes && next is not null)
        {
            yield return Wait.For(BuiltInPictures.Show(PathOf(next), title.BackgroundTexture2));
            title.BackgroundTexture2.Alpha = 1;
        }

        // The title must be drawn again before the last picture fades, or there would be nothing
        // behind it.
        if (next is null) title.Stage.Active = true;
        yield return Wait.For(Fade(gone => SetLoadingSceneAlpha(changes, 1 - gone, previous.TextOutputType)));
    }

    private IEnumerator<Wait> FadeInBackgroundTexture(IntroSceneSpec? previous, IntroSceneSpec next)
    {
        bool changes = !IsUsingSamesceneImage(previous, next);
        if (changes) yield return Wait.For(BuiltInPictures.Show(PathOf(next), title.BackgroundTexture1));
        // Released only after the front widget has changed to another picture; two scenes in a row
        // with the same image go on using it.
        if (changes && previous is not null) BuiltInPictures.Release(PathOf(previous));
        string text = Game.IntroLangSpec.FindByName(next.SceneText);
        title.CenterIntroTextLabel.Text = next.TextOutputType == LoadingTextPosType_Center ? text : "";
        title.BottomIntroTextLabel.Text = next.TextOutputType == LoadingTextPosType_Bottom ? text : "";
        yield return Wait.For(Fade(alpha => SetLoadingSceneAlpha(changes, alpha, next.TextOutputType)));

        // What the picture covers need not be drawn.
        title.BackgroundTexture2.Alpha = 0;
        title.Stage.Active = title.BackgroundTexture1.Alpha < 1;
    }

    private void SetLoadingSceneAlpha(bool includingBackground, float alpha, int textType)
    {
        // Another text type leaves the picture's alpha alone as well, which is why the stage is
        // switched off only when that alpha has really reached 1.
        if (textType is not (LoadingTextPosType_Center or LoadingTextPosType_Bottom)) return;
        if (includingBackground) title.BackgroundTexture1.Alpha = alpha;
        bool isBelow = textType == LoadingTextPosType_Bottom;
        title.BottomIntroTextBackground.Alpha = title.BottomIntroTextLabel.Alpha = isBelow ? alpha : 0;
        title.CenterIntroTextLabel.Alpha = isBelow ? 0 : alpha;
    }
}
