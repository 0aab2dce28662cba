/*
 * Checks the neighbours, accounts that the server itself provides to live beside the player. They
 * are reached through their ids and Visit, and must keep those ids over a restart, differ in name
 * and heroes, and rise in level as the clock moves on. The tests rely on the ids running from the
 * weakest neighbour to the strongest.
 */
namespace Quillmoor.Server.Tests;

public sealed class NeighbourTests : RealmTest
{
    [Fact]
    public async Task Neighbours_are_real_accounts_from_beginner_to_master_who_grow_with_time()
    {
        // The player's name joins the comparison below: with Neighbours.Count neighbours there
        // must be one more distinct name than that.
        await client.Call<object>("/account/changeusername", "Mosswick");
        List<long> ids = Read(_ => Realm.Neighbours.Ids.ToList());
        await Restart();
        Assert.Equal(ids, Read(_ => Realm.Neighbours.Ids.ToList()));

        List<AccountInfo> accounts = Read(_ => ids.ConvertAll(id => Realm.Neighbours.Visit(id).WholeAccount()));
        Assert.Equal(Neighbours.Count + 1, accounts.Select(account => account.name).Append("Mosswick").Distinct().Count());
        Assert.Equal((1, Realm.Tables.PlayerLevels.MaxLevel), (accounts[0].level, accounts[^1].level));
        Assert.All(accounts, account =>
        {
            // The single party must hold exactly the heroes of the inventory, in the same order.
            Assert.Equal(account.HeroInventory.Values.Select(hero => hero.InstanceID), Assert.Single(account.PartyInfo).Value.HeroList.Values);
            Assert.Equal(5, account.HeroInventory.Values.Select(hero => Realm.Roster.SpecOf(hero).HeroClassType).Distinct().Count());
            Assert.All(account.HeroInventory.Values, hero => Assert.InRange(hero.CurrentLevel, 1, Realm.Roster.SpecOf(hero).MaxLevel));
        });

        clock.Now += TimeSpan.FromDays(400);
        // One from the middle is taken because the last is already at the highest level and could
        // not rise.
        AccountInfo climber = accounts[Neighbours.Count / 2];
        Assert.True((await client.Call<AccountEnquiryResult>("/account/enquiryaccountbyname", climber.name)).AccountLevel > climber.level);
    }

    /// <summary>The strongest of earlier versions all sent the same five.</summary>
    [Fact]
    public void Neighbours_of_an_old_saved_game_find_their_own_favourites() => Do(_ =>
    {
        List<Player> strongest = [.. Realm.Neighbours.Ids.TakeLast(12).Select(Realm.Neighbours.Visit)];
        List<string> before = strongest.ConvertAll(KindsOf);
        // One pair may share the same heroes, so twelve neighbours must show at least eleven
        // different sets.
        Assert.InRange(before.Distinct().Count(), before.Count - 1, before.Count);
        // Brings about the old state by giving the heroes of all twelve the names of the first
        // one's, place by place.
        foreach (Player player in strongest)
            foreach ((HeroInfo hero, HeroInfo first) in player.Heroes.Zip(strongest[0].Heroes)) hero.UniqueName = first.UniqueName;
        // Visit must give each neighbour its own heroes again, the same and in the same order as
        // before the change.
        Assert.Equal(before, strongest.ConvertAll(player => KindsOf(Realm.Neighbours.Visit(player.UserId))));

        static string KindsOf(Player player) => string.Join(' ', player.Heroes.Select(hero => hero.UniqueName));
    });
}
