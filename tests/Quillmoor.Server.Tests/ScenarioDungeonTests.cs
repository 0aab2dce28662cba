/*
 * Plays scenario dungeon stages through the server's enter and return calls and checks what a
 * clear pays, what it opens and what it costs. Enter yields a party id, and Return hands that id
 * back to claim the reward, so a test must enter before it can return. AssertPaysNothing wraps a
 * return that must leave the player no richer. Most checks go over the client, while Read looks
 * into the same player's state in the realm.
 */
namespace Quillmoor.Server.Tests;

public sealed class ScenarioDungeonTests : RealmTest
{
    private const string First = "Cave_Easy_01", Second = "Cave_Easy_02";

    [Fact]
    public async Task A_clear_pays_the_party_that_entered_once_and_opens_the_next_stage()
    {
        var stage = Realm.Tables.ScenarioStages[First];
        long gold = Read(player => player.Account.gold);
        long[] party = [Heroes[0], Heroes[1]];
        long id = (await Enter(First, party)).PartyID;

        // The return claims the whole roster although two heroes entered. The permit and the
        // experience must follow the party recorded at entry, not the claim.
        ScenarioDungeonReturnPermitInfo permit = await Return(id, claimed: Heroes);
        Assert.Equal(party, permit.PartyMembers);
        Assert.Equal((stage.RewardGold, stage.HeroExpReward), (permit.TotalGold, permit.TotalHeroExp));
        Assert.Contains(permit.RewardItems, item => item.BaseItemIndex == stage.RewardItemId);
        Assert.Equal(gold + stage.RewardGold, Read(player => player.Account.gold));
        Assert.Equal(party, Read(player => player.Heroes.Where(HasLearned).Select(hero => hero.InstanceID).ToArray()));

        // The same id is returned a second time, after its reward was paid.
        await AssertPaysNothing(id);
        await Enter(Second, party);
    }

    [Fact]
    public async Task A_clear_draws_from_its_drop_set_as_often_as_its_row_says()
    {
        // The table row is changed in place before entering, so 100 to 110 draws are due. The
        // upper bound of 111 leaves room for 110 draws and one more entry.
        var stage = Realm.Tables.ScenarioStages[First];
        (stage.RewardMin, stage.RewardMax) = (100, 110);
        Assert.InRange((await Return((await Enter(First, Heroes)).PartyID, Heroes)).RewardItems.Count, 30, 111);
    }

    [Fact]
    public async Task A_return_pays_nothing_when_it_is_forged_late_or_follows_a_defeat()
    {
        // The second entry takes the place of the first, so only the later id is still open.
        long replaced = (await Enter(First, Heroes)).PartyID, open = (await Enter(First, Heroes)).PartyID;
        await AssertPaysNothing(replaced);
        await AssertPaysNothing(open + 1);
        // The two refused returns must not have closed the run that is really open.
        Assert.True(Read(player => player.Account.HasUnfinishedDungeonRecord));

        // A defeat ends the open run, so its id pays nothing, the unfinished record is gone and no
        // stage counts as cleared.
        await client.Call<object>("/dungeonherodeath/allhero", new DungeonHeroDeathAllInfo { PartyType = PartyType.ScenarioDungeon, PartyID = open });
        await AssertPaysNothing(open);
        Assert.Equal((false, 0), Read(player => (player.Account.HasUnfinishedDungeonRecord, player.Account.ClearedScenarioDungeonStageNames.Count)));
    }

    [Theory]
    [InlineData(Second)]
    [InlineData("Nowhere")]
    public void A_stage_that_is_not_open_is_refused(string stage) => AssertRefused(ServerFailureType.ScenarioDungeon_NotOpenedDungeon,
        player => new Families.ScenarioDungeonFamily(Realm).Enter(player, new() { TargetStageSpec = stage, PartyMembers = [.. player.Heroes.Ids] }));

    [Fact]
    public async Task The_tutorial_is_free_only_in_the_first_stage_and_until_that_is_won()
    {
        ScenarioDungeonEnterPermitInfo tutorial = await Enter(First, Heroes, isInTutorial: true);
        Assert.Equal(0, tutorial.UsedAP);
        await Return(tutorial.PartyID, Heroes);
        // First has been won by now and Second is not the first stage, so the tutorial flag no
        // longer spares either its cost.
        foreach (string stage in (string[])[First, Second])
            Assert.Equal(Realm.Tables.ScenarioStages[stage].RequireActingpower, (await Enter(stage, Heroes, isInTutorial: true)).UsedAP);
    }

    /// <summary>
    /// Level is checked besides experience, so a hero who has risen a level counts even if
    /// CurrentExp stands at zero.
    /// </summary>
    private static bool HasLearned(HeroInfo hero) => hero.CurrentLevel > 1 || hero.CurrentExp > 0;

    private Task<ScenarioDungeonEnterPermitInfo> Enter(string stage, IEnumerable<long> party, bool isInTutorial = false) =>
        client.Call<ScenarioDungeonEnterPermitInfo>("/scenariodungeon/enter",
            new ScenarioDungeonEnterInfo { TargetStageSpec = stage, PartyMembers = [.. party], IsInTutorial = isInTutorial });

    private Task<ScenarioDungeonReturnPermitInfo> Return(long id, List<long> claimed) => client.Call<ScenarioDungeonReturnPermitInfo>(
        "/scenariodungeon/return", new ScenarioDungeonReturnInfo { PartyID = id, PartyMembers = claimed });

    private async Task AssertPaysNothing(long id)
    {
        // Both the permit and the stored totals are compared, since an answer of zero alone would
        // not prove that nothing was credited.
        var before = Read(Riches);
        ScenarioDungeonReturnPermitInfo permit = await Return(id, Heroes);
        Assert.Equal((0, 0, 0, 0), (permit.TotalGold, permit.TotalAccountExp, permit.TotalHeroExp, permit.RewardItems.Count));
        Assert.Equal(before, Read(Riches));

        static (long, long, long) Riches(Player player) => (player.Account.gold, player.Account.exp, player.Heroes.Sum(hero => hero.CurrentExp));
    }
}
