/*
 * Plays on the inn of one guest account, which NewInn makes once for all tests of the class. The
 * constructor closes windows, brings the screen to rest and waits until system messages are gone;
 * anything else that a test changes stays for the next one unless it is put back. Touches, drags
 * and the wheel go in, frames pass, and the tests then read the camera's height, the top window,
 * the sounds or the widgets. Seen turns a place in the scene into one in the picture, and
 * Allocated measures the bytes that stepping and drawing take on this thread.
 */
using Quillmoor.Art;

namespace Quillmoor.Tests.ViewsTests;

/// <summary>The inn of a new account, with its scenery and signs.</summary>
public sealed class PlayedInnTests : IClassFixture<PlayedInnTests.NewInn>
{
    /// <summary>
    /// xUnit makes it before the first test of the class and disposes of it after the last, so the
    /// costly start of the game happens once.
    /// </summary>
    public sealed class NewInn : IDisposable
    {
        private readonly PlayedGame game = new();

        public NewInn()
        {
            game.AllowDrift();
            game.StartOn("phone");
            PlayedGame.EnterAsGuest("Marigold");
            PlayedGame.EmptyTheInn();

            // The inn looks for its townsfolk every 11 seconds, and forgets those who are gone.
            PlayedGame.Play("wait 11");
        }

        public PlayedGame Game => game;

        public void Dispose() => game.Dispose();
    }

    private readonly PlayedGame game;

    public PlayedInnTests(NewInn inn)
    {
        game = inn.Game;
        MainScreen.CloseWindows();
        MainScreen.Rest();

        // Nine new levels are announced for 18 seconds, which outlasts the test that gains them.
        PlayedGame.Until(() => MainUiConnector.Instance.SystemMessageController.Owner.Find<UiSystemMessageBase>(inactive: true) is null);
    }

    private static UiWindow? Window => MainUiConnector.Instance.WindowStack.Peek();

    /// <summary>
    /// The inn is scrolled by moving the camera, so its height tells how far the view has come.
    /// </summary>
    private static float Height => MainScreen.Camera.Owner.Position.Y;

    private static LevelData Floor(LevelType type) => Inn.Levels.FindLevel(type)!;

    private static LevelBaseUIForInn Sign(LevelType type) => (LevelBaseUIForInn)Floor(type).LevelUi!;

    [Fact]
    public void TheRoofIsOnTopAndThreeWholeFloorsStandBetweenTheBars()
    {
        Assert.Equal(LevelType.InnOwnerRoom, Inn.Levels.LevelIdMap.Values.MaxBy(level => level.Floor)!.Spec.Type);
        // The middle of the picture is 0 and its edges are at 640 and -640. The lobby's foot near
        // the lower bar and the third sign near the upper one mean that the floors between them
        // are whole.
        Assert.InRange(Seen(Floor(LevelType.Lobby).LvRendering!.Owner.Position).Y, -536, -480);
        LevelData third = Inn.Levels.FindById(Inn.Levels.InnLevelFloorMap[3]);
        Assert.InRange(Seen(third.LvRendering!.BoxConnector.MainSignUiPositionObject!.Position).Y, 480, 545);
    }

    [Fact]
    public void NoFloorVanishesWhileItCanBeSeenAndSignsKeepToTheirBoards()
    {
        // The first journey goes up to the roof and the second down below the lobby, so the floors
        // pass through the picture both ways.
        foreach ((LevelType goal, float offset) in ((LevelType, float)[])[(LevelType.InnOwnerRoom, 8), (LevelType.Lobby, -20)])
        {
            bool hasArrived = false;
            MainScreen.Finger.TriggerViewChangeToLevel(Floor(goal), () => hasArrived = true, false, offset, 2);
            // The journey takes 2 seconds, which is 120 frames; five more let it arrive.
            for (int frame = 0; frame < 125; frame++)
            {
                Inn.Frames(1);
                foreach (LevelData level in Inn.Levels.LevelIdMap.Values.Where(level => !level.IsDecoLevel))
                {
                    Vector3 foot = level.LvRendering!.Owner.Position;
                    // A floor is taken as 7.5 high. It is skipped only if its foot is above the
                    // picture or its head below it, so a floor that is seen in part must be drawn
                    // too.
                    if (Seen(foot).Y > 640 || Seen(foot + new Vector3(0, 7.5f, 0)).Y < -640) continue;
                    Assert.True(level.Status.IsLevelRendered, $"{level.Name} at {Height}");
                    // The letters belong to the interface and the board to the scenery. Both are
                    // brought into the same coordinates and may differ by 1 at most, also while
                    // moving.
                    Vector2 letters = Vector2.Transform(default, InterfaceRoot.PlaceOf(level.LevelUi!.Contents));
                    Assert.InRange(Vector2.Distance(letters, Seen(level.LvRendering.BoxConnector.MainSignUiPositionObject!.Position)), 0, 1);
                }
            }

            Assert.True(hasArrived);
        }

        // Shows that floors do get switched off; if all were drawn all the time, the loop above
        // would pass as well.
        Assert.False(Floor(LevelType.InnOwnerRoom).Status.IsLevelRendered);
    }

    [Theory]
    [InlineData(LevelType.Lobby, "LevelFlag", "Lobby_01_Title_Idle_01", true)]
    [InlineData(LevelType.DungeonGate, "LevelFlag", "DungeonGate_01_Title_Idle_01", false)]
    [InlineData(LevelType.Pub, "Eyecandy1", "Pub_01_HITBOX_Eyecandy1", false)]
    public void SignsAndToysAnswerATap(LevelType floor, string thing, string clip, bool opens)
    {
        LevelActor scenery = Floor(floor).LvRendering!;
        // The inn is shared with other tests, so the clip must not be running already, or the
        // check after the tap would prove nothing.
        Assert.False(scenery.IsPlaying(clip));
        Vector2 at = Seen(scenery.Owner.FindObject(name => name == "HitBox_" + thing)!.Position);
        SoundRecorder.Voices.Clear();
        Touch.Press(at);
        Touch.Release(at);
        Inn.Frames(2);
        // Only a sign opens a window. For the others the check comes two frames after the tap.
        if (opens) PlayedGame.Until(() => Window is not null);
        Assert.Equal((true, opens), (scenery.IsPlaying(clip), Window is not null));
        // The expected sound comes from the game's own table. Single fails if the table has no row
        // for this thing or more than one.
        string sound = Game.LevelPickingSoundSpecManager.SpecList
            .Single(row => row.LevelName == scenery.ModelName && row.Type.ToString() == thing).SoundName;
        Assert.Contains(SoundRecorder.Voices, voice => voice.Clip.Name == sound && voice.Volume > 0);
    }

    [Fact]
    public void ASignThatSlidesAwayAnswersNoTap()
    {
        // The place is taken while the lobby still stands still. The tap falls there ten frames
        // into the slide.
        Vector2 at = Seen(Floor(LevelType.Lobby).LvRendering!.Owner.FindObject(name => name == "HitBox_LevelFlag")!.Position);
        MainScreen.Views.ChangeViewTo(ScreenType.Exploration);
        Inn.Frames(10);
        Touch.Press(at);
        Touch.Release(at);
        // Gives a window time to open, so that its absence means something.
        Inn.Frames(60);
        Assert.Null(Window);
    }

    [Fact]
    public void TheCellarAnswersTapsButNotTheEarthAroundIt()
    {
        bool hasArrived = false;
        // An offset of 20 downwards brings what lies below the lobby into the picture.
        MainScreen.Finger.TriggerViewChangeToLevel(Floor(LevelType.Lobby), () => hasArrived = true, snapY: true, yOffset: -20, tweenDuration: 1);
        PlayedGame.Until(() => hasArrived);
        float ground = Floor(LevelType.Lobby).LvRendering!.Owner.Position.Y;
        // Keeps the boxes that belong to a level and lie lower than the lobby's floor.
        List<PickingHitBox> things = Scene.FindAll<PickingHitBox>()
            .FindAll(box => box.AttachedLevelActor is not null && box.Owner.Position.Y < ground);
        LevelActor cellar = Floor(LevelType.Decoration).LvRendering!;
        // The count comes first, because checking all of an empty list would succeed.
        Assert.Equal(4, things.Count);
        Assert.All(things, thing =>
        {
            Assert.Same(cellar, thing.AttachedLevelActor);
            SoundRecorder.Voices.Clear();
            PlayedGame.Tap(thing.Owner);
            // The clip's name is put together from the model's name and the type of the box, so a
            // new box needs a clip named in the same way.
            Assert.True(cellar.IsPlaying($"{cellar.ModelName}_HITBOX_{thing.Type}"));
            Assert.Contains(SoundRecorder.Voices, voice => voice.Volume > 0);
        });
    }

    [Theory]
    [InlineData("MenuCategory_Guild")]
    [InlineData("MenuCategory_Quest")]
    [InlineData("MenuCategory_Management")]
    [InlineData("MenuCategory_CashShop")]
    [InlineData("MenuCategory_Inn MenuItem_Lobby")]
    [InlineData("MenuCategory_Inn MenuItem_Pub")]
    [InlineData("MenuCategory_Inn MenuItem_Library")]
    [InlineData("InnMenu/Mail")]
    [InlineData("InnMenu/Events")]
    [InlineData("InnMenu/Arrow InnMenu/Settings")]
    [InlineData("TopPanel/Gold/More")]
    [InlineData("TopPanel/Gems/More")]
    [InlineData("TopPanel/Stamina/More")]
    [InlineData("TopPanel/Shop")]
    public void EveryButtonAnswersWithAWindow(string taps)
    {
        // Each name becomes a tap of its own: "MenuCategory_Inn MenuItem_Pub" taps the category
        // first and then the item that it brings up.
        PlayedGame.Play([.. taps.Split(' ').Select(name => "tap " + name)]);
        PlayedGame.Until(() => Window is not null);
        // The menu outlives this case, so the chosen category is given up before the next one.
        MainScreen.Menu.SelectCategory(-1);
    }

    [Fact]
    public void TheInnHoldsStillBehindAWindowAndIsDrawnAgainForAnotherQuality()
    {
        // The drag sets the inn gliding, so a height that stays the same shows that the window has
        // stopped it.
        MainScreen.Drag(new(0, -10), 2);
        UiWinSimpleNotification.CreateA1("Hello");
        float height = Height;
        // Only the drawn frames are wanted here, not the count of bytes.
        Allocated(10);
        Assert.Equal((height, false, false), (Height, MainScreen.Camera.Enabled, Sign(LevelType.Pub).Contents.Active));

        ResolutionSetting.SetHighQuality();
        Inn.Frames(3);
        // The picture behind the window was made in the old quality, so the camera and the floors
        // have to come on again, blurred, until a new one is drawn.
        Assert.True(MainScreen.Camera is { Enabled: true, Blur: true } && Floor(LevelType.Pub).Status.IsLevelRendered);
        Allocated(3);
        Assert.Equal((false, false), (MainScreen.Camera.Enabled, Sign(LevelType.Pub).Contents.Active));
        // Puts the quality back for the tests that follow.
        ResolutionSetting.SetLowQuality();
    }

    [Fact]
    public void AButtonThatFloatsOverTheInnLetsDragsAndTheWheelThrough()
    {
        FloorReinforceLevelUI gauge = Sign(LevelType.Pub).FloorReinforceGauge;
        SceneObject finish = gauge.ImmediateButtonObject;
        // Shows the button by hand, without a reinforcement under way, and hides its gauge again
        // at the end.
        gauge.Contents.Active = finish.Active = true;
        Inn.Frames(2);
        // Makes sure that the button really is the topmost thing there. Otherwise the drags would
        // start on the inn itself and pass for the wrong reason.
        Assert.Same(finish, Touch.ObjectAt(MainScreen.PlaceOf(finish)));
        float before = Height;
        MainScreen.Drag(new(0, -40), 3, from: finish);
        // The finger goes down by 120 in all, which pulls the inn down and so lifts the camera.
        Assert.True(Height > before + 1);
        Inn.Frames(60);
        Assert.True(MainScreen.Menu.Owner.Active);

        MainScreen.Rest();
        Touch.Wheel(MainScreen.PlaceOf(finish), 3);
        Inn.Frames(60);
        Assert.True(Height > before + 1);

        MainScreen.Rest();
        // The same button must let a sideways swipe through too, which changes the screen.
        MainScreen.Drag(new(-40, 0), 9, from: finish);
        Inn.Frames(40);
        Assert.Equal(ScreenType.ScenarioDungeon, MainScreen.Shown);
        gauge.Contents.Active = false;
    }

    [Theory]
    [InlineData("InnMenu/Mail", 0, -5)]
    [InlineData("InnMenu/Events", 6, 20)]
    [InlineData("InnMenu/Mail", -20, 0)]
    public void ASideButtonAnswersATapThatSlips(string name, int x, int y)
    {
        float before = Height;
        SceneObject button = SceneNames.FindAll(name).First();
        // The slip is made in two steps of half its length: -20 becomes twice -10.
        MainScreen.Drag(new Vector2(x, y) / 2, 2, from: button);
        PlayedGame.Until(() => Window is not null);
        // Exactly equal, since a tap that slips must not move the inn at all.
        Assert.Equal(before, Height);
    }

    [Fact]
    public void ADragThatASideButtonHasKeptMovesTheViewOnlyByItsNextSteps()
    {
        SceneObject mail = SceneNames.FindAll("InnMenu/Mail").First(), strip = MainScreen.Views.Owner;
        // A drag from the open inn is the measure. The one from the button must end at the same
        // place, without a jump by the distance that the button has kept.
        Assert.Equal(StripAfterDrag(null), StripAfterDrag(mail));
        Assert.Equal(HeightAfterFlick(null), HeightAfterFlick(mail), 3);

        float StripAfterDrag(SceneObject? from)
        {
            MainScreen.Rest();
            MainScreen.Drag(new(-6, 0), 5, isReleased: false, from);
            // Read before the release, because afterwards the strip would move on by itself.
            float place = strip.LocalPosition.X;
            Touch.Release(Touch.Position);
            return place;
        }

        static float HeightAfterFlick(SceneObject? from)
        {
            MainScreen.Rest();
            MainScreen.Drag(new(0, -6), 5, from: from);
            // Long enough for the flick to run out, so that the heights at rest are compared.
            Inn.Frames(200);
            return Height;
        }
    }

    /// <summary>They stand just where a swipe to the map begins.</summary>
    [Fact]
    public void TheMenusAtTheSidesLetSwipesThroughAlsoFromTheRowsOfAList()
    {
        InnMenu menu = MenuPanel.Instance!.InnMenuController;
        SwipesFrom(menu.MailButtonLabel.Owner.Parent!);
        // The same call opens the list and, further down, closes it again.
        menu.OnClickQuestInfoButton();
        Inn.Frames(60);
        SwipesFrom(menu.QuestInfo.ListContent.Owner.FindAll<QuestListItem>().First(row => row.ActiveInTree).Owner);
        menu.OnClickQuestInfoButton();

        static void SwipesFrom(SceneObject thing)
        {
            MainScreen.Rest();
            // The swipe has to begin on the thing itself, or it would say nothing about letting it
            // through.
            Assert.Same(thing, Touch.ObjectAt(MainScreen.PlaceOf(thing)));
            MainScreen.Drag(new(-40, 0), 9, from: thing);
            Inn.Frames(60);
            // The swipe changes the screen, and the release at its end must not count as a tap
            // that opens a window.
            Assert.Equal((ScreenType.ScenarioDungeon, null), (MainScreen.Shown, Window));
            MainScreen.Rest();
            Inn.Frames(60);
        }
    }

    [Theory]
    [InlineData(12, "42:0 42:42 23:84 23:107")]
    [InlineData(4, "23:0 23:23 23:46 23:69")]
    [InlineData(5, "42:0")]
    [InlineData(0, "")]
    public void FiveLevelsMakeABigStar(int level, string stars)
    {
        // Level 12 is two fives and two ones: stars 42 wide at 0 and 42, then stars 23 wide at 84
        // and 107. Level 5 is a single big star, and level 0 shows none.
        Floor(LevelType.Pub).Level = level;
        Inn.Frames(1);
        // Places without a star keep their sprite with an empty name, so these are left out.
        IEnumerable<Sprite> shown = Sign(LevelType.Pub).Star.Owner.Parent!.FindAll<Sprite>().Where(star => star.SpriteName.Length > 0);
        Assert.Equal(stars, string.Join(' ', shown.Select(star => $"{star.Width}:{star.Owner.LocalPosition.X}")));
    }

    [Fact]
    public void ANoiseOfTheSceneryIsHeardOnceAndLeavesNoSource()
    {
        LevelActor pub = Floor(LevelType.Pub).LvRendering!;
        int sources = pub.Owner.FindAll<EffectSoundSource>().Count;
        SoundClip creak = Artwork.Sound("Inn_wooddooropen_01")!;
        // A missing clip must pass quietly and add no source.
        pub.ActorSound_Effect_Main(null);
        pub.ActorSound_Effect_Main(creak);
        Inn.Frames(3);
        Assert.Single(SoundRecorder.Voices, voice => voice.Clip == creak && voice is { IsPlaying: true, Volume: > 0 });
        // The count is the same as before, though the sound is still playing: it must not leave a
        // source on the floor.
        Assert.Equal(sources, pub.Owner.FindAll<EffectSoundSource>().Count);
    }

    [Fact]
    public void ADeveloperCanHaveFloorsDrawnThatAreOutOfView()
    {
        // At height 0 the owner's room is far out of view, so only the switch can cause it to be
        // drawn.
        MainScreen.Camera.Owner.Position = MainScreen.Camera.Owner.Position with { Y = 0 };
        // True comes first and false last, which leaves the switch off for the other tests.
        foreach (bool drawsAll in (bool[])[true, false])
        {
            MainScreen.Finger.DebugTurnOffLevelClipping = drawsAll;
            MainScreen.Finger.CheckVisibleLevelsForMainCamera(true);
            Inn.Frames(1);
            Assert.Equal(drawsAll, Floor(LevelType.InnOwnerRoom).Status.IsLevelRendered);
        }
    }

    [Fact]
    public void MarksOfTheMenuShowOnTheFloorsSign()
    {
        LevelBaseUIForInnNotiDotControl dots = Sign(LevelType.InnOwnerRoom).NotiDotControl;
        // The mark is set for the library's menu item but is looked for on the sign of the owner's
        // room, where that item belongs.
        MainScreen.Menu.SetNewEvent(MenuItemType.Library);
        MainScreen.Menu.SetNewMainQuest(MenuCategoryType.Inn, MenuItemType.Library, LevelType.InnOwnerRoom);
        Assert.Equal((true, true), (dots.CompleteNotiDot.Owner.Active, dots.MainQuestNotiDot.Owner.Active));
        // Clearing is part of the test and also leaves the shared menu without marks.
        MainScreen.Menu.ClearNewEvent(MenuItemType.Library);
        MainScreen.Menu.ClearNewMainQuest(MenuCategoryType.Inn, MenuItemType.Library, LevelType.InnOwnerRoom);
        Assert.Equal((false, false), (dots.CompleteNotiDot.Owner.Active, dots.MainQuestNotiDot.Owner.Active));
    }

    [Theory]
    [InlineData(3, "1 2 3")]
    [InlineData(8, "5 6 7 8")]
    [InlineData(1234, "1,000 1,100 1,200 1,210 1,220 1,230 1,231 1,232 1,233 1,234")]
    public void CountersRunInShrinkingSteps(long points, string steps)
    {
        MainTopPanel bar = MainTopPanel.Instance;
        Label counter = bar.Owner.Get<UiUpdatorAccountGoldCash>()!.GuildPointLabel;
        bar.SetGuildPoint(points);
        // Every frame adds the largest step that still fits: 8 is reached by 5 and three times 1;
        // 1,234 by 1,000, twice 100, three times 10 and four times 1.
        foreach (string step in steps.Split(' '))
        {
            Inn.Frames(1);
            Assert.Equal(step, counter.Text);
        }

        // Goes back to zero for the next case, and the label must have its normal size again once
        // the counting is over.
        bar.SetGuildPoint(0);
        Inn.Frames(12);
        Assert.Equal(("0", Vector3.One), (counter.Text, counter.Owner.LocalScale));
    }

    [Fact]
    public void ThePortraitFollowsANewLevelEvenWhenTheExperienceReadsTheSame()
    {
        SceneObject portrait = MainTopPanel.Instance.Owner.Child("Portrait")!;
        Inn.Finish(Until(() => portrait.Get<AccountPortrait>()!.Face.Texture is not null));
        // The sum of what levels 1 to 9 need leads exactly to level 10 with nothing left over. The
        // gained points thus read 0, and the portrait must notice the level itself.
        PlayedGame.Account.AddPlayerExp((int)Enumerable.Range(1, 9).Sum(AccountProcedure.GetMaxExp));
        Inn.Frames(1);
        Assert.Equal($"EXP: 0/{AccountProcedure.GetMaxExp(10):n0}", portrait.Get<ExpRenderer>()!.ExpLabel.Text);
        List<Sprite> digits = [.. portrait.Get<UiUpdatorAccountLevelAndExp>()!.LevelDigitParent.FindAll<Sprite>()];
        Assert.Equal(["ui_img_number_level_1", "ui_img_number_level_0"], digits.Select(digit => digit.SpriteName));
        // The second digit follows the width of the first and overlaps it by 3.
        Assert.Equal(digits[0].Width - 3, digits[1].Owner.LocalPosition.X);
        Inn.Frames(600);
    }

    /// <summary>
    /// Order sorts by the values of the enum, so the expected floors have to be written in that
    /// order.
    /// </summary>
    [Fact]
    public void GuestsMayTurnUpOnEveryFloorButTheOwners() => Assert.Equal(
        [LevelType.Lobby, LevelType.Pub, LevelType.DungeonGate],
        Inn.Levels.GetLevelsThatCanBeEnteredFromInventory().Select(level => level.Spec.Type).Order());

    [Fact]
    public void AWarmFrameAllocatesNothingAtRest()
    {
        // Lets everything that is made only once come into being before the measuring starts.
        Turn(300);
        Assert.Equal(0, Allocations.Least(() => Turn(1200)));
    }

    [Fact]
    public void AWarmFrameAllocatesNothingWhileStaminaCountsDown()
    {
        StaminaCounter counter = MainTopPanel.Instance.StaminaCounter;
        // Server and client both get a stamina of 1, far enough from full for the countdown to run
        // throughout the test.
        game.ChangeOnServer(account => account.stamina = 1);
        PlayedGame.Account.UpdateStamina(1);
        counter.UpdateStamina(false);
        long bytes = 0;
        for (int second = 0; second < 40; second++)
        {
            string before = counter.StaminaRemainTimeLabel.Text;
            game.Clock.Skip(TimeSpan.FromSeconds(1));
            long made = Allocated(20);
            // The first 20 seconds are for warming up; only the later 20 count.
            if (second >= 20) bytes += made;
            // Proves that the label did change in this second. A countdown that stood still would
            // allocate nothing either.
            Assert.NotEqual(before, counter.StaminaRemainTimeLabel.Text);
        }

        Assert.Equal(0, bytes);
    }

    [Fact]
    public void AWarmFrameAllocatesNothingWhileFloorsGlideInAndOut()
    {
        long bytes = 0;
        for (int round = 0; round < 3; round++)
        {
            // Starting from zero each time leaves only the third round in the result; the two
            // before it warm everything up.
            bytes = 0;
            foreach (int way in (int[])[1, -1])
            {
                float before = Height;
                Touch.Wheel(default, way * 20);
                bytes += Allocated(90);
                // Multiplying by the direction makes the way positive for up and down alike.
                Assert.True((Height - before) * way > 15);
            }

            MainScreen.Rest();
            Touch.Press(Vector2.Zero);
            bytes += Allocated(1);
            for (int step = 0; step < 20; step++)
            {
                Touch.Move(Touch.Position - new Vector2(0, 10));
                // Each step gets a frame of its own, as with a real finger, so the cost of
                // following it is counted.
                bytes += Allocated(1);
            }

            Touch.Release(Touch.Position);
            bytes += Allocated(60);
            // These three checks show that the inn was still gliding with the menu hidden, so the
            // frames just measured were the intended ones.
            Assert.InRange(Height, 25, 30);
            Assert.Equal(PanelDragHandler.DragState.DampingVertical, MainScreen.Finger.DraggingState);
            Assert.False(MainScreen.Menu.Owner.Active);
            long beforeReturn = GC.GetAllocatedBytesForCurrentThread();
            MainScreen.Finger.StopGliding();
            // The call itself runs outside Allocated and is measured by hand. The difference is
            // worked out before the 30 frames run, so nothing is counted twice.
            bytes += GC.GetAllocatedBytesForCurrentThread() - beforeReturn + Allocated(30);
            MainScreen.Rest();
        }

        Assert.Equal(0, bytes);
    }

    /// <summary>
    /// Wraps a condition as a routine, the form in which Inn.Finish can wait for it.
    /// </summary>
    private static IEnumerator<Wait> Until(Func<bool> isSo)
    {
        yield return Wait.Until(isSo);
    }

    private static Vector2 Seen(Vector3 place) => UiProcedure.WorldToMainRenderTextureRelative(place, MainScreen.Camera).AsVector2();

    /// <summary>Frames with their pictures; answers the bytes that they have allocated.</summary>
    private static long Allocated(int frames)
    {
        // The counter belongs to the current thread, so work on other threads doesn't show up
        // here.
        long before = GC.GetAllocatedBytesForCurrentThread();
        Turn(frames);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>
    /// Steps and draws, unlike a bare step, so that what depends on a finished picture happens too.
    /// </summary>
    private static void Turn(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            Loop.Step();
            Loop.Draw();
        }
    }
}
