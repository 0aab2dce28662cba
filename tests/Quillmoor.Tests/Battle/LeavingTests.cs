/*
 * Leaves fights by giving up, by winning and by switching views, and checks what the back key,
 * open windows and the chat bar do on the way. Most tests begin from a standoff and end the fight
 * themselves with SlayAllWaves, so the moment of victory is theirs to choose. They then wait on
 * the dungeon's state before they look at the screen, and TakeReward leads out of the won fight.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

/// <summary>Ways out of a fight, and what lies in them.</summary>
public sealed class LeavingTests : HudTest
{
    private static float ChatBarHeight => MainTopPanel.Instance.ChatBar.Contents.Position.Y;

    [Theory]
    [InlineData("Cave_Easy_15")]
    [InlineData("DailyWednesday_Easy")]
    public void TheBackKeyAsksWhatTheArrowAsksAndTheFightGoesOnMeanwhile(string stage)
    {
        Run.Enter(stage);
        Play("wait 3", "key Escape");
        Assert.Equal(ConstString.UI_GiveUpBattle, Await<UiWinSimpleConfirm>().MessageLabel.Text);
        // Positions and health of both sides make one string; if it is the same two seconds later,
        // the question has halted the fight.
        string before = Standing();
        Play("wait 2");
        Assert.NotEqual(before, Standing());
        Play("tap UiWinSimpleConfirm/OK");
        Until(() => !IsRunning);
        // Outside a fight the same key must ask about closing the application instead.
        Play("wait 1", "key Escape");
        Assert.Equal(ConstString.UI_ApplicationExitMsg, Await<UiWinSimpleConfirm>().MessageLabel.Text);

        static string Standing() =>
            string.Join(' ', Dungeon.AllFriendList.Concat(Foes).Select(body => $"{body.Position} {body.HeroData.Parameters.CurHP}"));
    }

    [Fact]
    public void WhoeverIsWritingWhenAFightIsWonSeesItAfterwards()
    {
        EnterStandoff("Cave_Easy_01");
        // Half the word is typed before the victory and half after it, so "Goodbye" proves that
        // the window kept both its text and its focus.
        Play("tap ChatBar/Open chat", "tap UIWinChat/Input", "type Good");
        SlayAllWaves();
        Until(() => Dungeon.IsStageCleared);
        Play("type bye", "wait 1");
        Assert.Equal("Goodbye", Window<UIWinChat>().ChatTextInput.Value);
        Play("tap UIWinChat/Close");
        TakeReward();
    }

    [Fact]
    public void OnlyThePlayerClosesWhatADrawHasBrought()
    {
        const string draw = nameof(UiWinPopUpCashShopHeroGachaResult);
        EnterStandoff("Cave_Easy_01");
        Play("open " + draw);
        SlayAllWaves();
        Until(() => Dungeon.IsStageCleared);
        Play($"tap {draw}/OK");
        TakeReward();
    }

    [Fact]
    public void WhileAnotherViewComesTheBackKeyAsksNothing()
    {
        EnterStandoff();
        MainViewTargetGroupController views = MainViewTargetGroupController.Instance!;
        // The order covers each of the three views being entered from both of the others.
        ScreenType[] ways =
        [
            ScreenType.Inn, ScreenType.Exploration, ScreenType.ScenarioDungeon, ScreenType.Exploration, ScreenType.Inn, ScreenType.ScenarioDungeon,
        ];
        foreach (ScreenType next in ways)
        {
            views.ChangeViewTo(next);
            // The key comes a tenth of a second into the change; the full second afterwards would
            // let a late question appear and be counted.
            Play("wait .1", "key Escape", "wait 1");
            Assert.Equal((next, 0), (MainUiConnector.Instance.CurrentView, Stack.Count));
        }
    }

    [Fact]
    public void TheChatBarKeepsItsPlaceAndNothingOfTheFightComesBackAfterTheVictory()
    {
        EnterStandoff("Cave_Easy_01");
        float foot = ChatBarHeight;
        SlayAllWaves();
        Until(() => !Bar.ActiveInTree);
        Until(() =>
        {
            // These asserts stand inside the wait, so they hold at each poll until the victory
            // message appears, not just at its end.
            Assert.Equal(foot, ChatBarHeight);
            Assert.False(Bar.ActiveInTree || Screen.StageName.ActiveInTree || Screen.ExitButtonControl.ActiveInTree);
            return ((RebirthPlayingUI)Screen).VictoryMessagePanel.ActiveInTree;
        });
        TakeReward();
        // Only once the reward is taken may the bar move up from its place in the fight.
        Assert.True(ChatBarHeight > foot);
    }
}
