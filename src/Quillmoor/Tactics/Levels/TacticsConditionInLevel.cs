/*
 * Compares the type of the actor's level with the one parsed; without a level the comparison is
 * false.
 */
namespace Quillmoor;

public sealed class TacticsConditionInLevel(LevelType levelType) : TacticsConditionBase
{
    public static TacticsConditionInLevel Parse(TacticsLexer lexer) => new(lexer.NextEnum<LevelType>());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.ContainingLevel?.Spec.Type == levelType);
}
