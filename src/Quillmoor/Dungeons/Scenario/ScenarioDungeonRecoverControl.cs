namespace Quillmoor;

/// <summary>Takes up a run of the campaign after a restart. The other modes rebuild their parties with its helpers.</summary>
public static class ScenarioDungeonRecoverControl
{
    private static GameInstance Game => GameInstance.Instance;

    public static void ReloadScenarioDungeon(RetryDungeonInfo info)
    {
        ScenarioDungeonStageSpec stage = Game.ScenarioDungeonStageSpec[info.TargetStageSpec];
        PartyData? party = Game.PlayerData.PartyManager.CreateParty(info.PartyID, PartyType.ScenarioDungeon, GenHeroList(info.PartyMembers), stage,
            dungeonTrackIndex: 0, info.FormID, GenItemSpec(info.HelpItemUniqueIndex), isInfiniteParty: false);
        if (party is null) return;
        UIWinPopUpDungeonScenarioPartyControl.DungeonEnter(party, isInvokedFromTutorial: false);
        Game.PlayerData.RecentlyEnteredDungeonDataManager.SetRecentlyEnteredScenarioDungeon(stage);
    }

    /// <summary>Those who are still hired, in the order given.</summary>
    public static List<HeroData> GenHeroList(List<long> ids) =>
        [.. ids.Select(id => Game.PlayerData.HeroManager.AllHiredHeroes.Find(hero => hero.InstanceID == id)).OfType<HeroData>()];

    public static ItemGenBaseSpec? GenItemSpec(int index) => index == 0 ? null : Game.ItemGenSpec.FindBaseSpec(index);
}
