/*
 * Checks how presses, movements, releases, taps, keys and the wheel reach the objects of a scene.
 * A test builds objects at the origin or at a given x, queues input through Touch or the Tap and
 * Drag helpers, and lets frames pass. Input that is queued directly is handed out only when a
 * frame runs. The objects write what they hear into the shared list Heard, so the order of its
 * entries matters as much as their number.
 */
namespace Hearth.Tests;

public sealed class TouchTests : InterfaceTest
{
    [Fact]
    public void TheTopmostHearsPressMovementReleaseAndTap()
    {
        // The panel's depth counts before the depth inside it: "front" in the panel of depth 9
        // wins at x 200 over "under the front", whose own depth is 50. At (0, 120) the tap misses
        // "high", which reaches only 50 from its centre, and lands on "low", which reaches 150.
        Build(new("Windows")
        {
            new SceneObject("Front") { new Panel { Depth = 9 }, Target("front", x: 200) },
            new SceneObject("Back")
            {
                new Panel { Depth = 1 },
                Target("high", depth: 5),
                Target("low", size: 300),
                Target("under the front", x: 200, depth: 50),
            },
        });
        Tap(10, 10);
        Tap(0, 120);
        Assert.Equal(["high press", "high release", "high tap", "low press", "low release", "low tap"], Heard);
        Heard.Clear();
        // The arguments after the first are steps, not places. The last one carries the finger far
        // off the square, which still hears the movement and the release because it took the
        // press, but gets no tap.
        Drag(new(200, 0), new(1, 0), new(0, -2), new(500, 0));
        Assert.Equal(["front press", "front 1,0", "front 0,-2", "front 500,0", "front release"], Heard);
    }

    [Fact]
    public void AMovementIsSpreadOverTheFramesThatASlowPictureHasHeldUp()
    {
        Build(Target("square"));
        Touch.Press(Vector2.Zero);
        Touch.Move(new(0, 40));
        Touch.Release(new(0, 40));
        // The 40 units are shared out over the frames still to catch up: 40/4, then 30/3, 20/2 and
        // 10/1, so 10 each time. The release waits until the last share has been heard.
        foreach (int frames in (int[])[4, 3, 2, 1])
        {
            Touch.FramesAtOnce = frames;
            Frames(1);
        }

        Assert.Equal(["square press", "square 0,10", "square 0,10", "square 0,10", "square 0,10", "square release", "square tap"], Heard);
    }

    /// <summary>
    /// 1/255 is the smallest step of an eight-bit alpha above zero. At alpha 0 the tap falls
    /// through to "below", unless AlwaysBlocks makes the box a shield.
    /// </summary>
    [Theory]
    [InlineData(0, false, false)]
    [InlineData(1 / 255f, false, true)]
    [InlineData(0, true, true)]
    public void TheFaintestAlphaTakesTouchesAndNoneLetsThemPassButForShields(float alpha, bool blocks, bool isHeard)
    {
        SceneObject shield = Target("shield", depth: 1, size: 500);
        Build(new("Window") { Target("below"), shield });
        shield.Get<Sprite>()!.Alpha = alpha;
        shield.Get<TouchBox>()!.AlwaysBlocks = blocks;
        Tap(0, 0);
        Assert.Equal(isHeard ? "shield tap" : "below tap", Heard[^1]);
    }

    [Fact]
    public void WhatIsParkedBesideTheScreenHearsNoClickOnTheBars()
    {
        // The square spans -450 to -350, so both taps lie on it, but only -355 lies on the screen
        // as well. The three entries are press, release and tap.
        Build(new("Menu") { Target("parked", x: -400) });
        Tap(-400, 0);
        Assert.Empty(Heard);
        Tap(-355, 0);
        Assert.Equal(3, Heard.Count);
    }

    [Fact]
    public void WhatIsCutOffOrLetsTouchesPassHearsNothing()
    {
        // The clip region is centred and 50 wide, so it ends at x 25. The row itself reaches 50,
        // which is why 40 hits the square but not its visible part, while 20 hits both.
        SceneObject list = Build(new("List") { new Panel { Clips = true, ClipRegion = new(0, 0, 50, 50) }, Target("row") });
        Tap(40, 0);
        Assert.Empty(Heard);
        Tap(20, 0);
        Assert.Equal(3, Heard.Count);
        list.Get<Panel>()!.TakesTouches = false;
        Tap(20, 0);
        Assert.Equal(3, Heard.Count);
    }

    [Fact]
    public void TouchBoxesMayBeLargerOrSmallerThanTheirPicture()
    {
        SceneObject icon = Build(Target("icon"));
        TouchBox box = icon.Get<TouchBox>()!;
        // Half the box is now 50 × .9 × 1.1112 = 50.004 units on the screen, so 49.9 hits and 51
        // misses. The box follows the object's scale but not the size of the picture.
        icon.LocalScale = new(.9f, .9f, 1);
        box.Width *= 1.1112f;
        box.Height *= 1.1112f;
        Assert.Equal(icon, Touch.ObjectAt(new(49.9f, -49.9f)));
        Assert.Null(Touch.ObjectAt(new(51, 0)));
        box.Width = 0;
        Assert.Null(Touch.ObjectAt(default));
    }

    [Fact]
    public void WhatGoesInactiveUnderTheFingerHearsNoMoreOfThatTouch()
    {
        SceneObject button = Build(Target("button"));
        Touch.Press(Vector2.Zero);
        Frames(1);
        // No frame runs between off and on, so looking at Active once a frame would miss the
        // change. The touch is lost all the same, and not even the release is heard.
        button.Active = false;
        button.Active = true;
        Touch.Move(new(5, 5));
        Touch.Release(new(5, 5));
        Frames(1);
        Assert.Equal(["button press"], Heard);
    }

    [Fact]
    public void WhatIsLetGoHearsTheEndOfThePressButNoTapAndNoMoreMovement()
    {
        Build(Target("button"));
        Touch.Press(Vector2.Zero);
        Frames(1);
        // Unlike going inactive, letting go still reports the release, so that a button does not
        // stay pressed. The later movement and the real release then find no hearer.
        Touch.LetGo();
        Touch.Move(new(5, 5));
        Touch.Release(new(5, 5));
        Frames(1);
        Assert.Equal(["button press", "button release"], Heard);
    }

    [Fact]
    public void AShortTapBetweenTwoFramesIsHeardInOrderWithKeysAndWheel()
    {
        Build(Target("a"));
        Touch.Back = () => Heard.Add("back");
        // Press and release arrive before any frame runs. Both must be kept and played in order
        // with the key and the wheel, or a quick tap would be lost.
        Touch.Press(Vector2.Zero);
        Touch.Release(Vector2.Zero);
        Touch.Press(Key.Back);
        Touch.Wheel(Vector2.Zero, -2);
        Frames(1);
        Assert.Equal(["a press", "a release", "a tap", "back", "a wheel -2"], Heard);
        // Both flags hold for the one frame that handled the input, although the finger is already
        // up again. The next frame clears them.
        Assert.True(Touch.WentDown && Touch.WentUp && !Touch.IsDown);
        Frames(1);
        Assert.False(Touch.WentDown || Touch.WentUp);
    }

    [Fact]
    public void AHandlerThatThrowsEndsAlone()
    {
        SceneObject button = Target("button");
        // The throwing button is added before the second Ear, so that Ear hears the tap only if
        // the exception is caught for each handler by itself. Two taps are counted because the
        // target reports one too.
        button.Add(new Button { Clicked = () => throw new InvalidOperationException("broken") });
        button.Add(new Ear { Heard = Heard });
        Build(button);
        Tap(0, 0);
        Assert.Equal(2, Heard.Count(heard => heard == "button tap"));
        Assert.Contains("broken", Assert.Single(Logged));
    }

    [Fact]
    public void TheSecondPressOfADoubleClickReachesNothingThatTheFirstHasUncovered()
    {
        SceneObject window = Target("window", depth: 1);
        window.Add(new Button { Clicked = () => window.Active = false });
        Build(new("Screen") { Target("below"), window, Target("beside", x: 100) });
        // This tap closes the window and uncovers "below". For a while a press near the same place
        // reaches nothing: (30, 10) is some 14 units away and still refused, whereas (80, 0) is 40
        // away and heard. Once 30 more frames have passed, "below" hears taps as usual.
        Tap(40, 0);
        Heard.Clear();
        Frames(10);
        Assert.Null(Touch.HearerAt(new(40, 0)));
        Tap(30, 10);
        Assert.Empty(Heard);
        Tap(80, 0);
        Assert.Equal("beside tap", Heard[^1]);
        Frames(30);
        Tap(40, 0);
        Assert.Equal("below tap", Heard[^1]);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 3)]
    public void OnlyWhatIsMeantToBeTappedQuicklyHearsEachPress(bool isQuick, int taps)
    {
        SceneObject button = Target("button");
        if (isQuick) button.Add(new QuickTaps());
        Build(button);
        // Three taps at one place in quick succession count as one, so that a double click does
        // not act twice. QuickTaps on the object lifts that rule.
        for (int i = 0; i < 3; i++) Tap(0, 0);
        Assert.Equal(taps, Heard.Count(heard => heard == "button tap"));
    }

    [Fact]
    public void ClicksThatAreNoDoubleClickAllCountHoweverLongEachIsHeld()
    {
        Build(Target("button"));
        for (int click = 0; click < 4; click++)
        {
            // Only 10 frames lie between a release and the next press, but 21 between one press
            // and the next, and that is enough for each click to count.
            Touch.Press(Vector2.Zero);
            Frames(11);
            Touch.Release(Vector2.Zero);
            Frames(10);
        }

        Assert.Equal(4, Heard.Count(heard => heard == "button tap"));
    }

    /// <summary>The question comes up half a second after the tap.</summary>
    [Theory]
    [InlineData(0, 28, false)]
    [InlineData(0, 31, true)]
    [InlineData(40, 1, true)]
    public void AQuestionHearsNoPressWhereTheLatestTapWasBeforeItCanHaveBeenRead(int x, int framesLater, bool isHeard)
    {
        Build(Target("button"));
        Tap(0, 0);
        Frames(30);
        // The Question sits on the window, yet it governs the target below it. 28 frames after it
        // appears, the place of the latest tap is still deaf; after 31 it hears. A place 40 units
        // away hears after a single frame.
        Build(new("Window") { new Question(), Target("question", depth: 1) });
        Frames(framesLater);
        Assert.Equal(isHeard, Touch.HearerAt(new(x, 0)) is not null);
        Tap(x, 0);
        // The first tap on the button has left entries in Heard, so there is a last one to read
        // even when the question hears nothing.
        Assert.Equal(isHeard, Heard[^1] == "question tap");
    }

    [Fact]
    public void APressThatHasBeenTakenAsAHoldIsNoTap()
    {
        SceneObject button = Build(Target("button"));
        Touch.Press(Vector2.Zero);
        Frames(1);
        // The same object may claim the hold again while the finger is down. After the release
        // there is no press left to claim, so the answer is false.
        Assert.True(Touch.TakeAsHold(button) && Touch.TakeAsHold(button));
        Touch.Release(Vector2.Zero);
        Frames(1);
        Assert.False(Touch.TakeAsHold(button));
        // The pause keeps the next press from being taken for the second half of a double click.
        Frames(20);
        Tap(0, 0);
        Assert.Equal(["button press", "button release", "button press", "button release", "button tap"], Heard);
    }

    [Fact]
    public void ADragMayBeginWhereAWindowHasJustClosed()
    {
        SceneObject window = Target("window", depth: 1);
        window.Add(new Button { Clicked = () => window.Active = false });
        Build(new("Screen") { Target("list", size: 300), window });
        Tap(0, 0);
        Heard.Clear();
        // The press on the uncovered list is held back until the finger has moved far enough to
        // show a drag. After 4 units nothing is heard yet; with the next 5 the press comes,
        // followed by both steps as one movement of 9.
        Drag(default, new(0, 4), new(0, 5), new(0, 6), new(0, 7));
        Assert.Equal(["list press", "list 0,9", "list 0,6", "list 0,7", "list release"], Heard);
    }

    private sealed class Question : SceneComponent, IWantsToBeRead
    {
        /// <summary>
        /// Set once, when the component is made, so a Question has to be created at the moment it
        /// is shown.
        /// </summary>
        public double ShownAt { get; } = GameTime.RealNow;
    }
}
