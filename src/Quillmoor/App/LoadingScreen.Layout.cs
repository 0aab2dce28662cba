namespace Quillmoor;

public sealed partial class LoadingScreen
{
    /// <summary>Above the inn's own bars, below windows.</summary>
    private const int Depth = 900;

    public static SceneObject Build(out LoadingScreen made)
    {
        LoadingScreen screen = made = new() { ThumbTexture = new() { Width = 320, Height = 280 } };
        SceneObject tip = Kit.Sign("Tip", 600, 220, "", null,
            Kit.Text("Text", 0, -22, 28, width: 520, height: 120).Into(out screen.LoadingPlayTipLabel)).Into(out screen.TipTitleLabel);
        screen.Contents = new SceneObject("Contents")
        {
            Kit.Picture("Evening", 0, 0, "white", PaintedLayer.StageWidth, PaintedLayer.StageHeight, Hue.Evening).Into(out screen.Curtain),
            new SceneObject("Shield") { new TouchBox { Width = PaintedLayer.StageWidth, Height = PaintedLayer.StageHeight, AlwaysBlocks = true } },
            new PaintedLayer { Path = "Textures/road_sky" }.At(0, 0, 800, 900),
            new PaintedLayer { Path = "Textures/road_hills", Rolls = true, Seconds = 16 }.At(0, 760, 800, 180),
            new PaintedLayer { Path = "Textures/road_way", Rolls = true, Seconds = 3.2f }.At(0, 860, 800, 420),
            new SceneObject("Runner", -90, -268) { screen.ThumbTexture },
            Kit.Group("Hook", 0, 420, tip),
            LoadingBar.Build("Progress", 0, -530, 560).Into(out screen.LoadingProgressBar).Into(out screen.LoadingProgressValueLabel),
        }.Hidden();
        return new("LoadingScreen") { screen, new Panel { Depth = Depth }, screen.Contents };
    }
}
