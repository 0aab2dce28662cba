namespace Quillmoor;

/// <summary>The level has a door of this number, counted from 1. MoveToDoor then leads there.</summary>
public sealed class TacticsConditionHasDoor(int doorIndex) : TacticsConditionBase
{
    public static TacticsConditionHasDoor Parse(TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Evaluate(TacticsContext context)
    {
        if (context.OwnerActor.Doors is not { } doors || !doors.Has(doorIndex - 1)) return TacticsReturn.Failed;
        context.OwnerActor.targetDoorIndex = doorIndex;
        return TacticsReturn.Success;
    }
}
