namespace Quillmoor.Tests.Road;

/// <summary>Fights for a stage of the campaign, and for those on the way to it.</summary>
internal sealed class ClearStage(string name) : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        ScenarioDungeonStageSpecManager stages = Game.ScenarioDungeonStageSpec;
        ScenarioDungeonStageSpec goal = stages[name];
        ScenarioDungeonStageSpec? next = stages.GetAllSpecs.Where(stage => stage.Difficulty == goal.Difficulty && stage.StageIndex <= goal.StageIndex)
            .Where(stage => !Game.StageClearInfoManager.IsCleared(stage)).MinBy(stage => stage.StageIndex);
        player.Campaign.Fight(next ?? goal);
        return true;
    }
}
