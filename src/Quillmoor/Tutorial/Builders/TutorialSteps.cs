namespace Quillmoor;

/// <summary>The steps that most tutorials are made of.</summary>
internal static class TutorialSteps
{
    private const double SecondsToComeByItself = 60;
    private const int HeightOfButtons = 110, HeightOfPlaces = 230;

    /// <summary>With "AUTO" above them, seen from the foot of a scene's words.</summary>
    public const int HeightOfSkills = 130;

    private static TutorialManager Manager => Game.TutorialManager;

    private static UiWindowStack Stack => MainUiConnector.Instance.WindowStack;

    /// <summary>A scene, read to its end.</summary>
    public static Action Tell(string scene) => () => TutorialIntroBuilder.ShowScriptAndWaitComplete(scene, StoryEntryPoint.Beginning);

    /// <summary>The same, where the button in question stands at the foot of a window.</summary>
    public static Action TellAboveButtons(string scene) => TellAbove(HeightOfButtons, scene);

    /// <summary>The same, where a place of the bottom menu has folded out, or one lies at the foot of a map.</summary>
    public static Action TellAbovePlaces(string scene) => TellAbove(HeightOfPlaces, scene);

    /// <summary>A scene, and then what completes the step.</summary>
    public static Action TellAnd(string scene, Action then) => () =>
    {
        Manager.SetEnabledClickShield(on: false);
        TutorialIntroBuilder.Play(scene, then);
    };

    public static Action Do(Action work) => () =>
    {
        work();
        Manager.CurrentSequenceActionCompleted();
    };

    /// <summary>For what comes by itself, soon. If it doesn't, nobody must be left waiting behind the shield.</summary>
    public static Action WaitUntil(Func<bool> condition) => () =>
    {
        double latest = GameTime.RealNow + SecondsToComeByItself;
        Manager.CurrentSequenceActionCompleteWhenFalse(() =>
        {
            if (condition()) return false;
            if (GameTime.RealNow > latest) Manager.GiveUp("What should come by itself has not.");
            return true;
        });
    };

    /// <summary>A tap on a control of the window on top.</summary>
    /// <param name="tapped">What the control would have done.</param>
    /// <param name="seconds">Of rest after the tap.</param>
    public static Action Tap<T>(string control, Action<T> tapped, float seconds = 0) where T : UiWindow => () =>
    {
        if (Stack.Peek() is T window) PointAt(window.Owner, control, () => tapped(window), seconds);
        else Manager.GiveUp($"{typeof(T).Name} is not on top.");
    };

    /// <summary>Points at a control, and completes the step after the tap.</summary>
    public static void PointAt(SceneObject root, string control, Action tapped, float seconds = 0) =>
        Manager.CreateIndicatorWithClickShield(root, control, _ =>
        {
            tapped();
            Manager.CurrentSequenceActionCompleteAfterSeconds(seconds);
        }, tween: true);

    /// <summary>Changes the view while the player can't, and completes the step when it is there.</summary>
    public static void GoTo(ScreenType screen, bool staysThere)
    {
        const float changeSeconds = .6f;
        MainViewTargetGroupController views = MainViewTargetGroupController.Instance!;
        views.UnblockSwipe();
        views.ChangeViewTo(screen);
        if (staysThere) views.BlockSwipe();
        Manager.CurrentSequenceActionCompleteAfterSeconds(changeSeconds);
    }

    private static Action TellAbove(int height, string scene) => () =>
    {
        Tell(scene)();
        (Stack.Peek() as UiWinStoryPlayer)?.Raise(height);
    };
}
