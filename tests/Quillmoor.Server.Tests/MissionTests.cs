/*
 * Checks which mission rewards can be claimed through the quest/clear operation and how often they
 * are paid. Progress is mostly reported straight to Realm.Progress, and the claim is then sent by
 * the client as a player would send it. Restarts in between make the server answer from its save,
 * and moving the clock brings a new day. The chapter's gems are checked by their mail, as they
 * need no claim.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class MissionTests : RealmTest
{
    private const string Clear = "/quest/clear";
    /// <summary>
    /// Ids of missions in the tables. LevelTen follows LevelFive and cannot be claimed before it.
    /// </summary>
    private const int FiveStages = 1001, FirstChapter = 3001, LevelFive = 10, LevelTen = 11;

    [Fact]
    public async Task A_daily_mission_is_paid_once_a_day_and_only_when_done()
    {
        // Four reports leave the mission one short of its five stages, and the single report after
        // the refusal completes it.
        Do(player => Realm.Progress.Report(player, ScenarioDungeonPlayCount, 4));
        Assert.Equal(NotEnoughValue, await client.Fail(Clear, Claim(FiveStages)));
        Do(player => Realm.Progress.Report(player, ScenarioDungeonPlayCount));
        await client.Call<QuestRewardInfo>(Clear, Claim(FiveStages));
        await Restart();
        Assert.Equal(AlreadyCleared, await client.Fail(Clear, Claim(FiveStages)));

        // After a day and a new login the refusal is NotEnoughValue, no longer AlreadyCleared:
        // both the claim and the count of five have been reset.
        clock.Now += TimeSpan.FromDays(1);
        await client.Login();
        Assert.Equal(NotEnoughValue, await client.Fail(Clear, Claim(FiveStages)));
    }

    [Fact]
    public async Task Only_what_the_window_lists_can_be_claimed()
    {
        // Reports 1000 of each kind, so that none of the refusals below can be due to missing
        // progress.
        Do(player => Array.ForEach(Enum.GetValues<QuestSpec.MissionTypes>(), kind => Realm.Progress.Report(player, kind, 1000)));
        List<int> week = Read(player => player.Account.WeeklyMissionList);
        int ofAnotherWeek = Realm.Tables.Missions.GetAllWeeklyMissionSpecs().First(row => !week.Contains(row.Id)).Id;
        Assert.Equal(NotWeeklyMission, await client.Fail(Clear, Claim(ofAnotherWeek)));
        Assert.Equal(InvalidOperation, await client.Fail(Clear, Claim(FirstChapter)));
        // The same claim passes two lines on, once LevelFive has been paid, so the order of claims
        // is all that stood in its way.
        Assert.Equal(PriorQuestNotCleared, await client.Fail(Clear, Claim(LevelTen)));
        await client.Call<QuestRewardInfo>(Clear, Claim(LevelFive));
        await client.Call<QuestRewardInfo>(Clear, Claim(LevelTen));
    }

    [Fact]
    public async Task A_level_counts_before_it_has_risen_for_the_first_time()
    {
        Assert.Equal(1, Read(player => player.Account.MissionStates[nameof(InnLevel)]));

        // Saved before the first level was counted.
        Do(player => player.Account.MissionStates.Remove(nameof(InnLevel)));
        // The account is loaded without the entry, and loading must put it back with the present
        // level of 1.
        await Restart();
        Assert.Equal(1, Read(player => player.Account.MissionStates[nameof(InnLevel)]));
    }

    [Fact]
    public async Task The_last_stage_of_a_chapter_sends_its_gems_once()
    {
        const string Last = "Cave_Easy_15";
        // Unlocks the stage directly, which saves clearing the ones before it.
        Do(player => player.Account.UnlockedScenarioDungeonStageNames.Add(Last));
        // Both runs clear the stage. A second payment would leave two letters and make
        // Assert.Single fail.
        for (int run = 0; run < 2; run++)
        {
            ScenarioDungeonEnterInfo entry = new() { TargetStageSpec = Last, PartyMembers = [.. Heroes] };
            long party = (await client.Call<ScenarioDungeonEnterPermitInfo>("/scenariodungeon/enter", entry)).PartyID;
            await client.Call<object>("/scenariodungeon/return", new ScenarioDungeonReturnInfo { PartyID = party });
        }

        Assert.Single(await MailOf(client, SharedConstants.MailType_ChapterClearGem));
    }

    private static QuestClearRequestInfo Claim(int id) => new() { QuestId = id };
}
