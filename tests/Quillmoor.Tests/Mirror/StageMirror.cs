/*
 * Checks that campaign progress, daily dungeon clears and guerrilla finds agree between client and
 * server. Part of the client's side is read from the static Game rather than from the client
 * argument, so that argument does not choose it.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class StageMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        AccountInfo account = server.Account;
        ScenarioDungeonStageDataManager campaign = client.ScenarioDungeonStageDataManager;
        check.Same("limit of the campaign", campaign.UnlockedMaxStageName, account.UnlockedMaxScenarioDungeonStageName);
        // The client is asked about each stage name in the spec table, and the names it calls
        // unlocked must match the server's list.
        check.SameEntries("open stages", Game.ScenarioDungeonStageSpec.SpecNameMap.Keys.Where(campaign.IsUnlocked),
            account.UnlockedScenarioDungeonStageNames);
        check.SameEntries("cleared stages", Game.StageClearInfoManager.ClearedStageListMap[StageType.Scenario].Select(stage => stage.UniqueName),
            account.ClearedScenarioDungeonStageNames);
        check.Same("honor world entered", client.AccountData.IsHonorWorldFirstEntered, account.IsHonorWorldFirstEntered);
        check.Same("daily clears", Game.WeeklyDungeonDataManager.WeeklyDungeonClearedCount, account.WeeklyDungeonClearedCount);
        check.Same("daily refill", Game.WeeklyDungeonDataManager.WeeklyDungeonListRefreshed, account.WeeklyDungeonListRefreshed);

        // The client counts finds and guerrilla clears when it shows a run's result.
        if (PlayedRun.IsRunning) return;
        // Only reached when no run is going on, so a check that must hold during a run belongs
        // above the return.
        GuerrillaDungeonDataManager finds = Game.GuerrillaDungeonDataManager;
        check.Same("guerrilla clears left", finds.ClearCountInfo.ClearCount, account.GuerrillaDungeonClearLimitCount);
        check.SameEntries("guerrilla finds", finds.GetSortedOpenedStageList().Select(Entry), account.GuerrillaDungeonOpenInfo.Values.Select(Entry));
    }

    /// <summary>
    /// Reduces a find to name and stack count, which compare by value as a tuple.
    /// </summary>
    private static (string, int) Entry(GuerrillaDungeonOpenInfo find) => (find.StageSpecName, find.StackCount);
}
