namespace Quillmoor;

public static class EventDungeonRecoverControl
{
    public static void ReloadEventDungeon(RetryDungeonInfo info)
    {
        GameInstance game = Game;
        if (DungeonRecoverControl.RebuildParty(info, PartyType.EventDungeon, game.EventDungeonStageSpec) is not { } party) return;
        UIWinPopUpDungeonEventPartyControl.DungeonEnter(party);
        game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredEventDungeon(party.TargetStageSpec);
    }
}
