/*
 * Checks how parties are saved, refused and tied to their formation. Ordinary and infinite parties
 * live in separate lists of the account, and both refer to a formation by its index. Members
 * builds the requests, all on the formation Porch, and the account is read back after a restart to
 * see what was saved. Raising a formation replaces its index, so the parties that use it have to
 * move too.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class PartyTests : RealmTest
{
    private const string Add = "/party/add", Update = "/party/update", AddInfinite = "/infiniteparty/add", LevelUp = "/formation/levelup";

    /// <summary>Its positions are 1, 2, 3, 5 and 8.</summary>
    private const int Porch = 101;

    [Fact]
    public async Task A_party_is_added_changed_and_removed_in_its_own_list()
    {
        PartyInfo party = await client.Call<PartyInfo>(Add, Members((1, Heroes[0]), (5, Heroes[1])));
        InfinitePartyInfo endless = await client.Call<InfinitePartyInfo>(AddInfinite, Members((1, Heroes[0]), (19, Heroes[1])));
        // The update replaces the whole list: positions 1 and 5 become empty and one other hero
        // stands at 8.
        party.HeroList = new() { [8] = Heroes[2] };
        await client.Call<PartyInfo>(Update, party);
        await client.Call<object>("/party/updaterecent", party.InstanceID);
        // Names an ordinary party to the operation for infinite ones. It must remove neither:
        // party is still found after the restart, and endless at the end.
        await client.Call<long>("/infiniteparty/remove", party);
        await Restart();
        Assert.Equal(party.HeroList, Read(player => player.Account.PartyInfo[player.Account.RecentlyUsedFormationID].HeroList));

        await client.Call<long>("/party/remove", party);
        // Removing a party that is already gone is answered like the first time, not refused.
        await client.Call<long>("/party/remove", party);
        Assert.Empty(Read(player => player.Account.PartyInfo));
        Assert.Equal([endless.InstanceID], Read(player => player.Account.InfinitePartyInfo.Keys.ToList()));
    }

    [Fact]
    public async Task A_party_that_cannot_be_is_refused()
    {
        (_, long strangerId) = await Meet("Bram");
        long hero = Heroes[0], stranger = Read(_ => Realm.Players[strangerId].Heroes.Ids.First());
        // Hires the evolved form of the first hero as a hero of its own, for the case that puts
        // both in one party.
        long evolvedTwin =
            Read(player => Realm.Roster.Hire(player, Realm.Tables.Heroes.FindEvolvedByName(player.Heroes[hero].UniqueName)!).InstanceID);
        (ServerFailureType, string, object)[] cases =
        [
            (PartyInfoInvalid, Add, Members()),
            (PartyInfoInvalid, Add, Members((4, hero))),
            (PartyInfoInvalid, Add, Members((10, hero))),
            (PartyInfoInvalid, AddInfinite, Members((20, hero))),
            (PartyInfoInvalid, Add, Members((1, hero), (2, hero))),
            (PartyInfoInvalid, AddInfinite, Members((1, hero), (10, evolvedTwin))),
            (NoHero, Add, Members((1, stranger))),
            (FormationNotFound, Add, new PartyInfo(Porch + 1, new() { [1] = hero })),
            (PartyInfoInvalid, Update, Members((1, hero))),
            (PartyInfoInvalid, "/party/updaterecenthonorarena", 7),
        ];
        // Taken after the twin is hired and compared after all the refusals, so any trace that a
        // refused request left would show.
        string before = Snapshot();
        foreach ((ServerFailureType failure, string path, object request) in cases) Assert.Equal(failure, await client.Fail(path, request));
        Assert.Equal(before, Snapshot());

        // The refused requests have saved nothing, so the list starts empty and takes exactly this
        // many. One hero may stand in many saved parties, though not twice in one.
        for (int i = 0; i < PartyRules.MostSavedParties; i++) await client.Call<PartyInfo>(Add, Members((1, hero)));
        Assert.Equal(NotEnoughPartyCount, await client.Fail(Add, Members((1, hero))));
    }

    [Fact]
    public async Task A_formation_is_raised_once_for_the_price_of_its_next_level_and_takes_its_parties_along()
    {
        await client.Call<PartyInfo>(Add, Members((1, Heroes[0])));
        await client.Call<InfinitePartyInfo>(AddInfinite, Members((1, Heroes[0])));
        long gold = Read(player => player.Account.gold);
        // The price stands in the row of the next level: going from 101 to 102 costs what row 102
        // says.
        int price = Realm.Tables.Formations.FindByIndex(Porch + 1)!.GoldCost;
        Assert.Equal(price, await client.Call<int>(LevelUp, Porch));
        // Index 101 is no longer owned after the rise, so sending the same request again cannot be
        // charged twice.
        Assert.Equal(FormationNotFound, await client.Fail(LevelUp, Porch));
        await Restart();

        AccountInfo account = Read(player => player.Account);
        Assert.Equal(gold - price, account.gold);
        // 102 has taken the place of 101, and the other formations keep their first level.
        Assert.Equal([1, Porch + 1, 201, 301, 401], account.FormationInventory.Order());
        Assert.Equal(Porch + 1, account.PartyInfo.Values.Single().FormationSpecIndex);
        Assert.Equal(Porch + 1, account.InfinitePartyInfo.Values.Single().FormationSpecIndex);

        // A formation's levels follow its first index. With a maximum of 10 these would be 9, one
        // below the top of the formation that begins at 1, and 110, the top of Porch. The first
        // can still rise but costs too much, and the second has no next level.
        Do(player => player.Account.FormationInventory = [SharedConstants.MaxFormationLevel - 1, Porch + SharedConstants.MaxFormationLevel - 1]);
        Assert.Equal(NotEnoughGold, await client.Fail(LevelUp, SharedConstants.MaxFormationLevel - 1));
        Assert.Equal(InvalidOperation, await client.Fail(LevelUp, Porch + SharedConstants.MaxFormationLevel - 1));
    }

    /// <summary>
    /// Pairs of position and hero become the party's list. A position given twice would throw here,
    /// before any request is sent, while a hero given twice gets through to the server.
    /// </summary>
    private static PartyInfo Members(params (int Position, long Hero)[] members) => new(Porch, members.ToDictionary());
}
