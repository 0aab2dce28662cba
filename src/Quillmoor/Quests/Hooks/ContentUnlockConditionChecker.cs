namespace Quillmoor;

/// <summary>Whether a feature still waits for a main quest; a popup can say for which.</summary>
[Awaits("Quests")]
public static class ContentUnlockConditionChecker
{
    public static bool IsContentLocked(MainQuestLockContentType type, bool notify) => false;
}
