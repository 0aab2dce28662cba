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

    /// <summary>Those who run away have lost, but have not fallen.</summary>
    [Operation("/dungeonherodeath/allhero")]
    public void GiveUp(Player player, DungeonHeroDeathAllInfo death)
    {
        if (Runs.Find(player, death.PartyType, death.PartyID) is { } run) run.Dead = [.. run.Members];
    }

    /// <summary>A run that no family describes passes for one of the campaign, where the client finds no such stage and gives it up.</summary>
    [Operation("/retrydungeon/retry")]
    public RetryDungeonInfo Retry(Player player)
    {
        Run run = Runs.Retry(player);
        RetryDungeonInfo info = new()
        {
            Type = RetryDungeonType.ScenarioDungeon,
            PartyID = run.Id,
            FormID = run.FormationId,
            TargetStageSpec = run.Stage,
            PartyMembers = run.Members,
            HelpItemUniqueIndex = run.HelpItem,
        };
        Realm.Families.ForEach(family => family.DescribeRun(player, run, info));
        return info;
    }

    [Operation("/retrydungeon/remove")]
    public void Abandon(Player player) => Runs.Drop(player);
}
