/*
 * Builds the loading screen's object tree and fills the widget fields that the rest of the class
 * works with, so Build has to come before any other call. The component sits on the outer object
 * beside its panel, while all that is seen hangs under Contents, which starts hidden. Showing and
 * hiding therefore switch Contents alone, and the component stays active.
 */
using static Quillmoor.PaintedLayer;

namespace Quillmoor;

public sealed partial class LoadingScreen
{
    /// <summary>Above the inn's own bars, below windows.</summary>
    private const int Depth = 900;

    public static SceneObject Build(out LoadingScreen made)
    {
        LoadingScreen screen = made = new() { ThumbTexture = new() { Width = 320, Height = 280 } };
        SceneObject tip = Kit.Sign("Tip", 600, 220, "", null,
            Kit.Text("Text", 28, width: 520, height: 120).At(0, -22).Into(out screen.LoadingPlayTipLabel)).Into(out screen.TipTitleLabel);
        // The shield blocks touches over the whole stage, but as a child of Contents only while
        // the screen is shown. Contents takes the tip and ThumbTexture as finished objects, which
        // is why both are made above.
        screen.Contents = new SceneObject("Contents")
        {
            Kit.Picture("Evening", "white", StageWidth, StageHeight, Hue.Evening).Into(out screen.Curtain),
            new SceneObject("Shield") { new TouchBox { Width = StageWidth, Height = StageHeight, AlwaysBlocks = true } },
            new PaintedLayer { Path = "Textures/road_sky" }.OnStage(),
            new PaintedLayer { Path = "Textures/road_hills", Rolls = true, Seconds = 16 }.OnStage(),
            new PaintedLayer { Path = "Textures/road_way", Rolls = true, Seconds = 3.2f }.OnStage(),
            new SceneObject("Runner", -90, -268) { screen.ThumbTexture },
            Kit.Group("Hook", tip).At(0, 420),
            LoadingBar.Build("Progress").At(0, -530).Into(out screen.LoadingProgressBar).Into(out screen.LoadingProgressValueLabel),
        }.Hidden();
        return new("LoadingScreen") { screen, new Panel { Depth = Depth }, screen.Contents };
    }
}
