namespace Quillmoor;

/// <summary>Whether a feature still waits for a stage to be cleared. A popup says so when it does.</summary>
public static class ContentLockProcedure
{
    public static bool IsHonorWorldClosed => !Game.StageClearInfoManager.IsCleared(LastNormalStage);

    private static StageSpec LastNormalStage => Game.ScenarioDungeonStageSpec.FindByIndex(ScenarioDungeonStageSpecManager.LastNormalWorldIndex);

    public static bool IsLocked(ContentLockType type) => type == ContentLockType.HonorScenarioDungeon && IsLockedHonorScenarioDungeon();

    public static bool IsLockedHonorScenarioDungeon()
    {
        if (!IsHonorWorldClosed) return false;
        string name = StageSpecNameProcedure.FindUiNameWithDifficulty(LastNormalStage);
        UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_ContentUnlockRequire_ClearStage, name));
        return true;
    }
}
