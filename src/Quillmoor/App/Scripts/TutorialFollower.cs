/*
 * Turns a tutorial that is under way into script commands. Follow waits until the named tutorial
 * is the current one, then asks Next in each round for a single command and yields it to the
 * script driver. No list of steps is kept: Next looks at the state of the game afresh each time,
 * after the last command was carried out.
 */
namespace Quillmoor;

/// <summary>Plays a tutorial as somebody would who does only what the game points at.</summary>
internal static class TutorialFollower
{
    /// <summary>No fight of a tutorial takes longer.</summary>
    private const double MostSecondsAlone = 120;

    private const double SecondsToBegin = 5;
    /// <summary>
    /// Pause is also a signal: Follow compares with it to tell waiting from acting, so Next must
    /// return this very text when there is nothing to do.
    /// </summary>
    private const string Pause = "wait 0.05", Name = "Mira", LeaveAfterError = "tap UiWinErrorNotification/OK";

    private static TutorialManager Tutorials => Game.TutorialManager;

    /// <param name="words">The tutorial, and the number of the step at which to stop. Without one, it is played to its end.</param>
    public static IEnumerable<string> Follow(string words)
    {
        string[] parts = words.Split(' ');
        string tutorial = parts[0];
        // With "4" the loop runs while CurrentStep is below 4, so step 4 itself is not played.
        int lastStep = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : int.MaxValue;
        if (!Tutorials.TutorialMap.ContainsKey(tutorial)) throw new InvalidOperationException("there is no such tutorial.");
        for (double latest = GameTime.RealNow + SecondsToBegin; Tutorials.CurrentTutorialName != tutorial;)
        {
            if (GameTime.RealNow > latest) throw new InvalidOperationException("it has not begun.");
            yield return Pause;
        }

        double lastTold = GameTime.RealNow;
        while (Tutorials.CurrentTutorialName == tutorial && Tutorials.CurrentStep < lastStep)
        {
            string next = Next();
            // Only an unbroken wait counts. If the last action came at second 40, the exception is
            // due after second 160.
            if (next != Pause) lastTold = GameTime.RealNow;
            else if (GameTime.RealNow > lastTold + MostSecondsAlone) throw new InvalidOperationException("the game points at nothing.");
            yield return next;
            // The tap is yielded first, so the notice is closed before the script ends here,
            // without an exception.
            if (next == LeaveAfterError) yield break;
        }
    }

    private static string Next()
    {
        if (!Game.NetworkEnvironment.RawClient.IsIdle) return Pause;
        UiWindow? top = MainUiConnector.Instance.WindowStack.Peek();
        if (top is UiWinErrorNotification) return LeaveAfterError;
        if (top is UiWinSimpleNotification) return "tap UiWinSimpleNotification/OK";
        if (top is UiWinStoryPlayer scene) return scene.CanSkip ? "tap UiWinStoryPlayer/Scene" : Pause;
        // Takes three rounds: an empty field is tapped, the focused one gets the name, and once it
        // holds text, OK follows.
        if (top is UiWindowCreateNickName { CurrentState: UiWindow.WindowState.Open } naming)
            return naming.UserIDText switch
            {
                { Value.Length: > 0 } => "tap UiWindowCreateNickName/OK",
                { HasFocus: true } => "type " + Name,
                _ => "tap UiWindowCreateNickName/Name",
            };
        if (Tutorials.ClickIndicatorOnUI.Indicator.ActiveInTree) return "tap Tutorial/Indicator/Button";
        if (Tutorials.HeroSkillActivator.ActiveInTree) return "tap Tutorial/Skill";
        if (Tutorials.DragHandler.OnLeftSwipeEventAction is not null) return "drag Tutorial/ClickShield -400 0";
        if (Tutorials.DragHandler.OnRightSwipeEventAction is not null) return "drag Tutorial/ClickShield 400 0";
        return Pause;
    }
}
