namespace Quillmoor;

/// <summary>The health of a fighting hero on its icon.</summary>
[Awaits("Combat")]
public sealed class HeroStandardIconHPGaugeControl : SceneComponent
{
    public HeroData? HeroData { get; set; }
}
