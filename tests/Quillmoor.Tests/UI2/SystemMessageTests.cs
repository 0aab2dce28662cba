/*
 * Checks the banners that report news such as a new level or a finished quest. Messages are pushed
 * at once but shown only after SetStarted, and those of one kind follow each other while different
 * kinds stand side by side. Quest news also waits for a presentation window to close, which the
 * tests control through the condition they pass to it. Timing is counted in frames, and Banners
 * tells what is readable at a given moment.
 */
namespace Quillmoor.Tests.UI2Tests;

public sealed class SystemMessageTests : GameScene
{
    /// <summary>
    /// The time of one banner in frames: shortly before it the next of the same kind is still
    /// waiting, shortly after it the two overlap.
    /// </summary>
    private const int Shown = 120;

    /// <summary>
    /// Takes the last label of each banner and leaves out those that are fully transparent, so a
    /// banner that exists but can't be seen doesn't count.
    /// </summary>
    private static string Banners => string.Join(", ", Stack.Owner.FindAll<UiSystemMessageBase>()
        .SelectMany(banner => banner.Owner.FindAll<Label>().TakeLast(1)).Where(label => label.FinalAlpha > 0).Select(label => label.Text));

    [Fact]
    public void BannersOfOneKindTakeTurnsInRealTimeOnceTheInnIsOpen()
    {
        int hidden = 0;
        // With game time standing still, the banners can only move on by real time.
        GameTime.Scale = 0;
        UiSysMsgLevelUp.CreateAndPushMessage(2, () => hidden++);
        UiSysMsgLevelUp.CreateAndPushMessage(3);
        UiSysMsgRequestClear.CreateAndPushMessage("Done");
        Frames(Shown * 2);
        Assert.Equal("", Banners);

        MainUiConnector.Instance.SystemMessageController.SetStarted();
        // A second start must not set off a second run through the queue.
        MainUiConnector.Instance.SystemMessageController.SetStarted();
        Frames(Shown - 2);
        Assert.Equal("Level 2, Done", Banners);
        Frames(4);
        // The old banner is still fading while the next appears, so its callback hasn't come yet;
        // it comes once the banner is gone.
        Assert.Equal(("Level 2, Level 3, Done", 0), (Banners, hidden));
        Frames(15);
        Assert.Equal(("Level 3", 1), (Banners, hidden));
        Frames(Shown);
        Assert.Null(Stack.Owner.Find<UiSystemMessageBase>(inactive: true));

        UiSysMsgRequestClear.CreateAndPushMessage("Later");
        Frames(2);
        Assert.Equal("Later", Banners);
    }

    [Fact]
    public void NewsWaitUntilAPresentationIsOver()
    {
        MainUiConnector.Instance.SystemMessageController.SetStarted();
        bool isReady = false;
        UiSysMsgRequestClear.CreateAndPushMessage("Quest done");
        UiSysMsgRequestClear.CreateAndPushMessage("Another");
        WinPopUp2C1 scene = WinPopUp2C1.CreateC1WithoutTimer("", "", "", () => isReady, null, 0);
        // A new level is shown over the presentation, while the quest news stay in the queue.
        UiSysMsgLevelUp.CreateAndPushMessage(2, () => { });
        Frames(Shown / 2);
        Assert.Equal("Level 2", Banners);
        Frames(Shown * 2);
        Assert.Equal("", Banners);

        isReady = true;
        while (scene.IsInStack) Frames(1);
        // The empty entries at both ends are the moments before the first banner and after the
        // last; the middle one with two names is the overlap.
        Assert.Equal(";Quest done;Quest done, Another;Another;", Watch(() => Banners, Shown * 3, between: ';'));
    }

    [Fact]
    public void NewsThatAPresentationCutsShortComeAgainUnlessTheyWereRead()
    {
        MainUiConnector.Instance.SystemMessageController.SetStarted();
        UiSysMsgRequestClear.CreateAndPushMessage("Quest done");
        UiSysMsgLevelUp.CreateAndPushMessage(2);
        Frames(Shown / 4);
        Assert.Equal("Quest done, Level 2", Banners);
        // Cuts both banners off after a quarter of their time. Only the quest news return when the
        // window is removed; the new level doesn't.
        UiWindow book = WinPopUp2C1.CreateC1WithoutTimer("", "", "", () => false, null, 0);
        Frames(Shown / 4);
        Assert.Equal("", Banners);
        Stack.RemoveWindowFromStack(book);
        Frames(Shown);
        Assert.Equal("Quest done", Banners);

        Frames(Shown / 2);
        // By now the quest news have had their time, so another window ends them for good and not
        // even an inactive banner remains.
        WinPopUp2C1.CreateC1WithoutTimer("", "", "", () => false, null, 0);
        Frames(Shown);
        Assert.Null(Stack.Owner.Find<UiSystemMessageBase>(inactive: true));
    }

    [Fact]
    public void WhatHasBeenHandedInIsNoNewsAnyMore()
    {
        MainUiConnector.Instance.SystemMessageController.SetStarted();
        bool isWaiting = true;
        for (int upgrade = 0; upgrade < 3; upgrade++) UiSysMsgRequestClear.CreateAndPushMessage("Quest done", () => isWaiting);
        UiSysMsgRequestClear.CreateAndPushMessage("Another");
        Frames(Shown / 4);
        Assert.Equal("Quest done", Banners);

        // The condition is asked again while a banner is up: the visible one leaves early, and its
        // two waiting copies are skipped, so Another appears long before their turns would be
        // over.
        isWaiting = false;
        Frames(Shown / 4);
        Assert.Equal("Another", Banners);
    }

    [Fact]
    public void WhatHasNotBeenReadIsNotSaidTwice()
    {
        MainUiConnector.Instance.SystemMessageController.SetStarted();
        bool isReady = false;
        WinPopUp2C1.CreateC1WithoutTimer("", "", "", () => isReady, null, 0);
        // While the news wait, a subject already in the queue isn't added again, so four pushes
        // give two banners in the order of their first push.
        foreach (string quest in (string[])["One", "One", "Other", "One"]) UiSysMsgRequestClear.CreateAndPushMessage(quest + " done", subject: quest);
        isReady = true;
        Assert.Equal(";One done;One done, Other done;Other done;", Watch(() => Banners, Shown * 4, between: ';'));

        // Once shown, the same subject may be announced again.
        UiSysMsgRequestClear.CreateAndPushMessage("One done", subject: "One");
        Frames(Shown / 2);
        Assert.Equal("One done", Banners);
    }

    [Fact]
    public void ABannerLiesOverAWindowAndLetsTapsThrough()
    {
        MainUiConnector.Instance.SystemMessageController.SetStarted();
        UiWinSimpleNotification window = UiWinSimpleNotification.CreateA1("");
        UiSysMsgLevelUp banner = UiSysMsgLevelUp.CreateAndPushMessage(2);
        Frames(Opened);
        // Compared with the window's topmost panel, so the banner lies above all of them. The tap
        // on OK must still close the window beneath.
        Assert.True(banner.Owner.Get<Panel>()!.Depth > window.PanelsInDepth[^1].Depth);
        Tap(window.Owner.FindObject("OK")!);
        Assert.Equal(0, Stack.Count);
    }

    [Fact]
    public void ANewLevelVanishesWhereItStoodInsteadOfShrinkingOverTheWindowBelow()
    {
        MainUiConnector.Instance.SystemMessageController.SetStarted();
        UiSysMsgLevelUp banner = UiSysMsgLevelUp.CreateAndPushMessage(2);
        Frames(Opened);
        // Taken after the entrance is over; from here the height has to stay exactly the same
        // until the banner no longer exists.
        float place = banner.UIContents.Position.Y;
        while (banner.Exists())
        {
            Assert.Equal(place, banner.UIContents.Position.Y);
            Frames(1);
        }
    }
}
