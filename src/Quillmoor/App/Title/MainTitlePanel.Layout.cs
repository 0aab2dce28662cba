using static Quillmoor.PaintedLayer;

namespace Quillmoor;

public sealed partial class MainTitlePanel
{
    public static SceneObject Build()
    {
        MainTitlePanel title = new() { BackgroundTexture1 = StoryPicture(), BackgroundTexture2 = StoryPicture() };
        PaintedLayer logo = new() { Path = "Textures/title_logo" };
        title.Stage = new("Stage")
        {
            new PaintedLayer { Path = "Textures/title_sky" }.At(0, 0, 800, 1280),
            new PaintedLayer { Path = "Textures/title_clouds", Drift = 26, Seconds = 34 }.At(0, 300, 800, 360),
            new PaintedLayer { Path = "Textures/title_moor" }.At(0, 760, 800, 520),
            new PaintedLayer { Path = "Textures/title_inn" }.At(130, 260, 560, 860),
            new PaintedLayer { Path = "Textures/title_glow", Breath = .35f, Seconds = 3.4f }.At(130, 600, 540, 560),
            new PaintedLayer { Path = "Textures/title_front", Drift = 3, Seconds = 9 }.At(0, 960, 800, 320),
            logo.At(80, 0, 640, 340),
        };
        title.QuillmoorTextureNA = logo.Picture;
        return new("Title")
        {
            title,
            new Panel(),
            title.Stage,
            Kit.Picture("Curtain", 0, 0, "white", StageWidth, StageHeight, Hue.Evening).Into(out title.Curtain),
            new SceneObject("Start") { new TouchBox { Width = StageWidth, Height = StageHeight }, new Button { Clicked = title.OnStartClicked } }
                .Into(out title.StartGameButton),
            Story(title),
            LoadingBar.Build("Progress", 0, -610, 560).Into(out title.PatchLoadingBar).Into(out title.LoadingProgressValue).Hidden(),
            Kit.Title("Touch", 0, -520, 38, width: 620, outline: 5).Into(out title.TouchTheScreenLabel),
            Kit.Title("Try again", 0, -520, 38, width: 620, outline: 5).Into(out title.TryAgainLabel).Hidden(),
            Kit.Text("Revision", -348, -622, 17, pivot: Pivot.Left, outline: 2).Into(out title.RevisionNumberLabel),
            Buttons(title),
            CILoader.Build(out title.CILoader),
        };
    }

    private static TextureWidget StoryPicture() => new() { Width = InterfaceRoot.ReferenceWidth, Height = StageHeight, Alpha = 0 };

    private static SceneObject Story(MainTitlePanel title) => Kit.Group("Story", 0, 0,
        new SceneObject("Coming picture") { title.BackgroundTexture2 },
        new SceneObject("Picture") { title.BackgroundTexture1 },
        Kit.Picture("Caption", 0, -532, "card", 680, 108).Into(out title.BottomIntroTextBackground),
        Kit.Text("BottomText", 0, -530, 29, width: 630, height: 88).Into(out title.BottomIntroTextLabel),
        Kit.Text("CenterText", 0, 0, 34, width: 620, height: 400, outline: 3).Into(out title.CenterIntroTextLabel),
        Kit.Button("Skip", 266, 586, 150, Tone.Wood, title.OnSkipButtonClicked, height: 62).Taken(out title.SkipButton).Hidden());

    private static SceneObject Buttons(MainTitlePanel title) => Kit.Group("Buttons", 0, 0,
        Kit.RoundButton("Language", 312, -592, Tone.Sky, "globe", title.OnButtonClicked_LanguageSetting, size: 66)
            .Taken(out title.ChangeLanguaugeButtonObject).Hidden(),
        SupportButtonControl.Build("Support", -260, -596, out title.SupportButton).Hidden(),
        DataTransferButtonControl.Build("Bring my inn", 0, -596, out title.DataTransferButton).Hidden(),
        Kit.RoundButton("Sign out", -312, 230, Tone.Wood, "door", title.OnLogOut, size: 66).Into(out title.LogoutButton).Hidden(),
        Kit.RoundButton("Reset", -312, 150, Tone.Coral, "trash", title.OnResetAccountClicked_DEV, size: 66)
            .Into(out title.ResetAccountButton).Hidden());
}
