namespace Quillmoor;

[Awaits("Quests")]
public static class MainQuestDialogProcedure
{
    public static void ShowDialogInScenarioDungeon(MainQuestDescType type, string dungeonUniqueName, Action? completeCallback) =>
        completeCallback?.Invoke();
}
