/*
 * Checks that the dishes and potions in production agree between client and server. Both kinds go
 * through the local Compare, which checks the jobs first and then the heroes who work on them.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class WorkshopMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        Compare("dishes", HeroActionType.Cooking, client.RestaurantDataManager.GetAllWorkList(), server.Account.RestaurantProductionInfo.Values);
        Compare("potions", HeroActionType.Alchemy, client.AlchemyDataManager.GetAllWorkList(), server.Account.AlchemyProductionInfo.Values);

        void Compare(string what, HeroActionType work, IEnumerable<ProductionLabor> shown, IEnumerable<ProductionInfo> saved)
        {
            check.SameEntries(
                what,
                shown.Select(job => (job.InstanceID, job.Count, job.FinishTime.ToWireString())),
                saved.Select(job => (job.InstanceID, job.Count, job.FinishTime.ToWireString())));
            // A hero's OwnerPartyID on the client must equal the InstanceID of the job that lists
            // the hero on the server. Job 7 with workers 3 and 4 yields (3, 7) and (4, 7).
            check.SameEntries(
                "makers of " + what,
                client.HeroManager.AllHiredHeroes.Where(hero => hero.ActionType.HasActionType(work))
                    .Select(hero => (hero.InstanceID, hero.OwnerPartyID)),
                saved.SelectMany(job => job.WorkersID.Select(hero => (hero, job.InstanceID))));
        }
    }
}
