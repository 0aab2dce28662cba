/*
 * Compares the time spent on the level with a limit in seconds; a time equal to the limit counts.
 */
namespace Quillmoor;

public sealed class TacticsConditionLevelStayInSMoreThan(float timeInS) : TacticsConditionBase
{
    public static TacticsConditionLevelStayInSMoreThan Parse(TacticsLexer lexer) => new(lexer.NextFloat());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.Status.LevelElapsedInS >= timeInS);
}
