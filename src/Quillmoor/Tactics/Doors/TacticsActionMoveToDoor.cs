/*
 * Sends the body to the door number stored on its actor, which counts from 1, while the procedure
 * counts from 0: door 3 becomes 2.
 */
namespace Quillmoor;

/// <summary>Out by the door that HasDoor has found.</summary>
public sealed class TacticsActionMoveToDoor(MoveType moveType) : TacticsActionBase
{
    public static TacticsActionMoveToDoor Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextEnum<MoveType>());

    public override TacticsActionProcessor Execute(TacticsContext context) =>
        new(new ActionProcMoveToDoor(moveType, context.OwnerActor.targetDoorIndex - 1));
}
