namespace Quillmoor;

/// <summary>Counts an action for the quests that prepare the advent event.</summary>
[Awaits("Quests")]
public static class AdventQuestProcedure
{
    public static void UpdateCommissionProgress(StageSpec stageSpec) { }

    public static void UpdateCommissionProgress(ExplorationSpec expSpec) { }

    public static void UpdateCommissionProgress(AdventRareQuestMissionType type) { }

    public static void CheckBaseCommission(int baseItemIndex, int stackCount) { }
}
