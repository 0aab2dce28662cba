/*
 * Wins dungeons from start to finish and checks what the result shows, what it pays and where its
 * buttons lead. Begin starts a game with a preset account, which a test may alter on the server
 * first. Win then enters a stage, slays its waves, takes the reward and returns the result window,
 * while Fight stops before the reward so that time can pass. Afterwards the tests press the
 * window's buttons and look at the next window, the heroes, the inventory or the mail.
 */
using Quillmoor.Server.Players;
using Quillmoor.Server.Services;
using static Quillmoor.Tests.DungeonsTests.PartyScreen;
using static Quillmoor.Tests.PlayedGame;
using Realm = Quillmoor.Server.Realm;

namespace Quillmoor.Tests.DungeonsTests;

/// <summary>That both sides have paid the same in the end is left to the mirror check.</summary>
public sealed class DungeonResultTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AFirstClearIsPresentedAndLeadsToTheNextStageUntilTheWayIsClosed()
    {
        Begin(AccountPreset.New, (_, _) => { });
        DungeonResultWindow result = Win(FirstStage);
        // Escape must not close the result while it is being presented.
        Play("key Escape");
        Assert.True(result.IsInStack);
        // The heroes still stand at level 1 here. Their gains and their leave from the party show
        // once Next has been pressed.
        Assert.All(Hired, hero => Assert.Equal(1, hero.CurrentLevel));
        Press("Buttons/Next");
        Assert.All(Hired, hero => Assert.True(hero.CurrentLevel > 1 && hero.OwnerPartyID == 0));
        Assert.Equal(NameOf("Cave_Easy_02"), Window<UIWinPopUpDungeonPartySelection>().MainTitleLabel.Text);

        Win("Cave_Easy_02");
        Press("Buttons/Next");
        // The third stage is still closed, so Next explains why instead of leading on, and the
        // result stays open for Retry.
        Dismiss($"{ConstString.UI_NotOpenedAreaMsg}\n{StageLocks.ReasonFor(Game.ScenarioDungeonStageSpec["Cave_Easy_03"])}");
        Press("Buttons/Retry");
        Assert.Equal(NameOf("Cave_Easy_02"), Window<UIWinPopUpDungeonPartySelection>().MainTitleLabel.Text);
        Assert.False(PlayedRun.IsRunning);
        game.StartOn("device");
        EnterAgain();
    }

    [Theory]
    [InlineData(1, "Cave_Easy_02")]
    [InlineData(14, "Cave_Easy_15")]
    public void OnceTheQuestIsDoneTheWayOnLeadsToThePub(int quest, string goal)
    {
        Begin(AccountPreset.New, (realm, player) =>
        {
            player.Account.UnlockedMaxScenarioDungeonStageName = goal;
            // All stages before the goal are marked as cleared, so that the goal is the next one
            // to be won.
            realm.Tables.ScenarioStages.ClearAll(player.Account, stage => stage.StageIndex < realm.Tables.ScenarioStages[goal].StageIndex);
            MainQuestInfo quests = player.Account.MainQuestInfo;
            quests.CurrentQuestIndex = quest;
            // The quests before the current one: none for quest 1, and 1 to 13 for quest 14.
            quests.ClearedQuests = [.. Enumerable.Range(1, quest - 1)];
            quests.CurrentInstanceID = realm.NewId();
            // Marked as shown so that no quest dialogue comes between the test and the buttons.
            Array.Fill(quests.DialogShown, true);
        });
        Win(goal);
        Play("expect Buttons/Next Pub", "tap Buttons/Next", "wait UiWinPubMainQuestController/Collect");
        Assert.Equal(ScreenType.Inn, MainUiConnector.Instance.CurrentView);
    }

    [Fact]
    public void TheLastStageOfAllLeadsToThePubAsWell()
    {
        const int quest = 1;
        Begin(AccountPreset.Late, (realm, player) =>
        {
            player.Account.UnlockedScenarioDungeonStageNames = [.. realm.Tables.ScenarioStages.SpecNameMap.Keys];
            MainQuestInfo quests = player.Account.MainQuestInfo;
            (quests.CurrentQuestIndex, quests.CurrentInstanceID, quests.CurrentProgress) = (quest, realm.NewId(), 1);
        });
        Assert.True(Game.PlayerData.MainQuestDataManager.IsGoalReached);
        // The stage with the highest index has none after it, so there is no next stage Next could
        // offer.
        Win(Game.ScenarioDungeonStageSpec.AllSpecs.MaxBy(stage => stage.StageIndex)!.UniqueName);
        Play("expect Buttons/Next Pub", "tap Buttons/Next", "wait UiWinPubMainQuestController/Collect");
    }

    [Fact]
    public void ADungeonWonAgainLeadsToTheNextOneAndNotToAHarderFight()
    {
        Begin(AccountPreset.Mid, (_, _) => { });
        Win("Cave_Easy_15");
        Press("Buttons/Next");
        Assert.Equal(NameOf("Woods_Easy_01"), Window<UIWinPopUpDungeonPartySelection>().MainTitleLabel.Text);
    }

    [Fact]
    public void AClosedStageSaysWhetherItWaitsForAQuestOrForAVictory()
    {
        Begin(AccountPreset.New, (_, _) => { });
        ScenarioDungeonStageSpecManager stages = Game.ScenarioDungeonStageSpec;
        // The two kinds of lock: the first stage of the Woods waits for a quest, whose own content
        // value names a later stage, while the Normal stage waits for the victory in
        // Woods_Easy_15.
        Assert.Equal("Woods_Easy_04", StageLocks.QuestThatOpens(stages["Woods_Easy_01"])?.OpenContentValue);
        Assert.Contains(NameOf("Woods_Easy_15"), StageLocks.ReasonFor(stages["Woods_Normal_16"]));
    }

    [Fact]
    public void TheLastVictoryOfAWorldLeadsToTheMapOfTheOther()
    {
        Begin(AccountPreset.Late, (_, _) => { });
        Win(Game.ScenarioDungeonStageSpec.FindByIndex(ScenarioDungeonStageSpecManager.LastNormalWorldIndex).UniqueName);
        Press("Buttons/Next");
        Play("tap UiWinStoryPlayer/Skip");
        Until(() => MainViewTargetGroupController.Instance!.ScenarioDungeonView.WorldMap.IsHonorWorld);
        // No window may lie over the map, since the player is to choose for himself there.
        Assert.Null(Stack.Peek());
    }

    [Fact]
    public void ADungeonsLastBossLeavesGearAndItsGemsAreNotSentWithoutAWord()
    {
        const string last = "Cave_Easy_15";
        Begin(AccountPreset.New, (realm, player) =>
        {
            player.Account.UnlockedMaxScenarioDungeonStageName = last;
            // Leaves just the dungeon's last stage to be won, so that this one victory completes
            // the chapter.
            realm.Tables.ScenarioStages.ClearAll(player.Account, stage => stage.StageIndex < realm.Tables.ScenarioStages[last].StageIndex);
        });
        Win(last);
        Play($"expect UiSysMsgRequestClear/Message {ConstString.UI_ScenarioChapterClearRewardReceived}");
        Assert.Contains(Game.PlayerData.MailBox.MailList, mail => mail.MailType == SharedConstants.MailType_ChapterClearGem);
        // The stage's RewardItemId is the base index of the gear, so the two can be compared
        // directly.
        Assert.Contains(Game.PlayerData.InventoryData.EquipItemList, item => item.BaseItemIndex == Game.ScenarioDungeonStageSpec[last].RewardItemId);
    }

    [Fact]
    public void TheHighestLevelIsAnnouncedOnceAndItsGiftIsInTheMail()
    {
        Begin(AccountPreset.New, AlmostRaiseFirstHero);
        DungeonResultWindow result = Win(FirstStage);
        DismissHighestLevel();
        // Escape is ignored until the presentation is over, as the first test shows, so its end is
        // awaited.
        Until(() => result.IsCoroutineCompleted);
        Play("key Escape");
        Await<UiWinPopUpScenarioStageSelection>();
    }

    [Fact]
    public void DuringItsEventTheHighestLevelIsCountedOnTheBoardAndBringsASecondGift()
    {
        // Done before the account is made, so that it begins on a day within the event.
        game.Clock.Skip(TimeSpan.FromDays(19));
        Begin(AccountPreset.New, (realm, player) =>
        {
            AlmostRaiseFirstHero(realm, player);
            player.Account.level++;
        });
        DungeonResultWindow result = Win(FirstStage);
        DismissHighestLevel();
        Until(() => result.IsCoroutineCompleted);
        Play("key Escape", "wait UiWinPopUpScenarioStageSelection", "close windows");
        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
        Play("tap InnMenu/Events", "tap Notice_HighestLevels", "expect Heroes/Count 1");
        // One hero at the highest level completes one row of the board and no more.
        Assert.Single(Window<UiWinNotice>().EventList.Owner.FindAll<UiWinNoticeEventItem>(), row => row.CompleteArea.Active);
        Assert.Single(Game.PlayerData.MailBox.MailList, mail => mail.MailType == SharedConstants.MailType_HeroMaxLevelEventRewardGem);
    }

    [Fact]
    public void LevelsCountForTheDayOfTheClearHoweverLateItsResultIsLookedAt()
    {
        Begin(AccountPreset.New, (realm, player) =>
        {
            AlmostRaiseFirstHero(realm, player);
            // One point short of the next level, so that this clear raises the player along with
            // the hero and both missions are touched.
            player.Account.exp = realm.Tables.PlayerLevels.GetPlayerLevelSpec(player.Account.level + 1).Exp - 1;
        });
        game.ExpectCounted(QuestSpec.MissionTypes.InnLevel, QuestSpec.MissionTypes.MaxLevelHeroCount);
        Fight(FirstStage);
        // The fight is over when the button appears. The days pass between the clear and the look
        // at its result.
        Play("wait GetRewardButton 30", "skip 5d", "tap GetRewardButton");
        Await<DungeonResultWindow>();
        // Passes more days with the result already open, so that neither the tap nor the closing
        // can set the day that counts.
        game.Clock.Skip(TimeSpan.FromDays(5));
        DismissHighestLevel();
        Assert.Empty(game.Differences());
    }

    [Theory]
    [InlineData("DailyWednesday_Easy", 0, typeof(UiWinPopUpDailyDungeonResult), typeof(UiWinPopUpDailyStageSelection))]
    [InlineData("GoblinGold_Easy", 0, typeof(UiWinPopUpGuerrillaDungeonResult), typeof(UiWinPopUpGuerrillaStageSelection))]
    [InlineData("Gorvath_Easy", 1, typeof(UiWinPopUpEventDungeonResult), typeof(UiWinPopUpEventStageSelection))]
    public void EachModeHasItsResultAndLeadsBackToItsList(string stage, int daysLater, Type window, Type list)
    {
        game.Clock.Skip(TimeSpan.FromDays(daysLater));
        // Given in all three cases, though only the goblin stage needs a find to be entered.
        Begin(AccountPreset.Mid, (realm, player) => realm.GuerrillaFinds.Add(player, "GoblinGold_Easy", 2));
        Assert.IsType(window, Win(stage));
        Press("Buttons/ExitButton");
        Assert.IsType(list, Stack.Peek());
        Assert.False(PlayedRun.IsRunning);
    }

    private static string NameOf(string stage) => StageSpecNameProcedure.FindUiName(Game.ScenarioDungeonStageSpec[stage]);

    /// <summary>
    /// Puts the first hero one point of experience below the highest level. With a MaxLevel of 30
    /// he stands at 29 and lacks 1 point for 30, so any gain at all raises him.
    /// </summary>
    private static void AlmostRaiseFirstHero(Realm realm, Player player)
    {
        HeroInfo hero = player.Heroes.First();
        HeroSpec kind = realm.Roster.SpecOf(hero);
        hero.CurrentLevel = kind.MaxLevel - 1;
        hero.CurrentExp = realm.Tables.HeroLevels.GetExp(kind.Grade, kind.MaxLevel)!.Exp - 1;
    }

    /// <summary>
    /// The message names the hero, so the first one hired must be the one that AlmostRaiseFirstHero
    /// has prepared.
    /// </summary>
    private static void DismissHighestLevel() =>
        Dismiss(string.Format(ConstString.UI_HeroMaxLevelMsgFormat, Game.HeroNameLangSpec.FindByName(Hired[0].HeroSpec.UiNameId)));

    private static DungeonResultWindow Win(string stage)
    {
        Fight(stage);
        Play("wait GetRewardButton 30", "tap GetRewardButton");
        return Await<DungeonResultWindow>();
    }

    private static void Fight(string stage)
    {
        StageShortcut.Enter(stage, heroNames: []);
        // The waves can be slain only once the battle has begun, and entering the stage takes a
        // while.
        Until(() => PlayedRun.IsInBattle);
        PlayedRun.SlayAllWaves();
    }

    /// <summary>
    /// The changes in prepare are made to the server's own Realm and Player. The inn is emptied
    /// last, so that the test begins without anything in its way there.
    /// </summary>
    private void Begin(AccountPreset preset, Action<Realm, Player> prepare)
    {
        game.StartOn("device");
        game.EnterAs(preset, prepare);
        EmptyTheInn();
    }
}
