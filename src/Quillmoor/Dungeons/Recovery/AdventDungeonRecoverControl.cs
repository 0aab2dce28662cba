/*
 * Rebuilds the party of an interrupted advent run and enters the dungeon with it, unless no party
 * comes of it.
 */
namespace Quillmoor;

public static class AdventDungeonRecoverControl
{
    public static void ReloadAdventDungeon(RetryDungeonInfo info)
    {
        if (DungeonRecoverControl.RebuildParty(info, PartyType.AdventDungeon, Game.AdventDungeonStageSpec) is { } party)
            UIWinPopUpDungeonAdventPartyControl.DungeonEnter(party);
    }
}
