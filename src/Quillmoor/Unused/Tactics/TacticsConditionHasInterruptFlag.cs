namespace Quillmoor;

/// <summary>The hero has been called away from the inn.</summary>
public sealed class TacticsConditionHasInterruptFlag : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.HeroData.GetInterruptFlag() != InterruptType.None);
}
