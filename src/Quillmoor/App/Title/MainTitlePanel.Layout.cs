namespace Quillmoor;

public sealed partial class MainTitlePanel
{
    private const int StageWidth = 800, StageHeight = InterfaceRoot.ReferenceHeight;

    public static SceneObject Build()
    {
        MainTitlePanel title = new();
        return new("Title")
        {
            title,
            new Panel(),
            new SceneObject("Stage")
            {
                title.Layer("sky", 0, 0, 800, 1280),
                title.Layer("clouds", 0, 300, 800, 360, drift: 26, seconds: 34),
                title.Layer("moor", 0, 760, 800, 520),
                title.Layer("inn", 130, 260, 560, 860),
                title.Layer("glow", 130, 600, 540, 560, breath: .35f, seconds: 3.4f),
                title.Layer("front", 0, 960, 800, 320, drift: 3, seconds: 9),
                title.Layer("logo", 80, 0, 640, 340),
            },
            new SceneObject("Start") { new TouchBox { Width = StageWidth, Height = StageHeight }, new Button { Clicked = title.OnStartClicked } },
            Kit.Title("Touch", 0, -548, 38, width: 660, outline: 5).Into(out title.TouchTheScreenLabel),
            Kit.Text("Revision", -348, -622, 17, pivot: Pivot.Left, outline: 2).Into(out title.RevisionNumberLabel),
            CILoader.Build(out title.CILoader),
        };
    }

    /// <summary>A layer of the painted stage, by its upper left corner there.</summary>
    private SceneObject Layer(string name, int x, int y, int width, int height, float drift = 0, float breath = 0, float seconds = 0)
    {
        TextureWidget picture = new() { Texture = BuiltInPictures.Load("Textures/title_" + name), Width = width, Height = height };
        Pictures.Add(picture);
        SceneObject layer = new(name, x + (width - StageWidth) / 2f, StageHeight / 2f - y - height / 2f) { picture };
        if (seconds > 0) layer.Add(new SlowMotion { Drift = drift, Breath = breath, Seconds = seconds });
        return layer;
    }
}
