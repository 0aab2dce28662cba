namespace Quillmoor;

/// <summary>Leads the back key to one handler at a time: that of the window which took it last, or the game's own.</summary>
public sealed class ExternalInputController : SceneComponent
{
    private Action? handler;
    private UiWindow? owner;

    public static ExternalInputController? Instance { get; private set; }

    /// <param name="owner">When it is gone, the key does what it does without a handler.</param>
    public void SetEscapeKeyEvent(Action handler, UiWindow? owner = null) => (this.handler, this.owner) = (handler, owner);

    public void ResetEscapeKeyEvent() => (handler, owner) = (null, null);

    protected override void Created()
    {
        Instance = this;
        Touch.Back = OnBackKey;
    }

    protected override void Destroyed()
    {
        if (Instance != this) return;
        Instance = null;
        Touch.Back = null;
    }

    private void OnBackKey()
    {
        GameInstance game = GameInstance.Instance;
        if (!GameInitializer.IsInitialized || game.TutorialManager.IsPlayingTutorial) return;
        if (owner is not null && !owner.Exists()) ResetEscapeKeyEvent();
        if (handler is null) game.OnEscapeKeyPressed();
        else handler();
    }
}
