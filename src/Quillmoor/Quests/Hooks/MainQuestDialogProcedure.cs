/*
 * Shows no scenes: both methods run their callback before they return, so a caller that waits for
 * a scene goes on.
 */
namespace Quillmoor;

[Awaits("Quests")]
public static class MainQuestDialogProcedure
{
    /// <summary>
    /// The quest may be null, since only the callback is used.
    /// </summary>
    public static void ShowDialog(MainQuestSpec? spec, MainQuestDescType type, bool needToStop, Action? callbackAfterClosed) =>
        callbackAfterClosed?.Invoke();

    public static void ShowDialogInScenarioDungeon(MainQuestDescType type, string dungeonUniqueName, Action? completeCallback) =>
        completeCallback?.Invoke();
}
