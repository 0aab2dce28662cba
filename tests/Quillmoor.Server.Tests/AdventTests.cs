/*
 * Follows the advent event through its two phases: quests during the preparation, then dungeon
 * stages that earn points. Tests put a player into the needed state with Do, act through the
 * client's routes, and look at the result with Read or in the mailbox. Wind moves the clock by
 * whole days and logs in again, which is how a test gets from one phase to the next. Fight plays a
 * stage from entering to returning.
 */
namespace Quillmoor.Server.Tests;

/// <summary>The clock begins on the first evening of a preparation.</summary>
public sealed class AdventTests : RealmTest
{
    private const string Take = "/adventquest/start", Complete = "/adventquest/complete", Enter = "/adventdungeon/enter";
    /// <summary>
    /// LastQuest closes the chain and can be repeated. Tests that need it mark quests 1 to 6 as
    /// cleared first, since quests open in order.
    /// </summary>
    private const int Ticket = SharedConstants.AdventTicketBaseIndex, LastQuest = 7;

    /// <summary>
    /// This reads the quest in hand, so it has a meaning only after one was taken.
    /// </summary>
    private int Progress => Read(player => player.Account.AdventQuestInfo.CurrentQuest.CurrentProgress);

    /// <summary>
    /// The first second of 2 March already belongs to the preparation and the first of 5 March to
    /// the dungeon. The end is inclusive: midnight on 12 March still counts, one second later does
    /// not.
    /// </summary>
    [Theory]
    [InlineData("2026-03-01T23:59:59Z", AdventStatus.Invalid)]
    [InlineData("2026-03-02T00:00:00Z", AdventStatus.Prepare)]
    [InlineData("2026-03-05T00:00:00Z", AdventStatus.Dungeon)]
    [InlineData("2026-03-12T00:00:00Z", AdventStatus.Dungeon)]
    [InlineData("2026-03-12T00:00:01Z", AdventStatus.Invalid)]
    [InlineData("2025-12-31T00:00:00Z", AdventStatus.Invalid)]
    public void The_phases_meet_without_a_gap(string moment, AdventStatus phase) =>
        Assert.Equal(phase, Realm.Tables.Advent.StatusAt(UTCDateTime.Parse(moment)));

    [Fact]
    public async Task Quests_are_taken_in_order_and_paid_only_when_done()
    {
        Assert.Equal(ServerFailureType.PriorQuestNotCleared, await client.Fail(Take, Quest(2)));
        Assert.Equal(ServerFailureType.EventQuestNotStarted, await client.Fail(Complete, Quest(1)));
        await client.Call<object>(Take, Quest(1));
        Assert.Equal(ServerFailureType.EventQuestNotCleared, await client.Fail(Complete, Quest(1)));
        // Three days on, the dungeon phase has begun. Both completing the quest in hand and taking
        // it anew are now refused as terminated, whatever the progress.
        await Wind(days: 3);
        Assert.Equal(ServerFailureType.AlreadyTerminatedEvent, await client.Fail(Complete, Quest(1)));
        Assert.Equal(ServerFailureType.AlreadyTerminatedEvent, await client.Fail(Take, Quest(1)));
    }

    /// <summary>
    /// Three brews finish the last quest and two do not. Three days later is the dungeon phase,
    /// fourteen days later the whole event is over.
    /// </summary>
    [Theory]
    [InlineData(3, 3, 1)]
    [InlineData(3, 14, 1)]
    [InlineData(2, 3, 0)]
    public async Task What_was_done_before_the_invasion_is_paid_once_by_mail_however_late_the_inn_opens(int brews, int daysLater, int letters)
    {
        Do(player => player.Account.AdventQuestInfo.ClearedQuests = [.. Enumerable.Range(1, LastQuest - 1)]);
        await client.Call<object>(Take, Quest(LastQuest));
        for (int brew = 0; brew < brews; brew++) Do(player => Realm.Progress.Report(player, new Deed(PubRareRequestMissionType.Alchemy)));
        // The second look, a day after the first, shows that the letters are not sent again.
        for (int look = 0; look < 2; look++)
        {
            await Wind(look == 0 ? daysLater : 1);
            // This brew comes too late to count. In the case with two brews it would be the third,
            // and still no letter may arrive.
            Do(player => Realm.Progress.Report(player, new Deed(PubRareRequestMissionType.Alchemy)));
            Assert.Equal(letters, (await MailOf(client, SharedConstants.MailType_AdventQuestReward_Gem)).Count);
            // Only letters that carry the ticket are counted, so other finished quests cannot
            // distort the number.
            Assert.Equal(letters, (await MailOf(client, SharedConstants.MailType_FinishedQuest_Thing)).Count(mail =>
                mail.Parameters[SharedConstants.MailParameter_BaseItemIndex] == $"{Ticket}"));
        }
    }

    [Fact]
    public async Task A_sweep_and_another_stage_do_not_count()
    {
        Do(player => player.Account.AdventQuestInfo.ClearedQuests = [1]);
        await client.Call<object>(Take, Quest(2));
        List<long> party = Heroes[..1];
        // A clear without members is the sweep: the stage is the right one, but no hero fought.
        Do(player => Realm.Runs.ReportClear(player, Realm.Tables.ScenarioStages["Woods_Easy_03"], members: []));
        // Here a hero did fight, but on a stage that the quest does not ask for. Only the right
        // stage with a party, further down, moves the progress to 1.
        Do(player => Realm.Runs.ReportClear(player, Realm.Tables.ScenarioStages["Woods_Easy_04"], party));
        Assert.Equal(0, Progress);
        Do(player => Realm.Runs.ReportClear(player, Realm.Tables.ScenarioStages["Woods_Easy_03"], party));
        Assert.Equal(1, Progress);
    }

    [Fact]
    public async Task The_last_quest_repeats_but_the_chain_pays_its_gems_once()
    {
        Do(player => player.Account.AdventQuestInfo.ClearedQuests = [.. Enumerable.Range(1, LastQuest - 1)]);
        for (int round = 0; round < 2; round++)
        {
            await client.Call<object>(Take, Quest(LastQuest));
            for (int brew = 0; brew < 3; brew++) Do(player => Realm.Progress.Report(player, new Deed(PubRareRequestMissionType.Alchemy)));
            await client.Call<CompleteAdventQuestResultInfo>(Complete, Quest(LastQuest));
            // Once paid, the quest is no longer in hand, so it must be taken again before the next
            // round can count.
            Assert.Equal(ServerFailureType.EventQuestNotStarted, await client.Fail(Complete, Quest(LastQuest)));
        }

        // Two rounds leave four tickets, so both were paid, while the gems for the whole chain
        // came only with the first.
        Assert.Equal(4, Read(player => Realm.Inventory.Count(player, Ticket)));
        Assert.Single(await MailOf(client, SharedConstants.MailType_AdventQuestReward_Gem));
    }

    [Fact]
    public async Task Only_an_open_stage_is_entered_and_only_a_clear_pays()
    {
        Assert.Equal(ServerFailureType.AdventDungeon_NotOpenedDungeon, await client.Fail(Enter, Entry("Advent_Camp_01")));
        await Wind(days: 3);
        // A lost fight brings no gold and does not open the next stage either, as the refusal
        // below shows.
        Assert.Equal(0, (await Fight("Advent_Camp_01", isCleared: false)).TotalGold);
        Assert.Equal(ServerFailureType.AdventDungeon_NotOpenedDungeon, await client.Fail(Enter, Entry("Advent_Camp_02")));
        AdventDungeonEnterInfo withTicket = Entry("Advent_Camp_01");
        withTicket.IsUseTicket = true;
        // The player was given no ticket here. The refused entry must leave the state as it was,
        // with nothing spent and no hero sent out.
        string before = Snapshot();
        await client.Fail(Enter, withTicket);
        Assert.Equal(before, Snapshot());

        // From 139 points the first clear does not yet bring the gold letter. The two clears after
        // it pass the mark, and the letter comes once.
        Do(player => player.Account.adventpoint = 139);
        AdventDungeonReturnPermitInfo won = await Fight("Advent_Camp_01", isCleared: true);
        // Returning the same party a second time is answered, but adds no points.
        Assert.Equal(0, (await Return(won.PartyID, isCleared: true)).TotalAdventPoint);
        Assert.Empty(await MailOf(client, SharedConstants.MailType_AdventPointReward_Gold));
        await Fight("Advent_Camp_02", isCleared: true);
        await Fight("Advent_Camp_02", isCleared: true);
        Assert.Single(await MailOf(client, SharedConstants.MailType_AdventPointReward_Gold));

        // Together with the three days above this is past the event's end, so the points are gone
        // and the stages are shut.
        await Wind(days: 14);
        Assert.Equal(0, Read(player => player.Account.adventpoint));
        Assert.Equal(ServerFailureType.AdventDungeon_NotOpenedDungeon, await client.Fail(Enter, Entry("Advent_Camp_02")));
    }

    private static StartAdventQuestInfo Quest(int id) => new() { QuestID = id };

    private AdventDungeonEnterInfo Entry(string stage) => new() { TargetStageSpec = stage, PartyMembers = Heroes[..2] };

    private async Task<AdventDungeonReturnPermitInfo> Fight(string stage, bool isCleared)
    {
        // The stamina is added before each entry, so a fight never fails because earlier ones used
        // it up.
        Do(player => Realm.Wallet.Earn(player, CostType.Stamina, 10));
        return await Return((await client.Call<AdventDungeonEnterPermitInfo>(Enter, Entry(stage))).PartyID, isCleared);
    }

    private Task<AdventDungeonReturnPermitInfo> Return(long party, bool isCleared) =>
        client.Call<AdventDungeonReturnPermitInfo>("/adventdungeon/return", new AdventDungeonReturnInfo { PartyID = party, IsCleared = isCleared });

    /// <summary>
    /// The login after the jump gives the client a session at the new time, before anything is
    /// asserted there.
    /// </summary>
    private async Task Wind(int days)
    {
        clock.Now = clock.Now.AddDays(days);
        await client.Login();
    }
}
