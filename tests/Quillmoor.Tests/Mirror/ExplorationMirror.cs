/*
 * Compares the running explorations, the heroes away on them and the unlocked spots.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class ExplorationMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        check.SameEntries("explorations",
            Game.ExplorationManager.PartiesInExploration.Values.Select(job => (job.InstanceID, job.ExplorationIndex, job.EndTime)),
            server.Account.PartiesInExploration.Select(job => (job.InstanceID, job.ExplorationIndex, job.EndTime)));
        // The client's side comes from each hero's ActionType, not from the parties compared
        // above. A hero still marked as exploring after the party is gone therefore shows here,
        // even if the explorations agree.
        check.SameEntries("explorers",
            client.HeroManager.AllHiredHeroes
                .Where(hero => hero.ActionType.HasActionType(HeroActionType.Exploration)).Select(hero => hero.InstanceID),
            server.Account.PartiesInExploration.SelectMany(job => job.PartyMembers));
        check.SameEntries("open spots", client.ExplorationRegionDataManager.Unlocked, server.Account.UnlockedExplorationRegions);
    }
}
