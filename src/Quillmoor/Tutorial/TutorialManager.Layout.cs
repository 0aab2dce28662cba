/*
 * Builds the tutorial's object tree and fills the manager's fields on the way. The touch shield,
 * the overlays and the pointing widgets all hang below one object, which starts hidden. The shield
 * is hidden on its own as well, so showing the root does not yet block touches, and the overlays
 * start at zero alpha.
 */
namespace Quillmoor;

public sealed partial class TutorialManager
{
    /// <summary>Above all windows, but below what is above everything.</summary>
    private const int PanelDepth = 90_000;

    private const int Width = InterfaceRoot.ReferenceWidth, Height = InterfaceRoot.ReferenceHeight;

    public static SceneObject Build(out TutorialManager manager)
    {
        // Has to exist before the tree: the calls below write into its fields, and the shield
        // takes its DragHandler as a component.
        manager = new() { DragHandler = new() };
        return new SceneObject("Tutorial")
        {
            manager,
            new Panel { Depth = PanelDepth },
            new SceneObject("ClickShield") { new TouchBox { Width = Width, Height = Height, AlwaysBlocks = true }, manager.DragHandler }
                .Taken(out manager.ClickEater).Hidden(),
            Kit.Shade("Fader", 0).Into(out manager.ClickShieldFader),
            Kit.Shade("Black", 0).Into(out manager.BlackTexture),
            Kit.Picture("Flash", "white", Width, Height, Color.White.WithAlpha(0)).Into(out manager.FlashTexture),
            UiWinTutorialClickConverterManager.Build(out manager.ClickConverterManager),
            TutorialSimpleBoxDescUiController.Build(out manager.SimpleBoxDescController),
            TutorialSwipeUiController.Build(out manager.SwipeController),
            TutorialHeroSkillActivator.Build(out manager.HeroSkillActivator),
            UiWinTutorialIndicator.Build(out manager.ClickIndicatorOnUI),
        }.Hidden();
    }
}
