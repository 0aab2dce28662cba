namespace Quillmoor;

/// <summary>Takes up a run of the campaign after a restart. The other modes rebuild their parties with its helpers.</summary>
public static class ScenarioDungeonRecoverControl
{
    public static void ReloadScenarioDungeon(RetryDungeonInfo info)
    {
        if (DungeonRecoverControl.RebuildParty(info, PartyType.ScenarioDungeon, Game.ScenarioDungeonStageSpec) is not { } party) return;
        UIWinPopUpDungeonScenarioPartyControl.DungeonEnter(party, isInvokedFromTutorial: false);
        Game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredScenarioDungeon((ScenarioDungeonStageSpec)party.TargetStageSpec);
    }

    /// <summary>Those who are still hired, in the order given.</summary>
    public static List<HeroData> GenHeroList(List<long> ids) =>
        [.. ids.Select(id => Game.PlayerData.HeroManager.AllHiredHeroes.Find(hero => hero.InstanceID == id)).OfType<HeroData>()];

    public static ItemGenBaseSpec? GenItemSpec(int index) => index == 0 ? null : Game.ItemGenSpec.FindBaseSpec(index);
}
