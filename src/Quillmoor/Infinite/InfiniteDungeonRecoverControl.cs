/*
 * Takes up an interrupted run again: it rebuilds the party, hands the controller its round, heroes
 * and best wave, and then enters the dungeon.
 */
namespace Quillmoor;

public static class InfiniteDungeonRecoverControl
{
    public static void ReloadInfiniteDungeon(RetryDungeonInfo info)
    {
        // Without a rebuilt party the method ends before the controller is touched.
        if (DungeonRecoverControl.RebuildParty(info, PartyType.InfiniteDungeon, Game.InfiniteDungeonStageSpec) is not { } party) return;
        InfiniteDungeonController controller = Game.InfiniteDungeonController;
        controller.InitInfo(info.InfiniteRound, party.Members, ScenarioDungeonRecoverControl.GenHeroList(info.SkipWaveMembers));
        controller.SetMaxWave(info.MaxWave);
        UIWinPopUpDungeonInfinitePartyControl.DungeonEnter(party, info);
        Game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredInfiniteDungeon(party.TargetStageSpec);
    }
}
