/*
 * Raises the formations, builds a party for the first few of them, and makes the first party the
 * one last used. The endless dungeon gets a copy of that party with reserves added. Heroes must
 * have been hired before, and parties must be stored before the arenas read them.
 */
namespace Quillmoor.Server.Presets;

/// <summary>Formations at several levels, and parties of the strongest idle heroes, of which the first was used last, also with reserves.</summary>
internal sealed class PartyShare(Realm realm) : PresetShare(realm)
{
    public override PresetStep Step => PresetStep.Parties;

    public override void Fill(Player player, AccountPreset preset)
    {
        AccountInfo account = player.Account;
        int topLevel = Choose(preset, mid: 3, late: SharedConstants.MaxFormationLevel);
        List<int> formations = account.FormationInventory;
        // The gain shrinks along the list: a top level of 3 adds 2, 1 and then 0.
        for (int i = 0; i < formations.Count; i++) formations[i] += (topLevel - 1) / (i + 1);

        List<HeroInfo> idle = [.. Roster.Free(player).OrderByDescending(hero => hero.CurrentLevel)];
        // Members takes heroes out of this copy, so none joins two parties, while the full list
        // stays available for reserves.
        List<HeroInfo> free = [.. idle];
        foreach (int formation in formations.Take(Choose(preset, mid: 2, late: 4)))
        {
            PartyInfo party = new(formation, Members(free, formation)) { InstanceID = Realm.NewId() };
            account.PartyInfo[party.InstanceID] = party;
        }

        PartyInfo best = account.PartyInfo.Values.First();
        account.RecentlyUsedFormationID = best.InstanceID;
        InfinitePartyInfo endless = new(best.FormationSpecIndex, WithReserves(best.HeroList, idle)) { InstanceID = Realm.NewId() };
        account.InfinitePartyInfo[endless.InstanceID] = endless;
        account.RecentlyUsedFormationIDOnInfinite = endless.InstanceID;
    }

    private Dictionary<int, long> WithReserves(Dictionary<int, long> members, List<HeroInfo> idle)
    {
        HashSet<string> kinds = [.. idle.Where(hero => members.ContainsValue(hero.InstanceID)).Select(KindOf)];
        // Adding to the set fails for a kind already present, which skips the members' kinds and
        // repeats among the reserves. Sorting comes first, so the strongest of each kind is kept.
        IEnumerable<HeroInfo> reserves = idle.OrderByDescending(hero => Tables.StatsOf(hero).BattlePower())
            .Where(hero => kinds.Add(KindOf(hero))).Take(PartyRules.Reserves);
        // Reserves are numbered after the grid: with 9 places they start at 10.
        return members.Concat(reserves.Select((hero, index) => KeyValuePair.Create(PartyRules.GridSize + 1 + index, hero.InstanceID))).ToDictionary();

        static string KindOf(HeroInfo hero) => PartyRules.KindOf(hero.UniqueName);
    }

    /// <summary>Takes one hero of each class out of the list.</summary>
    private Dictionary<int, long> Members(List<HeroInfo> free, int formation)
    {
        Dictionary<int, long> members = [];
        foreach ((int position, ClassType role) in Tables.Formations.FindByIndex(formation)!.PositionNumbers.Zip(PartyRules.FromFrontToBack))
        {
            // The list is sorted by level, so this finds the highest of the class. If none is
            // left, the position stays empty.
            if (free.Find(hero => Roster.SpecOf(hero).HeroClassType == role) is not { } member) continue;
            members[position] = member.InstanceID;
            free.Remove(member);
        }

        return members;
    }
}
