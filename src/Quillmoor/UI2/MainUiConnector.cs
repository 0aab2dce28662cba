namespace Quillmoor;

/// <summary>What the main scene's interface consists of, and which screen is shown.</summary>
public sealed class MainUiConnector : SceneComponent
{
    public UiWindowStack WindowStack;
    public UiSystemMessageController SystemMessageController;
    public MainSceneCameraDragHandler CameraDragHandler;
    public MainHeroDetailCameraController HeroDetailCameraController;
    public LoadingScreen LoadingScreen;
    public SceneObject UiRoot;

    public static MainUiConnector Instance { get; private set; } = null!;

    /// <summary>While the view changes, still the old one.</summary>
    public ScreenType CurrentView { get; internal set; } = ScreenType.Inn;

    protected override void Created()
    {
        Instance = this;
        Markup.Paints = Hue.ForNeon;
        Markup.PaintsOnLight = Hue.ForNeonOnPaper;
    }
}
