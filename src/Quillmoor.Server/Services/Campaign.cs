using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Services;

/// <summary>Which stages of the scenario an account has cleared, and what that has opened.</summary>
internal static class Campaign
{
    public static void Clear(this ScenarioDungeonStageSpecManager stages, AccountInfo account, ScenarioDungeonStageSpec stage)
    {
        account.ClearedScenarioDungeonStageNames.Add(stage.UniqueName);
        stages.OpenAfter(account, stage.UniqueName);
    }

    public static void OpenAfter(this ScenarioDungeonStageSpecManager stages, AccountInfo account, string clearedStage)
    {
        List<string> open = account.UnlockedScenarioDungeonStageNames;
        foreach (StageSpec next in stages.OpenedByClear(clearedStage, account.UnlockedMaxScenarioDungeonStageName))
            if (!open.Contains(next.UniqueName)) open.Add(next.UniqueName);
    }

    /// <summary>Goes from stage to stage as they open, and leaves those that the choice refuses.</summary>
    public static void ClearAll(this ScenarioDungeonStageSpecManager stages, AccountInfo account, Predicate<ScenarioDungeonStageSpec> choice)
    {
        List<string> open = account.UnlockedScenarioDungeonStageNames;
        for (int i = 0; i < open.Count; i++)
            if (!account.ClearedScenarioDungeonStageNames.Contains(open[i]) && choice(stages[open[i]])) stages.Clear(account, stages[open[i]]);
    }
}
