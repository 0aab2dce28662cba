/*
 * Passes without looking at the context, for rules that need no test.
 */
namespace Quillmoor;

public sealed class TacticsConditionAlways : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context) => TacticsReturn.Success;
}
