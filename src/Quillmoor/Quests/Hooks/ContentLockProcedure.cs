namespace Quillmoor;

/// <summary>Whether a feature still waits for a stage to be cleared. A popup says so when it does.</summary>
[Awaits("Quests")]
public static class ContentLockProcedure
{
    public static bool IsLocked(ContentLockType type) => false;

    public static bool IsLockedHonorScenarioDungeon() => false;
}
