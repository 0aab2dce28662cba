/*
 * Checks popups in a bare game scene, without login or server: how often handlers run, which
 * windows close together, and what they show. The base class supplies the stack, the account, time
 * in frames and the presses; handlers write words into one list that the tests compare. Answer
 * lets the top window finish opening and then taps one of its buttons, whereas Hammer presses from
 * the first frame on. Removing a window from the stack also takes those above it along, and
 * several tests are about what must still happen then.
 */
namespace Quillmoor.Tests.UI2Tests;

public sealed class PopUpTests : GameScene
{
    private readonly List<string> heard = [];

    [Fact]
    public void HoweverOftenAButtonIsPressedItsHandlerRunsOnce()
    {
        // Just the price asked below. The popup only asks and takes no gems itself, so ten are
        // enough for both rounds.
        Account.AddGem(10);
        // In each row the button's own handler says yes and every other one says no, so a wrong
        // handler shows up as well as a repeated one.
        Action yes = () => heard.Add("yes"), no = () => heard.Add("no");
        (Func<UiWindow> Open, string Button)[] popUps =
        [
            (() => UiWinSimpleNotification.CreateA1("", yes), "OK"),
            (() => UiWinSimpleConfirm.CreateB1("", yes, no), "OK"),
            (() => UiWinSimpleConfirm.CreateB1("", no, yes), "Cancel"),
            (() => UiWinSimpleSelection.CreateB2("", "", "", yes, "", no, no), "Left"),
            (() => UiWinSimpleSelection.CreateB2("", "", "", no, "", yes, no), "Right"),
            (() => UiWinSimpleSelection.CreateB2("", "", "", no, "", no, yes), "Close"),
            (() => UIWinOpenContentConfirm.Create(new(), yes), "OK"),
            (() => WinAmountOfGoodsGained.CreateGem("", 1, yes), "OK"),
            (() => UiWinSimpleConfirmUseGem.Create(10, "", yes, no), "OK"),
            (() => UiWinSimpleConfirmUseGem.Create(10, "", no, yes), "Cancel"),
            (() => UiWinSimpleConfirmUseGold.Create(0, "", yes, no), "OK"),
            (() => UiWinSimpleConfirmUseMedal.Create(0, "", yes, no), "OK"),
            (() => UiWinSimpleConfirmUseMimicCoin.Create(0, "", yes, no), "OK"),
            (() => UIWinPopUpStaminaRefillCostSelect.Create(_ => yes(), _ => no()), "OK"),
        ];
        // The second round runs with game time stopped: popups have to open, answer and close
        // nevertheless.
        foreach (float timeScale in (float[])[1, 0])
        {
            GameTime.Scale = timeScale;
            foreach ((Func<UiWindow> open, string name) in popUps)
            {
                heard.Clear();
                UiWindow window = open();
                // Presses begin while the popup is opening and go on for 40 frames, so early ones,
                // the one that counts and late ones are all covered.
                Hammer(window.Owner.FindObject(name)!, frames: 40);
                Assert.Equal($"{window.GetType().Name}: yes, 0 left", $"{window.GetType().Name}: {string.Join(' ', heard)}, {Stack.Count} left");
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatWaitsForAWindowGoesOnWhenOneBelowTakesItAlong(bool isOpen)
    {
        Action next = () => heard.Add("next");
        (string Name, Func<UiWindow> Open)[] windows =
        [
            ("opened content", () => UIWinOpenContentConfirm.Create(new(), next)),
            ("gained goods", () => WinAmountOfGoodsGained.CreateGem("", 1, next)),
            ("quest", () => UiWinPopUpPubSubQuestResult.Create(new(), [], null, next)),
            ("calendar", () => UiWinAttendCheckCalendar.Create(withAnimation: false, next)),
        ];
        foreach ((string name, Func<UiWindow> open) in windows)
        {
            heard.Clear();
            UiWindow below = UiWinSimpleNotification.CreateA1("");
            open();
            // Without these frames the window is removed before it has opened, and the waiting
            // callback has to run in that case too.
            if (isOpen) Frames(Opened);
            // Takes the lower window and the one above it off the stack. The callback of the upper
            // one must run exactly once although nobody answered it, or whatever waits for it
            // would stand still.
            Stack.RemoveWindowFromStack(below);
            Frames(Opened);
            Assert.Equal($"{name}: next, 0 left", $"{name}: {string.Join(' ', heard)}, {Stack.Count} left");
        }
    }

    [Fact]
    public void ANewInnkeeperIsAskedForANameWhateverClosesBelow()
    {
        UiWindow below = UiWinSimpleNotification.CreateA1(""), question = UiWindowCreateNickName.Create("", callback: null);
        Frames(Opened);
        Stack.RemoveWindowFromStack(below);
        Stack.CloseAllWindowStack();
        // The question for a name survives both the removal of the window below and the closing of
        // all.
        Assert.Same(question, Stack.Peek());
    }

    [Fact]
    public void AHandlerFindsItsPopUpGoneExceptThatOfGainedGoods()
    {
        // The first handler runs when its own popup has left the stack, so the new one stands
        // alone. The popup of gained goods is still on top when its handler runs, and the handler
        // closes the stack itself, which must not call it a second time.
        UiWinSimpleConfirm question = UiWinSimpleConfirm.CreateB1("", () => WinAmountOfGoodsGained.CreateGold("", 1234567, () =>
        {
            heard.Add(Stack.Peek()!.GetType().Name);
            Stack.CloseAllWindowStack();
        }));
        Answer("OK");
        WinAmountOfGoodsGained gain = Stack.FindWindow<WinAmountOfGoodsGained>()!;
        Assert.Equal((false, 1, "1,234,567"), (question.IsInStack, Stack.Count, gain.CountLabel.Text));
        Assert.Equal("coinicon", gain.GoodsIcon.SpriteName);
        // Hide alone neither counts as an answer nor takes this window off the stack, so the OK
        // button can still be tapped afterwards.
        gain.Hide();
        Assert.Empty(heard);
        Answer("OK");
        Assert.Equal([nameof(WinAmountOfGoodsGained)], heard);
        Assert.Equal(0, Stack.Count);
    }

    [Fact]
    public void APopUpIsAsHighAsItsTextUpToTheScreen()
    {
        // The expected heights are only right with the real measures of the letters.
        LayoutCheck.UseRealFonts();
        List<int> heights = [];
        foreach (int lines in (int[])[1, 4, 22])
        {
            UiWinSimpleConfirm window = UiWinSimpleConfirm.CreateB1(string.Join('\n', Enumerable.Repeat("A [FF0000]warm[-] bed", lines)));
            Frames(80);
            Assert.Empty(LayoutCheck.Window(window.Owner));
            heights.Add(window.PanelContents.Get<HangingSign>()!.Height);
            window.Hide();
        }

        Assert.InRange(heights[0], 200, 280);
        // Three more lines add 90 to 130, some 37 each. By that measure 22 lines would ask for
        // about 240 + 21 * 37 = 1,017, so the last range shows that the height is held back by the
        // screen.
        Assert.InRange(heights[1] - heights[0], 90, 130);
        Assert.InRange(heights[2], 700, 900);
    }

    [Fact]
    public void OnlyTheFirstErrorIsShownAndStopsTime()
    {
        UiWinErrorNotification first = UiWinErrorNotification.Create("first")!;
        // While one error is standing, Create gives null, so callers have to expect that.
        Assert.Null(UiWinErrorNotification.Create("second"));
        Frames(Opened);
        Assert.Equal((first, 0, true), (Stack.Peek(), GameTime.Scale, Game.IsExit));
        Answer("OK");
        // Time runs again at the tap itself, but the window and the exit flag need two more frames
        // to go.
        Assert.Equal(1, GameTime.Scale);
        Frames(2);
        Assert.Equal((false, 0, false), (first.Exists(), Stack.Count, Game.IsExit));
    }

    [Fact]
    public void WhatMustBeAnsweredOutlivesTheWindowsAroundIt()
    {
        UiWinSimpleNotification below = UiWinSimpleNotification.CreateA1("below");
        UiWinSimpleNotification last = UiWinSimpleNotification.CreateA1("last", () => heard.Add("yes"));
        // Stands between two ordinary windows. Removing the lower one, closing the top one and
        // closing all may each take the others, but only OK ends this one.
        last.MustBeAnswered = true;
        UiWinSimpleNotification.CreateA1("above");
        Frames(Opened);
        Stack.RemoveWindowFromStack(below);
        Stack.CloseTopWindow();
        Stack.CloseAllWindowStack();
        Assert.Equal((1, last), (Stack.Count, Stack.Peek()));
        Frames(Opened);
        Answer("OK");
        Assert.Equal((0, "yes"), (Stack.Count, heard.Single()));
    }

    [Fact]
    public void TheWaitingPopUpEndsOnlyAfterItHasOpenedAndItsWaitIsOver()
    {
        bool isDone = true;
        // The pending picture keeps the popup from opening. Its condition is already true, and yet
        // 120 frames must not let it finish.
        Game.TextureResourceAllocationPendingList.ReserveAllocation("slow");
        WinPopUp2C1 window = WinPopUp2C1.CreateC1WithoutTimer("", "before", "after", () => isDone, () => heard.Add($"{Stack.Count} left"), .5f);
        Frames(120);
        Game.TextureResourceAllocationPendingList.RemoveReservation("slow");
        Frames(35);
        // Withdrawn before the popup has ended, so from here on only the condition holds it back,
        // far beyond its half second.
        isDone = false;
        Frames(60);
        Assert.Equal(("before", true), (window.MessageLabel.Text, window.LoadingIcon.ActiveInTree));
        isDone = true;
        Frames(2);
        // The text changes and the icon goes first; the callback follows some frames later, when
        // the popup has already left the stack.
        Assert.Equal(("after", false, 0), (window.MessageLabel.Text, window.LoadingIcon.ActiveInTree, heard.Count));
        Frames(20);
        Assert.Equal(["0 left"], heard);
    }

    /// <summary>
    /// Values that name no known content give an empty message, not an error or a raw key.
    /// </summary>
    [Theory]
    [InlineData(MainQuestOpenContentType.Floor, "AlchemyRoom", "A new floor: Alchemy Lab!")]
    [InlineData(MainQuestOpenContentType.Scenario, "Cave_Easy_03", "A new floor: Ratway!")]
    [InlineData(MainQuestOpenContentType.Floor, "Attic", "")]
    [InlineData(MainQuestOpenContentType.Exploration, "-7", "")]
    [InlineData(MainQuestOpenContentType.LockContent, "Nothing", "")]
    public void NewContentIsCalledByItsNameOrNotAtAll(MainQuestOpenContentType type, string value, string expected)
    {
        MainQuestSpec quest = new() { OpenContentType = type, OpenContentValue = value, OpenContentText = "Open_Floor" };
        Assert.Equal(expected, UIWinOpenContentConfirm.Create(quest, null).MessageLabel.Text);
    }

    [Fact]
    public void APriceThatIsTooHighExplainsItselfAndFollowsThePurse()
    {
        // One gem short of the price, so the popup starts with a grey button and a red number.
        Account.AddGem(1499);
        UiWinSimpleConfirmUseGem window = UiWinSimpleConfirmUseGem.Create(1500, "Buy?", () => heard.Add("bought"), null);
        Assert.Equal(["Buy?", ConstString.UI_UseGemMessageTemplate, "1,500"], Texts(window));
        Assert.Equal(("ui_img_button_gray", new Color(1, 0, 0)), (window.ConfirmButtonSprite.SpriteName, window.GemCost.CostValue.Color));
        Answer("OK");
        // OK opens an explanation on top instead of calling the handler. The gem added meanwhile
        // must change the colours of the popup below, without it being opened again.
        Assert.IsType<UiWinSimpleConfirm>(Stack.Peek());
        Account.AddGem(1);
        Answer("Cancel");
        Assert.Equal(("ui_img_button_ok", Color.White, 0), (window.ConfirmButtonSprite.SpriteName, window.GemCost.CostValue.Color, heard.Count));
        Answer("OK");
        Assert.Equal(["bought"], heard);
        // The popup takes nothing from the purse; paying is left to the handler.
        Assert.Equal(1500, Account.GemCount);
        Assert.Equal(["Alone", "5"], Texts(UiWinSimpleConfirmUseGem.Create(5, "Alone", null, null, useCustom: true)));

        // Reads the labels under Rows in their order, without the last two.
        static IEnumerable<string> Texts(UiWindow window) =>
            window.Owner.FindObject("Rows")!.FindAll<Label>().SkipLast(2).Select(label => label.Text);
    }

    /// <summary>
    /// Needs a window on the stack. The frames come first because a press on a window that is still
    /// opening is not taken.
    /// </summary>
    private static void Answer(string button)
    {
        Frames(Opened);
        Tap(Stack.Peek()!.Owner.FindObject(button)!);
    }
}
