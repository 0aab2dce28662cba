namespace Quillmoor;

/// <summary>Turns the streak of a blow, so that no two look the same.</summary>
public sealed class HitMeleeEffectRandomRotator : SceneComponent
{
    private const float FullTurn = 360, LeastRoll = -105, MostRoll = -75;

    public SceneObject HitLine;

    // Not the game's generator: whether anybody watches a fight must not change its course.
    protected override void Created() => HitLine.LocalAngles = new(
        HitLine.LocalAngles.X, Random.Shared.NextSingle() * FullTurn, float.Lerp(LeastRoll, MostRoll, Random.Shared.NextSingle()));
}
