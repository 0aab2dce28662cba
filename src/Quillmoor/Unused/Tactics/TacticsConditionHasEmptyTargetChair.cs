namespace Quillmoor;

/// <summary>The seat of this number, counted from 0, is free.</summary>
public sealed class TacticsConditionHasEmptyTargetChair(int chairIndex) : TacticsConditionBase
{
    public static TacticsConditionHasEmptyTargetChair Parse(TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.Seats is { } seats && seats.IsFree(chairIndex));
}
