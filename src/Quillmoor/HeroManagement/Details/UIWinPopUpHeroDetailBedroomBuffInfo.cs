namespace Quillmoor;

/// <summary>The icon and tooltip of what a night in a bed still gives a hero.</summary>
[Awaits("Inn management")]
public sealed class UIWinPopUpHeroDetailBedroomBuffInfo : SceneComponent
{
    public void Init(HeroData hero) { }

    public void TurnOffBedroomBuffToolTip() { }
}
