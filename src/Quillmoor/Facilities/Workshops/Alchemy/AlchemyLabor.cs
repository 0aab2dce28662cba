namespace Quillmoor;

public sealed class AlchemyLabor : ProductionLabor
{
    public override AlchemySpec? Spec => GameInstance.Instance.AlchemySpecManager.FindByIndex(SpecIndex);

    protected override WorkType WorkType => WorkType.Alchemy;
}
