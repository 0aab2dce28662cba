/*
 * Plays arena fights from the lobby to the result, with restarts, refusals and the end of a season
 * in between. The constructor brings the account to the arena lobby, so each test begins there;
 * Enter leads into a fight, and Slay ends one quickly. StartOn in the middle of a test stands for
 * closing the game and opening it again, with the server's state kept. Skipping five days carries
 * the play into the next season.
 */
using Quillmoor.Server.Services;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.ArenaTests;

public sealed class ArenaPlayTests : IDisposable
{
    private readonly PlayedGame played = new();

    public ArenaPlayTests()
    {
        played.StartOn("device");
        EnterAs("mid");
        EmptyTheInn();
        GoToTheArena();
    }

    private static ArenaBattleDungeonController Arena => Game.ArenaBattleDungeonController;

    public void Dispose() => played.Dispose();

    [Fact]
    public void AFightIsTakenUpAfterARestartAndWonAndTheNextOneGivenUp()
    {
        played.ExpectCounted(QuestSpec.MissionTypes.PvpPlayCount);
        int score = Window<UiWinArena>().currentStatus.Score;
        Enter();
        Assert.All(Foes, foe => Assert.Single(foe.Owner.Children, child => child == foe.AuraEffect));
        List<string> opponents = Foes.ConvertAll(foe => foe.HeroData.HeroSpec.UniqueName);
        played.StartOn("device");
        // After the restart the game offers to take the open fight up again, and OK accepts.
        Play("wait Touch", "tap Start", "wait UiWinSimpleConfirm 60", "tap UiWinSimpleConfirm/OK");
        Until(() => IsInBattle);
        // The same opponents in the same order show that it is the old fight and not a new one.
        Assert.Equal(opponents, Foes.ConvertAll(foe => foe.HeroData.HeroSpec.UniqueName));

        Play("wait 5", "tap AutoSkill");
        // With a best score of 0 on the server, any score above it that the win brings is a new
        // best.
        played.OnServer((_, player) => player.Record<ArenaRecord>(nameof(RetryDungeonType.Arena)).BestScore = 0);
        Foes.ForEach(Slay);
        Play("wait GetRewardButton 30", "tap GetRewardButton");
        UiWinPopupArenaResult result = Await<UiWinPopupArenaResult>();
        Assert.True(result.WinSprite.Owner.Active);
        Assert.Contains(result.MyAnalysis, row => row.ResultProgress.Value > 0);
        Assert.Contains(result.EnemyAnalysis, row => row.ResultProgress.Value > 0);

        Play("tap UiWinPopupArenaResult/Next", "expect Seconds 0");
        Until(() => IsInBattle);
        // AutoSkill was tapped in the fight before; the setting has to last into this one.
        Assert.True(Arena.UIController.PlayingUI!.BattleUIController.AutoBattleFlag);
        Play("key Escape", "tap UiWinSimpleConfirm/OK");
        // Giving up costs points: the label must end in a minus and digits.
        Assert.Matches(@" -\d+$", Await<UiWinPopupArenaResult>().ScoreDeltaLabel.Text);
        Assert.DoesNotContain(Game.PlayerData.HeroManager.AllHiredHeroes, hero => hero.ActionType.IsActionType(HeroActionType.PvP));
        // 3 of 5 fits one ticket for each of the two fights and none for taking the first up
        // again.
        Play("tap UiWinPopupArenaResult/Arena", "expect UiWinArena/Stock 3/5");
        Assert.NotEqual(score, Window<UiWinArena>().currentStatus.LastReceiveRewardScore);
    }

    [Fact]
    public void AVictoryCountsAlsoWhenTheGameIsClosedBeforeItsResult()
    {
        const int fightQuest = 28;
        MainQuestSteps.JumpTo(played, fightQuest, isStarted: true);
        // The jump to the quest leaves the lobby that the constructor had reached, so the way
        // there is gone again.
        EmptyTheInn();
        GoToTheArena();
        Enter();
        Foes.ForEach(Slay);
        // The button is waited for but not tapped: the victory must be on record before the player
        // sees its result.
        Play("wait GetRewardButton 30", "wait 1");
        played.StartOn("device");
        EnterAgain();
        Assert.True(Game.PlayerData.MainQuestDataManager.IsGoalReached);
        GoToTheArena();
        Assert.Equal(1, Window<UiWinArena>().currentStatus.WinningStreak);
    }

    [Fact]
    public void AVictoryKeepsItsScoreWhenItIsLeftStandingIntoTheNextSeason()
    {
        Enter();
        Foes.ForEach(Slay);
        // The season ends while the reward button stands there. The win must still add points,
        // though the next fight is refused.
        Play("wait GetRewardButton 30", "wait 1", "skip 5d", "tap GetRewardButton");
        Assert.Matches(@" \+\d+$", Await<UiWinPopupArenaResult>().ScoreDeltaLabel.Text);
        Play("tap UiWinPopupArenaResult/Next");
        Dismiss(ConstString.UI_PvP_NotOpened);
    }

    [Fact]
    public void AFightThatItsSeasonHasEndedCantBeTakenUp()
    {
        Enter();
        played.StartOn("device");
        // The days pass while the question is open, so the offer was good when made and is stale
        // when accepted.
        Play("wait Touch", "tap Start", "wait UiWinSimpleConfirm 60", "skip 5d", "tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_RetryDungeonUnusable);
        Assert.Equal(ScreenType.Inn, MainUiConnector.Instance.CurrentView);
    }

    [Fact]
    public void AnEndThatTheServerRefusesForGoodIsTold()
    {
        Enter();
        // Stands for a refusal that asking again wouldn't cure, so the player has to be told that
        // the result is lost.
        played.Proxy.Refuse("/arena/endbattle", ServerFailureType.NoSpec);
        Foes.ForEach(Slay);
        Dismiss(ConstString.UI_BattleResultLost);
        played.Proxy.ClearRules();
        // Leaving the fight and coming back to the lobby shows that the lost result doesn't block
        // the arena.
        Play("tap GetRewardButton", "tap Arenas/Group", "wait 1", "tap Arenas/Arena", "wait UiWinArena");
    }

    [Fact]
    public void TheOpponentUsesSkillsAndAFightThatNobodyWinsGoesThroughSuddenDeathToADefeat()
    {
        Enter();
        bool hasUsedSkill = false;
        // Nobody can fall before sudden death, so the fight has to run out its normal time.
        Until(() => KeepAllAlive(() => Arena.SuddenDeathBegin));
        Assert.True(hasUsedSkill);
        Play("expect Seconds 60");
        // The refilling goes on, and yet the party must die: sudden death has to get past any
        // amount of health. Foes are left, which makes it a defeat.
        Until(() => KeepAllAlive(() => Arena.AllPartyDied));
        Assert.NotEmpty(Foes);
        Play($"expect ReturnToInnButton {ConstString.Confirm}", "tap ReturnToInnButton");
        Assert.True(Await<UiWinPopupArenaResult>().LoseSprite.Owner.Active);
        Play("tap UiWinPopupArenaResult/Inn");
        Until(() => MainUiConnector.Instance.CurrentView == ScreenType.Inn);

        // Does its work at each poll: it refills the living first, so the fallen stay down, then
        // notes whether a foe is using a skill, and only then asks whether the wait is over.
        bool KeepAllAlive(Func<bool> isDone)
        {
            const int plenty = 10_000_000;
            foreach (HeroActor body in Arena.AllFriendList.Concat(Arena.AllEnemyList).Where(body => body.AmIAlive))
                body.HeroData.Parameters.CurHP = plenty;
            hasUsedSkill |= Foes.Exists(foe => foe.Status.IsUsingActiveSkill);
            return isDone();
        }
    }

    [Fact]
    public void TheLobbyShowsPartiesAndRewardsAndGoesOnWithTheNextSeason()
    {
        Tap(Window<UiWinArena>().RankingList.Owner.FindAll<ArenaLeaderboardItem>()[0].MascotIcon.Owner.Parent!);
        Assert.All(Await<UIWinPopUpArenaUserInfo>().PartyMemberIcons.Icons, icon => Assert.NotNull(icon.HeroIconControl.TargetHeroData));
        Play("tap UIWinPopUpArenaUserInfo/OK", "tap RewardsButton", "tap UiWinPopupArenaRewardInfo/OK", "tap UiWinArena/Stock/More");
        Dismiss(ConstString.UI_UnavailableRefillArenaTicket);
        string season = Window<UiWinArena>().currentStatus.CurrentSeasonID;
        // The lobby stays open over the end of the season and has to move to the next one by
        // itself.
        Play("skip 5d", "wait 5");
        Assert.NotEqual(season, Window<UiWinArena>().currentStatus.CurrentSeasonID);
        int asked = played.Proxy.Count("/arena/");
        Play("wait 60", "tap FightButton", "wait EnterButton");
        // Neither a minute of waiting nor opening the way to a fight may send another arena
        // request.
        Assert.Equal(asked, played.Proxy.Count("/arena/"));
    }

    /// <summary>
    /// The inn is dragged sideways first to bring the arenas into view. The second's wait lets the
    /// group open before the arena is tapped.
    /// </summary>
    private static void GoToTheArena() =>
        Play("drag BaseUIPanel -500 0", "tap Arenas/Group", "wait 1", "tap Arenas/Arena", "wait UiWinArena");

    /// <summary>A flick that runs out meanwhile brings the menu of the map back.</summary>
    private static void Enter()
    {
        Play("tap FightButton", "tap EnterButton");
        Until(() => !Game.GlobalObjects.DungeonBottomMenu.MenuStatus);
        // Brings the menu back by hand, as the late flick would, after it has gone and before the
        // battle begins. The fight must have hidden it again by the time it runs.
        BottomMenus.ShowFor(ScreenType.ScenarioDungeon);
        Until(() => IsInBattle);
        Assert.False(Game.GlobalObjects.DungeonBottomMenu.MenuStatus);
    }
}
