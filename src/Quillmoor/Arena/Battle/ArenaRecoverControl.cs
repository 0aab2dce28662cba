namespace Quillmoor;

/// <summary>An arena fight that was cut off is fought again from its start, with the same opponent and the help item that is already paid.</summary>
public static class ArenaRecoverControl
{
    public static void ReloadArena(RetryDungeonInfo info, bool isHonorArena)
    {
        List<HeroData> heroes = ScenarioDungeonRecoverControl.GenHeroList(info.PartyMembers);
        ArenaPlayerInfo own = ArenaPlayerInfoExtension.OwnSide(heroes, info.MyPartyInfo, info.MyArenaRank, info.MyArenaScore);
        ItemGenBaseSpec? item = ScenarioDungeonRecoverControl.GenItemSpec(info.HelpItemUniqueIndex);
        ArenaProcedure.StartBattleDungeon(own, info.ArenaBattlePlayer, item, isHonorArena);
    }
}
