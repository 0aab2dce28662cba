/*
 * Takes reports of stages, explorations, other missions, levels and item counts, with an overload
 * for each kind of report. The bodies are empty, so a call changes no state and returns at once.
 */
namespace Quillmoor;

/// <summary>Counts an action for the current main quest.</summary>
[Awaits("Quests")]
public static class MainQuestProcedure
{
    public static void UpdateQuestProgress(StageSpec stageSpec) { }

    public static void UpdateQuestProgress(ExplorationSpec expSpec) { }

    public static void UpdateQuestProgress(PubRareRequestMissionType type) { }

    public static void UpdateQuestProgress(PubRareRequestMissionType type, string workName) { }

    public static void UpdateQuestProgress(LevelType levelType) { }

    public static void CheckBaseCommission(int baseItemIndex, int stackCount) { }
}
