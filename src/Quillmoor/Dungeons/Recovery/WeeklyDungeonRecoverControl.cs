/*
 * Takes up an interrupted run of the daily dungeon with its rebuilt party and then records the
 * stage as recently entered; if no party comes back, it stops at once.
 */
namespace Quillmoor;

public static class WeeklyDungeonRecoverControl
{
    public static void ReloadWeeklyDungeon(RetryDungeonInfo info)
    {
        if (DungeonRecoverControl.RebuildParty(info, PartyType.WeeklyDungeon, Game.WeeklyDungeonStageSpec) is not { } party) return;
        UIWinPopUpDungeonDailyPartyControl.DungeonEnter(party);
        Game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredDailyDungeon(party.TargetStageSpec);
    }
}
