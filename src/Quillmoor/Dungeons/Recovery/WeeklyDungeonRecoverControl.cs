namespace Quillmoor;

public static class WeeklyDungeonRecoverControl
{
    public static void ReloadWeeklyDungeon(RetryDungeonInfo info)
    {
        GameInstance game = Game;
        if (DungeonRecoverControl.RebuildParty(info, PartyType.WeeklyDungeon, game.WeeklyDungeonStageSpec) is not { } party) return;
        UIWinPopUpDungeonDailyPartyControl.DungeonEnter(party);
        game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredDailyDungeon(party.TargetStageSpec);
    }
}
