namespace Quillmoor;

public static class InfiniteDungeonRecoverControl
{
    public static void ReloadInfiniteDungeon(RetryDungeonInfo info)
    {
        GameInstance game = Game;
        if (DungeonRecoverControl.RebuildParty(info, PartyType.InfiniteDungeon, game.InfiniteDungeonStageSpec) is not { } party) return;
        InfiniteDungeonController controller = game.InfiniteDungeonController;
        controller.InitInfo(info.InfiniteRound, party.Members, ScenarioDungeonRecoverControl.GenHeroList(info.SkipWaveMembers));
        controller.SetMaxWave(info.MaxWave);
        UIWinPopUpDungeonInfinitePartyControl.DungeonEnter(party, info);
        game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredInfiniteDungeon(party.TargetStageSpec);
    }
}
