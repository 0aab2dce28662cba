/*
 * Holds while the actor's state is sat; otherwise the script skips the statement.
 */
namespace Quillmoor;

public sealed class TacticsConditionIsSat : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.actorState.IsSat);
}
