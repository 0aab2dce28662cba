/*
 * Builds a new procedure each time, since it keeps its target position.
 */
namespace Quillmoor;

public sealed class TacticsActionEvolutionHeroIncoming : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcEvolutionHeroIncoming());
}
