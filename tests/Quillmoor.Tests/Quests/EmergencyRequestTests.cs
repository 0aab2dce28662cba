/*
 * Plays the timed games that some commissions and a main quest start in the inn. Begin accepts a
 * commission and checks that the game runs with no window or bottom menu in the way; Win taps
 * through it; AssertInnIsBack makes sure that the menus return and no slime is left, whether the
 * game was won or lost. A lost or cut off game releases its commission for another try, while a
 * won one waits to be handed in at the pub.
 */
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

public sealed class EmergencyRequestTests : PubTest
{
    private const int Slimes = 19, Trash = 20, Bellows = 21, Guests = 22, SlimeQuest = 24;

    public static TheoryData<int> Games => [Slimes, Trash, Bellows, Guests];

    private static EmergencyRequestController Bar => MainTopPanel.Instance.EmergencyController;

    private static IEnumerable<HeroData> Monsters =>
        Game.PlayerData.HeroManager.HeroIdMap.Values.Where(hero => hero.HeroSpec.UniqueName == "Slime_01");

    [Theory]
    [MemberData(nameof(Games))]
    public void AGameIsLostThenCutOffThenWonAndPaid(int id)
    {
        EnterWith([id]);
        Begin(id);
        // The clock jumps two minutes and the game still runs, so its limit follows played time
        // and not the clock.
        Play("wait 5", "skip 2m", "wait 2");
        Assert.True(Bar.IsRunning);
        Until(() => !Bar.IsRunning);
        Dismiss(ConstString.UI_EmergencyFailed);
        AssertInnIsBack();
        Assert.False(Commission(id).IsPurchased);

        Begin(id);
        // A kill in mid-game counts as a loss: after the start the commission is free again and
        // nothing runs.
        Kill(game);
        Assert.Equal((false, false), (Commission(id).IsPurchased, Bar.IsRunning));

        Begin(id);
        Win();
        Assert.True(IsPubMarked);
        OpenPub();
        HandIn(id);
        Assert.True(Commission(id).IsCompleted);
    }

    [Fact]
    public void AWonGameWaitsThroughRestartsAndDaysAndIsLeftAloneByTheNextOne()
    {
        EnterWith([Guests, Slimes]);
        Begin(Guests);
        Win();
        Kill(game);
        Assert.True(IsPubMarked);

        Begin(Slimes);
        Play("tap Emergency/Give up");
        Dismiss(ConstString.UI_EmergencyFailed);
        AssertInnIsBack();
        // Losing the second game must not touch the one already won.
        Assert.True(Commission(Guests) is { IsPurchased: true, IsGoalReached: true });

        Play("skip 2d");
        Kill(game);
        OpenPub();
        HandIn(Guests);
        Assert.True(Commission(Guests).IsCompleted);
    }

    [Fact]
    public void TheBellowsAreReachedThroughTheLapOfWhoSitsBeforeThem()
    {
        EnterWith([Bellows]);
        Begin(Bellows);
        InnGame.ScrollToForge();
        SceneObject stool = Game.PlayerData.LevelManager.BlackSmith!.LvRendering!.Owner.FindObject("EventSitMain_01")!;
        // Four taps climb from just above the stool's base to 1.2 over it, where whoever sits
        // there could be in the way. All four have to count, hence the 4/ on the label.
        foreach (float height in (ReadOnlySpan<float>)[.1f, .4f, .8f, 1.2f]) InnGame.TapAt(stool.Position + new Vector3(0, height, 0));
        Step();
        Assert.StartsWith("4/", Bar.ProgressLabel.Text);
    }

    [Fact]
    public void ALostGameCanBeginAgainAndAWonOneIsPaidAlthoughTheServerWouldNotHearOfThem()
    {
        EnterWith([Guests]);
        Begin(Guests);
        // The client gives the commission back although the server refuses to record the loss.
        game.Proxy.Refuse("/pubrequest/fail", ServerFailureType.NoSpec);
        Play("tap Emergency/Give up");
        Dismiss(ConstString.UI_EmergencyFailed);
        AssertInnIsBack();

        Begin(Guests);
        game.Proxy.Refuse("/pubrequest/updatecount", ServerFailureType.NoSpec);
        Win();
        game.Proxy.ClearRules();
        // Progress that was refused gets a minute to reach the server before the hand-in asks for
        // it.
        Play("skip 1m", "wait 1");
        OpenPub();
        HandIn(Guests);
        Assert.True(Commission(Guests).IsCompleted);
    }

    [Fact]
    public void AMainQuestIsLostAndWonLikeACommission()
    {
        EnterWith([Guests], (_, player) => player.Account.MainQuestInfo.CurrentQuestIndex = SlimeQuest);
        MainQuestDataManager story = Game.PlayerData.MainQuestDataManager;
        TakeMainQuest();
        game.Proxy.Refuse("/mainquest/fail", ServerFailureType.NoSpec);
        Play("tap Emergency/Give up");
        Dismiss(ConstString.UI_EmergencyFailed);
        Assert.Null(story.StartedQuest);

        game.Proxy.ClearRules();
        TakeMainQuest();
        Win();
        Kill(game);
        OpenPub();
        Play("tap Board/Collect", "tap UIWinOpenContentConfirm/OK", "tap UiWinPopUpPubMainQuestResult/OK");

        static void TakeMainQuest()
        {
            OpenPub();
            Play("tap Board/Take", "tap UiWinSimpleConfirm/OK");
            // The quest may start with a scene or with the game at once, so both are awaited and
            // the scene is skipped only if it came.
            Until(() => Bar.IsRunning || Stack.Peek() is UiWinStoryPlayer);
            if (!Bar.IsRunning) Play("tap UiWinStoryPlayer/Skip");
            Until(() => Bar.IsRunning);
        }
    }

    private static void Begin(int id)
    {
        OpenPub();
        Accept(id);
        Assert.Equal((true, 0, false), (Bar.IsRunning, Stack.Count, Game.GlobalObjects.InnBottomMenu.Owner.Active));
    }

    private static void Win()
    {
        InnGame.TapAlong();
        Dismiss(ConstString.UI_EmergencySuccess);
        AssertInnIsBack();
    }

    private static void AssertInnIsBack()
    {
        Play("gone Emergency", "wait MenuCategory_Inn", "wait InnMenu/Mail", "wait 4");
        Assert.False(MainTopPanel.Instance.LockButtons);
        Assert.Empty(Monsters);
    }
}
