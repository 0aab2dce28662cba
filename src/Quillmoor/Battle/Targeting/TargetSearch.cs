namespace Quillmoor;

/// <summary>What a targeting priority asks of the candidates, and by what it compares them.</summary>
public readonly struct TargetSearch(HeroActor actor, TargetProcedure.TargetingPriority priority, float maxDistanceFromBase)
{
    private readonly Vector3 basePosition = actor.Home?.Position ?? actor.Position;

    public bool SelectBigger => priority == TargetProcedure.TargetingPriority.Farthest;

    private ClassType? WantedClass => priority switch
    {
        TargetProcedure.TargetingPriority.Tanker => ClassType.Tanker,
        TargetProcedure.TargetingPriority.Dealer => ClassType.Dealer,
        TargetProcedure.TargetingPriority.Archer => ClassType.Archer,
        TargetProcedure.TargetingPriority.Magician => ClassType.Magician,
        TargetProcedure.TargetingPriority.Supporter => ClassType.Supporter,
        _ => null,
    };

    public bool IsInRange(HeroActor candidate) =>
        maxDistanceFromBase <= 0 || Vector3.DistanceSquared(candidate.Position, basePosition) <= maxDistanceFromBase * maxDistanceFromBase;

    public bool CheckCondition(HeroActor candidate) => WantedClass is not { } wanted || candidate.HeroData.HeroSpec.HeroClassType == wanted;

    public float CalculateValue(HeroActor candidate) => priority == TargetProcedure.TargetingPriority.LowestHpRatio
        ? candidate.HpRatio
        : Vector3.DistanceSquared(candidate.Position, actor.Position);
}
