namespace Quillmoor.Server.Services;

/// <summary>
/// The base of every family whose heroes work for a time. A job is saved as the record that the client reads at login; a family says where
/// its records are kept and what they hold, and adds the costs, the product and its operations.
/// </summary>
internal abstract class Jobs<TJob>(Realm realm, WorkType work) : Family(realm) where TJob : class
{
    /// <summary>A job that can't be finished any more would keep its workers for ever, and one without workers its place.</summary>
    public override void Prepare(Player player)
    {
        foreach (TJob job in JobsOf(player).Where(job => !IsFinishable(player, job) || !HasWorkers(player, job)).ToList()) Remove(player, job);
    }

    public override IEnumerable<long> BusyHeroes(Player player) => JobsOf(player).SelectMany(WorkersOf);

    protected abstract IEnumerable<TJob> JobsOf(Player player);

    /// <summary>False when what the job is about is gone: mostly its row, with a new edition of the tables.</summary>
    protected virtual bool IsFinishable(Player player, TJob job) => true;

    protected abstract void Add(Player player, TJob job);

    protected abstract void Remove(Player player, TJob job);

    protected abstract IEnumerable<long> WorkersOf(TJob job);

    protected abstract UTCDateTime FinishTimeOf(TJob job);

    protected abstract void SetFinishTime(TJob job, UTCDateTime time);

    /// <summary>The length from which the client works out the price of finishing early; not always the job's own.</summary>
    protected abstract int PricedSecondsOf(TJob job);

    private bool HasWorkers(Player player, TJob job) =>
        WorkersOf(job) is { } workers && workers.Any() && workers.All(player.Heroes.Contains);

    /// <param name="create">Takes the costs and makes the record, once the workers are known to be free.</param>
    protected TJob Start(Player player, IEnumerable<long>? workerIds, Func<List<HeroInfo>, TJob> create)
    {
        TJob job = create(Roster.Idle(player, workerIds));
        Add(player, job);
        return job;
    }

    protected UTCDateTime FinishTimeByMastery(int baseSeconds, int requiredMastery, int mastery, int workers) => Clock.Now.AddSeconds(
        CommonCalculator.CalculateEffectiveDurationByMastery(Tables.Constants, baseSeconds, requiredMastery, mastery, workers, Roster.PartySize));

    /// <summary>How long these workers take, as their popup has promised. Too little mastery is refused unless they are a full party.</summary>
    protected int SecondsByMastery(Player player, List<HeroInfo> workers, HeroMasteryType type, int baseSeconds, int requiredMastery)
    {
        int mastery = CommonCalculator.PartyMastery(workers.Select(hero => Roster.StatsOf(player, hero)), type);
        Require.That(mastery >= requiredMastery || workers.Count >= Roster.PartySize, ServerFailureType.InvalidHero);
        return CommonCalculator.CalculateEffectiveDurationByMastery(
            Tables.Constants, baseSeconds, requiredMastery, mastery, workers.Count, Roster.PartySize);
    }

    /// <summary>For replies that name a price: charges ours, which is 0 once the job is done.</summary>
    protected int FinishAtOurPrice(Player player, TJob job) => Finish(player, job, PriceAt(job, Clock.Now, Clock.Now + ServerClock.Tolerance));

    /// <summary>
    /// For replies that name none: the client pays what it has sent, so that is charged. Less than ours is refused, and gems for what is long done.
    /// </summary>
    protected void FinishAtPriceSent(Player player, TJob job, int gems)
    {
        UTCDateTime latest = Clock.Now + ServerClock.Tolerance;
        Require.That(gems >= PriceAt(job, latest, latest), ServerFailureType.TooLowGemCostToImmediatelyComplete);
        Require.That(gems == 0 || FinishTimeOf(job) >= Clock.Now - ServerClock.Tolerance, ServerFailureType.InvalidOperation);
        Finish(player, job, gems);
    }

    /// <summary>Nothing is given back.</summary>
    protected void Cancel(Player player, TJob job) => Remove(player, job);

    /// <summary>The account keeps the times of the last two boosts of a kind; the older one must have passed.</summary>
    protected void Boost(Player player, TJob job, BoostWorkType kind, ServerFailureType whenTooEarly)
    {
        List<UTCDateTime> times = player.Account.BoostTimeController[kind];
        Require.That(times[0] <= Clock.Now + ServerClock.Tolerance, whenTooEarly);
        times[0] = times[1];
        times[1] = Clock.Now;
        SetFinishTime(job, FinishTimeOf(job) - SharedConstants.BoostGain);
    }

    protected void AddMastery(Player player, TJob job, HeroMasteryType type, int points)
    {
        foreach (long worker in WorkersOf(job)) Roster.AddMastery(Roster.Find(player, worker), type, points);
    }

    private int Finish(Player player, TJob job, int gems)
    {
        Wallet.Pay(player, CostType.Gem, gems);
        Remove(player, job);
        return gems;
    }

    private int PriceAt(TJob job, UTCDateTime now, UTCDateTime doneBy) => FinishTimeOf(job) <= doneBy
        ? 0
        : CommonCalculator.GetImmediatelyCompleteGemCost(Tables.Constants, work, (int)(FinishTimeOf(job) - now).TotalSeconds, PricedSecondsOf(job));
}
