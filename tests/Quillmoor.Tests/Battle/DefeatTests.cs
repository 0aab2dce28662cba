/*
 * Plays dungeon runs through the interface and checks what retreat, defeat and rebirth do to gold,
 * gems, windows and the run itself. A test enters a stage, lets the party retreat or slays it, and
 * then drives the windows with scripted Play commands. Server answers are held back or refused
 * through Run.Played.Proxy, so a test can act between a request and its answer. The run, the
 * dungeon and the screen are shared static state, and a refusal stands until ClearRules is called.
 */
using Quillmoor.Tests.Road;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

public sealed class DefeatTests : HudTest
{
    /// <summary>
    /// Read anew at each use, so it follows whatever Screen is at that moment; the cast throws if
    /// the screen is of another type.
    /// </summary>
    private static RebirthPlayingUI Panels => (RebirthPlayingUI)Screen;

    /// <summary>
    /// Taken from the game's constants, so the gem checks follow the balance data instead of a
    /// fixed number.
    /// </summary>
    private static int Price => Game.QuillmoorConstantSpecManager.Constants.AllRebirthGemCost;

    [Fact]
    public void ARetreatBringsTheHeroesHomeWithNothing()
    {
        EnterStandoff();
        long gold = PlayedGame.Account.GoldCount;
        // Cancelling the confirmation must leave the battle running, which is checked before the
        // real retreat.
        Play("tap ExitButton", "tap UiWinSimpleConfirm/Cancel", "gone UiWinSimpleConfirm");
        Assert.True(IsInBattle);

        Retreat();
        Restart();
        Assert.Equal(gold, PlayedGame.Account.GoldCount);
        // An empty window stack and a new run that starts show that the retreat has left nothing
        // open behind it.
        Assert.Null(Stack.Peek());
        Run.Enter("Cave_Easy_01");
    }

    [Theory]
    [InlineData("/dungeonherodeath/allhero")]
    [InlineData("/scenariodungeon/return")]
    public void WhoFallsAfterTheRetreatHasBegunCountsOnNeitherSide(string slowAnswer)
    {
        EnterStandoff();
        // Hold keeps the answer to this request back and returns the action that lets it go. The
        // hero is slain in between, when the retreat has been asked for but not yet answered.
        Action answer = Run.Played.Proxy.Hold(slowAnswer);
        Play("tap ExitButton", "tap UiWinSimpleConfirm/OK");
        Until(() => Run.Played.Proxy.HeldCount > 0);
        Slay(Dungeon.AllFriendList[0]);
        Play("wait 0.5");
        answer();
        Until(() => !IsRunning);
    }

    [Fact]
    public void WhoFallsDuringARefusedRetreatCanBeRevived()
    {
        EnterStandoff();
        Run.Played.Proxy.Refuse("/dungeonherodeath/allhero", ServerFailureType.BusyHero);
        // Called directly, so no scripted step comes between giving up and the fall of the party.
        // By the time the refusal is dismissed, everybody is already down, and the rebirth must
        // still be on offer.
        Screen.ClickedGiveUp();
        Dungeon.AllFriendList.ForEach(Slay);
        Dismiss(ConstString.UI_BusyHeroInPartyMsg);
        Play("tap RebirthButton", "tap UiWinSimpleConfirmUseGem/OK", "gone FailedPanel");
    }

    [Fact]
    public void ARetreatThatIsRefusedTwiceLeadsHomeAllTheSame()
    {
        EnterStandoff();
        Run.Played.Proxy.Refuse("/dungeonherodeath/allhero", ServerFailureType.NoSpec);
        // One refusal rule answers both attempts. The first shows the general failure text and
        // leaves the party in the dungeon to try again; the second shows the text of a lost battle
        // and ends the run.
        foreach (string message in (string[])[ConstString.UI_FailureText, ConstString.UI_BattleResultLost])
        {
            Play("tap ExitButton", "tap UiWinSimpleConfirm/OK");
            Dismiss(message);
        }

        // The refusal would otherwise still stand during the next run.
        Run.Played.Proxy.ClearRules();
        Run.Enter("Cave_Easy_01");
    }

    [Theory]
    [InlineData("Cave_Easy_15")]
    [InlineData("DailyWednesday_Easy")]
    public void GemsReviveThePartyOnceAStage(string stage)
    {
        EnterStandoff(stage);
        long gems = PlayedGame.Account.GemCount;
        Play("wait 1");
        // The monster count and the button colours are noted before the defeat, because the
        // rebirth has to bring back exactly these.
        string counted = Screen.MonsterCurrentCountLabel.TargetLabel!.Text;
        List<Color> colors = ColorsOfFirstButton();
        // A warning is put up on purpose, so that the defeat has something to hide and the rebirth
        // something to restore at full alpha.
        Screen.ShowWarning(Foes[0]);
        LoseTheFight();
        Assert.False(Screen.Warning.ActiveInTree);
        Assert.NotEqual(colors, ColorsOfFirstButton());
        Play("tap RebirthButton", "tap UiWinSimpleConfirmUseGem/OK", "gone FailedPanel");
        Assert.Equal(gems - Price, PlayedGame.Account.GemCount);
        Assert.All(Dungeon.AllFriendList, friend => Assert.True(friend.AmIAlive && friend.Status is { IsInBattle: true, IsActiveSkillUsable: true }));
        Assert.Equal((true, 1), (Screen.Warning.ActiveInTree, Screen.Warning.Alpha));
        Assert.Equal(counted, Screen.MonsterCurrentCountLabel.TargetLabel.Text);
        Assert.Equal(colors, ColorsOfFirstButton());
        // LoseTheFight has checked that the bar and the exit button were gone, so here they must
        // come back.
        Play("wait SkillBar", "wait ExitButton");

        LoseTheFight();
        Assert.False(Panels.RebirthButton.Active);
        // With no rebirth left to offer, the return button stands alone and moves to the middle,
        // at X 0.
        Assert.Equal(0, Panels.ReturnToInnButton.LocalPosition.X);
        Play("tap ReturnToInnButton");
        Until(() => !IsRunning);

        Run.Enter(stage);
        // The limit belongs to one run: entering the same stage again offers the rebirth once
        // more.
        Assert.True(Panels.RebirthButton.Active);
        Retreat();
        Restart();
        // Still only one price has been paid, although the party was defeated twice and then
        // retreated from another run.
        Assert.Equal(gems - Price, PlayedGame.Account.GemCount);
    }

    [Fact]
    public void TheWholeWindowIsDarkUntilTheFightGoesOn()
    {
        EnterStandoff();
        LoseTheFight();
        Play("wait 1");
        // The second's wait lets the veil settle before its alpha is read. It must be back at
        // exactly 0 after the rebirth and another second.
        Assert.InRange(Host.Current.SidesVeil.A, .6f, .7f);
        Play("tap RebirthButton", "tap UiWinSimpleConfirmUseGem/OK", "gone FailedPanel", "wait 1");
        Assert.Equal(0, Host.Current.SidesVeil.A);
    }

    /// <summary>Also when a quest has opened more since the last defeat.</summary>
    [Fact]
    public void TheDefeatedAreToldOnlyOfWhatIsOpenToThem()
    {
        Run.Played.AllowDrift();
        EnterStandoff();

        // Nobody here has a recipe to craft by.
        Assert.Equal(
            ["", "EnhanceEquip", "EnhanceEquip, EnhanceHero", "EnhanceEquip, EnhanceHero, TranscendHero, SkillUpHero, ModifyEquip"],
            new[] { 5, 6, 11, 23 }.Select(TipsDuringQuest));

        // Sets the quest first and only then opens the panel, so that the tips are chosen for that
        // quest. The types are joined in the order they are found: index 11 gives "EnhanceEquip,
        // EnhanceHero", and index 5, with no tips, gives an empty string.
        string TipsDuringQuest(int quest)
        {
            Game.PlayerData.MainQuestDataManager.SetCurrentQuestIndex(quest);
            Panels.FailedMessagePanel.Active = true;
            GrowthTipType[] offered = [.. Panels.FailedMessagePanel.FindAll<GrowthTipItem>().Select(tip => tip.TipType)];
            // Whenever there are tips, exactly one description stands beside them, and it must be
            // about one of those offered.
            if (offered.Length > 0) Assert.Contains(Assert.Single(Panels.FailedMessagePanel.FindAll<GrowthTipDescPanel>()).TipType, offered);
            // Closed again, so that the next quest index meets a fresh opening of the panel.
            Panels.FailedMessagePanel.Active = false;
            return string.Join(", ", offered);
        }
    }

    [Fact]
    public void ARevivedPartyCanStillWin()
    {
        EnterStandoff("Cave_Easy_01");
        LoseAndBeReborn();
        Assert.True(FightToTheEnd());
        Play("tap GetRewardButton", "wait UiWinPopUpScenarioDungeonResult", "wait 10");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARebirthBringsBackTheRoadWithTheWavesThatAreStillToCome(bool isLastWaveThere)
    {
        Run.Enter("Cave_Easy_01");
        // Each pass slays every foe but the bosses, which keeps the waves coming. For the last
        // wave it ends when the wave display has faded and foes are there; otherwise as soon as an
        // icon is on the road.
        Until(() =>
        {
            Foes.FindAll(foe => !foe.HeroData.HeroSpec.IsBoss).ForEach(Slay);
            return isLastWaveThere ? Screen.WaveUI.Alpha == 0 && Foes.Count > 0 : IsAnyWaveOnTheRoad();
        });
        LoseAndBeReborn();
        Step();
        // With the last wave there, the road must stay hidden and empty, (0, false); before that
        // it must be back with its icons, (1, true).
        Assert.Equal((isLastWaveThere ? 0 : 1, !isLastWaveThere), (Screen.WaveUI.Alpha, IsAnyWaveOnTheRoad()));

        static bool IsAnyWaveOnTheRoad() => Screen.WaveUI.Owner.FindAll<UiWaveIcon>().Count > 0;
    }

    [Theory]
    [InlineData("Cave_Easy_15")]
    [InlineData("DailyWednesday_Easy")]
    public void ARefusedRebirthCostsNothingAndCanBeAskedForAgain(string stage)
    {
        EnterStandoff(stage);
        long gems = PlayedGame.Account.GemCount;
        LoseTheFight();
        Run.Played.Proxy.Refuse("/rebirth", ServerFailureType.Dungeon_WrongParty);
        Play("tap RebirthButton", "tap UiWinSimpleConfirmUseGem/OK", "wait 1");
        // A refused rebirth takes no gems and revives nobody, so the panel stays open for the
        // second request.
        Assert.Equal(gems, PlayedGame.Account.GemCount);
        Assert.Equal(0, Dungeon.LevelData.LiveFriendCount);

        Run.Played.Proxy.ClearRules();
        Play("tap RebirthButton", "tap UiWinSimpleConfirmUseGem/OK", "gone FailedPanel");
        LoseTheFight();
        // The accepted request has used up the one rebirth, whereas the refused one did not count.
        Assert.False(Hand.IsShown("RebirthButton"));
        Play("tap ReturnToInnButton");
        Until(() => !IsRunning);
    }

    /// <summary>
    /// Slays those who still live, waits for the defeat to be shown and checks that neither the
    /// skill bar nor the exit button can be seen beside the panel.
    /// </summary>
    private static void LoseTheFight()
    {
        Dungeon.AllFriendList.FindAll(friend => friend.AmIAlive).ForEach(Slay);
        Play("wait FailedPanel");
        Assert.False(Bar.ActiveInTree || Screen.ExitButtonControl.ActiveInTree);
    }

    /// <summary>
    /// Alpha is set to 1 throughout, so that only the tint is compared and not how far a widget has
    /// faded. Inactive widgets are included, so that hiding one does not change the length of the
    /// list.
    /// </summary>
    private static List<Color> ColorsOfFirstButton() =>
        Bar.SkillButtons[0].Owner.FindAll<PictureWidget>(inactive: true).ConvertAll(widget => widget.Color.WithAlpha(1));
}
