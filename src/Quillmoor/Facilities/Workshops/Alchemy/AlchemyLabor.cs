/*
 * Finds its alchemy recipe by SpecIndex at each access, or null.
 */
namespace Quillmoor;

public sealed class AlchemyLabor : ProductionLabor
{
    public override AlchemySpec? Spec => Game.AlchemySpecManager.FindByIndex(SpecIndex);

    protected override WorkType WorkType => WorkType.Alchemy;
}
