/*
 * Answers whether the body is asleep at the moment of asking.
 */
namespace Quillmoor;

public sealed class TacticsConditionIsSlept : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.Status.IsSleeping);
}
