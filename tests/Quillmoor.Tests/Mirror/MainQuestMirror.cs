/*
 * Compares the main quest's index, instance and progress, the last only if the quest is not an
 * unfinished game.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

/// <summary>Of a game in the inn, the server hears only that it is won.</summary>
internal sealed class MainQuestMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        MainQuestDataManager quests = client.MainQuestDataManager;
        MainQuestInfo saved = server.Account.MainQuestInfo;
        // While the client is handing a quest in, the server is already at the next: index 4 on
        // the client must then be 5 on the server.
        check.Same("main quest", quests.CurrQuestIndex + (quests.IsHandingIn ? 1 : 0), saved.CurrentQuestIndex);
        check.Same("main quest's instance", quests.CurrentInstanceID, saved.CurrentInstanceID);
        if (!RequestRules.IsUnfinishedGame(quests.CurrentQuestSpec, quests.CurrentProgress))
            check.Same("main quest's progress", quests.CurrentProgress, saved.CurrentProgress);
    }
}
