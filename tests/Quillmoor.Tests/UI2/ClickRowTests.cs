/*
 * Clicks one fixed point on the screen again and again in a played game and checks what each click
 * reaches while windows close, heroes move up or buttons change there. The constructor starts the
 * game and enters it for each test, as xUnit makes a new instance per test, and Dispose ends it.
 * ClickRow sends the touches and lets the frames pass between them.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.UI2Tests;

/// <summary>An unhurried hand clicks the same place again and again, a little slower than a double click.</summary>
public sealed class ClickRowTests : IDisposable
{
    /// <summary>
    /// The finger is down for 6 frames and up for the other 15 of the 21.
    /// </summary>
    private const int HeldFrames = 6, FramesFromPressToPress = 21, Row = 4;

    private readonly PlayedGame game = new();

    public ClickRowTests()
    {
        game.StartOn("device");
        EnterAs("mid");
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachClickClosesANotice()
    {
        for (int notice = 0; notice < Row; notice++) UiWinSimpleNotification.CreateA1($"Notice {notice}");
        Until(() => Stack.Peek()!.CurrentState == UiWindow.WindowState.Open);
        // Four clicks for four notices: one click swallowed, or spent on a window still opening,
        // would leave the count above 0.
        ClickRow(Stack.Peek()!.Owner.FindObject("OK")!);
        Assert.Equal(0, Stack.Count);
    }

    [Fact]
    public void EachClickOnAPlaceTakesOutTheHeroWhoHasMovedUp()
    {
        RestaurantSpec meal = Game.RestaurantSpecManager.GetAllSpecs()[0];
        UiWinPopUpSelectCookWorker window = UiWinPopUpSelectCookWorker.Create(meal, workers: null);
        Assert.Equal(Row, JobSteps.Pick(window.Picker, Row).Count);
        // The place stays and the heroes shift into it, so four clicks on the first icon empty the
        // whole choice.
        ClickRow(window.Picker.Places.Icons[0].Owner);
        Assert.Empty(window.Picker.Selected);
    }

    [Fact]
    public void WhatPaysUnderTheFingerWaitsUntilItCanHaveBeenRead()
    {
        Play("open UiWinHeroManagement.Equipment", "wait 1");
        SceneObject upgrade = Stack.Peek()!.Owner.FindObject("Reinforce")!;
        ClickRow(upgrade, clicks: 2);
        Await<UiWinBlacksmith>();
        // The first click opens the blacksmith. The second comes 21 frames after it and must not
        // pay for anything there.
        Assert.Equal(0, game.Proxy.Count("/item/reinforce"));
    }

    [Fact]
    public void WhatComesUpInThePlaceOfAnotherButtonWaitsToo()
    {
        Play("open UiWinPopUpAdventPrepare", "wait 1");
        ClickRow(Stack.Peek()!.Owner.FindObject("Start")!, clicks: 2);
        // One start and no complete: the second click hits the place where Collect has come up. A
        // second later Collect does take a tap, so it is only held back for a while.
        Assert.Equal((1, 0), (game.Proxy.Count("/adventquest/start"), game.Proxy.Count("/adventquest/complete")));
        Play("wait 1", "tap UiWinPopUpAdventPrepare/Collect", "wait UiWinPopUpAdventPrepare/Start");
    }

    private static void ClickRow(SceneObject button, int clicks = Row)
    {
        // Measured once, before the first press, because the button may be gone when the later
        // clicks come.
        Vector2 at = SceneNames.MiddleOf(button);
        for (int click = 0; click < clicks; click++)
        {
            Touch.Press(at);
            Frames(HeldFrames);
            Touch.Release(at);
            Frames(FramesFromPressToPress - HeldFrames);
        }
    }

    private static void Frames(int count)
    {
        for (int i = 0; i < count; i++) Step();
    }
}
