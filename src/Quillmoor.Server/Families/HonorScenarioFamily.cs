namespace Quillmoor.Server.Families;

internal sealed class HonorScenarioFamily(Realm realm) : Family(realm)
{
    /// <summary>The story of the way into the honor world has been told.</summary>
    [Operation("/honorscenario/enterworldfirst")]
    public void EnterWorldFirst(Player player)
    {
        string lastStage = Tables.ScenarioStages.FindByIndex(ScenarioDungeonStageSpecManager.LastNormalWorldIndex).UniqueName;
        Require.That(player.Account.ClearedScenarioDungeonStageNames.Contains(lastStage), ServerFailureType.ScenarioDungeon_NotOpenedDungeon);
        player.Account.IsHonorWorldFirstEntered = true;
    }
}
