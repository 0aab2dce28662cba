/*
 * Plays the main quest from the pub's board: JumpTo sets the quest on the server and restarts the
 * client, then OpenPub, Take and ReadScene go on through the interface. They need a PlayedGame
 * with a started device.
 */
using Quillmoor.Server;
using Quillmoor.Server.Players;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests;

internal static class MainQuestSteps
{
    public const string Board = nameof(UiWinPubMainQuestController), Result = nameof(UiWinPopUpPubMainQuestResult);

    public static MainQuestDataManager Story => Game.PlayerData.MainQuestDataManager;

    /// <summary>Puts the account before a quest whose opening scene has been seen, and starts the program anew.</summary>
    public static void JumpTo(PlayedGame game, int quest, bool isStarted = false, Action<Realm, Player>? prepare = null) =>
        game.RestartAfter((realm, player) =>
        {
            // Quest 3 counts 1 and 2 as cleared, quest 1 none; 0 would throw, as Range refuses a
            // negative count.
            player.Account.MainQuestInfo = new MainQuestInfo
            {
                CurrentQuestIndex = quest,
                CurrentInstanceID = isStarted ? realm.NewId() : 0,
                ClearedQuests = [.. Enumerable.Range(1, quest - 1)],
                DialogShown = [true, false, false, false, false],
            };
            // Comes after the quest info is set, so it can still alter it before the client enters
            // again.
            prepare?.Invoke(realm, player);
        });

    public static void OpenPub() => Play("tap MenuCategory_Inn", "tap MenuItem_Pub", "wait " + Board);

    public static void Take() => Play($"tap {Board}/Take", "tap UiWinSimpleConfirm/OK");

    /// <summary>Taps through the scene that comes next.</summary>
    /// <returns>Its lines, each as "Speaker: text".</returns>
    public static List<string> ReadScene()
    {
        UiWinStoryPlayer scene = Await<UiWinStoryPlayer>();
        List<string> lines = [];
        while (true)
        {
            // After a tap either the next line becomes skippable or the scene leaves the stack,
            // which ends the loop.
            Until(() => scene.CanSkip || !scene.IsInStack);
            if (!scene.IsInStack) return lines;
            lines.Add($"{scene.NameLabel.Text}: {scene.ScriptLabel.Text}");
            Play("tap UiWinStoryPlayer/Scene");
        }
    }
}
