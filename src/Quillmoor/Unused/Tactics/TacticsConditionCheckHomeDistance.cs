namespace Quillmoor;

/// <summary>The body is farther than this from its place in the formation.</summary>
public sealed class TacticsConditionCheckHomeDistance(float distance) : TacticsConditionBase
{
    public static TacticsConditionCheckHomeDistance Parse(TacticsLexer lexer) => new(lexer.NextFloat());

    public override TacticsReturn Evaluate(TacticsContext context) =>
        Answer(context.OwnerActor.Home is { } home && Vector3.DistanceSquared(context.OwnerActor.Position, home.Position) > distance * distance);
}
