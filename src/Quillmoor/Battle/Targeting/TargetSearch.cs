/*
 * Turns a targeting priority into three answers about a candidate: whether it is near enough to
 * the base, whether its class fits, and a number to rank it by. SelectBigger tells which end of
 * the ranking wins. It holds no candidates itself, so one search can be put to a whole group.
 */
using static Quillmoor.TargetProcedure;

namespace Quillmoor;

/// <summary>What a targeting priority asks of the candidates, and by what it compares them.</summary>
public readonly struct TargetSearch(HeroActor actor, TargetingPriority priority, float maxDistanceFromBase)
{
    /// <summary>
    /// The distance limit is measured from the actor's home, or from where the actor stood at
    /// creation if there is no home.
    /// </summary>
    private readonly Vector3 basePosition = actor.Home?.Position ?? actor.Position;

    public bool SelectBigger => priority == TargetingPriority.Farthest;

    /// <summary>
    /// Null means that the priority names no class, and CheckCondition then accepts everybody.
    /// </summary>
    private ClassType? WantedClass => priority switch
    {
        TargetingPriority.Tanker => ClassType.Tanker,
        TargetingPriority.Dealer => ClassType.Dealer,
        TargetingPriority.Archer => ClassType.Archer,
        TargetingPriority.Magician => ClassType.Magician,
        TargetingPriority.Supporter => ClassType.Supporter,
        _ => null,
    };

    /// <summary>
    /// A limit of 0 or less means no limit. Squares are compared to spare the root: with a limit of
    /// 5, a candidate 4 away passes as 16 &lt;= 25.
    /// </summary>
    public bool IsInRange(HeroActor candidate) =>
        maxDistanceFromBase <= 0 || Vector3.DistanceSquared(candidate.Position, basePosition) <= maxDistanceFromBase * maxDistanceFromBase;

    public bool CheckCondition(HeroActor candidate) => WantedClass is not { } wanted || candidate.HeroData.HeroSpec.HeroClassType == wanted;

    /// <summary>
    /// Distance is squared and taken from the actor, not from the base, so it serves for ranking
    /// only.
    /// </summary>
    public float CalculateValue(HeroActor candidate) => priority == TargetingPriority.LowestHpRatio
        ? candidate.HpRatio
        : Vector3.DistanceSquared(candidate.Position, actor.Position);
}
