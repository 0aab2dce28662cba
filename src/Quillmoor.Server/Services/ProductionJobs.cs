/*
 * Runs the batch jobs of one room: a derived class supplies the records, recipes and limits, and
 * the base class starts, finishes, cancels and boosts. Produce checks the request against the
 * room's level, then hands Start a callback that takes the payment and fills in the job. Collect,
 * Cancel and Boost look the job up by its id among the player's records and answer with a product
 * that names the workers. The sealed overrides at the end let the base class read and change those
 * same records.
 */
namespace Quillmoor.Server.Services;

/// <summary>Jobs that make batches of a recipe. A recipe has one job at a time, since the room's window shows no more.</summary>
internal abstract class ProductionJobs<TJob, TProduct>(Realm realm, WorkType work, LevelType room, HeroMasteryType mastery) : Jobs<TJob>(realm, work)
    where TJob : ProductionInfo
    where TProduct : ProductInfo, new()
{
    /// <summary>For which a collected job counts.</summary>
    protected abstract PubRareRequestMissionType Mission { get; }

    protected abstract ServerFailureType WrongRecipe { get; }

    protected abstract ServerFailureType WrongCount { get; }

    /// <summary>
    /// Keyed by InstanceID. It must be the live dictionary, not a copy, since Add and Remove change
    /// it directly.
    /// </summary>
    protected abstract Dictionary<long, TJob> RecordsOf(Player player);

    /// <summary>
    /// Null if the job's recipe can't be found: Produce then refuses with WrongRecipe, and
    /// IsFinishable answers false.
    /// </summary>
    protected abstract RecipeSpec? RecipeOf(TJob job);

    protected abstract bool IsOffered(RecipeSpec recipe);

    /// <summary>
    /// Null counts as a limit of one batch.
    /// </summary>
    protected abstract int? MostBatches(int roomLevel);

    /// <summary>Of one batch.</summary>
    protected virtual List<(int Item, int Count)> MaterialsOf(Player player, RecipeSpec recipe) => MaterialRules.Of(recipe);

    /// <param name="job">The recipe, the workers and the count as they were asked for; the rest is filled in.</param>
    protected TJob Produce(Player player, TJob job)
    {
        int level = Require.Present(Floors.Find(player, room), ServerFailureType.NoLevel).Level;
        RecipeSpec recipe = Require.Present(RecipeOf(job), WrongRecipe);
        Require.That(IsOffered(recipe) && recipe.RoomLevel <= level, WrongRecipe);
        Require.InRange(job.Count, 1, MostBatches(level) ?? 1, WrongCount);

        return Start(player, job.WorkersID, workers =>
        {
            // Compares recipes rather than job ids, so a second job for the same recipe is refused
            // before gold or materials are taken.
            Require.That(JobsOf(player).All(running => RecipeOf(running) != recipe), WrongRecipe);
            int seconds = SecondsByMastery(player, workers, mastery, recipe.RunningTime, recipe.RequiredMastery);
            Wallet.Pay(player, CostType.Gold, recipe.RequireGold * job.Count);
            foreach ((int item, int count) in MaterialsOf(player, recipe)) Inventory.Take(player, item, count * job.Count);

            job.InstanceID = Realm.NewId();
            job.StartTime = Clock.Now;
            // The seconds are for one batch: at 60 seconds, three batches finish 180 seconds from
            // now.
            job.FinishTime = Clock.Now.AddSeconds(seconds * job.Count);
            return job;
        });
    }

    /// <summary>Each batch draws its own yield.</summary>
    protected TProduct Collect(Player player, long jobId)
    {
        TJob job = Find(player, jobId);
        RecipeSpec recipe = RecipeOf(job)!;
        int gems = FinishAtOurPrice(player, job);
        AddMastery(player, job, mastery, recipe.RewardMastery);
        // Next excludes its upper bound, hence the + 1. With a yield of 2 to 4, three batches
        // bring 6 to 12.
        int count = Enumerable.Range(0, job.Count).Sum(_ => Realm.Random.Next(recipe.RewardItemMinCount, recipe.RewardItemMaxCount + 1));
        // Single needs exactly one entry: a stack of any size is one, but several pieces of
        // equipment or a count of zero would throw.
        ItemInfo product = Rewards.Grant(player, new() { Items = Rewards.Make(recipe.RewardItemIndex, count) }).Items.Single();
        Progress.Report(player, new Deed(Mission));
        return new() { WorkersID = job.WorkersID, ResultProduct = product, UseGem = gems };
    }

    protected TProduct Cancel(Player player, long jobId)
    {
        TJob job = Find(player, jobId);
        Cancel(player, job);
        return new() { WorkersID = job.WorkersID };
    }

    protected TProduct Boost(Player player, long jobId, BoostWorkType kind, ServerFailureType whenTooEarly)
    {
        TJob job = Find(player, jobId);
        Boost(player, job, kind, whenTooEarly);
        return new() { WorkersID = job.WorkersID };
    }

    protected sealed override IEnumerable<TJob> JobsOf(Player player) => RecordsOf(player).Values;

    protected sealed override bool IsFinishable(Player player, TJob job) => RecipeOf(job) is not null;

    protected sealed override void Add(Player player, TJob job) => RecordsOf(player).Add(job.InstanceID, job);

    protected sealed override void Remove(Player player, TJob job) => RecordsOf(player).RemoveValue(job);

    protected sealed override IEnumerable<long> WorkersOf(TJob job) => job.WorkersID;

    protected sealed override UTCDateTime FinishTimeOf(TJob job) => job.FinishTime;

    protected sealed override void SetFinishTime(TJob job, UTCDateTime time) => job.FinishTime = time;

    protected sealed override int PricedSecondsOf(TJob job) => RecipeOf(job)!.RunningTime;

    /// <summary>
    /// Searches this player's records only, so an unknown id or another player's job fails with
    /// InvalidTarget.
    /// </summary>
    private TJob Find(Player player, long jobId) => Require.Present(RecordsOf(player).GetValueOrDefault(jobId), ServerFailureType.InvalidTarget);
}
