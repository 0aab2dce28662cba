namespace Quillmoor;

public static class HPGaugeAnimationProcedure
{
    /// <summary>Called every frame, it moves a bar towards the health by its whole length in a second.</summary>
    public static void AnimateGauge(float curHP, float maxHP, ProgressBar gauge) =>
        gauge.Value += Math.Clamp(curHP / maxHP - gauge.Value, -GameTime.Step, GameTime.Step);
}
