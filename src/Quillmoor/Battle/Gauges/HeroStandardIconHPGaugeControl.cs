namespace Quillmoor;

/// <summary>The health of a fighting hero on its icon.</summary>
public sealed class HeroStandardIconHPGaugeControl : SceneComponent
{
    private const int Width = 72, Height = 8;

    public ProgressBar HPGauge;

    public HeroData? HeroData { get; set; }

    /// <summary>Hidden at first. One sprite only, since every icon of a long list has it.</summary>
    public static SceneObject Build(out HeroStandardIconHPGaugeControl control)
    {
        SceneObject bar = Kit.Picture("Health", "gauge-fill", Width, Height, Hue.Leaf);
        control = new() { HPGauge = new() { Foreground = bar.Get<Sprite>() } };
        return bar.With(control.HPGauge).With(control).Hidden();
    }

    protected override void FixedStep()
    {
        if (HeroData is { } hero) HPGauge.Value = hero.Parameters.HealthRatio;
    }
}
