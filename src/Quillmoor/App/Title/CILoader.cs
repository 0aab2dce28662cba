namespace Quillmoor;

/// <summary>The studio's mark before the title, once each time the program starts.</summary>
public sealed partial class CILoader : SceneComponent
{
    public const float ShownSeconds = 2;

    private const float FadeSeconds = .4f;

    public Panel CITexture;

    public static bool CIWasShowed { get; private set; }

    public void Initialize()
    {
        CITexture.Alpha = 0;
        if (!CIWasShowed) Run(ShowPellixCI());
    }

    private IEnumerator<Wait> ShowPellixCI()
    {
        CITexture.Alpha = 1;
        yield return Wait.RealSeconds(ShownSeconds);
        CIWasShowed = true;
        Tween.Fade(CITexture, 0, FadeSeconds, Clock.Real);
    }
}
