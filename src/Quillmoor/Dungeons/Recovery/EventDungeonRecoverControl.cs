/*
 * Rebuilds the party of an interrupted event run, enters the dungeon with it and then notes its
 * stage as recently entered; without a party it does neither.
 */
namespace Quillmoor;

public static class EventDungeonRecoverControl
{
    public static void ReloadEventDungeon(RetryDungeonInfo info)
    {
        if (DungeonRecoverControl.RebuildParty(info, PartyType.EventDungeon, Game.EventDungeonStageSpec) is not { } party) return;
        UIWinPopUpDungeonEventPartyControl.DungeonEnter(party);
        Game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredEventDungeon(party.TargetStageSpec);
    }
}
