/*
 * Takes up an interrupted run of a secret stage: the rebuilt party enters first, then its stage is
 * noted as recently entered, and without a party nothing happens.
 */
namespace Quillmoor;

public static class GuerrillaDungeonRecoverControl
{
    public static void ReloadGuerrillaDungeon(RetryDungeonInfo info)
    {
        if (DungeonRecoverControl.RebuildParty(info, PartyType.GuerrillaDungeon, Game.GuerrillaDungeonStageSpec) is not { } party) return;
        UIWinPopUpDungeonGuerrillaPartyControl.DungeonEnter(party);
        Game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredGuerrillaDungeon(party.TargetStageSpec);
    }
}
