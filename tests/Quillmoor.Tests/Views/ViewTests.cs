/*
 * Drives the main screen with simulated touches, wheel notches and frames, and checks which view
 * is shown, where the camera comes to rest and who is told of a change. The tests share one
 * MainScreen whose members are static, so what one test leaves behind would reach the next. Most
 * tests drag or call the views, let Inn.Frames run the movement out and then compare. A drag with
 * isReleased false keeps the finger down until Touch.Release, which lets a test look at the state
 * in between.
 */
namespace Quillmoor.Tests.ViewsTests;

public sealed class ViewTests : IClassFixture<MainScreen>
{
    /// <summary>
    /// The test framework makes a new instance for each test and each theory row, so every case
    /// starts from the rest position.
    /// </summary>
    public ViewTests(MainScreen _) => MainScreen.Rest();

    private static float Height => MainScreen.Camera.Owner.Position.Y;

    [Fact]
    public void SwipesGoAroundTheRingOfViews()
    {
        List<ScreenType> seen = [];
        // From Inn, three negative swipes pass ScenarioDungeon and Exploration and return to Inn;
        // three positive ones pass the same views in reverse, so both ways round the ring are
        // covered.
        foreach (int way in (int[])[-1, -1, -1, 1, 1, 1])
        {
            MainScreen.Drag(new(way * 40, 0), 9);
            Inn.Frames(40);
            seen.Add(MainScreen.Shown);
            ViewBase view = MainScreen.Views.GetCurrnetView();
            Assert.Equal(0, view.Owner.Position.X, 4);
            // Once the movement has run out, the view that slid away must be gone from the strip.
            Assert.Equal([view], MainScreen.Views.Owner.FindAll<ViewBase>());
        }

        Assert.Equal("ScenarioDungeon Exploration Inn Exploration ScenarioDungeon Inn", string.Join(' ', seen));
    }

    /// <summary>
    /// The rows bracket the limits: totals of 21 and 18 leave the strip still, 22 moves it, 320
    /// falls back to Inn and 324 changes the view. One single step of 216 changes it too, so
    /// distance alone does not decide.
    /// </summary>
    [Theory]
    [InlineData(-21, 1, false, ScreenType.Inn)]
    [InlineData(-6, 3, false, ScreenType.Inn)]
    [InlineData(-6, 60, true, ScreenType.ScenarioDungeon)]
    [InlineData(-22, 1, true, ScreenType.Inn)]
    [InlineData(-32, 10, true, ScreenType.Inn)]
    [InlineData(-36, 9, true, ScreenType.ScenarioDungeon)]
    [InlineData(-216, 1, true, ScreenType.ScenarioDungeon)]
    [InlineData(216, 1, true, ScreenType.Exploration)]
    public void TheStripFollowsTheFingerUntilTheViewChanges(int step, int steps, bool moves, ScreenType then)
    {
        SceneObject strip = MainScreen.Views.Owner;
        float before = strip.LocalPosition.X;
        MainScreen.Drag(new(step, 0), steps, isReleased: false);
        // Has to be read while the finger is still down, because after the release the strip
        // settles by itself.
        Assert.Equal(moves, strip.LocalPosition.X != before);
        Touch.Release(Touch.Position);
        Inn.Frames(40);
        Assert.Equal(then, MainScreen.Shown);
        Assert.Equal(then == ScreenType.Inn, MainScreen.Menu.MenuStatus);
        Assert.Equal(0, MainScreen.Views.GetCurrnetView().Owner.Position.X, 4);
    }

    [Fact]
    public void OneChangeAtATimeAndItsFollowersHearOfIt()
    {
        List<string> heard = [];
        Action<ScreenType> always = screen => heard.Add("always " + screen);
        MainScreen.Views.AddViewChangedCallback(always);
        MainScreen.Views.AddViewChangedVolatileCallback(screen => heard.Add("once " + screen));
        MainScreen.Views.ChangeViewTo(ScreenType.Exploration);
        // Comes while the change to Exploration is still running and is dropped, so no callback
        // ever hears of ScenarioDungeon.
        MainScreen.Views.ChangeViewTo(ScreenType.ScenarioDungeon);
        Inn.Frames(40);
        MainScreen.Views.ChangeViewTo(ScreenType.Exploration);
        // While swiping is blocked, neither the call nor the drag below leaves Exploration.
        MainScreen.Views.BlockSwipe();
        MainScreen.Views.AddViewChangedVolatileCallback(screen => heard.Add("late " + screen));
        MainScreen.Views.ChangeViewTo(ScreenType.Inn);
        MainScreen.Drag(new(-40, 0), 9);
        Inn.Frames(40);
        MainScreen.Views.UnblockSwipe();
        MainScreen.Views.ChangeViewTo(ScreenType.Exploration);
        // Taken away before the assertions, so that a failing one does not leave it registered on
        // the shared views.
        MainScreen.Views.RemoveViewChangedCallback(always);
        Assert.Equal(["once Exploration", "always Exploration", "always Exploration", "always Exploration"], heard);
        Assert.Equal(ScreenType.Exploration, MainScreen.Shown);
    }

    [Fact]
    public void RoomsHearOfTheScreensThatPass()
    {
        LevelData lobby = Inn.Levels.FindLevel(LevelType.Lobby)!;
        ListeningRoom room = new();
        new SceneObject("Room").Add(room);
        lobby.LvRendering = room;
        MainScreen.Views.ChangeViewTo(ScreenType.Inn);
        // Inn is already shown, so asking for it tells the room nothing.
        Assert.Empty(room.Heard);
        MainScreen.Views.ChangeViewTo(ScreenType.Exploration);
        // Both begin calls arrive inside ChangeViewTo, before any frame has run, and the screen
        // that leaves comes first.
        Assert.Equal(["leaving Inn", "entering Exploration"], room.Heard);
        Inn.Frames(40);
        Assert.Equal(["left Inn", "entered Exploration"], room.Heard[2..]);
        // The lobby belongs to the shared inn and must not keep a room that is about to be
        // destroyed.
        lobby.LvRendering = null;
        room.Owner.Destroy();
    }

    [Fact]
    public void FloorsScrollUnderTheFingerAndAFlickRunsOut()
    {
        MainScreen.Drag(new(0, -64), 1);
        // One step of 64 is worth 64 * 26.25 / 1280 = 1.3125 in the world, and the camera is
        // expected 1.98 times that, about 2.6, above its rest height of 15.
        float way = 64 * 26.25f / 1280;
        Assert.Equal(15 + way * 1.98f, Height, 3);
        Assert.False(MainScreen.Menu.MenuStatus);
        MainScreen.Rest();
        MainScreen.Drag(new(0, -6), 4);
        Inn.Frames(600);
        // Four steps of 6 are worth only about .49, so a rise of 5 or more has to come from the
        // run-out after the release.
        Assert.InRange(Height, 15 + 5, 15 + 6.15f);
        Assert.Equal(PanelDragHandler.DragState.None, MainScreen.Finger.DraggingState);
        Assert.True(MainScreen.Menu.MenuStatus);
    }

    [Fact]
    public void ATapBringsTheMenuBackUnlessAFeatureKeepsTheScreen()
    {
        MainScreen.Menu.HideBottomMenu();
        // The order matters: the kept case leaves the menu hidden, which is where the second case
        // must start, and the flag ends as false for later tests.
        foreach (bool isKept in (bool[])[true, false])
        {
            MainScreen.Finger.IsCustomViewChanging = isKept;
            MainScreen.Drag(default, 0);
            Assert.Equal(!isKept, MainScreen.Menu.MenuStatus);
        }
    }

    [Fact]
    public void AFingerThatRestsBeforeItLetsGoLeavesTheInnWhereItIs()
    {
        MainScreen.Drag(new(0, -30), 3, isReleased: false);
        float held = Height;
        // These frames without movement use up the speed of the drag; released at once, the camera
        // would run on as after a flick.
        Inn.Frames(10);
        Touch.Release(Touch.Position);
        Inn.Frames(10);
        Assert.Equal(held, Height);
        Assert.True(MainScreen.Menu.MenuStatus);
    }

    [Theory]
    [InlineData(0, -20)]
    [InlineData(-20, 0)]
    public void AWindowThatComesUpTakesTheViewFromTheFinger(int x, int y)
    {
        MainScreen.Drag(new(x, y), 3, isReleased: false);
        UiWinSimpleNotification.CreateA1("News");
        Inn.Frames(40);
        (float height, Vector3 strip) = (Height, MainScreen.Views.Owner.LocalPosition);
        // Twenty more steps of 20 make 400, enough to change the view or scroll the floors if the
        // finger still had hold of them.
        for (int step = 0; step < 20; step++)
        {
            Touch.Move(Touch.Position + new Vector2(x, y));
            Inn.Frames(1);
        }

        Touch.Release(Touch.Position);
        Inn.Frames(40);
        MainScreen.CloseWindows();
        Assert.Equal((height, strip, ScreenType.Inn), (Height, MainScreen.Views.Owner.LocalPosition, MainScreen.Shown));
        Assert.Equal(0, MainScreen.Views.GetCurrnetView().Owner.Position.X, 4);
    }

    /// <summary>
    /// Each notch is worth 2.5 from the rest height of 15, so three give 22.5 or 7.5; thirty would
    /// give 90 but stop at 26.25.
    /// </summary>
    [Theory]
    [InlineData(3, 22.5f)]
    [InlineData(-3, 7.5f)]
    [InlineData(30, 26.25f)]
    public void TheWheelScrollsAsFarAsTheCameraMayRest(int notches, float height)
    {
        for (int i = 0; i < Math.Abs(notches); i++)
        {
            Touch.Wheel(default, Math.Sign(notches));
            Inn.Frames(2);
            Assert.True(Height < 26.26f && MainScreen.Menu.MenuStatus);
        }

        Inn.Frames(60);
        Assert.Equal(height, Height, 3);
    }

    /// <summary>
    /// Nine steps of 400 are worth about 74, far past both ends, so a held finger stops at the hard
    /// limit. After the release the first frame covers .3 of the way to the soft one: 45 becomes
    /// 39.375.
    /// </summary>
    [Theory]
    [InlineData(-400, 45, 26.25f)]
    [InlineData(400, -32, -20.75f)]
    public void TheCameraSpringsBackToTheFloors(int step, float hard, float soft)
    {
        MainScreen.Drag(new(0, step), 9, isReleased: false);
        Assert.Equal(hard, Height);
        Inn.Frames(30);
        Assert.Equal(hard, Height);
        Touch.Release(Touch.Position);
        Inn.Frames(1);
        Assert.Equal(hard + (soft - hard) * .3f, Height, 3);
        Inn.Frames(60);
        Assert.Equal(soft, Height);
    }

    [Fact]
    public void AWindowStandsBeforeABlurredPictureThatRests()
    {
        UiWinSimpleNotification.CreateA1("Hello");
        Inn.Frames(4);   // at 15 pictures a second none has been drawn yet
        Assert.True(MainScreen.Camera is { Blur: true, Enabled: true });
        Assert.Equal(0, MainScreen.Views.InnView.Floating.Get<Panel>()!.Alpha);
        // The camera stays on until the blurred picture has been drawn once; only the frame after
        // that may switch it off.
        Loop.Draw();
        Inn.Frames(1);
        Assert.False(MainScreen.Camera.Enabled);

        // The block lifts the blur although the window is still open, and for the same reason its
        // release brings the blur back.
        MainScreen.Views.InnView.BlockTurnOffAndBlurRequest();
        Assert.True(MainScreen.Camera is { Blur: false, Enabled: true });
        MainScreen.Views.InnView.ReleaseTurnOffAndBlurBlock();
        Assert.True(MainScreen.Camera.Blur);

        MainScreen.CloseWindows();
        Assert.True(MainScreen.Camera is { Blur: false, Enabled: true });
    }

    /// <summary>
    /// The end counts from the start of the first shake: a second one of 2 seconds ends at 2, not
    /// 2.2, and one of equal length changes nothing.
    /// </summary>
    [Theory]
    [InlineData(.2f, .5f, 1)]
    [InlineData(.2f, 1, 1)]
    [InlineData(.2f, 2, 2)]
    public void AShorterShakeDoesNotReplaceALongerOne(float after, float next, float seconds)
    {
        CameraManager cameras = Game.CameraManager;
        SceneObject eye = MainScreen.Camera.Owner.Parent!;
        // Meant for a screen that is not shown; if it counted here, the inn would still shake at
        // the last check.
        cameras.SetShaking(ScreenType.Exploration, 9, 1);
        cameras.SetShaking(ScreenType.Inn, 1, 1);
        Inn.Frames((int)(after * 60));
        cameras.SetShaking(ScreenType.Inn, next, 2);
        Inn.Frames((int)((seconds - after) * 60) - 2);
        Assert.NotEqual(default, eye.Position);
        Inn.Frames(3);
        Assert.Equal(0, eye.Position.Length(), 4);
    }

    [Fact]
    public void PlacesInTheWorldAreFoundOnThePictureAndBack()
    {
        Camera camera = MainScreen.Camera;
        Ray middle = camera.ViewToRay(new(.5f, .5f)), corner = camera.ViewToRay(new(1, 1));
        // Results are relative to the middle of an 800 by 1280 picture, so the middle gives 0 and
        // the corner 400, 640. The distance of 50 is free, as a ray meets the picture in one
        // point.
        Assert.Equal(0, UiProcedure.WorldToMainRenderTextureRelative(middle.Origin + middle.Direction * 50).Length(), 2);
        Vector3 seen = UiProcedure.WorldToMainRenderTextureRelative(corner.Origin + corner.Direction * 50);
        Assert.Equal(400, seen.X, 1);
        Assert.Equal(640, seen.Y, 1);
        Assert.Equal(MainUiConnector.Instance.UiRoot.Position + new Vector3(1, .5f, 0), UiProcedure.TexturePosToUiRootPosition(new(640, 320, 0)));
    }

    [Fact]
    public void ThePictureIsAsFineAsThePlayerWants()
    {
        ResolutionSetting.SetNormalQuality();
        RenderTexture inn = MainScreen.Camera.Target!;
        Assert.Equal(("Res_1200x1920_AA_2X", 1200, 1920, 2), (inn.Name, inn.Width, inn.Height, inn.Samples));
        Assert.Same(inn, MainScreen.Views.InnView.Texture.Texture);
        RenderTexture square = ResolutionSetting.CreateRenderTexture(true);
        Assert.Equal((1200, 1200), (square.Width, square.Height));
        ResolutionSetting.SetLowQuality();
        Assert.Equal("Res_800x1280_AA_None", MainScreen.Camera.Target!.Name);
    }

    [Fact]
    public void AWarmFrameAllocatesNothing()
    {
        // Lets first-time setup and growing buffers allocate before the measurement, so that only
        // the cost of a running frame is counted.
        Turn(150);
        Assert.Equal(0, Allocations.Least(() => Turn(50)));

        static void Turn(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                Loop.Step();
                Loop.Draw();
            }
        }
    }

    /// <summary>
    /// Writes down the swipe calls in the order they arrive and never clears the list, which is why
    /// its user slices off the first two entries.
    /// </summary>
    private sealed class ListeningRoom : LevelActor
    {
        public List<string> Heard { get; } = [];

        public override void OnSwipeInBegin(ScreenType inScreen) => Heard.Add("entering " + inScreen);

        public override void OnSwipeInEnd(ScreenType inScreen) => Heard.Add("entered " + inScreen);

        public override void OnSwipeOutBegin(ScreenType outScreen) => Heard.Add("leaving " + outScreen);

        public override void OnSwipeOutEnd(ScreenType outScreen) => Heard.Add("left " + outScreen);
    }
}
