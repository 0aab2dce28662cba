/*
 * Passes a worker's boost to the floor that contains it, if any.
 */
namespace Quillmoor;

public sealed class BoostFloorReinforceIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker)
    {
        if (worker.ContainingLevel is { } floor) FloorReinforce.BoostWork(floor.InstanceID);
    }
}
