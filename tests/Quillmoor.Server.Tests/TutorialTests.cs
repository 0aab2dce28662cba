/*
 * Walks a player through the tutorials by sending their finish reports, and checks what happens to
 * a tutorial that is left midway. The current tutorial's name on the account decides which report
 * is accepted, and the report just finished may be repeated without effect. AtQuest sets the main
 * quest and retrieves the account, which is when tutorials already passed are marked as cleared.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class TutorialTests : RealmTest
{
    [Fact]
    public async Task One_follows_the_other_and_a_repeated_report_pays_no_second_time()
    {
        FinishTutorialRequestInfo intro = new() { TutorialName = "Tutorial1" };
        FinishPortalTutorialRequestInfo portal = new() { TutorialName = "Tutorial2" };
        FinishScenarioDungeonTutorialRequestInfo dungeon = new() { TutorialName = "Tutorial3" };
        FinishPubTutorialRequestInfo pub = new() { TutorialName = "Tutorial4" };

        // An empty name is also what the last tutorial leaves behind. A first report must be
        // refused here all the same, so the empty name alone does not make it a repetition.
        Do(player => player.Account.CurrentTutorialName = "");
        Assert.Equal(InvalidOperation, await client.Fail("/tutorial/finishpubtuto", pub));
        Do(player => player.Account.CurrentTutorialName = "Tutorial1");
        Assert.Equal(InvalidOperation, await client.Fail("/tutorial/finishscenariodungeontuto", dungeon));
        // The second round is the repeated report: it gives the same answer and does not move on
        // to Tutorial3.
        for (int report = 0; report < 2; report++)
            Assert.Equal("Tutorial2", (await client.Call<IntroTutorialResultInfo>("/tutorial/finish", intro)).NewTutorialName);

        // The portal tutorial cannot be finished before the user name is changed, which is why the
        // next call has to come in between.
        Assert.Equal(InvalidOperation, await client.Fail("/tutorial/finishportaltuto", portal));
        await client.Call<object>("/account/changeusername", "Mira");
        Assert.Equal("Tutorial3", (await client.Call<PortalTutorialResultInfo>("/tutorial/finishportaltuto", portal)).NewTutorialName);
        // Tutorial2 was finished last, so a report of Tutorial1 is too old to pass as a
        // repetition.
        Assert.Equal(InvalidOperation, await client.Fail("/tutorial/finish", intro));
        await Restart();
        Assert.Equal("Tutorial3", (await client.Call<AccountInfo>("/account/retrieve")).CurrentTutorialName);
        await client.Call<object>("/tutorial/finishscenariodungeontuto", dungeon);

        List<ItemInfo> paid = (await client.Call<PubTutorialResultInfo>("/tutorial/finishpubtuto", pub)).RewardItemList;
        // Taken between the two reports. An equal snapshot afterwards shows that nothing was
        // added, and equal item ids show that the answer names the items already paid instead of
        // new ones.
        string after = Snapshot();
        List<ItemInfo> again = (await client.Call<PubTutorialResultInfo>("/tutorial/finishpubtuto", pub)).RewardItemList;
        Assert.Equal(paid.Select(item => item.Id), again.Select(item => item.Id));
        Assert.Equal(after, Snapshot());
        Assert.Equal((2, ""), (paid.Count, Read(player => player.Account.CurrentTutorialName)));
    }

    [Fact]
    public async Task One_that_was_left_is_over_at_the_next_login_and_its_party_is_back()
    {
        // The quest is reached but not started: the two shop tutorials count as cleared, the
        // exploration's own does not yet.
        AccountInfo account = await AtQuest(SharedConstants.TutorialQuestExploration, isStarted: false);
        Assert.Equal((true, true, false), (account.IsShopTutoCleared, account.IsHonorShopTutoCleared, account.IsExplorationTutoCleared));

        Do(player => player.Account.UnlockedExplorationRegions = [1]);
        StartExplorationRequestInfo trip = new() { ExplorationId = 1, PartyMembers = [Heroes[0]] };
        ExplorationInfo away = await client.Call<ExplorationInfo>("/exploration/start", trip);
        // Now the quest is started while the party is still away, and retrieving the account ends
        // the tutorial.
        account = await AtQuest(SharedConstants.TutorialQuestExploration, isStarted: true);
        Assert.True(account.IsExplorationTutoCleared);
        // The trip survives the end of its tutorial and can be finished, although the test has not
        // moved the clock since it began.
        await client.Call<object>("/exploration/finish", new FinishExplorationRequestInfo { ExplorationId = away.InstanceID });
    }

    private async Task<AccountInfo> AtQuest(int quest, bool isStarted)
    {
        Do(player =>
        {
            player.Account.MainQuestInfo.CurrentQuestIndex = quest;
            // An instance id other than 0 marks the quest as started.
            player.Account.MainQuestInfo.CurrentInstanceID = isStarted ? 1 : 0;
        });
        return await client.Call<AccountInfo>("/account/retrieve");
    }
}
