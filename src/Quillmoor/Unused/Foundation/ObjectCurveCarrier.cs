namespace Quillmoor;

/// <summary>Carries an effect along an arc, then gives it back to its parent.</summary>
public sealed class ObjectCurveCarrier : SceneComponent
{
    private const float StepSeconds = .01f;

    private SceneObject moveInNormalDirection = null!, originalEffectTransform = null!;

    /// <summary>The arc bends to a side drawn by chance.</summary>
    public static void EffectCurve(SceneObject effect, Vector3 start, Vector3 end, float duration)
    {
        Random chance = Game.RandomGenerator;
        Vector3 assistance;
        do assistance = new(chance.Next(-100, 100), chance.Next(-100, 100), chance.Next(-100, 100));
        while (assistance == default);
        EffectCurve(effect, start, end, duration, assistance);
    }

    /// <summary>The effect moves by the way from start to end, from wherever it is.</summary>
    /// <param name="assistance">The arc bends across this and across the way.</param>
    public static void EffectCurve(SceneObject effect, Vector3 start, Vector3 end, float duration, Vector3 assistance)
    {
        if (assistance == default) throw new ArgumentException("Assistance vector should be non-zero vector.");
        Vector3 way = end - start, across = Maths.Unit(Vector3.Cross(Maths.Unit(way), Maths.Unit(way + assistance)));
        ObjectCurveCarrier carrier = new SceneObject("MoveForward", effect.Parent).Add<ObjectCurveCarrier>();
        carrier.moveInNormalDirection = new("MoveInNormalDirection", carrier.Owner);
        carrier.originalEffectTransform = effect;
        effect.SetParent(carrier.moveInNormalDirection, Keep.Local);
        carrier.Run(carrier.MoveAlongCurve(way, across, duration));
    }

    private IEnumerator<Wait> MoveAlongCurve(Vector3 way, Vector3 across, float duration)
    {
        for (float elapsed = 0; elapsed < duration;)
        {
            float step = MathF.Min(StepSeconds, duration - elapsed);
            yield return Wait.Seconds(step);
            elapsed = step < StepSeconds ? duration : elapsed + step;
            float part = elapsed / duration;
            Owner.LocalPosition = way * part;
            moveInNormalDirection.LocalPosition = across * (3 * way.Length() * part * (1 - part));
        }

        if (originalEffectTransform.Exists()) originalEffectTransform.SetParent(Owner.Parent);
        Owner.Destroy();
    }
}
