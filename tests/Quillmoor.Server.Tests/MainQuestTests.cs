/*
 * Plays the main quests through requests to the server and checks when a quest may start, be
 * completed, be failed and pay. Take starts a quest and yields the instance that the later
 * requests must name, Fulfil does its work and Complete asks for the reward. Fulfil plays stages
 * through ClearUpTo and Clear, and reports other missions as deeds built by DeedFor. Requests go
 * through client, while Read and Do look at or change the player's state directly to check results
 * and skip long play.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class MainQuestTests : RealmTest
{
    private const string StartPath = "/mainquest/start", Complete = "/mainquest/complete", Fail = "/mainquest/fail", Win = "/mainquest/updatecount";

    private MainQuestInfo State => Read(player => player.Account.MainQuestInfo);

    [Fact]
    public async Task Each_quest_can_be_done_with_what_the_earlier_ones_have_opened_and_pays_once()
    {
        foreach (MainQuestSpec quest in Realm.Tables.MainQuests.AllSpecs)
        {
            // Only the current quest can be taken, so this loop relies on the table listing the
            // quests in the order in which the server moves on. A paid quest makes the next one
            // current.
            ClearMainQuestInfo instance = await Take(quest.Id);
            // Stages cleared for earlier quests may have left wanted items in the inventory.
            // Unless these are emptied first, the Complete below could succeed before Fulfil has
            // done anything.
            foreach ((int item, _) in RequestRules.ItemsWanted(quest)) TakeWhatStagesDropped(item);
            Assert.Equal(MainQuestNotCleared, await client.Fail(Complete, instance));
            await Fulfil(quest);
            // A win is accepted for quests of type Playing and refused as wrong data for the
            // others.
            if (quest.RequestType == PubRequestType.Playing) await client.Call<object>(Win, instance.InstanceID);
            else Assert.Equal(WrongMainQuestDataReceived, await client.Fail(Win, instance.InstanceID));

            // Read after Fulfil, so gold from its stages stays out of the sum. The refused second
            // Complete comes before the comparison, which therefore also shows that it paid
            // nothing.
            long gold = Read(player => player.Account.gold);
            ClearMainQuestResultInfo paid = await client.Call<ClearMainQuestResultInfo>(Complete, instance);
            Assert.Equal(MainQuestNotStarted, await client.Fail(Complete, instance));
            Assert.Equal(gold + quest.DefaultRewardGold, Read(player => player.Account.gold));
            // One kind of item may come in several stacks, so they are summed by kind: stacks of 5
            // and 3 of item 7 count as (7, 8). Kinds are compared in the order in which they first
            // appear.
            Assert.Equal(RequestRules.ItemsPaid(quest),
                paid.RewardItems.GroupBy(item => item.BaseItemIndex, item => item.StackCount).Select(kind => (kind.Key, kind.Sum())));
            // A key of 0 means that no floor was opened.
            Assert.Equal(quest.OpenContentType == MainQuestOpenContentType.Floor, paid.NewFloorInfo.Key != 0);
        }

        // Once the last quest is paid, even the index that the account calls current cannot be
        // started.
        Assert.Equal(WrongMainQuestDataReceived, await client.Fail(StartPath, new StartMainQuestInfo { QuestIndex = State.CurrentQuestIndex }));
    }

    [Fact]
    public async Task Only_the_current_quest_starts_and_only_what_is_done_after_that_counts()
    {
        Assert.Equal(WrongMainQuestDataReceived, await client.Fail(StartPath, new StartMainQuestInfo { QuestIndex = 2 }));
        // These clears come before the quest is taken and must not count towards it. Complete
        // therefore still fails below until Cave_Easy_02 is cleared again.
        await ClearUpTo("Cave_Easy_02");
        ClearMainQuestInfo instance = await Take(1);
        Assert.Equal(WrongMainQuestDataReceived, await client.Fail(StartPath, new StartMainQuestInfo { QuestIndex = 1 }));
        // This quest cannot be given up, unlike the game in the inn in the next test.
        Assert.Equal(WrongMainQuestDataReceived, await client.Fail(Fail, instance));
        await Clear("Cave_Easy_01");
        Assert.Equal(MainQuestNotCleared, await client.Fail(Complete, instance));

        await Clear("Cave_Easy_02");
        // The restart stands between the deed and the payment, so the progress must come back from
        // the save.
        await Restart();
        Assert.Equal(WrongMainQuestDataReceived, await client.Fail(Complete, new ClearMainQuestInfo { InstanceID = instance.InstanceID + 1 }));
        await client.Call<ClearMainQuestResultInfo>(Complete, instance);
    }

    [Fact]
    public async Task A_game_in_the_inn_that_is_lost_or_left_pays_nothing_and_is_offered_again()
    {
        const int Slimes = 24;
        // Jumps straight to the quest instead of playing the ones before it.
        Do(player => player.Account.MainQuestInfo.CurrentQuestIndex = Slimes);
        ClearMainQuestInfo lost = await Take(Slimes);
        await client.Call<object>(Fail, lost);
        Assert.Equal(MainQuestNotStarted, await client.Fail(Complete, lost));

        // That the quest can be taken again shows it is still offered. Retrieving the account then
        // counts as having left the game, and the running instance goes back to 0.
        await Take(Slimes);
        Assert.Equal(0, (await client.Call<AccountInfo>("/account/retrieve")).MainQuestInfo.CurrentInstanceID);
    }

    [Fact]
    public async Task A_developer_who_goes_to_a_quest_finds_what_the_earlier_ones_have_opened_and_paid()
    {
        // The value is the quest to go to: 6 becomes current, and the quests up to 5 count as
        // done.
        await client.Call<object>("/hotkey", new HotkeyForTestInfo { command = HotkeyForTestInfo.CommandType.MainQuestForceComplete, value = 6 });
        Assert.Contains("Cave_Easy_05", Read(player => player.Account.ClearedScenarioDungeonStageNames));
        Assert.NotNull(Read(player => Floors.Find(player, LevelType.Blacksmith)));
        MainQuestSpec last = Realm.Tables.MainQuests.FindQuestByIndex(5)!;
        // At least the paid count is asked for, not exactly that, because the account may hold
        // more of the same item from elsewhere.
        Assert.All(RequestRules.ItemsPaid(last), paid => Assert.True(Read(player => Realm.Inventory.Count(player, paid.Item)) >= paid.Count));
        await Take(6);
    }

    private async Task<ClearMainQuestInfo> Take(int quest) =>
        new() { InstanceID = (await client.Call<StartMainQuestResultInfo>(StartPath, new StartMainQuestInfo { QuestIndex = quest })).InstanceID };

    private void TakeWhatStagesDropped(int item) =>
        Do(player => Realm.Inventory.Take(player, item, Realm.Inventory.Count(player, item)));

    /// <summary>
    /// Grants the wanted items first, then does the mission if the quest has one. Dungeon missions
    /// are really played; others are reported ClearConditionNum times, so a mission that wants 3
    /// gets three reports of one deed.
    /// </summary>
    private async Task Fulfil(MainQuestSpec quest)
    {
        foreach ((int item, int count) in RequestRules.ItemsWanted(quest))
            Do(player => Realm.Rewards.Grant(player, new() { Items = Realm.Rewards.Make(item, count) }));
        if (RequestRules.MissionOf(quest) is not { } mission) return;
        if (mission.MissionType == PubRareRequestMissionType.Dungeon) await ClearUpTo(mission.MissionTarget);
        else for (int i = 0; i < mission.ClearConditionNum; i++) Do(player => Realm.Progress.Report(player, DeedFor(player, mission)));
    }

    private Deed DeedFor(Player player, PubActingRequestSpec mission)
    {
        if (mission.MissionType == PubRareRequestMissionType.Exploration)
        {
            // The deed is reported without an exploration being played, so nothing else here would
            // notice a quest that asks for a region the earlier quests have not unlocked.
            Assert.Contains(int.Parse(mission.MissionTarget), player.Account.UnlockedExplorationRegions);
            return Deed.Explored(Realm.Tables.Explorations.GetSpec(int.Parse(mission.MissionTarget)));
        }

        // The floors get the wanted level before the deed is reported: a mission for level 3 puts
        // them all at 3. Repeating this for further reports changes nothing.
        if (mission.MissionType == PubRareRequestMissionType.FloorReinforce)
            foreach (LevelInfo floor in player.Account.LevelInventory.Values) floor.Level = mission.ClearConditionNum;
        return new(mission.MissionType, mission.MissionTarget);
    }

    /// <summary>
    /// Plays the easy stages up to and including the target, in table order, and skips those
    /// already cleared. Fulfil thus relies on the target not having been cleared before the quest
    /// was taken, since such a clear would not count.
    /// </summary>
    private async Task ClearUpTo(string target)
    {
        int last = Realm.Tables.ScenarioStages[target].StageIndex;
        List<string> cleared = Read(player => player.Account.ClearedScenarioDungeonStageNames);
        foreach (var stage in Realm.Tables.ScenarioStages.AllSpecs.Where(stage => stage.StageIndex <= last && stage.UniqueName.Contains("_Easy_")))
            if (!cleared.Contains(stage.UniqueName)) await Clear(stage.UniqueName);
    }

    /// <summary>
    /// Enters with one hero and returns at once, which counts as a clear. Stamina is refilled first
    /// so that a long run of stages cannot use it up, and the return must name the party from the
    /// permit.
    /// </summary>
    private async Task Clear(string stage)
    {
        Do(player => Realm.Wallet.RefillStamina(player));
        ScenarioDungeonEnterPermitInfo permit = await client.Call<ScenarioDungeonEnterPermitInfo>(
            "/scenariodungeon/enter", new ScenarioDungeonEnterInfo { TargetStageSpec = stage, PartyMembers = [Heroes[0]] });
        await client.Call<object>("/scenariodungeon/return", new ScenarioDungeonReturnInfo { PartyID = permit.PartyID });
    }
}
