/*
 * Follows the quests of a visiting event from start to payment. GoTo moves to a visit, Begin
 * starts a quest and keeps the instance id that completing it requires, and Clear reports a
 * cleared stage straight to the progress. Some tests set CurrentQuestIndex by hand to skip the
 * quests before. A quest finished during the visit is paid on completion, or by mail if the visit
 * ended first.
 */
using System.Globalization;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class EventQuestTests : RealmTest
{
    private const string StartPath = "/eventquest/start", CompletePath = "/eventquest/complete";
    private const int FirstStage = 1, Choice = 2, Party = 3, Home = 4, Family = 5, Tenants = 6, Shell = 800001;

    private EventQuestInfo State => Read(player => player.Account.EventQuestInfo);

    /// <summary>
    /// Reads the balance anew at each use, so a test has to keep the earlier value itself to
    /// compare.
    /// </summary>
    private long Gems => Read(player => Realm.Wallet.Balance(player, CostType.Gem));

    [Fact]
    public async Task A_quest_is_paid_once_and_only_for_what_was_done_after_its_start()
    {
        await GoTo(CollaborationType.Summer);
        // Comes before the start and so must not count; the clear of Summer_Hard after it is the
        // wrong stage. The quest is still open after both.
        Clear("Summer_Easy");
        ClearEventQuestInfo started = await Begin(FirstStage);
        Clear("Summer_Hard");
        Assert.Equal(EventQuestNotCleared, await client.Fail(CompletePath, started));
        Assert.Equal(EventQuestNotOpened, await Refusal(FirstStage));

        Clear("Summer_Easy");
        long gems = Gems;
        // An id that wasn't given out is refused and leaves the running quest as it was, since the
        // right id is paid next.
        Assert.Equal(EventQuestNotStarted, await client.Fail(CompletePath, new ClearEventQuestInfo { InstanceID = started.InstanceID + 1 }));
        ClearEventQuestResultInfo paid = await client.Call<ClearEventQuestResultInfo>(CompletePath, started);
        Assert.Equal(EventQuestNotStarted, await client.Fail(CompletePath, started));
        Assert.Equal(EventQuestNotOpened, await Refusal(FirstStage));
        Assert.Equal((20, gems + 20), (paid.RewardMoneys[CostType.Gem], Gems));
    }

    [Fact]
    public async Task A_choice_opens_one_of_its_ways_and_nothing_else()
    {
        await GoTo(CollaborationType.Summer);
        Do(player => player.Account.EventQuestInfo.CurrentQuestIndex = Choice);
        Assert.Equal(EventQuestNotOpened, await Refusal(Party));
        // The choice needs no deed: it can be completed as soon as it is started.
        await client.Call<ClearEventQuestResultInfo>(CompletePath, await Begin(Choice));
        await Restart();
        Assert.Equal(EventQuestNotOpened, await Refusal(Family));

        ClearEventQuestInfo home = await Begin(Home);
        // Exploring spot 101 is what fulfils Home. Afterwards Party, the other way, stays closed
        // and the quests go on at Tenants.
        Do(player => Realm.Progress.Report(player, Deed.Explored(Realm.Tables.Explorations.SpecList.First(spot => spot.UniqueIndex == 101))));
        await client.Call<ClearEventQuestResultInfo>(CompletePath, home);
        Assert.Equal(EventQuestNotOpened, await Refusal(Party));
        Assert.Equal(Tenants, State.CurrentQuestIndex);
    }

    /// <summary>
    /// The columns are quest, wins, days away, shells taken, gold and gems. Party takes 10 of the
    /// 12 shells and leaves 2. Family needs three wins and pays the same after 0 or 27 further
    /// days; with two wins it pays nothing.
    /// </summary>
    [Theory]
    [InlineData(Party, 0, 0, 10, 4000, 20)]
    [InlineData(Family, 3, 0, 0, 5000, 40)]
    [InlineData(Family, 3, 27, 0, 5000, 40)]
    [InlineData(Family, 2, 0, 0, 0, 0)]
    public async Task What_was_done_before_the_visit_ended_is_paid_once_by_mail_however_late_the_inn_opens(
        int quest, int wins, int daysAway, int shellsTaken, int gold, int gems)
    {
        await GoTo(CollaborationType.Summer);
        Do(player =>
        {
            player.Account.EventQuestInfo.CurrentQuestIndex = quest;
            Realm.Rewards.Grant(player, new() { Items = Realm.Rewards.Make(Shell, 12) });
        });
        ClearEventQuestInfo started = await Begin(quest);
        for (int win = 0; win < wins; win++) Clear("Summer_Easy");

        const int days = 4;
        // Jumps to midnight UTC four days on, when the visit is over, plus the days that the inn
        // stayed closed.
        clock.Now = new DateTimeOffset(clock.Now.UtcDateTime.Date, TimeSpan.Zero).AddDays(days + daysAway);
        await Restart();
        // A win after the end must not count: in the row with two wins it would be the third and
        // would bring the payment.
        Clear("Summer_Easy");
        Assert.Equal(EventQuestNotStarted, await client.Fail(CompletePath, started));
        Assert.Equal(12 - shellsTaken, Read(player => Realm.Inventory.Count(player, Shell)));
        Assert.Equal((gold, gems), (await Sum(SharedConstants.MailType_FinishedQuest_Gold), await Sum(SharedConstants.MailType_FinishedQuest_Gem)));
        Assert.Equal(gold > 0, (await MailOf(client, SharedConstants.MailType_FinishedQuest_Thing)).Count > 0);

        // Adds up the amounts in the mails of one type. The style accepts thousands separators, so
        // "5,000" is read as 5000 whatever the culture of the machine.
        async Task<int> Sum(string type) => (await MailOf(client, type)).Sum(mail => int.Parse(
            mail.Parameters[SharedConstants.MailParameter_Count], NumberStyles.Number, CultureInfo.InvariantCulture));
    }

    [Fact]
    public async Task Nothing_starts_between_visits_and_each_visit_starts_anew()
    {
        await GoTo(CollaborationType.Summer);
        Do(player => player.Account.EventQuestInfo.CurrentQuestIndex = Family);
        // The next visitor closes the summer quests, so even the quest at the current index is
        // refused as ended.
        await GoTo(CollaborationType.Halloween);
        Assert.Equal(AlreadyTerminatedEvent, await Refusal(Family));
        await GoTo(CollaborationType.Summer);
        // The index was set to Family in the first visit; the new visit puts it back to the first
        // quest.
        Assert.Equal(FirstStage, State.CurrentQuestIndex);
    }

    private void Clear(string stage) => Do(player => Realm.Progress.Report(player, Deed.Cleared(Realm.Tables.EventStages.FindByName(stage))));

    private Task<ServerFailureType> Refusal(int quest) => client.Fail(StartPath, new StartEventQuestInfo { QuestIndex = quest });

    /// <summary>
    /// Starts the quest on the server and wraps the returned instance id as the request that
    /// completes it, so calling it has an effect even if the result isn't used.
    /// </summary>
    private async Task<ClearEventQuestInfo> Begin(int quest) =>
        new() { InstanceID = (await client.Call<StartEventQuestResultInfo>(StartPath, new StartEventQuestInfo { QuestIndex = quest })).InstanceID };
}
