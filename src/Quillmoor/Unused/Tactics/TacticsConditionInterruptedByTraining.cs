/*
 * Holds only while the hero's interrupt flag is CallForTraining; other interrupts don't count.
 */
namespace Quillmoor;

public sealed class TacticsConditionInterruptedByTraining : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context) =>
        Answer(context.OwnerActor.HeroData.GetInterruptFlag() == InterruptType.CallForTraining);
}
