namespace Quillmoor;

public sealed partial class LoadingScreen
{
    /// <summary>Above the inn's own bars, below windows.</summary>
    private const int Depth = 900;

    public static SceneObject Build(out LoadingScreen made)
    {
        LoadingScreen screen = made = new();
        screen.Contents = new SceneObject("Contents")
        {
            new SceneObject("Night") { new Sprite { SpriteName = "white", Width = 800, Height = InterfaceRoot.ReferenceHeight, Color = Hue.Night }, new TouchBox { AlwaysBlocks = true } },
            new SceneObject("Runner", 0, 60) { (screen.ThumbTexture = new() { Width = 320, Height = 280 }) },
            Kit.Gauge("Progress", 0, -170, 480, 22, Hue.Lamp).Into(out screen.LoadingProgressBar).Into(out screen.LoadingProgressValueLabel),
            Kit.Text("Tip", 0, -290, 25, width: 600, height: 120, outline: 2.5f).Into(out screen.LoadingPlayTipLabel),
        }.Hidden();
        return new("LoadingScreen") { screen, new Panel { Depth = Depth }, screen.Contents };
    }
}
