/*
 * Shows no scene and runs the callback at once, before returning.
 */
namespace Quillmoor;

[Awaits("Quests")]
public static class EventQuestDialogProcedure
{
    public static void ShowDialogInEventDungeon(MainQuestDescType type, string dungeonUniqueName, Action? completeCallback) =>
        completeCallback?.Invoke();
}
