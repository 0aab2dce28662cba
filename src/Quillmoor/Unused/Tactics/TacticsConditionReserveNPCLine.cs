namespace Quillmoor;

/// <summary>Takes a place in the queue of the level, until FreeLine.</summary>
public sealed class TacticsConditionReserveNPCLine : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.ReserveLine());
}
