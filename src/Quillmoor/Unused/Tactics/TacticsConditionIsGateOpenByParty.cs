/*
 * Succeeds whatever the context holds, so nothing in the level can make it fail.
 */
namespace Quillmoor;

/// <summary>The gate always is.</summary>
public sealed class TacticsConditionIsGateOpenByParty : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context) => TacticsReturn.Success;
}
