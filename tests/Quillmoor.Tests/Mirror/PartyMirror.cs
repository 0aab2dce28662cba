/*
 * Checks that the client's formations, parties, infinite parties and recently used party ids agree
 * with the server's account. Parties are turned into text by the Describe methods, so both sides
 * take the same form although they are stored in different types.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class PartyMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        FormationDataManager saved = client.FormationDataManager;
        AccountInfo account = server.Account;
        check.SameEntries("formations", saved.GetAllAvailableFormation(), account.FormationInventory);
        // Client parties pass through the filter on InstanceID 0, while the server's parties are
        // described without one.
        check.SameEntries(
            "parties",
            Describe(saved.Parties),
            account.PartyInfo.Values.Select(party => Describe(party.InstanceID, party.FormationSpecIndex, party.HeroList)));
        check.SameEntries(
            "infinite parties",
            Describe(saved.InfiniteParties),
            account.InfinitePartyInfo.Values.Select(party => Describe(party.InstanceID, party.FormationSpecIndex, party.HeroList)));
        check.Same(
            "recent parties",
            (saved.RecentPartyID, saved.RecentPartyIDOnBasicArena, saved.RecentPartyIDOnHonorArena, saved.RecentPartyIDOnInfinite),
            (account.RecentlyUsedFormationID, account.RecentlyUsedFormationIDOnBasicArena, account.RecentlyUsedFormationIDOnHonorArena,
                account.RecentlyUsedFormationIDOnInfinite));
    }

    /// <summary>The server knows nothing of a party that is being composed.</summary>
    private static IEnumerable<string> Describe(IEnumerable<Party> parties) =>
        parties.Where(party => party.InstanceID != 0).Select(party => Describe(party.InstanceID, party.SpecID, party.HeroInstanceIDs));

    /// <summary>
    /// Sorting by key keeps the order of the dictionary out of the text. Party 7 in formation 3
    /// with members 11 and 12 at keys 0 and 1 gives "7 in formation 3: [0, 11] [1, 12]".
    /// </summary>
    private static string Describe(long id, int formation, Dictionary<int, long> members) =>
        $"{id} in formation {formation}: {string.Join(' ', members.OrderBy(member => member.Key))}";
}
