/*
 * Walks a new player through the first ten quests and compares what the star, the stage list and
 * the lock on the next closed stage tell with a table of expected strings. The test resets the
 * campaign, leaves a finished commission waiting, then calls PlayThrough for the ids 1 to 10 in
 * that order. PlayThrough writes the quest state, has the star placed and reads the screen through
 * Shining, StarredAround and LockOf. Stages cleared for one quest stay cleared for the next, so
 * the ids cannot be shuffled.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

/// <summary>A new player knows nothing but what the game tells, so star, news, lists and locks have to tell the same.</summary>
public sealed class FirstQuestsTests : IDisposable
{
    /// <summary>
    /// For each of the first ten quests: what shines when it has been taken, a stage where it is fought for; what shines when it is done;
    /// and for which quest the first closed stage then waits.
    /// </summary>
    private static readonly string[] Guidance =
    [
        "1: Cave_Easy_02, Pub, closed until 2",
        "2: Cave_Easy_03, Pub, closed until cleared",
        "3: CashShop, Pub, closed until cleared",
        "4: HonorShop, Pub, closed until cleared",
        "5: Cave_Easy_05, Pub, closed until 6",
        "6: Blacksmith, Pub, closed until cleared",
        "7: Cave_Easy_07, Pub, closed until 8",
        "8: Bedroom, Pub, closed until cleared",
        "9: Cave_Easy_09, Pub, closed until cleared",
        "10: TrainingRoom, Pub, closed until cleared",
    ];

    private readonly PlayedGame game = new();

    private static MainQuestDataManager Story => Game.PlayerData.MainQuestDataManager;

    private static UiScenarioWorldMap Map => MainViewTargetGroupController.Instance!.ScenarioDungeonView.WorldMap;

    /// <summary>
    /// Searched afresh at every use, so it moves along the road as stages are cleared or opened.
    /// With no closed stage left, Find gives null and the exclamation mark only hides that from the
    /// compiler.
    /// </summary>
    private static ScenarioDungeonStageSpec FirstClosed =>
        Game.ScenarioDungeonStageSpec.EasyRoad.Find(stage => !Game.StageClearInfoManager.IsOpened(stage))!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhatShinesLeadsOnAndWhatIsClosedNamesWhatIsMissing()
    {
        game.AllowDrift();
        game.StartOn("device");
        EnterAs("mid");
        ForgetCampaign();
        LetACommissionWait();
        // Select is lazy: ToArray makes the calls one by one in rising order, as the carried-over
        // stages need.
        Assert.Equal(Guidance, Enumerable.Range(1, Guidance.Length).Select(PlayThrough).ToArray());
    }

    private static void ForgetCampaign()
    {
        // Clearing the first stage has to come last, or it would be forgotten with the rest. It
        // leaves Cave_Easy_02 as the stage that quest 1 sends the player to.
        Game.StageClearInfoManager.Forget(StageType.Scenario);
        Game.PlayerData.ScenarioDungeonStageDataManager.LoadFromServer(new()
        {
            ClearedScenarioDungeonStageNames = [],
            UnlockedScenarioDungeonStageNames = ["Cave_Easy_01"],
            UnlockedMaxScenarioDungeonStageName = SharedConstants.FirstStageLimit,
        });
        Clear(Game.ScenarioDungeonStageSpec.EasyRoad[0]);
    }

    /// <summary>What can be handed in on the side must not hold back the star.</summary>
    private static void LetACommissionWait()
    {
        List<PubRequest> offers = Game.PlayerData.PubRequestDataManager.CurrentCommissionList;
        PubRequest commission = offers.Find(offer => offer.Spec.RequestType == PubRequestType.Acting)!;
        commission.IsPurchased = true;
        commission.CurrentProgress = commission.Spec.ActingSpec.ClearConditionNum;
        Assert.True(commission.IsGoalReached);
    }

    private static string PlayThrough(int id)
    {
        MainQuestSpec quest = Game.MainQuestSpecManager.FindQuestByIndex(id)!;
        List<string> told = [];
        // Not taken yet, the quest must shine at the Pub and nowhere else: a second star would
        // make the text "Pub and ...".
        Story.SetCurrentQuestIndex(id);
        Story.PointTheWay();
        Assert.Equal("Pub", Shining());

        // Any id but 0 stands for a quest that has been taken, so the quest's own number will do.
        Story.SetCurrentInstanceID(id);
        Story.SetCurrentProgress(0);
        Story.PointTheWay();
        PubActingRequestSpec mission = RequestRules.MissionOf(quest)!;
        if (mission.MissionType == PubRareRequestMissionType.Dungeon)
        {
            Assert.Equal("Dungeon 1", Shining());
            ScenarioDungeonStageSpec goal = Game.ScenarioDungeonStageSpec[mission.MissionTarget];
            told.Add(StarredAround(goal));
            // Clears the road up to and including the goal, so FirstClosed lies beyond it.
            // TakeWhile stops at the first higher index and so relies on the road being sorted.
            Game.ScenarioDungeonStageSpec.EasyRoad.TakeWhile(stage => stage.StageIndex <= goal.StageIndex).ToList().ForEach(Clear);
        }
        else
        {
            told.Add(Shining());
        }

        Story.SetCurrentProgress(mission.ClearConditionNum);
        Game.PlayerData.PubRequestDataManager.SetNewIcon();
        told.Add(Shining());

        // The lock has to name this quest before its content is opened and let go of it
        // afterwards. So "closed until 6" is returned for quest 5, and "closed until cleared" for
        // quest 6.
        if (quest.OpenContentType == MainQuestOpenContentType.Scenario)
        {
            Assert.Equal($"closed until {id}", LockOf(FirstClosed));
            MainQuestContentOpener.Open(quest, newFloorInfo: default, done: null);
        }

        Play("close windows");
        return $"{id}: {string.Join(", ", told)}, {LockOf(FirstClosed)}";
    }

    private static void Clear(ScenarioDungeonStageSpec stage) => Game.StageClearInfoManager.SetAsCleared(StageType.Scenario, stage.UniqueName);

    /// <summary>All that carries the star in the menu of the inn and on the map.</summary>
    private static string Shining()
    {
        IEnumerable<string> items = Game.GlobalObjects.InnBottomMenu.CategoryList.SelectMany(category => category.Items)
            .Where(item => item.MainQuestNotiControl.Owner.Active).Select(item => item.MenuItemType.ToString());
        // Index counts from 0, so the first mark on the map reads "Dungeon 1". If nothing shines
        // at all, the result is an empty string.
        IEnumerable<string> dungeons = Map.MainQuestNotis.Index().Where(mark => mark.Item.Owner.Active).Select(mark => $"Dungeon {mark.Index + 1}");
        return string.Join(" and ", items.Concat(dungeons));
    }

    private static string StarredAround(ScenarioDungeonStageSpec stage)
    {
        UiWinPopUpScenarioStageSelection list = UiWinPopUpScenarioStageSelection.Create(stage);
        Play("wait Ready", "wait .5");
        // Fails unless exactly one row carries the star. The name comes from that row and not from
        // the goal passed in, so a star on the wrong stage shows up against Guidance.
        string starred = Assert.Single(list.Owner.FindAll<UiWinPopUpScenarioStageListItem>(), row => row.MainQuestNotiIcon.Owner.Active)
            .ConnectedData!.StageSpec.UniqueName;
        Play("close windows");
        return starred;
    }

    private static string LockOf(ScenarioDungeonStageSpec stage) =>
        StageLocks.QuestThatOpens(stage) is { } quest ? $"closed until {quest.Id}" : "closed until cleared";
}
