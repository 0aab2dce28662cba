/*
 * Turns the player's progress into named events, which all pass through Log to the shared event
 * file. It keeps no state, so a milestone reported twice is logged twice. Buildings, quests and
 * stages are filtered here, so callers may report each one.
 */
namespace Quillmoor;

/// <summary>The player's milestones.</summary>
public static class FirebaseEventLogger
{
    /// <summary>
    /// The stage limit is inclusive, but only multiples of five are logged, so 9995 is the last
    /// stage that counts.
    /// </summary>
    private const int Milestone = 5, LastCountedStage = 9999;

    public static void TutorialCompleted() => Log("Tutorial Clear");

    public static void NicknameCreated() => Log("NicknameCreated");

    public static void Acquired3KGems() => Log("Received_3000Gem");

    public static void BuiltFloor(LevelType type)
    {
        // The shop is logged under a name of its own, the listed rooms under their enum names;
        // other types log nothing.
        if (type == LevelType.Shop) Log("Built_Alchemy");
        else if (type is LevelType.Bedroom or LevelType.Blacksmith or LevelType.Restaurant or LevelType.TrainingRoom or LevelType.GameRoom)
            Log("Built_" + type);
    }

    public static void MainquestCompleted(int index)
    {
        // Quest 10 gives Completed_Mainquest_10, quest 12 nothing. Zero would pass too. The
        // invariant culture keeps the name alike on every machine.
        if (index % Milestone == 0) Log(string.Create(CultureInfo.InvariantCulture, $"Completed_Mainquest_{index}"));
    }

    /// <summary>For a stage that was cleared for the first time; only the easy ones of the first world count.</summary>
    public static void ScenarioDungeonCleared(StageSpec stage)
    {
        int index = stage.StageIndex;
        if (stage is ScenarioDungeonStageSpec { Difficulty: DifficultyType.Easy } && index <= LastCountedStage && index % Milestone == 0)
            Log(string.Create(CultureInfo.InvariantCulture, $"Cleared_ScenarioDungeon_{index}"));
    }

    private static void Log(string name) => FirebaseEventCommonProcedure.LogFirebaseEvent(name);
}
