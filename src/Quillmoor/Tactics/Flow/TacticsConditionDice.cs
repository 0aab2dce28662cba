/*
 * Draws from 0 to 99, so 0 still passes on one number, 99 or more passes always, and a negative
 * never.
 */
namespace Quillmoor;

/// <summary>Passes <c>succProb</c> + 1 times in a hundred.</summary>
public sealed class TacticsConditionDice(int succProb) : TacticsConditionBase
{
    public static TacticsConditionDice Parse(TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(Game.RandomGenerator.Next(100) <= succProb);
}
