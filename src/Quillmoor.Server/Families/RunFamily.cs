namespace Quillmoor.Server.Families;

/// <summary>What is the same in every kind of dungeon. Entering, rebirth and returning belong to the modes.</summary>
internal sealed class RunFamily(Realm realm) : Family(realm)
{
    public override IEnumerable<long> BusyHeroes(Player player) => Runs.Current(player)?.Members ?? [];

    [Operation("/dungeonherodeath/singlehero")]
    public void ReportDeath(Player player, DungeonHeroDeathInfo death)
    {
        if (Runs.Find(player, death.PartyType, death.PartyID) is { } run) Runs.ReportDeaths(player, run, [death.HeroID]);
    }

    [Operation("/dungeonherodeath/allhero")]
    public void GiveUp(Player player, DungeonHeroDeathAllInfo death)
    {
        if (Runs.Find(player, death.PartyType, death.PartyID) is { } run) Runs.ReportDeaths(player, run, run.Members);
    }

    [Operation("/retrydungeon/remove")]
    public void Abandon(Player player) => Runs.Drop(player);
}
