namespace Quillmoor;

public sealed partial class MainTitlePanel
{
    private const int StageWidth = 800, StageHeight = InterfaceRoot.ReferenceHeight;

    public static SceneObject Build()
    {
        MainTitlePanel title = new();
        LoadingSceneControl story = title.LoadingScene = new(title);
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
            new SceneObject("Story")
            {
                (story.BackgroundTexture1 = new() { Width = StageWidth, Height = StageHeight, Alpha = 0 }),
            },
            Kit.Picture("Caption", 0, -470, "white", StageWidth, 190, Hue.Night.WithAlpha(.72f)).Into(out story.BottomLoadingTextBackground),
            Kit.Text("BottomText", 0, -460, 26, width: 640, height: 150, outline: 2.5f).Into(out story.BottomLoadingTextLabel),
            Kit.Text("CenterText", 0, 0, 30, width: 640, height: 400, outline: 2.5f).Into(out story.CenterLoadingTextLabel),
            (story.SkipButton = Kit.Button("Skip", 270, 590, 130, Tone.Wood, title.OnSkipButtonClicked, ConstString.UI_InnEvent_Skip).Hidden()),
            Kit.Gauge("Progress", 0, -592, 560, 22, Hue.Lamp).Into(out title.PatchLoadingBar).Into(out title.LoadingProgressValue).Hidden(),
            (title.ChangeLanguaugeButtonObject = Kit.RoundButton("Language", 314, -594, Tone.Sky, "globe", title.OnButtonClicked_LanguageSetting, size: 62).Hidden()),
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
