namespace Quillmoor;

public static class AdventDungeonRecoverControl
{
    public static void ReloadAdventDungeon(RetryDungeonInfo info)
    {
        if (DungeonRecoverControl.RebuildParty(info, PartyType.AdventDungeon, GameInstance.Instance.AdventDungeonStageSpec) is { } party)
            UIWinPopUpDungeonAdventPartyControl.DungeonEnter(party);
    }
}
