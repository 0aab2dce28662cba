/*
 * Lays out the title screen. Build creates the panel first and then the tree around it, whose
 * pieces are stored in the panel's fields by Into, Taken or out arguments and call the panel's
 * methods when clicked. Later entries lie over earlier ones, so the studio's mark covers the rest.
 * What is marked Hidden waits for the panel to show it, and LoadingSceneControl later fades the
 * story widgets placed here.
 */
using static Quillmoor.PaintedLayer;

namespace Quillmoor;

public sealed partial class MainTitlePanel
{
    /// <summary>
    /// SideX is the distance from the middle to a button's centre. It leaves the margin at the
    /// screen's edge: half the width less 33 for half a button and 15 for the margin.
    /// </summary>
    private const int TextWidth = 620, ButtonSize = 66, Margin = 15, SideX = (InterfaceRoot.ReferenceWidth - ButtonSize) / 2 - Margin;

    /// <summary>What stands near the foot of the screen, from there upwards.</summary>
    private const int ProgressY = -610, ButtonsY = -596, CaptionY = -532, PromptY = -520;

    public static SceneObject Build()
    {
        MainTitlePanel title = new() { BackgroundTexture1 = StoryPicture(), BackgroundTexture2 = StoryPicture() };
        // Comes before the tree because the stage is one of its entries; the call also fills the
        // field for the game's name.
        title.Stage = PaintedInn(out title.QuillmoorTextureNA);
        // GameScript taps Start and waits for Touch by these names, so renaming them breaks the
        // scripts.
        return new("Title")
        {
            title,
            new Panel(),
            title.Stage,
            Kit.Picture("Curtain", "white", StageWidth, StageHeight, Hue.Evening).Into(out title.Curtain),
            new SceneObject("Start") { new TouchBox { Width = StageWidth, Height = StageHeight }, new Button { Clicked = title.OnStartClicked } }
                .Into(out title.StartGameButton),
            Story(title),
            LoadingBar.Build("Progress").At(0, ProgressY).Into(out title.PatchLoadingBar).Into(out title.LoadingProgressValue).Hidden(),
            Prompt("Touch").Into(out title.TouchTheScreenLabel),
            Prompt("Try again").Into(out title.TryAgainLabel).Hidden(),
            Kit.Text("Revision", 17, pivot: Pivot.Left, outline: 2).At(-348, -622).Into(out title.RevisionNumberLabel),
            Buttons(title),
            CILoader.Build(out title.CILoader),
        };

        // Both prompts share one place, so they would overlap if shown together; "Try again"
        // therefore begins hidden.
        static SceneObject Prompt(string name) => Kit.Title(name, 38, width: TextWidth, outline: 5).At(0, PromptY);
    }

    /// <summary>The inn on its moor, under the name of the game.</summary>
    public static SceneObject PaintedInn(out TextureWidget name)
    {
        // Kept in a variable because its picture is handed out below. LoadingSceneControl fades
        // the name separately from the rest of the stage.
        PaintedLayer logo = new() { Path = "Textures/title_logo" };
        SceneObject stage = new("Stage")
        {
            new PaintedLayer { Path = "Textures/title_sky" }.OnStage(),
            new PaintedLayer { Path = "Textures/title_clouds", Drift = 26, Seconds = 34 }.OnStage(),
            new PaintedLayer { Path = "Textures/title_moor" }.OnStage(),
            new PaintedLayer { Path = "Textures/title_inn" }.OnStage(),
            new PaintedLayer { Path = "Textures/title_glow", Breath = .35f, Seconds = 3.4f }.OnStage(),
            new PaintedLayer { Path = "Textures/title_front", Drift = 3, Seconds = 9 }.OnStage(),
            logo.OnStage(),
        };
        name = logo.Picture;
        return stage;
    }

    /// <summary>
    /// Transparent at first, so the painted inn stays visible until a story begins.
    /// </summary>
    private static TextureWidget StoryPicture() => new() { Width = InterfaceRoot.ReferenceWidth, Height = StageHeight, Alpha = 0 };

    private static SceneObject Story(MainTitlePanel title)
    {
        const int captionWidth = 680, captionHeight = 108;
        // The coming picture is added before the present one and so lies behind it, which the
        // cross-fade depends on. The caption's text is 630 by 88 on a card of 680 by 108, so it
        // keeps 25 free at either side.
        return Kit.Group("Story",
            new SceneObject("Coming picture") { title.BackgroundTexture2 },
            new SceneObject("Picture") { title.BackgroundTexture1 },
            Kit.Picture("Caption", "card", captionWidth, captionHeight).At(0, CaptionY).Into(out title.BottomIntroTextBackground),
            Kit.Text("BottomText", 29, width: captionWidth - 50, height: captionHeight - 20).At(0, CaptionY + 2).Into(out title.BottomIntroTextLabel),
            Kit.Text("CenterText", 34, width: TextWidth, height: 400, outline: 3).Into(out title.CenterIntroTextLabel),
            Kit.Button("Skip", 150, Tone.Wood, title.OnSkipButtonClicked, height: 62).At(266, 586).Taken(out title.SkipButton).Hidden());
    }

    /// <summary>
    /// Language stands at the right edge, Sign out and Reset at the left. Those two are 80 apart at
    /// a size of 66, which leaves a gap of 14.
    /// </summary>
    private static SceneObject Buttons(MainTitlePanel title) => Kit.Group("Buttons",
        Kit.RoundButton("Language", Tone.Sky, "globe", title.OnButtonClicked_LanguageSetting, size: ButtonSize).At(SideX, ButtonsY + 4)
            .Taken(out title.ChangeLanguaugeButtonObject).Hidden(),
        SupportButtonControl.Build("Support", out title.SupportButton).At(-260, ButtonsY).Hidden(),
        DataTransferButtonControl.Build("Bring my inn", out title.DataTransferButton).At(0, ButtonsY).Hidden(),
        Kit.RoundButton("Sign out", Tone.Wood, "door", title.OnLogOut, size: ButtonSize).At(-SideX, 230).Into(out title.LogoutButton).Hidden(),
        Kit.RoundButton("Reset", Tone.Coral, "trash", title.OnResetAccountClicked_DEV, size: ButtonSize).At(-SideX, 150)
            .Into(out title.ResetAccountButton).Hidden());
}
