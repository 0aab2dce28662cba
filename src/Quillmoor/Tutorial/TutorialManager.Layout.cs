namespace Quillmoor;

public sealed partial class TutorialManager
{
    /// <summary>Above all windows, but below what is above everything.</summary>
    private const int PanelDepth = 90_000;

    private const int Width = InterfaceRoot.ReferenceWidth, Height = InterfaceRoot.ReferenceHeight;

    public static SceneObject Build(out TutorialManager manager)
    {
        manager = new();
        SceneObject shield = new SceneObject("ClickShield") { new TouchBox { Width = Width, Height = Height, AlwaysBlocks = true } }
            .With(manager.DragHandler = new());
        manager.ClickEater = shield.Hidden();
        return new SceneObject("Tutorial")
        {
            manager,
            new Panel { Depth = PanelDepth },
            shield,
            Cover("Fader", Hue.Night).Into(out manager.ClickShieldFader),
            Cover("Black", Color.Of(0)).Into(out manager.BlackTexture),
            Cover("Flash", Color.White).Into(out manager.FlashTexture),
            new SceneObject("Converters").With(manager.ClickConverterManager = new()),
            new SceneObject("Box").With(manager.SimpleBoxDescController = new()),
            new SceneObject("Swipe").With(manager.SwipeController = new()),
            new SceneObject("Skill").With(manager.HeroSkillActivator = new()),
            new SceneObject("Indicator").With(manager.ClickIndicatorOnUI = new()),
        }.Hidden();
    }

    private static SceneObject Cover(string name, Color color) => Kit.Picture(name, "white", Width, Height, color.WithAlpha(0));
}
