/*
 * Plays one evening a day through a full cycle of the calendar, in two time zones, and checks that
 * every event name turns up and that the prizes given once can be earned. On evenings with a
 * visitor, Collect gathers event items from guests, the dungeon and explorations, and Trade then
 * spends them through CanTrade. Items that aren't spent stay in the inventory for a later evening,
 * so the result depends on the days running in order.
 */
using Orvane.Network.API.Definitions.Spec.Battle.Stage;
using static CollaborationType;

namespace Quillmoor.Server.Tests;

/// <summary>An inn of level 14 that plays for an hour each evening, through the whole calendar.</summary>
public sealed class EveningTests : RealmTest
{
    private const int Level = 14, Hour = 20, GuestFinds = 30, Trips = 6;

    [Theory]
    [InlineData("America/New_York")]
    [InlineData("Australia/Sydney")]
    public async Task Every_event_is_met_and_the_best_that_each_visitor_gives_is_earned(string zone)
    {
        Do(player =>
        {
            player.Account.level = Level;
            player.Account.IsExplorationTutoCleared = true;
        });
        TimeZoneInfo place = TimeZoneInfo.FindSystemTimeZoneById(zone);
        HashSet<string> met = [];
        Dictionary<CollaborationType, HashSet<int>> prizes = [];
        // Date drops the offset and leaves an unspecified kind, which lets the conversion below
        // read the hour as local time in the chosen zone.
        DateTime first = clock.Now.Date.AddDays(1).AddHours(Hour);
        for (int day = 0; day < TestClock.CycleDays; day++)
        {
            // Converting day by day keeps the evening at 20:00 local time when daylight saving
            // changes: in New York that is 01:00 UTC in winter and 00:00 UTC in summer.
            clock.Now = TimeZoneInfo.ConvertTimeToUtc(first.AddDays(day), place);
            await client.Login();
            EventInfo events = await client.Call<EventInfo>("/eventinforetrieve/retrieve");
            UTCDateTime now = Realm.Clock.Now;
            met.UnionWith(Enum.GetValues<LimitedEventType>().Where(type => CommonCalculator.IsEventActivated(events, type, now))
                .Select(type => CommonCalculator.GetEventName(events, type, LanguageType.English)));
            CollaborationType visitor = CommonCalculator.GetCollaborationStatus(events, now);
            if (visitor == None) continue;
            await Collect(visitor);
            await Trade(visitor);
            // Overwrites the set of the evening before, so what counts at the end is the state
            // after the visitor's last evening.
            prizes[visitor] = Read(player => player.Account.CollectEventReceivedRewards.ToHashSet());
        }

        Assert.Equal(Realm.Tables.Calendar.SpecList.Select(row => row.English).Distinct().Order(), met.Order());
        Assert.Equal([Gorvath, Lindelle, Summer, Halloween], prizes.Keys.Order());
        // The first argument is the superset: other rewards may have been taken too, but none of
        // the best may be missing.
        foreach ((CollaborationType visitor, HashSet<int> taken) in prizes) Assert.Subset(taken, BestOf(visitor));
    }

    /// <summary>What guests drop, a full bar of stamina in the visitor's dungeon, and what the explorers have found.</summary>
    private async Task Collect(CollaborationType visitor)
    {
        // Guests are asked for items during Gorvath's visit only; for other visitors the loop
        // doesn't run at all.
        for (int find = 0; find < GuestFinds && visitor == Gorvath; find++) await client.Call<int>("/collectevent/getitem");

        UTCDateTime now = Realm.Clock.Now;
        StageSpec? stage = Realm.Tables.EventStages.StagesAt(Realm.Tables.Calendar.EventsAt(now), now).FirstOrDefault();
        // Ends when the stamina no longer covers another entry, so it relies on the entries using
        // it up. Without an open stage it is skipped.
        while (stage is not null && Read(player => player.Account.stamina) >= stage.RequireActingpower)
        {
            EventDungeonEnterInfo entry = new() { TargetStageSpec = stage.UniqueName, PartyMembers = Heroes };
            long party = (await client.Call<EventDungeonEnterPermitInfo>("/eventdungeon/enter", entry)).PartyID;
            await client.Call<object>("/eventdungeon/return", new EventDungeonReturnInfo { PartyID = party });
        }

        for (int trip = 0; trip < Trips; trip++)
        {
            // Goes round the spots from 1 to SpotsInRegion, then begins again at 1.
            int spot = trip % ExplorationSpecManager.SpotsInRegion + 1;
            // Ends at the moment it starts, so it can be finished without moving the clock.
            ExplorationInfo job = new() { InstanceID = spot, ExplorationIndex = spot, PartyMembers = [], StartedTime = now, EndTime = now };
            Do(player => player.Account.PartiesInExploration.Add(job));
            await client.Call<object>("/exploration/finish", new FinishExplorationRequestInfo { ExplorationId = spot });
        }
    }

    /// <summary>What is given only once: gems, and a hero or a piece of gear.</summary>
    private HashSet<int> BestOf(CollaborationType visitor) =>
    [
        .. Realm.Tables.CollectEvents.GetAllEventList(visitor).Select(exchange => exchange.RewardID)
            .Where(reward => Realm.Tables.EventRewards.GetRewardSpec(reward)!.MaxRepeatCount == 1),
    ];

    /// <summary>The best prize first.</summary>
    private async Task Trade(CollaborationType visitor)
    {
        // The list is walked from its end, where the best prizes stand, and each exchange is
        // repeated until it is used up or the items run out. Cheaper ones get what is left.
        foreach (CollectEventSpec exchange in Realm.Tables.CollectEvents.GetAllEventList(visitor).AsEnumerable().Reverse())
            while (CanTrade(exchange)) await client.Call<object>("/collectevent/getreward", exchange.UniqueID);
    }

    /// <summary>
    /// Both must hold: the reward may still be taken, and the inventory covers every item wanted,
    /// not just one of them.
    /// </summary>
    private bool CanTrade(CollectEventSpec exchange) => Read(player =>
        !CollectEventSpecManager.IsUsedUp(
            Realm.Tables.EventRewards.GetRewardSpec(exchange.RewardID)!, player.Account.CollectEventReceivedRewards)
        && exchange.CollectItemCounts.All(wanted => Realm.Inventory.Count(player, wanted.Key) >= wanted.Value));
}
