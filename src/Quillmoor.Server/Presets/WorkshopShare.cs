/*
 * Starts kitchen and alchemy jobs by writing their records into the account. Fill picks the
 * recipes that the floor levels allow, and Begin staffs, times and stores each job. Free heroes
 * are looked up anew for each job, after the one before it has been stored.
 */
namespace Quillmoor.Server.Presets;

/// <summary>The weakest heroes have just begun on the best recipes: one dish in "mid", two dishes and two potions in "late".</summary>
internal sealed class WorkshopShare(Realm realm) : PresetShare(realm)
{
    private const int Batches = 3;

    public override void Fill(Player player, AccountPreset preset)
    {
        int workers = Choose(preset, mid: 2, late: Roster.PartySize);
        int restaurantLevel = Floors.Find(player, LevelType.Restaurant)!.Level;
        foreach (RestaurantSpec dish in Tables.Restaurant.AvailableSpec(restaurantLevel).TakeLast(Choose(preset, mid: 1, late: 2)))
            Begin(player, player.Account.RestaurantProductionInfo, new() { WorkSpecIndex = dish.Key }, dish, workers);

        int alchemyLevel = Floors.Find(player, LevelType.Shop)!.Level;
        // In "mid" TakeLast(0) gives nothing, so no potion is begun, yet the shop floor must exist
        // there too.
        foreach (AlchemySpec potion in Tables.Alchemy.AvailableSpec(alchemyLevel).TakeLast(Choose(preset, mid: 0, late: 2)))
            Begin(player, player.Account.AlchemyProductionInfo, new() { SpecIndex = potion.Key }, potion, workers);
    }

    private void Begin<TJob>(Player player, Dictionary<long, TJob> jobs, TJob job, RecipeSpec recipe, int workers) where TJob : ProductionInfo
    {
        job.InstanceID = Realm.NewId();
        job.WorkersID = [.. Roster.Free(player).OrderBy(hero => hero.CurrentLevel).Take(workers).Select(hero => hero.InstanceID)];
        job.Count = Batches;
        job.StartTime = Clock.Now;
        // The batches run one after another: a recipe of 600 seconds ends 1800 seconds after the
        // start.
        job.FinishTime = Clock.Now.AddSeconds(recipe.RunningTime * Batches);
        jobs.Add(job.InstanceID, job);
    }
}
