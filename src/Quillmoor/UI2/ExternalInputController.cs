namespace Quillmoor;

/// <summary>
/// Leads the back key to one handler at a time: that of the window which took it last, or the game's own. Also sparkles where a finger comes down.
/// </summary>
public sealed class ExternalInputController : SceneComponent
{
    private Action? handler;
    private UiWindow? owner;

    public static ExternalInputController? Instance { get; private set; }

    /// <param name="owner">Once it has left its stack, or is covered, the key does what it does without a handler.</param>
    public void SetEscapeKeyEvent(Action handler, UiWindow? owner = null)
    {
        this.handler = handler;
        this.owner = owner;
    }

    public void ResetEscapeKeyEvent()
    {
        handler = null;
        owner = null;
    }

    protected override void Created()
    {
        Instance = this;
        Touch.Back = OnBackKey;
    }

    protected override void EachFrame()
    {
        if (!Touch.WentDown || Touch.Fingers > 1) return;
        Vector2 at = Touch.Position / InterfaceRoot.UnitsPerWorldUnit;
        Vector3 root = MainUiConnector.Instance.UiRoot.Position;
        EffectProcedure.CreateTouchEffect(new(root.X + at.X, root.Y + at.Y, 0));
    }

    protected override void Destroyed()
    {
        if (Instance != this) return;
        Instance = null;
        Touch.Back = null;
    }

    private void OnBackKey()
    {
        // Before the inn is there the key only closes windows: nothing else can be left.
        UiWindowStack stack = MainUiConnector.Instance.WindowStack;

        // Nothing else goes on before it is answered, neither a scene nor a tutorial.
        if (stack.Peek() is UiPopUp { MustBeAnswered: true })
        {
            Game.OnEscapeKeyPressed();
            return;
        }

        if (GameInitializer.IsInitialized ? Game.TutorialManager.IsPlayingTutorial : stack.Count == 0) return;
        if (Game.GlobalObjects.GachaPresentationManager.IsStarted) return;
        if (owner is { IsInStack: false }) ResetEscapeKeyEvent();

        // A scene has the windows out of sight: the key would close one unseen, or ask a question that nobody reads.
        if (!stack.WindowBaseObject.ActiveInTree) return;

        // Nor could anybody answer it while nothing can be touched, or know which of two views it is about.
        if (stack.Count == 0
            && (Game.TutorialManager.ClickEater.ActiveInTree || MainViewTargetGroupController.Instance is { IsBetweenViews: true })) return;

        // A covered window would take those above it along, and what they have to do at their end would be lost.
        bool isCovered = owner is not null && owner != stack.Peek();
        if (handler is null || isCovered || stack.LoadingIndicatorWindow is not null) Game.OnEscapeKeyPressed();
        else handler();
    }
}
