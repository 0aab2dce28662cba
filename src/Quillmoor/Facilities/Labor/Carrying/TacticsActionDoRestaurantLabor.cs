/*
 * Starts restaurant carrying afresh with a new processor at each Execute.
 */
namespace Quillmoor;

public sealed class TacticsActionDoRestaurantLabor : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcDoRestaurantLabor());
}
