/*
 * Opens the window samples one after the other and compares what their widgets show before and
 * after a notice has lain over them. MovedByANotice does the main work: it scrolls the lists,
 * chooses a card in each, writes down the visible widgets as lines of text, and returns lines that
 * are missing once the notice is closed. The stack is reached through static members of
 * PlayedGame, so a sample is cleared before the next one opens. Faults are gathered over all
 * samples and reported together.
 */
namespace Quillmoor.Tests.UI2Tests;

/// <summary>What a player has scrolled to, chosen or written in a window is still there when the windows over it have closed.</summary>
public sealed class UncoveredWindowTests : IDisposable
{
    private const int FramesToRest = 24;

    /// <summary>Their samples show what the server doesn't know, and so don't outlive its next answer.</summary>
    private static readonly string[] Invented =
    [
        nameof(UIWinLuckyShop), nameof(UiWinPopUpGuildJoinRequest), nameof(UiWinPopUpGuildMemberManage), nameof(UiWinPopUpGuildReinforceDetail),
        nameof(UiWinNotice) + ".Goals",
    ];

    private readonly PlayedGame game = new();

    public UncoveredWindowTests()
    {
        game.StartOn("device");
        PlayedGame.EnterAs("late");
        PlayedGame.EmptyTheInn();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void EveryListStandsAsItWasLeft()
    {
        List<string> faults = [];
        int covered = 0;
        foreach ((string name, Action open) in WindowSamples.All.Where(sample => !IsInvented(sample.Key)))
        {
            open();
            Rest();
            // Only a window that is fully open, needs no answer, presents nothing and has at least
            // one list can be covered and compared.
            if (PlayedGame.Stack.Peek() is { CurrentState: UiWindow.WindowState.Open, MustBeAnswered: false, IsPresenting: false } window
                && window.Owner.FindAll<ScrollView>() is [_, ..] lists)
            {
                covered++;
                faults.AddRange(MovedByANotice(window, lists).Select(change => $"{name}: {change}"));
            }

            WindowSamples.Clear();
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
        // Guards the filter above: if it let hardly any window through, the empty list of faults
        // would prove nothing.
        Assert.True(covered > 90);
    }

    /// <summary>
    /// An entry matches either the whole name of a sample or the name of its type, so the entry
    /// ending in ".Goals" skips one sample, while a bare type name skips all samples of that type.
    /// </summary>
    private static bool IsInvented(string sample) => Invented.Intersect([sample, WindowSamples.TypeNameOf(sample)]).Any();

    /// <summary>Scrolls all lists halfway, chooses one thing in each, lays a notice over the window, and says what is gone afterwards.</summary>
    private static IEnumerable<string> MovedByANotice(UiWindow window, List<ScrollView> lists)
    {
        lists.ForEach(ScrollHalfway);
        lists.ForEach(list => ChooseInTheMiddle(window, list));
        List<string> left = Shown(window);
        for (int i = 0; i < FramesToRest; i++)
        {
            // What moves by itself doesn't count.
            PlayedGame.Step();
            // Looks again at frames 0, 6, 12 and 18 and keeps only lines that were there each
            // time.
            if (i % 6 == 0) left = [.. left.Intersect(Shown(window))];
        }

        UiWinSimpleNotification.CreateA1("");
        Rest();
        PlayedGame.Play("key Escape");
        Rest();
        // Only what is missing counts, not what is new. Three lines are enough to find the cause.
        return window.Exists() ? left.Except(Shown(window)).Take(3) : ["it has closed"];
    }

    private static void ScrollHalfway(ScrollView view)
    {
        // Half of what overhangs the clip: content that ends at 900 under a clip that ends at 500
        // moves by -200. A list that fits gives zero and stays.
        Area all = view.ContentBounds, clip = view.Panel!.Clip;
        view.MoveBy(view.Way == ScrollWay.Horizontal
            ? new(-MathF.Max(0, all.Right - clip.Right) / 2, 0)
            : new(0, MathF.Max(0, clip.Bottom - all.Bottom) / 2));
        PlayedGame.Step();
    }

    /// <summary>Some cards open a window of their own, which is closed again.</summary>
    private static void ChooseInTheMiddle(UiWindow window, ScrollView view)
    {
        Vector2 middle = OnScreen(view.Owner, view.Panel!.Clip.Middle);
        // A list without cards is left as it is.
        if (view.Owner.FindAll<StandardIconHandler>().MinBy(card => Vector2.Distance(OnScreen(card.Owner), middle)) is not { } nearest) return;
        Vector2 at = OnScreen(nearest.Owner);
        Touch.Press(at);
        Touch.Release(at);
        Rest();
        if (PlayedGame.Stack.Peek() == window) return;
        // The card has opened something above the window, which must go before the next list is
        // touched.
        PlayedGame.Stack.RemoveUpperWindowsFromStack(window);
        Rest();
    }

    private static List<string> Shown(UiWindow window) =>
        [.. window.Owner.FindAll<Widget>().Where(widget => widget.FinalAlpha > 0 && widget.Owner.FindAbove<Afterimage>() is null).Select(Describe)];

    private static string Describe(Widget widget)
    {
        Vector2 at = OnScreen(widget.Owner);
        // Labels with a digit all read the same, since clocks run on meanwhile, but their name and
        // place are still compared.
        string content = widget switch
        {
            Label { Text: var text } => text.Any(char.IsAsciiDigit) ? "a clock or a count" : text,
            Sprite sprite => sprite.SpriteName,
            TextureWidget picture => picture.Texture?.Name ?? "",
            _ => "",
        };
        return $"{widget.Owner.Name} '{content}' at {at.X:0} {at.Y:0}";
    }

    private static Vector2 OnScreen(SceneObject thing, Vector2 inside = default) => Vector2.Transform(inside, InterfaceRoot.PlaceOf(thing));

    private static void Rest()
    {
        UiWindowStack stack = PlayedGame.Stack;
        // An empty stack counts as ready too, because null differs from Opening. The frames after
        // that let the remaining movement end.
        PlayedGame.Until(() => stack.LoadingIndicatorRequested == 0 && stack.Peek()?.CurrentState != UiWindow.WindowState.Opening);
        for (int i = 0; i < FramesToRest; i++) PlayedGame.Step();
    }
}
