/*
 * Checks the window stack by means of Probe, a window that reports the events of its life as
 * words. Push opens a probe through the stack, names it and lets its reports flow into heard,
 * while Note gathers serious log entries in logged; many tests compare these lists with an
 * expected order. Find supplies the layout for Path and has to be registered before the first
 * Push, which the constructor sees to and Dispose undoes. Tests let time pass with Frames, so they
 * can look at a window in the middle of its opening or closing.
 */
using static Quillmoor.UiWindow.WindowState;

namespace Quillmoor.Tests.UI2Tests;

public sealed class WindowStackTests : GameScene
{
    private const string Path = "Tests/Probe";

    private readonly List<string> heard = [], logged = [];

    public WindowStackTests()
    {
        Templates.Elsewhere += Find;
        Log.Written += Note;
    }

    private sealed class Probe : UiWindow, IOwnedThingsView
    {
        /// <summary>
        /// Does nothing until Push sets it, so an event that comes earlier is simply not heard.
        /// </summary>
        public Action<string> Report = _ => { };

        public void OnTap() => Report("tapped");

        public void ReadAgain() => Report("read");

        protected override void OnOpeningEvent() => Report("opening");

        protected override void OnOpenEvent(bool isByRefresh) => Report(isByRefresh ? "refreshed" : "open");

        protected override void OnClosingEvent() => Report("closing");

        protected override void OnClosedEvent() => Report("closed");

        protected override void OnShowAgainAnimationDone() => Report("back");
    }

    /// <summary>
    /// Takes off both handlers, so that later tests neither get this test's layout nor write into
    /// its lists.
    /// </summary>
    public override void Dispose()
    {
        Templates.Elsewhere -= Find;
        Log.Written -= Note;
        base.Dispose();
    }

    [Fact]
    public void EachWindowLiesOverTheOneBefore()
    {
        int least = Stack.MinPanelDepth;
        Probe first = Push("a"), second = Push("b");
        Assert.InRange(second.ClickShield!.FinalAlpha, 0, .05f);
        Frames(Opened);
        Assert.InRange(second.ClickShield!.FinalAlpha, .3f, 1);
        // A window begins 100 above the one before, and its own panels count up from there by one.
        Assert.Equal([least + 100, least + 101], first.PanelsInDepth.Select(panel => panel.Depth));
        // In space the windows are 100 apart as well, the later one with the smaller Z.
        Assert.Equal((least + 200, 7000f, 6900f), (second.WindowDepth, first.Owner.LocalPosition.Z, second.Owner.LocalPosition.Z));
        Assert.Same(second, Stack.FindWindow<Probe>());
        second.Hide();
        // The depth that the hidden window held is free again, so the third window gets 200 and
        // not 300.
        Assert.Equal(least + 200, Push("c").WindowDepth);
        Assert.Equal(Stack.AboveEverythingPanelDepth, Stack.PutTopWindowAboveEverything(Path).WindowDepth);
        // The next window counts on from the raised one, not from the ordinary windows below it.
        Assert.Equal(Stack.AboveEverythingPanelDepth + 100, Push("d").WindowDepth);
        Stack.CloseAllWindowStack();
        Assert.Equal((0, least), (Stack.Count, Stack.LastInsertedPanelDepth));
        // Find answers null for this path, so there is no layout to be had.
        Assert.Throws<InvalidOperationException>(() => Stack.PushWindow("UI2/Nowhere"));
    }

    [Fact]
    public void PathsWithoutALayoutStandLast()
    {
        string[] paths =
        [
            .. typeof(UiWindowStack).GetFields().Where(field => field.IsLiteral).OrderBy(field => field.MetadataToken)
                .Select(field => (string)field.GetRawConstantValue()!),
        ];
        // True sorts before false and the sorting is stable, so the sequence equals its sorted
        // self only if no path with a layout follows one without.
        Assert.Equal(paths.OrderByDescending(Templates.Has), paths);
    }

    [Fact]
    public void AWindowWaitsForItsPicturesAndTakesNoTapBeforeItIsOpenEvenIfTimeStandsStill()
    {
        GameTime.Scale = 0;
        // The reservation stands for a picture that is still loading and keeps the window in
        // Opening until it is removed.
        Game.TextureResourceAllocationPendingList.ReserveAllocation("slow");
        Probe window = Push("a");
        Frames(60);
        // Hiding has no effect yet: the window is still in Opening afterwards, and its shield
        // takes the touch.
        window.Hide();
        Assert.Equal((Opening, "Shield"), (window.CurrentState, Touch.ObjectAt(new(300, -600))!.Name));
        Assert.True(window.PanelContents.Position.Y < -10);

        Game.TextureResourceAllocationPendingList.RemoveReservation("slow");
        SceneObject button = window.Owner.FindObject("Button")!;
        // Taps all through the opening. None of these may reach the button, so the single "tapped"
        // below comes from the tap after the loop.
        for (int i = 0; i < 60 && window.CurrentState == Opening; i++) Tap(button);
        Tap(button);
        Assert.Equal(["a opening", "a open", "a tapped"], heard);
        Assert.Equal((1, .7f), (window.PanelsInDepth[0].Alpha, window.ClickShield!.Alpha));
    }

    [Theory]
    [InlineData(true, true, false, "b closing,a refreshed,b closed,a read,a back")]
    [InlineData(false, true, true, "b closing,a refreshed,b closed,a read")]
    [InlineData(true, false, true, "b closing,a refreshed,b closed,a read")]
    public void TheWindowBelowMakesWayIfBothAgree(bool hideBack, bool hideMe, bool staysVisible, string expected)
    {
        // The window below gives its own consent with hideMe, the one above asks with hideBack.
        // Only with both does the lower window vanish, and only then does it report "back" when it
        // is uncovered.
        Probe below = Push("a", hideMe: hideMe);
        Frames(Opened);
        Push("b", hideBack);
        Frames(Opened);
        Assert.Equal(staysVisible, below.ActiveInTree);
        heard.Clear();
        Stack.CloseTopWindow();
        Frames(Opened);
        Assert.Equal(expected, string.Join(',', heard));
        Assert.Equal((true, 1), (below.ActiveInTree, below.PanelsInDepth[0].Alpha));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(4, 1)]
    [InlineData(0, 30)]
    [InlineData(30, 3)]
    public void AWindowThatIsCoveredAndUncoveredAtAnyMomentEndsUpOpenAndSeen(int before, int covered)
    {
        Probe below = Push("a");
        Frames(before);
        Probe above = Push("b");
        // Compares each frame with the one before: while covered, the lower window may fade or
        // stay, but not brighten. With covered at 0 the loop is skipped, and the upper window goes
        // before a frame has passed.
        for (float alpha = 1; covered-- > 0; alpha = below.PanelsInDepth[0].Alpha)
        {
            Frames();
            Assert.True(below.PanelsInDepth[0].Alpha <= alpha);
        }

        Stack.RemoveWindowFromStack(above);
        Frames(Opened);
        Assert.Equal((Open, true, 1), (below.CurrentState, below.ActiveInTree, below.PanelsInDepth[0].Alpha));
        Tap(below.Owner.FindObject("Button")!);
        // Exactly one "open" may be heard, even if the cover came before the opening was done.
        Assert.Single(heard, "a open");
        Assert.Single(heard, "a tapped");
    }

    [Theory]
    [InlineData("hide", "a", "d closing,c closing,b closing,a refreshed,d closed,c closed,b closed")]
    [InlineData("only", "a c d", "b closing,d refreshed,b closed")]
    [InlineData("upper", "a b", "d closing,c closing,b refreshed,d closed,c closed")]
    [InlineData("all", "", "d closing,c refreshed,d closed,c closing,b refreshed,c closed,b closing,a refreshed,b closed,a closing,a closed")]
    public void RemovingInTheMiddle(string how, string left, string expected)
    {
        // The names serve as the expected rest: in "a c d" the last letter is also the window that
        // ends on top.
        Probe[] windows = [Push("a"), Push("b"), Push("c"), Push("d")];
        Frames(Opened);
        heard.Clear();
        // Hiding b takes c and d with it, from the top down, and a is refreshed once. Closing all
        // goes window by window instead, so each one that comes to the top is refreshed before its
        // own turn.
        if (how == "hide") windows[1].Hide();
        if (how == "only") Stack.RemoveWindowOnlyFromStack(windows[1]);
        if (how == "upper") Stack.RemoveUpperWindowsFromStack(windows[1]);
        if (how == "all") Stack.CloseAllWindowStack();
        // No frame has passed yet, so these events must come from within the call itself.
        Assert.Equal(expected, string.Join(',', heard));
        heard.Clear();
        Frames();
        // Reading again waits for the next frame and happens once, for the window left on top.
        // With none left, nothing is heard.
        Assert.Equal(left.Length == 0 ? [] : [$"{left[^1]} read"], heard);
        Assert.Equal(left, string.Join(' ', windows.Where(window => window.Exists()).Select(window => window.Owner.Name)));
        Assert.Same(windows.LastOrDefault(window => window.Exists()), Stack.Peek());
    }

    [Fact]
    public void ClosingAllRemovesWindowsThatAreStillOpening()
    {
        Push("a");
        Frames(Opened);
        Push("b");
        heard.Clear();
        // No frame has passed since b was pushed, so it is closed while still opening, and that
        // must not be logged as an error.
        Stack.CloseAllWindowStack();
        Frames(Opened);
        Assert.Equal(["b closing", "a refreshed", "b closed", "a closing", "a closed"], heard);
        Assert.Empty(logged);
    }

    [Fact]
    public void AWindowThatIsNotOnTheStackIsDestroyedAndReported()
    {
        Probe kept = Push("a"), stray = Push("b");
        // Takes b off the stack first, so that the removal finds no entry for it, yet still has to
        // destroy it.
        Stack.Pop();
        Stack.RemoveWindowFromStack(stray);
        Frames();
        Assert.Equal((false, kept), (stray.Exists(), Stack.Peek()));
        Assert.Equal(["[DoWindowClosing] Tries to close non-existent window"], logged);
    }

    [Fact]
    public void OneIndicatorStandsForAllRequestsAndCoversEveryWindow()
    {
        // A pop without a request must not count below zero. Otherwise three pushes and two pops
        // would leave 0 instead of 1, and the indicator would be missing below.
        Stack.PopLoadingIndicator();
        Stack.PutTopWindowAboveEverything(Path).Show();
        for (int i = 0; i < 3; i++) Stack.PushLoadingIndicator();
        Stack.PopLoadingIndicator();
        Stack.PopLoadingIndicator();
        Frames(Opened);
        // The touch must land inside the indicator even with a window put above everything.
        Assert.True(Touch.ObjectAt(Vector2.Zero)!.IsBelow(Assert.Single(Stack.Owner.FindAll<UiWindowLoadingIndicator>()).Owner));
        Stack.PopLoadingIndicator();
        Frames();
        Assert.Equal(("Button", 0), (Touch.ObjectAt(Vector2.Zero)!.Name, Stack.LoadingIndicatorRequested));
    }

    [Fact]
    public void ASignDropsSwingsOutAndLeavesUpwardsWhileItsVeilFades()
    {
        SceneObject sign = Push("a").PanelContents;
        List<(float Height, float Angle)> way = [];
        for (int i = 0; i < 90; i++)
        {
            Frames();
            // An angle just below 360 becomes a small negative one, so that the swing to the other
            // side shows up as a minimum.
            way.Add((sign.LocalPosition.Y, MathF.IEEERemainder(sign.LocalAngles.Z, 360)));
        }

        Assert.InRange(way.Max(step => step.Height), 400, 460);
        // After 21 frames the sign has dropped to its place. What follows is only the swinging,
        // which ends at exactly zero.
        Assert.InRange(way[20].Height, -2, 2);
        Assert.True(way.Max(step => step.Angle) > 1 && way.Min(step => step.Angle) < -.2f);
        Assert.Equal((0, 0), way[^1]);

        Stack.CloseTopWindow();
        Frames(6);
        // What is seen leaving are afterimages, in the order in which they are found: the veil
        // first, judged by its alpha, then the sign, judged by its height.
        List<Afterimage> left = Stack.Owner.FindAll<Afterimage>();
        Assert.InRange(left[0].FinalAlpha, .01f, .5f);
        Assert.InRange(left[1].Owner.LocalPosition.Y, 100, 600);
        Frames(8);
        Assert.Null(Stack.Owner.Find<Afterimage>());
    }

    /// <summary>
    /// Answers only for Path and null for others. The layout is built anew at each call, so no two
    /// windows share a Probe.
    /// </summary>
    private static Func<SceneObject>? Find(string path) => path != Path ? null : () =>
    {
        Probe window = new();
        return Kit.Window(window, 400, 400, null, Kit.Button("Button", 200, Tone.Leaf, window.OnTap));
    };

    /// <summary>
    /// The name and the report are set before Show, since the opening is reported from there on.
    /// </summary>
    private Probe Push(string name, bool hideBack = true, bool hideMe = true)
    {
        Probe window = Stack.PushWindow<Probe>(Path, hideBack, hideMe);
        window.Owner.Name = name;
        window.Report = what => heard.Add($"{name} {what}");
        window.Show();
        return window;
    }

    private void Note(LogKind kind, string text, string stack)
    {
        // Warnings and lesser entries are left out, so an empty list means that no error was
        // logged.
        if (kind > LogKind.Warning) logged.Add(text);
    }
}
