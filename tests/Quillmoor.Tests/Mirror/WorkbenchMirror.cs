/*
 * Checks the smith's work from three sides: the jobs, the items marked as being modified, and the
 * heroes who help. Each side is reduced to ids or tuples before it is compared.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class WorkbenchMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        // Finish times are compared in their wire form, so only what that text expresses can
        // differ.
        check.SameEntries(
            "jobs on workbenches",
            client.BlacksmithLaborManager.BlacksmithWorkList
                .Select(job => (job.WorkbenchIndex, job.TargetItem.InstanceID, job.FinishTime.ToWireString())),
            server.Account.BlacksmithWorkInfo.Values.Select(job => (job.WorkbenchIndex, job.ItemInstanceID, job.FinishTime.ToWireString())));
        check.SameEntries(
            "items on workbenches",
            client.InventoryData.EquipItemList.Where(item => item.IsModifying).Select(item => item.InstanceID),
            server.Equipment.Where(item => item.IsModifying).Select(item => item.Id));
        // The client knows helpers by their action type, the server by the worker lists of its
        // jobs, which are flattened into one list.
        check.SameEntries(
            "the smith's helpers",
            client.HeroManager.AllHiredHeroes.Where(hero => hero.ActionType.HasActionType(HeroActionType.ItemModifying))
                .Select(hero => hero.InstanceID),
            server.Account.BlacksmithWorkInfo.Values.SelectMany(job => job.WorkersID));
    }
}
