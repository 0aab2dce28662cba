namespace Quillmoor.Server.Presets;

/// <summary>Clears the campaign stage by stage as it opens, so that some stages are always left open and unbeaten.</summary>
internal sealed class StageShare(Realm realm) : PresetShare(realm)
{
    private const int ClearedHonorStages = 20;

    public override PresetStep Step => PresetStep.Unlocks;

    public override void Fill(Player player, AccountPreset preset)
    {
        string limit = player.Account.UnlockedMaxScenarioDungeonStageName = Opened(player, MainQuestOpenContentType.Scenario)[^1];
        Tables.ScenarioStages.ClearAll(player.Account, stage => Choose(preset,
            mid: stage.Difficulty == DifficultyType.Easy && stage.UniqueName != limit,
            late: stage.StageIndex < ScenarioDungeonStageSpecManager.FirstHonorWorldIndex + ClearedHonorStages));
    }
}
