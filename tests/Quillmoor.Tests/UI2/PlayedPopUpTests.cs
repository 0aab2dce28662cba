/*
 * Plays popups against a logged-in guest and a server, with taps, keys and typed text given as
 * short commands to PlayedGame.Play. Tests open a window, wait with AwaitOpen or Until, press
 * something, and then compare the window stack with the words the handlers left in the shared
 * list. Where something is paid, the client's account (Player) is held against the server's
 * (Stored), since both keep their own count of gems. HammerUntilAnswered presses a button frame
 * after frame to show that impatience costs nothing extra.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.UI2Tests;

/// <summary>What needs a player who has logged in: the back key, and popups that speak to the server.</summary>
public sealed class PlayedPopUpTests : IDisposable
{
    private const string Back = "key Escape";
    private const int PatientPresses = 4;

    private readonly PlayedGame game = new();
    private readonly List<string> heard = [];

    public PlayedPopUpTests()
    {
        game.StartOn("device");
        EnterAsGuest("Marla");
    }

    /// <summary>
    /// The client's copy of the account. SetGem changes only this one, so tests can make the two
    /// sides differ.
    /// </summary>
    private static AccountData Player => Game.PlayerData.AccountData;

    private static string Message => Window<UiPopUp>().MessageLabel.Text;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheBackKeyAnswersAsEachPopUpWants()
    {
        // The table below pairs each popup with the word that the back key must bring forth. An
        // empty word means that it closes without calling any handler.
        Action yes = () => heard.Add("yes"), no = () => heard.Add("no");
        (Action Open, string Heard)[] popUps =
        [
            (() => UiWinSimpleNotification.CreateA1("", yes), "yes"),
            (() => UiWinSimpleConfirm.CreateB1("", yes, no), "no"),
            (() => UiWinSimpleConfirm.CreateB1("", yes), ""),
            (() => UiWinSimpleSelection.CreateB2("", "", "", yes, "", yes, no), ""),
            (() => UIWinOpenContentConfirm.Create(new(), yes), "yes"),
            (() => WinAmountOfGoodsGained.CreateGem("", 1, yes), "yes"),
            (() => UiWinSimpleConfirmUseGem.Create(1, "", yes, no), "no"),
            (() => UiWinSimpleConfirmUseGold.Create(1, "", yes, no), ""),
        ];
        foreach ((int row, (Action open, string expected)) in popUps.Index())
        {
            heard.Clear();
            open();
            // The first press comes while the popup is still opening and must do nothing: it is
            // still there and no handler has run. Only the press after AwaitOpen answers it.
            Play(Back);
            AwaitOpen();
            // The row number is part of both sides so that a failure tells which popup it was.
            Assert.Equal((row, 1, 0), (row, Stack.Count, heard.Count));
            Play(Back);
            Assert.Equal((row, 0, expected), (row, Stack.Count, string.Join(' ', heard)));
        }
    }

    [Fact]
    public void ThePopUpBelowANoticeIsStillAnsweredByTheBackKey()
    {
        Action yes = () => heard.Add("yes"), no = () => heard.Add("no");
        Action[] popUps =
        [
            () => UiWinSimpleConfirm.CreateB1("", yes, no),
            () => UIWinOpenContentConfirm.Create(new(), yes),
            () => UiWinSimpleConfirmUseGem.Create(1, "", yes, no),
        ];
        foreach (Action open in popUps)
        {
            open();
            UiWinSimpleNotification.CreateA1("");
            AwaitOpen();
            // This press takes the notice away. After another wait, the next one has to reach the
            // popup that was covered, with the same answer as if it had stood alone.
            Play(Back);
            AwaitOpen();
            Play(Back);
            Assert.Equal(0, Stack.Count);
        }

        Assert.Equal(["no", "yes", "no"], heard);
    }

    [Fact]
    public void TheBackKeyClosesOneWindowAfterTheOther()
    {
        UiWinSimpleNotification.CreateA1("", () => heard.Add("below"));
        WinAmountOfGoodsGained.CreateGem("", 1, () => heard.Add("above"));
        AwaitOpen();
        Play(Back);
        Assert.Equal((1, "above"), (Stack.Count, Assert.Single(heard)));
        Play(Back);
        Assert.Equal((0, "above below"), (Stack.Count, string.Join(' ', heard)));
    }

    [Fact]
    public void TheBackKeyReachesNoPopUpThatHasGoneOrThatLiesBelowOneThatMustStay()
    {
        UiWinSimpleConfirm below = UiWinSimpleConfirm.CreateB1("");
        UiWinSimpleNotification.CreateA1("", () => heard.Add("gone"));
        AwaitOpen();
        // Hiding the lower window takes the notice above along without running its handler. The
        // back key then finds an empty stack and brings the question about leaving the game.
        below.Hide();
        Play(Back);
        AwaitOpen();
        Assert.Equal(ConstString.UI_ApplicationExitMsg, Message);

        UiWinSimpleNotification.CreateA1("", () => heard.Add("covered"));
        // Its condition stays false, so it never ends by itself. The back key must neither close
        // it nor reach the notice below it.
        WinPopUp2C1 waiting = WinPopUp2C1.CreateC1WithoutTimer("", "", "", () => false, null, 0);
        AwaitOpen();
        Play(Back);
        Assert.Same(waiting, Stack.Peek());
        Assert.Empty(heard);
    }

    [Fact]
    public void APressSparklesOnceWhereTheFingerIs()
    {
        SceneObject stage = UiEffectCameraManager.Instance.Owner;
        Touch.Press(new Vector2(-200, 300));
        // The finger rests for five frames, yet there may be only one living effect, within a
        // distance of 1 from the finger.
        for (int i = 0; i < 5; i++) Loop.Step();
        SceneObject sparks = Assert.Single(stage.FindAll<Effect>(), effect => effect is { IsAlive: true, Recipe.Name: "fx_touch_main" }).Owner;
        Assert.True(Vector2.Distance(new(-200, 300), InterfaceRoot.PlaceOf(sparks).Translation) < 1);
    }

    [Fact]
    public void EveryWindowCanBeLeft()
    {
        // Windows that need more than a single back key. The one for a nickname leads to a
        // confirmation that is cancelled, and it goes only once a name has been typed and
        // accepted.
        Dictionary<string, string[]> waysOut = new()
        {
            [nameof(WinPopUp2C1)] = ["wait 3"],
            [nameof(UiWinPolicyAgreement)] = ["tap UiWinPolicyAgreement/Cancel", "tap UiWinSimpleConfirm/OK"],
            [nameof(UiWindowCreateNickName)] =
            [
                Back, Back, "tap UiWinSimpleConfirm/Cancel", "tap UiWindowCreateNickName/Name", "type Odile", "tap UiWindowCreateNickName/OK",
                "gone UiWindowCreateNickName",
            ],
            [nameof(UiWinStoryPlayer)] = ["tap UiWinStoryPlayer/Skip", "gone UiWinStoryPlayer"],
            [nameof(UiWinErrorNotification)] = ["tap UiWinErrorNotification/OK", "wait Touch"],
        };

        // The error popup comes last: its way out leads to the title.
        foreach ((string name, Action open) in WindowSamples.All.OrderBy(sample => sample.Key == nameof(UiWinErrorNotification)))
        {
            open();
            // Some samples leave nothing on the stack, so there is nothing to wait for, and
            // AwaitOpen would wait in vain.
            if (Stack.Count == 0) continue;
            AwaitOpen();
            Play(waysOut.GetValueOrDefault(name, [Back]));

            // A result is presented to its end first, and may lead on to a list.
            for (int press = 0; press < PatientPresses && Stack.Count > 0; press++) Play("wait 3", Back);
            Assert.Equal((name, 0), (name, Stack.Count));
        }
    }

    [Fact]
    public void AnotherNameIsPaidOnceAndOnlyWhenTheServerTakesIt()
    {
        const string ok = "tap UiWinPopupChangeUserName/OK", notice = "wait UiWinSimpleNotification", read = "tap UiWinSimpleNotification/OK";
        long gems = Player.GemCount, price = Game.QuillmoorConstantSpecManager.Constants.ChangeNameGemCost;
        UiWinPopupChangeUserName window = UiWinPopupChangeUserName.Create(() => heard.Add(Player.UserName));
        // The field holds 24 letters, and the b that follows is dropped.
        Play("tap UiWinPopupChangeUserName/Name", "type " + new string('a', 24), "type b");
        Assert.Equal(new string('a', 24), window.UserNameInputLabel.Text);
        window.UserNameInput.Value = "";
        // An ñ counts as two, so twelve of them fill the 24 places and a thirteenth is refused.
        Play("type " + new string('ñ', 12), "type ñ", "expect UiWinPopupChangeUserName/Count 24/24");
        (string, string)[] refusals = [("Marla", ConstString.UI_UserNameIsYours), ("?!", string.Format(ConstString.UI_UserNameNotVerified, 24))];
        foreach ((string refused, string reason) in refusals)
        {
            window.UserNameInput.Value = refused;
            Play(ok, notice);
            Assert.Equal((reason, gems), (Message, Player.GemCount));
            Play(read);
        }

        window.UserNameInput.Value = "Odile";
        // One gem too few: OK leads to a confirmation instead of a purchase, and cancelling it
        // returns to the window with the name still in it.
        Player.SetGem(price - 1);
        Play(ok, "tap UiWinSimpleConfirm/Cancel");
        Player.SetGem(gems);
        HammerUntilAnswered(window.Owner.FindObject("OK")!);
        Play(notice);
        // However many presses there were, the price is taken once, and the callback has run once
        // and already sees the new name.
        Assert.Equal((ConstString.UI_UserNameChangedMsg, gems - price), (Message, Player.GemCount));
        Play(read);
        Assert.Equal((0, "Odile"), (Stack.Count, Assert.Single(heard)));

        // The client now believes that it can pay, so the refusal has to come from the server. The
        // gems then stay as they were on both sides.
        Player.SetGem(price);
        UiWinPopupChangeUserName.Create(null).UserNameInput.Value = "Again";
        Play(ok, notice);
        Assert.Equal(("You can change your name once every 30 days.", price), (Message, Player.GemCount));
        AccountInfo stored = Stored();
        Assert.Equal(("Odile", gems - price), (stored.name, stored.gem));
        // Brings the client back in line with the server after the number made up above.
        Player.SetGem(stored.gem);
    }

    [Fact]
    public void ASecondEnterWhileANameIsBeingTakenAsksNothing()
    {
        const string change = "/account/changeusername", exists = "/account/isexistusername";
        // Counted beforehand, because the login may have asked the same question.
        int asked = game.Proxy.Count(exists);
        // Keeps the request for the new name from being answered until release is called, which
        // leaves a window of time for the second Enter.
        Action release = game.Proxy.Hold(change);
        InputField field = UiWindowCreateNickName.Create("", (_, name) => heard.Add(name)).UserIDText;
        AwaitOpen();
        field.Value = "Odile";
        field.Submitted!();
        Until(() => game.Proxy.Count(change) == 1);
        field.Submitted();
        release();
        Until(() => heard.Count == 1 && Stack.LoadingIndicatorRequested == 0);
        // The second Enter would first ask whether the name exists, so one question more than
        // before shows that it was ignored.
        Assert.Equal((1, asked + 1), (Stack.Count, game.Proxy.Count(exists)));
        Player.SetGem(Stored().gem);
    }

    [Fact]
    public void AFullListOffersOneExtensionThatIsPaidOnceOnBothSides()
    {
        // Sets the size to 0 on the server and, through the chained assignment, on the client too.
        // One extension then costs 50 gems and gives 5 places.
        game.ChangeOnServer(account => account.invenSizeHero = Player.HeroInventorySize = 0);
        (long, int) expected = (Player.GemCount - 50, 5);
        CommonProcedure.CreateNotEnoughInventoryPopUp(InventoryType.Hero);
        HammerUntilAnswered(Stack.Peek()!.Owner.FindObject("OK")!);
        Until(() => Stack.LoadingIndicatorRequested == 0);
        AccountInfo stored = Stored();
        Assert.Equal(expected, (stored.gem, stored.invenSizeHero));
        Assert.Equal(expected, (Player.GemCount, Player.HeroInventorySize));

        // At 500 the list can't grow any more, so a notice with the reason takes the place of the
        // offer.
        game.ChangeOnServer(account => account.invenSizeHero = Player.HeroInventorySize = 500);
        CommonProcedure.CreateNotEnoughInventoryPopUp(InventoryType.Hero);
        Dismiss(ConstString.UI_NotEnoughHeroInventorySizeMsg + "\n\n" + ConstString.UI_InventorySizeIsAlreadyMaxMsg);
    }

    private static void HammerUntilAnswered(SceneObject button)
    {
        // The window has to be remembered before the first press, since the end is recognised by
        // another window, or none, being on top.
        UiWindow window = Stack.Peek()!;
        Until(() =>
        {
            GameScene.Hammer(button, frames: 1);
            return Stack.Peek() != window;
        });
    }

    /// <summary>
    /// Needs a window on the stack: with none, the state never equals Open and the wait can't
    /// succeed.
    /// </summary>
    private static void AwaitOpen() =>
        Until(() => Stack.LoadingIndicatorRequested == 0 && Stack.Peek()?.CurrentState == UiWindow.WindowState.Open);

    /// <summary>
    /// Asks the server afresh and steps the game until the answer has arrived, so the result
    /// doesn't come from the client's own count.
    /// </summary>
    private static AccountInfo Stored()
    {
        AccountInfo? stored = null;
        Game.Network.Account.Retrieve(info => stored = info);
        Until(() => stored is not null);
        return stored!;
    }
}
