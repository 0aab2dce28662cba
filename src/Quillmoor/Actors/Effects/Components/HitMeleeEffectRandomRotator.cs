namespace Quillmoor;

/// <summary>Turns the streak of a blow, so that no two look the same.</summary>
public sealed class HitMeleeEffectRandomRotator : SceneComponent
{
    private const float FullTurn = 360, LeastRoll = -105, MostRoll = -75;

    // The multiples of these fall evenly between two whole numbers, and never in step.
    private const double TurnStep = .7548776662, RollStep = .5698402910;

    public SceneObject HitLine;

    // Not the game's generator: whether anybody watches a fight must not change its course.
    protected override void Created() =>
        HitLine.LocalAngles = new(HitLine.LocalAngles.X, Scatter(TurnStep) * FullTurn, float.Lerp(LeastRoll, MostRoll, Scatter(RollStep)));

    private static float Scatter(double step) => (float)(GameTime.Frame * step % 1);
}
