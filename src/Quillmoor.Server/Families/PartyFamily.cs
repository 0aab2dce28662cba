/*
 * Keeps a player's saved parties in two dictionaries on the account, one ordinary and one for the
 * infinite dungeon, along with the formations they use. Both kinds take the same path: adding
 * needs room and a new id, updating needs an id that may be used, and both pass Roster.CheckParty
 * before the entry is written. Parties refer to formations by an id that changes with the level,
 * so LevelUp has to change the inventory and both dictionaries together.
 */
namespace Quillmoor.Server.Families;

/// <summary>Saved parties, those of the infinite dungeon, and the formations in which they stand.</summary>
internal sealed class PartyFamily(Realm realm) : Family(realm)
{
    /// <summary>Nothing in the game hands out formations, so everybody has them all.</summary>
    public override void Prepare(Player player)
    {
        // The account's own list, not a copy, so the rows added below are the player's from then
        // on.
        List<int> owned = player.Account.FormationInventory;
        // Reduces each owned formation to the id of its first level. Someone who has raised a
        // formation to level 3 therefore isn't given its level 1 row again. Ids that the table
        // doesn't know are skipped here but stay in the inventory.
        HashSet<int> kinds = [.. owned.Select(Tables.Formations.FindByIndex).OfType<FormationSpec>().Select(FormationSpecManager.FirstLevelOf)];
        owned.AddRange(Tables.Formations.SpecList.Where(row => row.Lv == 1 && !kinds.Contains(row.UniqueID)).Select(row => row.UniqueID));
    }

    [Operation("/party/add")]
    public PartyInfo Add(Player player, PartyHeroInfo request)
    {
        RequireRoom(player.Account.PartyInfo);
        return Save(player, Realm.NewId(), request.FormationSpecIndex, request.HeroList);
    }

    [Operation("/party/update")]
    public PartyInfo Update(Player player, PartyInfo request)
    {
        // Only the id is checked against the saved parties; formation and members are both
        // replaced by what the request holds.
        RequirePlace(player.Account.PartyInfo, request.InstanceID);
        return Save(player, request.InstanceID, request.FormationSpecIndex, request.HeroList);
    }

    /// <summary>A party that is gone already counts as removed.</summary>
    [Operation("/party/remove")]
    public long Remove(Player player, PartyInfo request)
    {
        player.Account.PartyInfo.Remove(request.InstanceID);
        return request.InstanceID;
    }

    [Operation("/party/updaterecent")]
    public void UpdateRecent(Player player, long partyId) => player.Account.RecentlyUsedFormationID = Known(player.Account.PartyInfo, partyId);

    /// <summary>
    /// The arenas choose from the same saved parties as the ordinary mode, but each remembers its
    /// own last choice.
    /// </summary>
    [Operation("/party/updaterecentbasicarena")]
    public void UpdateRecentOnBasicArena(Player player, long partyId) =>
        player.Account.RecentlyUsedFormationIDOnBasicArena = Known(player.Account.PartyInfo, partyId);

    [Operation("/party/updaterecenthonorarena")]
    public void UpdateRecentOnHonorArena(Player player, long partyId) =>
        player.Account.RecentlyUsedFormationIDOnHonorArena = Known(player.Account.PartyInfo, partyId);

    [Operation("/infiniteparty/add")]
    public InfinitePartyInfo AddInfinite(Player player, InfinitePartyHeroInfo request)
    {
        RequireRoom(player.Account.InfinitePartyInfo);
        return SaveInfinite(player, Realm.NewId(), request.FormationSpecIndex, request.HeroList);
    }

    [Operation("/infiniteparty/update")]
    public InfinitePartyInfo UpdateInfinite(Player player, InfinitePartyInfo request)
    {
        RequirePlace(player.Account.InfinitePartyInfo, request.InstanceID);
        return SaveInfinite(player, request.InstanceID, request.FormationSpecIndex, request.HeroList);
    }

    [Operation("/infiniteparty/remove")]
    public long RemoveInfinite(Player player, InfinitePartyInfo request)
    {
        player.Account.InfinitePartyInfo.Remove(request.InstanceID);
        return request.InstanceID;
    }

    /// <summary>
    /// Checked against the infinite parties, as an ordinary party's id means nothing here.
    /// </summary>
    [Operation("/infiniteparty/updaterecent")]
    public void UpdateRecentOnInfinite(Player player, long partyId) =>
        player.Account.RecentlyUsedFormationIDOnInfinite = Known(player.Account.InfinitePartyInfo, partyId);

    /// <returns>The gold that it has cost.</returns>
    [Operation("/formation/levelup")]
    public int LevelUp(Player player, int formationId)
    {
        FormationSpec owned = Roster.OwnedFormation(player, formationId);
        // There is no next row at the highest level, which ends the call before any gold is spent.
        FormationSpec next = Require.Present(Tables.Formations.FindNextLevel(owned), ServerFailureType.InvalidOperation);
        // The price stands in the row of the level being reached: going from 2 to 3 costs what row
        // 3 says. Paying comes before the changes below, so a player without the gold keeps the
        // old level.
        Wallet.Pay(player, CostType.Gold, next.GoldCost);
        AccountInfo account = player.Account;
        account.FormationInventory.Remove(formationId);
        account.FormationInventory.Add(next.UniqueID);
        // A party left on the old id would point to a formation the player no longer has. Only the
        // parties' own field changes, not the dictionaries, so looping over them is allowed.
        foreach (PartyInfo party in account.PartyInfo.Values.Concat(account.InfinitePartyInfo.Values))
        {
            if (party.FormationSpecIndex == formationId) party.FormationSpecIndex = next.UniqueID;
        }
        return next.GoldCost;
    }

    /// <summary>0 stands for a party that is not saved.</summary>
    private static long Known<T>(Dictionary<long, T> parties, long partyId)
    {
        Require.That(partyId == 0 || parties.ContainsKey(partyId), ServerFailureType.PartyInfoInvalid);
        return partyId;
    }

    /// <summary>
    /// Each dictionary is counted by itself, so ordinary parties take no room from infinite ones.
    /// </summary>
    private static void RequireRoom<T>(Dictionary<long, T> parties) =>
        Require.That(parties.Count < PartyRules.MostSavedParties, ServerFailureType.NotEnoughPartyCount);

    /// <summary>A party goes with its last hero, who may leave while the player is putting in another. Then it comes back under its id.</summary>
    private void RequirePlace<T>(Dictionary<long, T> parties, long partyId)
    {
        // Comes first so that an existing party can be changed even when the list is full.
        if (parties.ContainsKey(partyId)) return;
        // Accepts an unknown id only if the realm once gave it out; a client can't make up its
        // own. A party that comes back takes a place again, hence the check for room after this.
        Require.That(Realm.HasGivenId(partyId), ServerFailureType.PartyInfoInvalid);
        RequireRoom(parties);
    }

    /// <summary>
    /// Creates or overwrites the entry. CheckParty runs before the assignment, so when it throws,
    /// the party saved earlier stays as it was.
    /// </summary>
    private PartyInfo Save(Player player, long id, int formationId, Dictionary<int, long>? members) =>
        player.Account.PartyInfo[id] = new(formationId, Roster.CheckParty(player, formationId, members, hasReserves: false)) { InstanceID = id };

    /// <summary>
    /// Differs from Save in its dictionary and in allowing reserves.
    /// </summary>
    private InfinitePartyInfo SaveInfinite(Player player, long id, int formationId, Dictionary<int, long>? members) =>
        player.Account.InfinitePartyInfo[id] =
            new(formationId, Roster.CheckParty(player, formationId, members, hasReserves: true)) { InstanceID = id };
}
