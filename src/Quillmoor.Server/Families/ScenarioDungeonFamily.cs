namespace Quillmoor.Server.Families;

/// <summary>The campaign; entering and returning follow.</summary>
[Awaits("Dungeons")]
internal sealed class ScenarioDungeonFamily(Realm realm) : Family(realm)
{
    public override void Prepare(Player player)
    {
        AccountInfo account = player.Account;
        if (account.FormationInventory.Count == 0) account.FormationInventory.Add(Tables.Formations.SpecList[0].UniqueID);
        if (account.UnlockedMaxScenarioDungeonStageName.Length == 0) account.UnlockedMaxScenarioDungeonStageName = SharedConstants.FirstStageLimit;
        if (account.UnlockedScenarioDungeonStageNames.Count == 0)
            account.UnlockedScenarioDungeonStageNames.Add(Tables.ScenarioStages.FindByIndex(1).UniqueName);
    }
}
