/*
 * Drives the world map and its stage lists as a player would and checks which stage is chosen,
 * what a closed gate says and what is remembered. Begin starts the game, logs in with a preset
 * account, empties the inn and swipes to the map, and has to come before Map or Chosen is read.
 * Most tests then send taps through Play and compare the list's target stage; some change the
 * client's progress directly to reach a state that the presets lack.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.DungeonsTests;

/// <summary>The map and the campaign's lists of stages, by taps.</summary>
public sealed class WorldMapTests : IDisposable
{
    private readonly PlayedGame game = new();

    private static UiScenarioWorldMap Map => MainViewTargetGroupController.Instance!.ScenarioDungeonView.WorldMap;

    private static string Chosen => Window<UiWinPopUpScenarioStageSelection>().TargetStageSpec!.UniqueName;

    public void Dispose() => game.Dispose();

    internal static void SwipeToMap() => Play("drag BaseUIPanel -500 0", "wait DungeonMenu/Daily", "wait 1");

    [Fact]
    public void ASwipeMayBeginOnAGateAndOpensNothing()
    {
        Begin("new");
        // The drag begins on the gate's own button, so the press must end as a swipe to the inn
        // and not also as a tap that opens the list.
        Play("drag Normal/Dungeon 1/Button 450 0");
        Until(() => MainUiConnector.Instance.CurrentView == ScreenType.Inn);
        Assert.Null(MainUiConnector.Instance.WindowStack.Peek());
    }

    [Fact]
    public void WhatIsClosedSaysWhatItWaitsFor()
    {
        Begin("new");
        Play("tap Normal/Dungeon 2/Button");
        // Each refusal is closed before the next tap, with the text that fits its cause: a quest,
        // a stage of the other world, a sealed difficulty or the stage before.
        Dismiss(OpensAfterQuest(14));
        Play("tap To honor");
        Dismiss(string.Format(ConstString.UI_ContentUnlockRequire_ClearStage, "The Landlord (Hard)"));

        Play("tap Normal/Dungeon 1/Button", "tap Difficulties/Normal");
        Dismiss(ConstString.UI_ScenarioDungeon_DifficultySealedMsg);
        Play("tap Cave_Easy_04");
        Dismiss(OpensAfterQuest(2));
        Play("tap Cave_Easy_05");
        Dismiss(ConstString.UI_StageUnlockRequirePreviousStage);
        // None of the refused taps may have moved the choice or turned the world.
        Assert.Equal(("Cave_Easy_01", false), (Chosen, Map.IsHonorWorld));
    }

    [Fact]
    public void TheListNamesWhoeverAsksForTaps()
    {
        Begin("new");
        UiWinPopUpScenarioStageSelection list = UiWinPopUpScenarioStageSelection.Create(Game.ScenarioDungeonStageSpec["Cave_Easy_15"]);
        // The order counts: the boss has to stand first and its deputy second.
        Assert.Equal(["SpiderBoss_01", "SpiderDeputy_01"],
            list.Enemies.Icons.Take(2).Select(icon => icon.HeroIconControl.TargetHeroData!.HeroSpec.UniqueName));
    }

    [Fact]
    public void TheHonorWorldIsEnteredOnceAndTheMapOpensWhereThePlayerFoughtLast()
    {
        const string stage = "HonorCave_Normal_17";
        Begin("late");
        Play("tap To honor", "tap UiWinStoryPlayer/Skip");
        Until(() => Map.IsHonorWorld);
        // This tap falls into the fade that the first entry set off and must do nothing. The same
        // tap after a second's wait does turn the world.
        Play("tap To normal");
        Assert.True(Map.IsHonorWorld, "A tap during the fade has turned the world again.");
        Play("wait 1", "tap To normal", "wait 1.1", "tap To honor", "wait 1.1");
        // The honor world has been entered twice by now, but only the first entry may be reported
        // to the server.
        Assert.Equal(1, game.Proxy.Count("enterworldfirst"));

        Play("tap Honor/Dungeon 2/Button");
        Dismiss("Opens once you clear \"Granny's Parlor (Hard, second world)\".");
        Play("tap Honor/Dungeon 1/Button", "tap Difficulties/Normal");
        // With Normal open, the list starts at stage 16. The test then fights stage 17, so that
        // the place remembered later differs from this default.
        Assert.Equal("HonorCave_Normal_16", Chosen);
        Play("tap " + stage, "tap Ready", "tap EnterButton");
        Until(() => PlayedRun.IsInBattle);
        Assert.False(Map.Owner.Active || Game.GlobalObjects.DungeonBottomMenu.MenuStatus);

        // The program is restarted in the middle of the battle, so the next login asks about the
        // unfinished run. Cancel brings up a second question, and its OK leads to the notice that
        // the record is removed.
        game.StartOn("device");
        EnterAgain();
        Play("tap UiWinSimpleConfirm/Cancel", "tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_RemoveDungeonRecord);
        SwipeToMap();
        Play("tap Honor/Dungeon 1/Button", "wait Ready");
        Assert.Equal((stage, BGMType.ScenarioHonorDungeon), (Chosen, Game.SoundControl.bgmManager.GetScenarioDungeonBGMType()));
    }

    [Fact]
    public void ADifficultyKeepsTheStageInItsPlaceAsFarAsItIsOpen()
    {
        // The progress loaded below is made up here and never reaches the server, so the two sides
        // will differ.
        game.AllowDrift();
        Begin("late");
        // Each difficulty has 15 stages, numbered on through the dungeon. The third place is stage
        // 3 in Easy and 3 + 2 * 15 = 33 in Hard.
        Play("tap Normal/Dungeon 1/Button", "tap Difficulties/Easy", "tap Cave_Easy_03", "tap Difficulties/Hard");
        Assert.Equal("Cave_Hard_33", Chosen);
        Play("tap Ready", "wait EnterButton", "tap UiWinPopupScenarioDungeonPartySelection/Cancel", "wait 1");
        // Only 16 and 17 are left open in Normal. The third place would be 18, so the choice has
        // to fall back to 17, the furthest open stage.
        Game.PlayerData.ScenarioDungeonStageDataManager.LoadFromServer(new()
        {
            ClearedScenarioDungeonStageNames = [],
            UnlockedScenarioDungeonStageNames = ["Cave_Normal_16", "Cave_Normal_17"],
            UnlockedMaxScenarioDungeonStageName = "Cave_Easy_15",
        });
        Play("tap Difficulties/Normal");
        Assert.Equal("Cave_Normal_17", Chosen);
    }

    [Fact]
    public void AQuestOpensTheStageBeyondALimitThatIsCleared()
    {
        Begin("new");
        StageClearInfoManager progress = Game.StageClearInfoManager;
        ScenarioDungeonStageDataManager campaign = Game.PlayerData.ScenarioDungeonStageDataManager;
        // Cave_Easy_15 becomes the limit and is not cleared yet, so the quest's request for a
        // stage in the Woods must open nothing.
        campaign.UpdateMaxStage("Cave_Easy_15");
        progress.OpenNewScenarioStage(Game.ScenarioDungeonStageSpec["Woods_Easy_02"], isMainQuest: true);
        Assert.False(campaign.IsUnlocked("Woods_Easy_01"));

        // Clearing the limit opens the next stage of the Cave but not the Woods. Only the same
        // request, made again, does that, and it opens Woods_Easy_01 although it names the second
        // stage.
        progress.SetAsCleared(StageType.Scenario, "Cave_Easy_15");
        Assert.Equal((true, false), (campaign.IsUnlocked("Cave_Normal_16"), campaign.IsUnlocked("Woods_Easy_01")));
        progress.OpenNewScenarioStage(Game.ScenarioDungeonStageSpec["Woods_Easy_02"], isMainQuest: true);
        Map.Refresh();
        Play("tap Normal/Dungeon 2/Button", "wait Ready");
        Assert.Equal("Woods_Easy_01", Chosen);
        game.AllowDrift();
    }

    /// <summary>
    /// Builds the message from the quest's number and its title in the game's language. The id must
    /// belong to an existing quest.
    /// </summary>
    private static string OpensAfterQuest(int id) => string.Format(ConstString.UI_StageUnlockRequireCompleteQuestMsg, id,
        Game.PubRequestTitleLang.FindByName(Game.MainQuestSpecManager.FindQuestByIndex(id)!.UiNameID));

    /// <summary>
    /// Whichever way is taken, both arena items must have faded out again, and exactly one window
    /// must be open.
    /// </summary>
    [Theory]
    [InlineData("tap DungeonMenu/Raid")]
    [InlineData("tap Arenas/Arena")]
    [InlineData("tap Arenas/Honor arena")]
    public void TheArenasGoBackIntoTheirButton(string way)
    {
        Begin("mid");
        PvPMenuCategory arenas = Game.GlobalObjects.DungeonBottomMenu.PvPGroup;
        Play("tap Arenas/Group", "wait 1");
        Assert.Equal(1, arenas.ArenaMenuItem.Face.Alpha);
        Play(way, "wait 1");
        Assert.Equal((0, 0, 1),
            (arenas.ArenaMenuItem.Face.Alpha, arenas.HonorArenaMenuItem.Face.Alpha, MainUiConnector.Instance.WindowStack.Count));
    }

    /// <summary>
    /// The inn is emptied before the swipe, so that no window left from the login catches the drag.
    /// </summary>
    private void Begin(string preset)
    {
        game.StartOn("device");
        EnterAs(preset);
        EmptyTheInn();
        SwipeToMap();
    }
}
