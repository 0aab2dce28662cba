namespace Quillmoor.Server.Tests;

public sealed class JobTests : RealmTest
{
    private const int TenHours = 36_000, FullPrice = 60;

    private Kitchen Jobs => Realm.Families.OfType<Kitchen>().SingleOrDefault() ?? OpenKitchen();

    [Fact]
    public async Task Workers_are_own_different_and_free_and_stay_busy_until_the_job_is_gone()
    {
        List<long> heroes = Heroes;
        Do(player => Jobs.Cook(player, heroes[..2]));
        await Restart();

        AssertRefused(ServerFailureType.BusyHero, player => Jobs.Cook(player, heroes[1..]));
        AssertRefused(ServerFailureType.InvalidHero, player => Jobs.Cook(player, [heroes[2], heroes[2]]));
        AssertRefused(ServerFailureType.InvalidHero, player => Jobs.Cook(player, []));
        AssertRefused(ServerFailureType.NoHero, player => Jobs.Cook(player, [userId]));
        Do(Jobs.Cancel);
        Assert.Empty(Read(Realm.Roster.Busy));
    }

    [Theory]
    [InlineData(0, FullPrice)]
    [InlineData(TenHours / 2, FullPrice / 2)]
    [InlineData(TenHours - 6, 1)]
    [InlineData(TenHours - 5, 0)]
    [InlineData(TenHours + 6, 0)]
    public void Finishing_early_costs_by_the_time_that_is_left(int seconds, int gems)
    {
        Do(player => Jobs.Cook(player, [player.Heroes.Ids.First()]));
        clock.Now += TimeSpan.FromSeconds(seconds);
        if (gems > 0) AssertRefused(ServerFailureType.TooLowGemCostToImmediatelyComplete, player => Jobs.Finish(player, Math.Max(gems - 2, 0)));
        if (seconds > TenHours) AssertRefused(ServerFailureType.InvalidOperation, player => Jobs.Finish(player, 1));
        Assert.Equal(gems, Read(Jobs.Finish));
        Assert.Equal(300 - gems, Read(player => player.Account.gem));
    }

    [Fact]
    public void A_price_that_was_sent_is_what_is_charged_and_the_workers_learn()
    {
        long cook = Heroes[0];
        Do(player => Jobs.Cook(player, [cook]));
        Do(player => Jobs.Finish(player, FullPrice + 1));
        HeroInfo hero = Read(player => player.Heroes[cook]);
        Assert.Equal((300 - FullPrice - 1, Realm.Roster.SpecOf(hero).CookPoint + 2), (Read(player => player.Account.gem), hero.CookPoint));
    }

    [Fact]
    public void A_boost_gains_half_a_minute_unless_it_comes_too_early()
    {
        UTCDateTime finish = Read(player => Jobs.Cook(player, [player.Heroes.Ids.First()]).FinishTime);
        Do(Jobs.Boost);
        Assert.Equal(finish.AddSeconds(-30), Read(player => Kitchen.JobOf(player).FinishTime));
        Do(player => player.Account.BoostTimeController[BoostWorkType.Cook][0] = Realm.Clock.Now.AddMinutes(1));
        AssertRefused(ServerFailureType.InvalidBoostRequest_Cook, Jobs.Boost);
    }

    private Kitchen OpenKitchen()
    {
        Kitchen kitchen = new(Realm);
        Realm.Families.Add(kitchen);
        return kitchen;
    }

    private sealed class Kitchen(Realm realm) : Jobs<RestaurantProductionInfo>(realm, WorkType.Cook)
    {
        public static RestaurantProductionInfo JobOf(Player player) => player.Account.RestaurantProductionInfo.Values.Single();

        public RestaurantProductionInfo Cook(Player player, List<long> workers) => Start(player, workers, _ => new()
        {
            InstanceID = Realm.NewId(),
            WorkSpecIndex = Tables.Restaurant.SpecList[0].Key,
            WorkersID = workers,
            FinishTime = Clock.Now.AddSeconds(TenHours),
        });

        public int Finish(Player player) => FinishAtOurPrice(player, JobOf(player));

        public void Finish(Player player, int gems)
        {
            AddMastery(player, JobOf(player), HeroMasteryType.Cook, 2);
            FinishAtPriceSent(player, JobOf(player), gems);
        }

        public void Cancel(Player player) => Cancel(player, JobOf(player));

        public void Boost(Player player) => Boost(player, JobOf(player), BoostWorkType.Cook, ServerFailureType.InvalidBoostRequest_Cook);

        protected override IEnumerable<RestaurantProductionInfo> JobsOf(Player player) => player.Account.RestaurantProductionInfo.Values;

        protected override void Add(Player player, RestaurantProductionInfo job) => player.Account.RestaurantProductionInfo.Add(job.InstanceID, job);

        protected override void Remove(Player player, RestaurantProductionInfo job) => player.Account.RestaurantProductionInfo.Remove(job.InstanceID);

        protected override IEnumerable<long> WorkersOf(RestaurantProductionInfo job) => job.WorkersID;

        protected override UTCDateTime FinishTimeOf(RestaurantProductionInfo job) => job.FinishTime;

        protected override void SetFinishTime(RestaurantProductionInfo job, UTCDateTime time) => job.FinishTime = time;

        protected override int PricedSecondsOf(RestaurantProductionInfo job) => TenHours;
    }
}
