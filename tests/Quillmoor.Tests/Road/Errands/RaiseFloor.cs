using Hearth;
using Orvane.Base.Common.Quests;
using Orvane.Base.Common.Spec;

namespace Quillmoor.Tests.Road;

/// <param name="target">A floor, or all of them: then the lowest comes first.</param>
internal sealed class RaiseFloor(string target) : TimedWork(MenuItemType.Library, "Upgrades")
{
    protected override JobListItem? FindJob()
    {
        List<FloorReinforceListItem> floors = Scene.FindAll<FloorReinforceListItem>();
        return floors.Find(floor => floor.CurrentState is JobListItem.StateType.OnGoing or JobListItem.StateType.Completed)
            ?? floors.Where(floor => target == RequestRules.AllFloors || target == $"{floor.FloorType}")
                .Where(floor => floor.CurrentState == JobListItem.StateType.Ready)
                .MinBy(floor => PlayerHoldings.Current.LevelOf(floor.FloorType));
    }
}
