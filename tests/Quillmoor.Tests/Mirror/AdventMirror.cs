/*
 * Holds the client's advent quests and cleared advent stages against the server's account. Cleared
 * quests and stages may come in any order, while the current quest must have the same index.
 * Progress is compared only between runs.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class AdventMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        AdventQuestDataManager quests = client.AdventQuestDataManager;
        AdventQuestInfo saved = server.Account.AdventQuestInfo;
        check.SameEntries("cleared advent quests", quests.ClearedQuestList, saved.ClearedQuests);
        check.Same("advent quest", quests.CurrentQuestIndex, saved.CurrentQuest.CurrentQuestIndex);
        // The server keeps names, so the client's stage objects are reduced to theirs first.
        check.SameEntries("cleared advent stages",
            Game.StageClearInfoManager.ClearedStageListMap[StageType.Advent].Select(stage => stage.UniqueName),
            server.Account.ClearedAdventDungeonStageNames);

        // The client counts a stage when its reward is taken.
        if (!PlayedRun.IsRunning) check.Same("advent quest's progress", quests.CurrentProgress, saved.CurrentQuest.CurrentProgress);
    }
}
