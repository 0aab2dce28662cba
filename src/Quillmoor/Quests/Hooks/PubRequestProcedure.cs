namespace Quillmoor;

/// <summary>Counts an action for the pub's commissions. Called first, then the advent, main and event quests.</summary>
[Awaits("Quests")]
public static class PubRequestProcedure
{
    public static void UpdateCommissionProgress(StageSpec spec) { }

    public static void UpdateCommissionProgress(ExplorationSpec spec) { }

    public static void UpdateCommissionProgress(PubRareRequestMissionType type) { }

    public static void UpdateCommissionProgress(PubRareRequestMissionType type, string workName) { }

    public static void CheckBaseCommission(int baseItemIndex, int stackCount) { }
}
