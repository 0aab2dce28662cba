/*
 * Records expeditions as if they had been sent earlier, with members, cost and duration from the
 * free heroes and the spot's row. Each call to Send adds one party, and asks for the free heroes
 * again after the previous one was stored.
 */
namespace Quillmoor.Server.Presets;

/// <summary>One party is back from the first spot, and in the late account another is on its way.</summary>
internal sealed class ExplorersShare(Realm realm) : PresetShare(realm)
{
    private const int PartySize = 2, HardSecondSpot = 202;

    public override void Fill(Player player, AccountPreset preset)
    {
        player.Account.IsExplorationTutoCleared = true;
        Send(player, index: 1, hoursAgo: 1);
        if (preset == AccountPreset.Late) Send(player, HardSecondSpot, hoursAgo: .5);
    }

    private void Send(Player player, int index, double hoursAgo)
    {
        // Keeps two heroes of the same set out of one party.
        IEnumerable<HeroInfo> idle = Roster.Free(player).DistinctBy(hero => Roster.SpecOf(hero).SetID);
        ExplorationSpec row = Tables.Explorations.GetSpec(index);
        // The end follows from this start: 30 minutes of running time sent an hour ago ended half
        // an hour ago.
        UTCDateTime start = Clock.Now - TimeSpan.FromHours(hoursAgo);
        player.Account.PartiesInExploration.Add(new()
        {
            InstanceID = Realm.NewId(),
            ExplorationIndex = index,
            PartyMembers = [.. idle.TakeLast(PartySize).Select(hero => hero.InstanceID)],
            StartedTime = start,
            EndTime = start.AddMinutes(row.RunningTimeMin),
            UsedGold = row.GoldCost,
        });
    }
}
