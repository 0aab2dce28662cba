namespace Quillmoor;

/// <summary>Which stage of the campaign comes next. Stars, news, lists and results ask here, so that they agree.</summary>
public static class CampaignGuide
{
    /// <summary>The stage to be cleared now for the main quest; null while it asks for none.</summary>
    public static ScenarioDungeonStageSpec? QuestStage =>
        RequestRules.MissionOf(Game.PlayerData.MainQuestDataManager.UnfinishedQuest) is
        { MissionType: PubRareRequestMissionType.Dungeon, NeedNotificationIcon: true } mission
            ? OnTheWayTo(mission.MissionTarget)
            : null;

    private static GameInstance Game => GameInstance.Instance;

    private static ScenarioDungeonStageSpecManager Stages => Game.ScenarioDungeonStageSpec;

    private static StageClearInfoManager Progress => Game.StageClearInfoManager;

    /// <summary>Whose replay brings most of an item; null while nothing that drops it has been won.</summary>
    public static ScenarioDungeonStageSpec? SourceOf(int itemIndex)
    {
        return Stages.GetAllSpecs.Where(stage => Progress.IsCleared(stage) && CountIn(stage) > 0).MaxBy(CountIn);

        double CountIn(ScenarioDungeonStageSpec stage) =>
            Game.ItemDropSetManager.ExpectedCount(stage.DropSetId, itemIndex) * ScenarioDungeonStageSpecManager.ExpectedDraws(stage);
    }

    /// <summary>
    /// Where the list of an open dungeon begins. The first evening's tutorial is about the first stage, also when a restart after the victory
    /// repeats it: the next one belongs to the first quest.
    /// </summary>
    public static ScenarioDungeonStageSpec ChooseIn(ScenarioDungeonStageSpec firstStage) =>
        Game.TutorialManager.CurrentTutorialName == TutorialNames.ScenarioDungeonTutorial ? firstStage : ChooseAfter(
            Game.PlayerData.RecentlyEnteredDungeonDataManager.GetRecentlyEnteredScenarioDungeon(firstStage.DungeonIndex) ?? firstStage);

    /// <summary>
    /// What the player will want to fight next in the same dungeon: the quest's stage, or the one that a clear has just opened. Who has gone
    /// back to an earlier stage has a reason, and finds it chosen again.
    /// </summary>
    public static ScenarioDungeonStageSpec ChooseAfter(ScenarioDungeonStageSpec last)
    {
        if (QuestStage is { } wanted && wanted.DungeonIndex == last.DungeonIndex) return wanted;
        return Progress.IsCleared(last) && Stages.IndexMap.GetValueOrDefault(last.StageIndex + 1) is ScenarioDungeonStageSpec next
            && next.DungeonIndex == last.DungeonIndex && next.Difficulty == last.Difficulty
            && Progress.IsOpened(next) && !Progress.IsCleared(next) ? next : last;
    }

    /// <summary>The stage itself once it is open, and before that the last open one on the way to it.</summary>
    private static ScenarioDungeonStageSpec OnTheWayTo(string stageName)
    {
        ScenarioDungeonStageSpec goal = Stages[stageName];
        return Stages.EasyRoad.FindLast(stage => stage.StageIndex <= goal.StageIndex && Progress.IsOpened(stage)) ?? goal;
    }
}
