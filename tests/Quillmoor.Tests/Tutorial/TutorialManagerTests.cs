/*
 * Runs small tutorials through the real TutorialManager and checks its pointer, its waits, its
 * swipes and the ways it lets the player go. Begin puts a list of steps into the manager's map
 * under a name and starts it; a step lasts until something completes it, often Complete. What
 * happens is written to one shared list of events, where the callback for the end also leaves its
 * mark. Tests compare that list as a whole, so a missing, doubled or early entry shows. Input
 * comes through Play commands or straight through Touch, with frames stepped between.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.TutorialTests;

/// <summary>Plays tutorials of its own, so that each shows one thing.</summary>
public sealed class TutorialManagerTests : IDisposable
{
    private readonly PlayedGame game = new();
    /// <summary>
    /// Filled by tapped controls and by the end callback, in the order in which they come.
    /// </summary>
    private readonly List<string> events = [];

    public TutorialManagerTests()
    {
        game.StartOn("device");
        EnterAs("new");
    }

    private static TutorialManager Manager => Game.TutorialManager;

    private static SceneObject MailButton => MenuPanel.Instance!.Owner.FindObject("Mail")!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ATutorialTellsPointsAndWaits()
    {
        Manager.TutorialMap["Mail"] = CreateMailTutorial;
        TutorialManager.ActivateTutorialObjectAndStart("Mail", null);
        Play("follow Mail");
        Assert.IsType<UiWinMailBox>(Stack.Peek());
    }

    [Fact]
    public void OnlyWhatIsPointedAtCanBeTappedAndTheStepDecidesWhatThatDoes()
    {
        // The first two steps are alike, so that one can be answered with a tap and the other with
        // a hold; the third is left only by a swipe to the right.
        Begin("Sample",
            () => Manager.CreateIndicatorWithClickShield(MailButton, isLong => Complete($"long: {isLong}"), tween: true),
            () => Manager.CreateIndicatorWithClickShield(MailButton, isLong => Complete($"long: {isLong}"), tween: true),
            Manager.WaitRightSwipe);
        TapEverywhere();
        Assert.Empty(events);

        Play("tap Tutorial/Indicator/Button");
        Assert.Equal(["long: False"], events);
        Play("hold Tutorial/Indicator/Button 0.5");
        Assert.Equal(["long: False", "long: True"], events);

        // The swipe step must shield the screen from taps just as the pointer did.
        TapEverywhere();
        // Neither a long way to the left nor 60 to the right counts, so the handler must still be
        // there; 200 to the right then ends the step.
        Play("drag Tutorial/ClickShield -400 0", "drag Tutorial/ClickShield 60 0");
        Assert.NotNull(Manager.DragHandler.OnRightSwipeEventAction);
        Play("drag Tutorial/ClickShield 200 0");
        Until(() => !Manager.IsPlayingTutorial);
        Assert.Equal(ScreenType.Exploration, MainUiConnector.Instance.CurrentView);
        // The first entry was checked above. The end comes last and once, after the manager has
        // been switched off.
        Assert.Equal("long: True, ended free", string.Join(", ", events.Skip(1)));
    }

    [Fact]
    public void TheTapThatEndsASceneDoesNotPressWhatIsPointedAtNext()
    {
        Begin("Sample",
            () => TutorialIntroBuilder.ShowScriptAndWaitComplete("Tutorial_Scenario_25", StoryEntryPoint.Beginning),
            () => Manager.CreateIndicatorWithClickShield(MailButton, _ => events.Add("pressed"), tween: true));
        // The button's world position is turned into interface units, which Touch takes, so the
        // taps on the scene fall exactly where the pointer will stand next.
        Vector3 button = MailButton.Position * InterfaceRoot.UnitsPerWorldUnit;
        Vector2 place = new(button.X, button.Y);
        // Two taps carry the scene to its end. Each waits until the scene can be skipped, as an
        // earlier one might be lost.
        for (int line = 0; line < 2; line++)
        {
            Until(() => Stack.Peek() is UiWinStoryPlayer { CanSkip: true });
            Touch.Press(place);
            Touch.Release(place);
            Play("wait .1");
        }

        Play("wait 1");
        Assert.Empty(events);
        Play("tap Tutorial/Indicator/Button");
        Assert.Equal(["pressed"], events);
        // The tap on the button only notes itself and completes no step, so the tutorial has to be
        // ended by hand.
        Manager.ForceToEndTutorial();
    }

    /// <summary>Three units a frame are far too slow for a flick.</summary>
    [Fact]
    public void ASlowSwipeTakesTheViewAlongAndCountsWhereItWouldInTheGame()
    {
        Begin("Sample", Manager.WaitLeftSwipe);
        SceneObject strip = MainViewTargetGroupController.Instance!.Owner;
        float rest = strip.LocalPosition.X;

        // The view must follow the finger nearly all of the 300 units, but that way is too short:
        // after the release it glides back to rest and the step still waits.
        Assert.True(SwipeSlowly(-300) < rest - 290);
        Play("wait 1");
        Assert.Equal((rest, true), (strip.LocalPosition.X, Manager.IsPlayingTutorial));

        // The wrong way doesn't move the view at all, however far the finger goes.
        Assert.Equal(rest, SwipeSlowly(400));
        SwipeSlowly(-400);
        Until(() => !Manager.IsPlayingTutorial);
        Assert.Equal(ScreenType.ScenarioDungeon, MainUiConnector.Instance.CurrentView);

        // Goes three units a frame: for -300 that makes 101 moves, from 0 to -300. The strip's
        // place is read before the release, since afterwards it may glide on or back.
        float SwipeSlowly(int way)
        {
            Touch.Press(Vector2.Zero);
            for (int at = 0; at <= Math.Abs(way); at += 3)
            {
                Touch.Move(new(at * Math.Sign(way), 0));
                Step();
            }

            float reached = strip.LocalPosition.X;
            Touch.Release(new(way, 0));
            Step();
            return reached;
        }
    }

    [Fact]
    public void TheNextTutorialTakesThePlaceOfTheRunningOneAndItsWaits()
    {
        // The wait of First would be over after one second. If it outlived the change, it would
        // complete the step of Second, whose own wait is three seconds.
        Begin("First", () => Manager.CurrentSequenceActionCompleteAfterSeconds(1), () => events.Add("First goes on"));
        Manager.TutorialMap["Second"] = () => new(() => Manager.CurrentSequenceActionCompleteAfterSeconds(3));
        TutorialManager.ActivateTutorialObjectAndStart("Second", null);
        Play("wait 2");
        // After two seconds Second still runs, and neither the next step nor the end callback of
        // First has been heard.
        Assert.Equal(("Second", 0), (Manager.CurrentTutorialName, events.Count));
        Play("wait 2");
        // Second was started without a callback, so this entry comes from the one given with
        // First: it is kept through the change and called when the last tutorial ends. Only Second
        // counts as cleared.
        Assert.Equal(["ended free"], events);
        Assert.Equal(["Second"], PlayedGame.Account.ClearedTutorialNames);
    }

    /// <summary>Also those that come while the pointer is away, between two steps.</summary>
    [Fact]
    public void NewsWaitForTheEnd()
    {
        Begin("Sample", () => Manager.CurrentSequenceActionCompleteAfterSeconds(2));
        // Pushed while the two-second step runs. It must not be in sight after 1.5 seconds, but
        // must come soon after the end.
        UiSysMsgRequestClear.CreateAndPushMessage("Feat done");
        Play("wait 1.5");
        Assert.Null(Stack.Owner.Find<UiSysMsgRequestClear>());
        Play("wait UiSysMsgRequestClear 3");
        Assert.Equal(["ended free"], events);
    }

    [Fact]
    public void AnUnknownNextTutorialEndsTheRunningOneAndThenTheNextQuestIsOffered()
    {
        // With the log emptied, the quest's dialog counts as not yet shown and can be offered
        // again.
        Game.PlayerData.MainQuestDataManager.DialogShownLogClear();
        Begin("First", () => { });
        TutorialManager.ActivateTutorialObjectAndStart("Nonsense", null);
        // No frame is stepped before this check, so the running tutorial must end within the call
        // itself.
        Assert.Equal(["ended free"], events);
        Await<UiWinStoryPlayer>();
    }

    /// <summary>
    /// Each trouble starts a tutorial that can't go on as planned. Except for the one that returns
    /// early, all meet in the checks at the bottom: the end is told once, nothing is noted as
    /// cleared, no swipe handler is left, and the inn's menu and views can be used again.
    /// </summary>
    [Theory]
    [InlineData("no such tutorial")]
    [InlineData("a control that is missing")]
    [InlineData("a control that goes away")]
    [InlineData("a window that does not come")]
    [InlineData("a notice in place of a window")]
    [InlineData("a step that breaks")]
    [InlineData("an answer that breaks")]
    [InlineData("nothing to touch")]
    [InlineData("a swipe that nobody makes")]
    [InlineData("a scene that goes on without it")]
    public void NobodyIsLockedIn(string trouble)
    {
        if (trouble == "no such tutorial") TutorialManager.ActivateTutorialObjectAndStart("Nonsense", () => events.Add("ended free"));
        if (trouble == "a control that is missing")
            Begin("Sample", () => Manager.CreateIndicatorWithClickShield(MailButton, "Nonsense", _ => Complete("tapped"), tween: true));
        if (trouble == "a control that goes away")
        {
            SceneObject control = new("Control", MainUiConnector.Instance.UiRoot) { new TouchBox { Width = 9, Height = 9 } };
            Begin("Sample", () => Manager.CreateIndicatorWithClickShield(control, _ => Complete("tapped"), tween: true));
            // The control goes while the pointer is already on it, unlike the missing one, which
            // is never found.
            control.Destroy();
        }

        if (trouble == "nothing to touch") Begin("Sample", () => { });
        if (trouble == "a step that breaks")
        {
            game.AllowErrors("a spilt mug");
            Action<bool> tapped = _ => throw new InvalidOperationException("a spilt mug");
            Begin("Sample", () => Manager.CreateIndicatorWithClickShield(MailButton, tapped, tween: true));
            Play("tap Tutorial/Indicator/Button");
        }

        if (trouble == "an answer that breaks")
        {
            game.AllowErrors("a spilt mug");
            Begin("Sample", () => Game.Network.GameRateRecord.Record(() => throw new InvalidOperationException("a spilt mug")));
            // The error window lies over the inn here, so this case checks the end itself and
            // leaves before the shared steps that tap the inn's menu.
            Await<UiWinErrorNotification>();
            Assert.Equal(["ended free"], events);
            return;
        }

        if (trouble == "a swipe that nobody makes")
        {
            Begin("Sample", Manager.WaitRightSwipe);
            // Gives up directly instead of waiting for a swipe that never comes.
            Manager.GiveUp(trouble);
        }

        if (trouble == "a scene that goes on without it")
        {
            TutorialManager.ActivateTutorialObjectAndStart(TutorialNames.Gorvath_Sablewick_Tutorial_Inn, () => events.Add("ended free"));
            Await<UiWinStoryPlayer>();
            // The tutorial is given up while its scene is still open. Skipping the scene
            // afterwards completes a wait that nobody holds any more, and that must not tell the
            // end a second time.
            Manager.GiveUp(trouble);
            Play("tap UiWinStoryPlayer/Skip", "wait 1");
        }

        if (trouble == "a window that does not come") Begin("Sample", Manager.WaitForWindowShowing<UiWinPub>);
        if (trouble == "a notice in place of a window")
        {
            // The notice is opened by the same step that waits for the pub. Once it is closed, no
            // window is left that could fulfil the wait.
            Begin("Sample", () =>
            {
                Manager.WaitForWindowShowing<UiWinPub>();
                UiWinSimpleNotification.CreateA1("The pub is shut.");
            });
            Play("tap UiWinSimpleNotification/OK");
        }

        // The manager's object leaves the tree when it lets go, so this covers the troubles that
        // end at once and those that take a while.
        Until(() => !Manager.ActiveInTree);
        Assert.Equal(["ended free"], events);
        Assert.Empty(PlayedGame.Account.ClearedTutorialNames);
        Assert.Null(Manager.DragHandler.OnRightSwipeEventAction);
        Play("tap InnMenu/Mail", "tap UiWinMailBox/Close", "drag BaseUIPanel -500 0", "wait DungeonMenu/Daily");
    }

    [Fact]
    public void ANoticeDuringASceneCanBeAnswered()
    {
        Begin("Sample", () => TutorialIntroBuilder.ShowScriptAndWaitComplete("Main_01_Open", StoryEntryPoint.Beginning));
        Play("wait 1");
        UiWinSimpleNotification.CreateA1("It rains.");
        // The notice lies over the running scene. It must take its tap first, and then the scene
        // must still be there to be followed to its end.
        Play("tap UiWinSimpleNotification/OK", "follow Sample");
        Assert.Equal(["ended free"], events);
    }

    /// <summary>
    /// The places lie near or at the edges of the screen, the last two so low that an arrow placed
    /// simply at the control would leave the allowed range.
    /// </summary>
    [Theory]
    [InlineData(313, 585)]
    [InlineData(-322, 470)]
    [InlineData(0, -600)]
    [InlineData(320, -610)]
    public void TheArrowKeepsToTheScreenAlsoIfItsControlDropsInLater(int x, int y)
    {
        // The control begins 1280 units too high, for example at y 1865 in place of 585, and drops
        // to its place only after the pointer has been made. The arrow must therefore follow and
        // not keep its first reckoning.
        SceneObject control = new("Control", x, y + 1280) { new TouchBox { Width = 58, Height = 58 } };
        MainUiConnector.Instance.UiRoot.Add(control);
        Begin("Sample", () => Manager.CreateIndicatorWithClickShield(control, _ => { }, tween: false));
        Step();
        control.LocalPosition = new(x, y, 0);

        TutorialArrow arrow = Manager.ClickIndicatorOnUI.TutorialArrow;
        // The arrow is looked at in every one of 70 frames, as its movement could carry it out of
        // the screen between two single looks.
        for (int frame = 0; frame < 70; frame++)
        {
            Step();
            Vector2 place = InterfaceRoot.PlaceOf(arrow.ArrowSpriteObject).Translation;
            Assert.InRange(MathF.Abs(place.X), 0, 320);
            Assert.InRange(MathF.Abs(place.Y), 0, 600);
        }
    }

    /// <summary>
    /// The pairs say whether the middle and the corner of the screen are dark. A plain button
    /// leaves both dark; a card of 200 by 300 around the middle lights the middle alone; a window
    /// lights both.
    /// </summary>
    [Fact]
    public void WhatAControlBelongsToStaysLightAndWindowsDoSoWhole()
    {
        Vector2 middle = Vector2.Zero, corner = new(-300, 500);
        Assert.Equal((true, true), DimmedBy(MailButton));

        SceneObject control = new("Control", 0, -100) { new TouchBox { Width = 58, Height = 58 } };
        SceneObject card = new SceneObject("Card") { new LitAsOne { Extent = new(0, 0, 200, 300) } }.With(control);
        MainUiConnector.Instance.UiRoot.Add(card);
        Assert.Equal((false, true), DimmedBy(control));

        Play("open UiWinMailBox", "wait 1");
        Assert.Equal((false, false), DimmedBy(Window<UiWinMailBox>().Owner.FindObject("Close")!));

        (bool Middle, bool Corner) DimmedBy(SceneObject target)
        {
            // No tutorial runs here, so the manager's object has to be switched on by hand for the
            // pointer to show.
            Manager.Owner.Active = true;
            Manager.CreateIndicatorWithClickShield(target, _ => { }, tween: false);
            Step();
            List<Sprite> sides = Manager.ClickIndicatorOnUI.ClickShieldFader.Owner.FindAll<Sprite>();
            // Whatever else is dark, no side of the shield may cover the target itself.
            Assert.DoesNotContain(sides, side => IsOver(side, InterfaceRoot.PlaceOf(target).Translation));
            return (sides.Exists(side => IsOver(side, middle)), sides.Exists(side => IsOver(side, corner)));
        }

        static bool IsOver(Sprite side, Vector2 place) => LitAsOne.OnScreen(side.Owner, side.Bounds).Contains(place);
    }

    [Fact]
    public void APressOfTheWrongKindIsExplainedUntilTheRightOneComes()
    {
        SceneObject root = MainUiConnector.Instance.UiRoot;
        ModuleDungeonHeroSkillButton button =
            CommonProcedure.CreateInstanceUnder<ModuleDungeonHeroSkillButton>(root, ModuleDungeonHeroSkillButton.Template)!;
        Begin("Sample",
            () => TutorialScenarioDungeonBuilder.CreateIndicatorWithClickShieldUntilLongPressForSkillButton(Manager, button),
            () => TutorialScenarioDungeonBuilder.CreateIndicatorWithClickShieldUntilShortPressForSkillButton(Manager, button));
        const string tap = "tap Tutorial/Indicator/Button", hold = "hold Tutorial/Indicator/Button 0.5", read = "tap UiWinStoryPlayer/Skip";
        // The first step wants a hold: two taps are each answered with a scene to read, then the
        // hold completes it. The second step wants a tap, so the next hold is explained in turn.
        Play(tap, read, tap, read, hold, hold, read);
        Assert.Empty(events);
        // Only the right press in the last step brings the end.
        Play(tap);
        Assert.Equal(["ended free"], events);
    }

    [Fact]
    public void OneTipForGrowthIsShownAtATimeAndCraftingWaitsForARecipe()
    {
        const int recipe = 700201;
        game.AllowDrift();
        MainQuestSteps.JumpTo(game, quest: 30);
        Play("open GrowthTipSample", "wait GrowthTipControl");
        // Without a recipe in the bag, the tip for crafting must not be offered.
        Assert.DoesNotContain(Window<GrowthTipSample>().Owner.FindAll<GrowthTipItem>(), tip => tip.TipType == GrowthTipType.EvolveEquip);

        Play("close windows");
        Game.PlayerData.InventoryData.AddItem(Game.ItemGenSpec.CreateMiscItem(recipe, 1), isNew: false);
        Play("open GrowthTipSample", "wait GrowthTipControl");
        // With the recipe each type has its tip. Single fails if the page of the tip tapped before
        // is still there.
        foreach (GrowthTipType type in Enum.GetValues<GrowthTipType>())
        {
            Play($"tap GrowthTipControl/{type}");
            GrowthTipDescPanel page = Assert.Single(Window<GrowthTipSample>().Owner.FindAll<GrowthTipDescPanel>());
            Assert.Equal(type, page.TipType);
        }
    }

    private static TutorialData CreateMailTutorial() => new(
        () => TutorialIntroBuilder.ShowScriptAndWaitComplete("Main_01_Open", StoryEntryPoint.Beginning),
        () => Manager.CreateIndicatorWithClickShield(MenuPanel.Instance!.Owner, "Mail", _ =>
        {
            // The mailbox is asked for before the step is completed, as the next step does nothing
            // but wait for that window.
            MenuPanel.Instance.InnMenuController.OnClickMailButton();
            Manager.CurrentSequenceActionCompleted();
        }, tween: true),
        Manager.WaitForWindowShowing<UiWinMailBox>);

    /// <summary>
    /// Taps a grid of 9 rows by 5 columns, 45 places, leaving out those where the pointer itself
    /// would be hit. Press and release fall in different frames, as a real tap would. No window may
    /// be open at the end.
    /// </summary>
    private static void TapEverywhere()
    {
        for (int y = -600; y <= 600; y += 150)
        {
            for (int x = -320; x <= 320; x += 160)
            {
                Vector2 place = new(x, y);
                if (Touch.ObjectAt(place) is { } hit && hit.IsBelow(Manager.ClickIndicatorOnUI.Owner)) continue;
                Touch.Press(place);
                Step();
                Touch.Release(place);
                Step();
            }
        }

        Assert.Equal(0, Stack.Count);
    }

    /// <summary>
    /// The map holds a function that makes the tutorial, not the tutorial itself. The callback
    /// looks at the manager when it is called: "ended free" means that the manager was already out
    /// of the way, "ended" that it still stood there.
    /// </summary>
    private void Begin(string name, params List<Action> steps)
    {
        Manager.TutorialMap[name] = () => new(steps);
        TutorialManager.ActivateTutorialObjectAndStart(name, () => events.Add(Manager.ActiveInTree ? "ended" : "ended free"));
    }

    private void Complete(string what)
    {
        // Noted before the step is completed, because completing the last one may call the end
        // callback, whose entry has to come after this.
        events.Add(what);
        Manager.CurrentSequenceActionCompleted();
    }
}
