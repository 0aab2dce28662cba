using System.Text.RegularExpressions;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.UI2Tests;

public sealed partial class DoubleClickTests
{
    private const int FramesToOpen = 60, FramesToRest = 10, FramesBetweenClicks = 13, FramesToAnswer = 12;

    /// <summary>They end the session.</summary>
    private static readonly string[] Spared = ["Sign out", "Delete", "Change"];

    /// <summary>What a fight behind the windows and the clock bring by themselves.</summary>
    private static readonly string[] Unasked = ["/dungeonherodeath/singlehero", "/infinitedungeon/return", "/pubrequest/fail"];

    /// <summary>Beside the screen, where it reaches nothing.</summary>
    private static readonly Vector2 Nowhere = new(-400, 0);

    /// <summary>Two games with the same chance go the same way, as long as the second press brings nothing.</summary>
    [Fact]
    public void WhoDoubleClicksOpensAndSendsNoMoreThanWhoClicksOnce() => Assert.Equal(ClickAll(twice: false), ClickAll(twice: true));

    /// <summary>Clicks each kind of button in every window, and says which windows are open then and what the server was asked.</summary>
    private static List<string> ClickAll(bool twice)
    {
        using PlayedGame game = new();

        // The samples show things that the server has never heard of.
        game.AllowErrors("");
        game.AllowDrift();
        game.StartOn("device");
        EnterAs("mid");
        EmptyTheInn();
        List<string> seen = [];
        HashSet<string> clicked = [], closed = [];
        foreach ((string sample, Action open) in WindowSamples.All)
        {
            if (sample == nameof(UiWinErrorNotification)) continue;
            while (Open(open) is { } window && Next(window, clicked) is { } button)
            {
                string kind = KindOf(button);
                Vector2 at = SceneNames.MiddleOf(button);
                int asked = game.Proxy.Paths.Count();
                Click(at);
                Frames(FramesBetweenClicks);
                Click(twice && !IsMeantTwice(button) ? at : Nowhere);
                Frames(FramesToAnswer);

                // So does a fight that ends behind the windows: who closes them again is the button.
                if (!OpenWindows().Any() && closed.Add(kind))
                {
                    clicked.Remove(kind);
                    continue;
                }

                IEnumerable<string> sent = game.Proxy.Paths.Skip(asked).Where(path => !Unasked.Contains(path));
                seen.Add($"{sample}, {button.Name}: {string.Join(' ', OpenWindows())}; {string.Join(' ', sent)}");
            }
        }

        return seen;
    }

    /// <summary>In place of whatever is open.</summary>
    private static UiWindow? Open(Action open)
    {
        WindowSamples.Clear();
        open();
        if (Stack.Peek() is not { } window) return null;
        for (int i = 0; i < FramesToOpen && window.CurrentState != UiWindow.WindowState.Open; i++) Step();

        // A fight behind it may have ended just now, which closes all windows.
        if (!window.IsInStack) return Open(open);
        Frames(FramesToRest);
        return window;
    }

    /// <summary>Rows of a list are all alike.</summary>
    private static SceneObject? Next(UiWindow window, HashSet<string> clicked) => window.Owner.FindAll<TouchBox>().ConvertAll(box => box.Owner)
        .Find(thing => thing.Get<IHearsTap>() is not null && !Spared.Contains(thing.Name) && !clicked.Contains(KindOf(thing))
            && Touch.ObjectAt(SceneNames.MiddleOf(thing)) == thing && clicked.Add(KindOf(thing)));

    /// <summary>Such a second press does something, after which a fight behind the windows goes another way.</summary>
    private static bool IsMeantTwice(SceneObject button) => button.Get<IHearsQuickTaps>() is { TakesQuickTaps: true };

    private static string KindOf(SceneObject thing) => Number().Replace(thing.Path, "");

    private static IEnumerable<string> OpenWindows() => Stack.Owner.FindAll<UiWindow>().Select(window => window.GetType().Name);

    private static void Click(Vector2 at)
    {
        Touch.Press(at);
        Step();
        Touch.Release(at);
        Step();
    }

    private static void Frames(int count)
    {
        for (int i = 0; i < count; i++) Step();
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();
}
