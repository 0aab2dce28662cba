namespace Quillmoor;

/// <summary>Whether a feature still waits for a stage to be cleared. A popup says so when it does.</summary>
public static class ContentLockProcedure
{
    public static bool IsLocked(ContentLockType type) => type == ContentLockType.HonorScenarioDungeon && IsLockedHonorScenarioDungeon();

    public static bool IsLockedHonorScenarioDungeon()
    {
        StageSpec last = GameInstance.Instance.ScenarioDungeonStageSpec.FindByIndex(ScenarioDungeonStageSpecManager.LastNormalWorldIndex);
        if (GameInstance.Instance.StageClearInfoManager.IsCleared(last)) return false;
        string name = StageSpecNameProcedure.FindUiNameWithDifficulty(last);
        UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_ContentUnlockRequire_ClearStage, name));
        return true;
    }
}
