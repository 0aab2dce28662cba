namespace Quillmoor;

public static class GuerrillaDungeonRecoverControl
{
    public static void ReloadGuerrillaDungeon(RetryDungeonInfo info)
    {
        GameInstance game = Game;
        if (DungeonRecoverControl.RebuildParty(info, PartyType.GuerrillaDungeon, game.GuerrillaDungeonStageSpec) is not { } party) return;
        UIWinPopUpDungeonGuerrillaPartyControl.DungeonEnter(party);
        game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredGuerrillaDungeon(party.TargetStageSpec);
    }
}
