namespace Quillmoor;

public sealed class MainUiConnector : SceneComponent
{
    public static MainUiConnector Instance { get; private set; } = null!;

    public UiWindowStack WindowStack;

    public UiSystemMessageController SystemMessageController;

    public LoadingScreen LoadingScreen;

    public SceneObject UiRoot;

    protected override void Created() => Instance = this;
}
