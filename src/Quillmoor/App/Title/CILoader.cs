/*
 * Shows the studio's mark for a fixed real time and fades it out, with a static flag that outlives
 * the scene to prevent a repeat, and releases the picture once the loading screen has closed.
 */
namespace Quillmoor;

/// <summary>The studio's mark before the title, once each time the program starts.</summary>
public sealed partial class CILoader : SceneComponent
{
    public const float ShownSeconds = ClientConstants.PellixCIShownSecondsForNA;

    private const float FadeSeconds = .4f;
    private const string MarkPath = "Textures/studio_mark";

    public Panel CITexture;
    public TextureWidget Mark;

    public static bool CIWasShowed { get; set; }

    public void Initialize()
    {
        CITexture.Alpha = 0;
        if (!CIWasShowed) Run(ShowPellixCI());
        Game.GlobalObjects.GameInitializer.OnLoadingScreenClosed += ReleaseResources;
    }

    private static void ReleaseResources() => BuiltInPictures.Release(MarkPath);

    private IEnumerator<Wait> ShowPellixCI()
    {
        CITexture.Alpha = 1;
        Mark.Texture = BuiltInPictures.Load(MarkPath);
        yield return Wait.RealSeconds(ShownSeconds);
        // Set only when the time is up, so a scene rebuilt earlier shows the mark again.
        CIWasShowed = true;
        Tween.Fade(CITexture, 0, FadeSeconds, Clock.Real);
    }
}
