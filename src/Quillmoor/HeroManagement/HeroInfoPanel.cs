namespace Quillmoor;

/// <summary>The chosen hero of the management window, over the foot of its list.</summary>
[Awaits("Heroes")]
public sealed class HeroInfoPanel : SceneComponent
{
    public InventoryControllerHero? HeroListController { get; set; }

    /// <summary>Hidden until a hero is chosen. It may be as wide as a window's sheet, 640, and 400 high.</summary>
    public static SceneObject Build(out HeroInfoPanel panel) => Kit.Group("Hero").With(panel = new()).Hidden();

    public void OnIconClicked(InventoryIconContext<HeroData> iconContext, bool isLongPress) => NotYet.Say();

    public void Clear() { }

    public void Refresh() { }
}
