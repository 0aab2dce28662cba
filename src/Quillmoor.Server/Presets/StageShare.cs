using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Presets;

/// <summary>Clears the campaign stage by stage as it opens, so that some stages are always left open and unbeaten.</summary>
internal sealed class StageShare(Realm realm) : PresetShare(realm)
{
    private const int ClearedHonorStages = 20;

    public override PresetStep Step => PresetStep.Unlocks;

    public override void Fill(Player player, AccountPreset preset)
    {
        AccountInfo account = player.Account;
        string limit = account.UnlockedMaxScenarioDungeonStageName = Opened(player, MainQuestOpenContentType.Scenario)[^1];
        List<string> open = account.UnlockedScenarioDungeonStageNames;
        for (int i = 0; i < open.Count; i++)
        {
            ScenarioDungeonStageSpec stage = Tables.ScenarioStages[open[i]];
            bool isCleared = Choose(preset,
                mid: stage.Difficulty == DifficultyType.Easy && stage.UniqueName != limit,
                late: stage.StageIndex < ScenarioDungeonStageSpecManager.FirstHonorWorldIndex + ClearedHonorStages);
            if (!isCleared) continue;
            account.ClearedScenarioDungeonStageNames.Add(stage.UniqueName);
            open.AddRange([.. Tables.ScenarioStages.OpenedByClear(stage.UniqueName, limit).Select(next => next.UniqueName).Except(open)]);
        }
    }
}
