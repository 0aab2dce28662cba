/*
 * Sends parties of heroes to explore and pays them when they come home. The base class Jobs
 * starts, finishes and cancels the work, and the overrides at the end tell it where jobs are kept,
 * who works on them and when they end. SetOff checks the place, takes the cost and builds the job;
 * ComeHome closes it and rolls the finds; CallBack cancels it. IsExplorationTutoCleared changes
 * the rules throughout: until it is set, a trip costs no gold and lasts a fixed time.
 */
namespace Quillmoor.Server.Families;

internal sealed class ExplorationFamily(Realm realm) : Jobs<ExplorationInfo>(realm, WorkType.Exploration)
{
    /// <summary>Without the tutorial, its party would be away for a hundred hours: it comes home with one that the game had to give up.</summary>
    public override void CatchUp(Player player)
    {
        // The flag is set just below, so the end times are pulled back only once, and later trips
        // keep theirs.
        if (player.Account.IsExplorationTutoCleared || !Progress.HasEndedTutorial(player, SharedConstants.TutorialQuestExploration)) return;
        player.Account.IsExplorationTutoCleared = true;
        foreach (ExplorationInfo job in JobsOf(player)) job.EndTime = job.StartedTime;
    }

    /// <summary>The tutorial begins anew, with its party at home.</summary>
    public override void AtLogin(Player player)
    {
        // Walks a copy of the list, because cancelling takes jobs out of the account's own list.
        if (!player.Account.IsExplorationTutoCleared) JobsOf(player).ToList().ForEach(job => Cancel(player, job));
    }

    [Operation("/exploration/start")]
    public ExplorationInfo SetOff(Player player, StartExplorationRequestInfo request)
    {
        ExplorationSpec row = Require.Present(Tables.Explorations.FindSpec(request.ExplorationId), ServerFailureType.NoSpec);
        int spot = ExplorationSpecManager.SpotOf(row.UniqueIndex);
        Require.That(player.Account.UnlockedExplorationRegions.Contains(spot), ServerFailureType.LockedExploration);
        // Compares places and not indexes, so two explorations at the same spot can't run side by
        // side.
        Require.That(JobsOf(player).All(job => ExplorationSpecManager.SpotOf(job.ExplorationIndex) != spot), ServerFailureType.InvalidOperation);
        // The callback gets the heroes that Start found for the ids sent, which it needs for the
        // end time and the stored party.
        return Start(player, request.PartyMembers, party =>
        {
            bool isTutorial = !player.Account.IsExplorationTutoCleared;
            int gold = isTutorial ? 0 : row.GoldCost;
            // In the tutorial this pays 0, and UsedGold below records the same 0, not the price in
            // the table.
            Wallet.Pay(player, CostType.Gold, gold);
            TakeHelpItem(player, request.HelpItemIndex);
            return new()
            {
                InstanceID = Realm.NewId(),
                ExplorationIndex = row.UniqueIndex,
                PartyMembers = party.ConvertAll(hero => hero.InstanceID),
                StartedTime = Clock.Now,
                EndTime = isTutorial ? Clock.Now.AddSeconds(ExplorationSpecManager.SecondsInTutorial) : EndTimeOf(player, row, party),
                HelpItemIndex = request.HelpItemIndex,
                UsedGold = gold,
            };
        });
    }

    [Operation("/exploration/finish")]
    public ExplorationResultInfo ComeHome(Player player, FinishExplorationRequestInfo request)
    {
        ExplorationInfo job = Find(player, request.ExplorationId);
        ExplorationSpec row = Tables.Explorations.GetSpec(job.ExplorationIndex);

        // The tutorial hands out the gems that it spends, on the client alone.
        if (player.Account.IsExplorationTutoCleared) FinishAtPriceSent(player, job, request.GemCost);
        else Remove(player, job);
        // Set only after the branch above has read it; set earlier, the tutorial trip would be
        // charged as a normal one.
        player.Account.IsExplorationTutoCleared = true;

        // The events and the time of departure choose the drop set, so an event that ends while
        // the party is away still counts.
        int dropSet = ExplorationSpecManager.DropSetAt(row, Tables.Calendar.EventsAt(job.StartedTime), job.StartedTime);
        // Next leaves out its upper bound, hence the + 1: with a minimum of 2 and a maximum of 5
        // it draws 2, 3, 4 or 5. A rate of 0 never gives gems, and a rate of 1 always does.
        int gems = Realm.Random.NextDouble() < row.RadomGemRewardRate ? Realm.Random.Next(row.GemRewardMin, row.GemRewardMax + 1) : 0;
        Goods finds = Goods.Of(CostType.Gem, gems);
        // The help item adds to the number of drops: a total of 3 and a find count of 2 make 5.
        finds.Items = Rewards.Drop(dropSet, Tables.Constants.ExplorationDropsetTotalCount + ExtraFinds(job.HelpItemIndex));
        AddMastery(player, job, HeroMasteryType.Exploration, row.RewardExplorationPoint);
        Progress.Report(player, QuestSpec.MissionTypes.CompletedExplorationCount);
        Progress.Report(player, Deed.Explored(row, job.PartyMembers.Select(id => Roster.SpecOf(Roster.Find(player, id)))));
        // The gems are already part of the finds that Grant pays; RewardGem only tells the client
        // how many.
        return new() { EarnedExplorationPoint = row.RewardExplorationPoint, RewardItems = Rewards.Grant(player, finds).Items, RewardGem = gems };
    }

    [Operation("/exploration/cancel")]
    public void CallBack(Player player, CancelExplorationRequestInfo request) => Cancel(player, Find(player, request.ExplorationId));

    protected override IEnumerable<ExplorationInfo> JobsOf(Player player) => player.Account.PartiesInExploration;

    /// <summary>
    /// ComeHome and PricedSecondsOf both read the table row, so a job whose row is gone can't be
    /// finished.
    /// </summary>
    protected override bool IsFinishable(Player player, ExplorationInfo job) => Tables.Explorations.FindSpec(job.ExplorationIndex) is not null;

    protected override void Add(Player player, ExplorationInfo job) => player.Account.PartiesInExploration.Add(job);

    protected override void Remove(Player player, ExplorationInfo job) => player.Account.PartiesInExploration.Remove(job);

    protected override IEnumerable<long> WorkersOf(ExplorationInfo job) => job.PartyMembers;

    protected override UTCDateTime FinishTimeOf(ExplorationInfo job) => job.EndTime;

    protected override void SetFinishTime(ExplorationInfo job, UTCDateTime time) => job.EndTime = time;

    /// <summary>
    /// Uses the table's full time, not the time that this party needs: 90 minutes give 5400 seconds
    /// even if strong heroes return sooner.
    /// </summary>
    protected override int PricedSecondsOf(ExplorationInfo job) => Tables.Explorations.GetSpec(job.ExplorationIndex).RunningTimeMin * 60;

    private ExplorationInfo Find(Player player, long id) =>
        Require.Present(JobsOf(player).FirstOrDefault(job => job.InstanceID == id), ServerFailureType.NoExplorationInfo);

    /// <summary>Gear and buffs help a party to be let go, but only the heroes' own points shorten the way, as the popup says.</summary>
    private UTCDateTime EndTimeOf(Player player, ExplorationSpec row, List<HeroInfo> party)
    {
        // A player without a guild gets 0 percent, which leaves the guild out of the required
        // points.
        int guildPercent = Realm.Guilds.Of(player) is { } guild ? Realm.Guilds.EffectOf(guild, GuildFloorType.ExplorationManage) : 0;
        int required = ExplorationSpecManager.RequiredPoints(row.ExplorationPoint, guildPercent);
        float withBonuses = party.Sum(hero => Roster.StatsOf(player, hero).ExplorationPoint(heroOnly: false));
        // A full party may go however weak it is; a smaller one must reach the required points,
        // bonuses included.
        Require.That(withBonuses >= required || party.Count == Roster.PartySize, ServerFailureType.InvalidExplorationPartyMemberCount);
        // This second sum leaves out gear and buffs, so a party can pass the check above and still
        // get less of a shortcut than those points suggest.
        int power = party.Sum(hero => HeroInfoStats.MasteryOrDefault(hero.ExplorationPoint, Roster.SpecOf(hero).ExplorationPoint));
        return FinishTimeByMastery(row.RunningTimeMin * 60, required, power, party.Count);
    }

    private void TakeHelpItem(Player player, int index)
    {
        // This index means that no item was chosen, so nothing is taken.
        if (index == ItemGenBaseSpec.InvalidIndex) return;
        // An index unknown to the table yields null here and is refused like an item of another
        // kind.
        Require.That(Tables.Items.FindBaseSpec(index)?.ItemSubCategory == ItemSubCategory.ExplorationConsumable, ServerFailureType.InvalidItemId);
        Inventory.Take(player, index, 1);
        // Only an item that really adds finds counts as a potion used for missions.
        if (ExtraFinds(index) > 0) Progress.Report(player, new Deed(PubRareRequestMissionType.UsePotion, WorkNames.Exploration));
    }

    /// <summary>
    /// An unknown item, or one without a matching passive skill row, adds 0.
    /// </summary>
    private int ExtraFinds(int helpItem) =>
        Tables.Items.FindBaseSpec(helpItem) is { } item ? Tables.PassiveSkills.GetSpecByIdAndLevel(item.HasPassiveID, 0)?.FindCount ?? 0 : 0;
}
