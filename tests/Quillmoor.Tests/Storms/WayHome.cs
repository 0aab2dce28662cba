/*
 * Brings a running game from any screen back to the idle inn, touching only what is in reach. Find
 * alternates between Rest, which steps frames until client and windows are quiet, and TakeStep,
 * which picks one tap, swipe, tutorial or wait. Nothing is remembered between steps: each one
 * reads the game anew, and the step count is handed down only to vary how a window is left. The
 * texts that the steps return become the story told when a storm fails.
 */
using Quillmoor.Tests.AppTests;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Storms;

/// <summary>From wherever somebody has come, by what the game offers there, back to the inn with nothing open.</summary>
internal static class WayHome
{
    private const int MostSteps = 150, StepsTold = 5, FramesToRest = 60, FramesToWait = 300, SwipeLength = 500, FramesOfSwipe = 10;

    /// <summary>Longer than any fight that the heroes end by themselves.</summary>
    private const int MostFramesToRest = 10 * 60 * 60;

    /// <summary>What takes nothing and answers no question comes first.</summary>
    private static readonly string[] WaysOut = ["Skip", "Close", "Cancel", "OK", "Exit", "ExitButton"];

    private static readonly string[] WaysOutOfFights = ["GetRewardButton", "ReturnToInnButton", "ExitButton"];

    private static ScreenType View => MainUiConnector.Instance.CurrentView;

    /// <summary>
    /// Initialization is asked first because the later terms reach into the running game. The menu
    /// must also be in reach, so an inn that something covers does not count as home.
    /// </summary>
    private static bool IsHome => GameInitializer.IsInitialized && Stack.Count == 0 && !Game.NetworkEnvironment.IsGivenUp
        && !PlayedRun.IsRunning && !Game.TutorialManager.IsPlayingTutorial && View == ScreenType.Inn && ReachableOn("MenuCategory_").Count > 0;

    /// <summary>
    /// A missing network environment counts as idle and a missing window as settled, but a window
    /// that is still opening or closing does not.
    /// </summary>
    private static bool IsAtRest => Game.NetworkEnvironment?.RawClient.IsIdle != false && Stack.LoadingIndicatorRequested == 0
        && Stack.Peek() is null or { CurrentState: UiWindow.WindowState.Open };

    /// <summary>What a finger reaches on things whose names begin so.</summary>
    public static List<TouchBox> ReachableOn(string name) =>
        Monkey.Reachable().FindAll(box => box.Owner.Path.Contains("/" + name, StringComparison.Ordinal));

    /// <param name="deeds">Gets the first and the last steps of the way.</param>
    public static void Find(List<string> deeds)
    {
        // Home is checked before the limit, so the 150th step may still be the one that arrives.
        // Only steps 0 to 4 and 145 to 149 are told, which keeps a long way readable.
        for (int steps = 0; ; steps++)
        {
            Rest();
            if (IsHome) return;
            if (steps == MostSteps) Assert.Fail($"There is no way on from {Where()}.");
            string step = TakeStep(steps);
            if (steps is < StepsTold or >= MostSteps - StepsTold) deeds.Add("on the way home: " + step);
        }
    }

    public static void Swipe(int direction)
    {
        // Not on a sign that hangs in the middle of the inn.
        float height = ReachableOn("BaseUIPanel/Finger").Count > 0 ? 0 : SwipeLength / 2;
        Touch.Press(new Vector2(0, height));
        // Moves by 500 / 10 = 50 a frame from 0 to 500 inclusive, which makes eleven moves before
        // the finger lifts at the last position.
        for (int way = 0; way <= SwipeLength; way += SwipeLength / FramesOfSwipe)
        {
            Touch.Move(new(way * direction, height));
            Step();
        }

        Touch.Release(new(SwipeLength * direction, height));
        Step();
    }

    /// <summary>Lets scenes and answers come to their ends.</summary>
    private static void Rest()
    {
        // Sixty quiet frames in a row are needed; one busy frame sets the count back to 0, so a
        // short gap between two requests does not pass for rest.
        for (int rested = 0, frames = 0; rested < FramesToRest; frames++)
        {
            if (frames == MostFramesToRest) Assert.Fail($"It never comes to rest: {Where()}.");
            Step();
            rested = IsAtRest ? rested + 1 : 0;
        }
    }

    private static string TakeStep(int count)
    {
        // The order matters: an open window is dealt with before whatever lies under it, and the
        // title before the checks that need an initialized game.
        if (Stack.Peek() is { } top) return Leave(top, count);
        if (MainTitlePanel.Instance is not null) return Tap(["Start"]) ?? Wait();
        if (!GameInitializer.IsInitialized) return Wait();
        if (Game.TutorialManager.IsPlayingTutorial)
        {
            string tutorial = Game.TutorialManager.CurrentTutorialName;
            Play("follow " + tutorial);
            return "follows " + tutorial;
        }

        if (PlayedRun.IsRunning && View is (ScreenType.Exploration or ScreenType.Inn)) return SwipeTo(-1);
        if (PlayedRun.IsRunning) return Tap(WaysOutOfFights) ?? Wait();
        // When "Give up" is not in reach, Tap gives null and the way goes on with a swipe.
        if (MainTopPanel.Instance.EmergencyController.IsRunning && Tap(["Give up"]) is { } end) return end;
        return SwipeTo(View == ScreenType.Exploration ? -1 : 1);
    }

    private static string SwipeTo(int direction)
    {
        // Read before the swipe, which may itself change the view.
        ScreenType before = View;
        Swipe(direction);
        return $"swipes from {before}";
    }

    /// <summary>Takes turns between the ways that a window has. Some questions come back until somebody says yes, or chooses.</summary>
    private static string Leave(UiWindow window, int count)
    {
        // The choice is made in addition to the usual step below, and does not show in the
        // returned text.
        if (window is UiWinPopupEventQuestBranch) Tap(["First"], window.Owner);
        // The remainder picks the manner: step 3 tries the ways out in their listed order, step 4
        // taps none of them and so comes to the Back key, step 5 prefers OK. A window that ignores
        // one manner thus meets another on the next step.
        string? way = (count % 3) switch
        {
            0 => Tap(WaysOut, window.Owner),
            1 => null,
            _ => Tap(["OK"], window.Owner) ?? Tap(WaysOut, window.Owner),
        };
        // Here OK is looked for anywhere, since the notice does not lie below this window's owner.
        way ??= IsCovered(window) ? Tap(["OK"]) : null;
        if (way is null) Touch.Press(Key.Back);
        return $"{way ?? "Escape"} on {Describe(window)}";
    }

    /// <summary>By a notice that insists on its answer.</summary>
    private static bool IsCovered(UiWindow window) => !Monkey.Reachable().Exists(box => box.Owner.IsBelow(window.Owner));

    private static string Wait()
    {
        for (int frame = 0; frame < FramesToWait; frame++) Step();
        return "waits";
    }

    private static string? Tap(string[] names, SceneObject? below = null)
    {
        List<TouchBox> boxes = Monkey.Reachable().FindAll(box => below is null || box.Owner.IsBelow(below));
        // The order of the names decides, not that of the boxes, and a name must match exactly.
        // Null tells the caller that nothing was tapped, so it can fall back on something else.
        if (names.Select(name => boxes.Find(box => box.Owner.Name == name)).FirstOrDefault(box => box is not null) is not { } way) return null;
        Monkey.Tap(way);
        return way.Owner.Name;
    }

    private static string Where() => $"{View}, {(Stack.Peek() is { } top ? Describe(top) : "no window")}"
        + $"{(Game.NetworkEnvironment?.IsGivenUp == true ? ", the session is over" : "")}; "
        + $"in reach: {string.Join(", ", Monkey.Reachable().Select(box => box.Owner.Name).Distinct())}";

    private static string Describe(UiWindow window) => $"{window.GetType().Name} {(window as UiPopUp)?.MessageLabel?.Text.ReplaceLineEndings(" ")}";
}
