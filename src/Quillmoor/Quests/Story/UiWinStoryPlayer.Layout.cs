/*
 * Builds the window in which a story scene is played: a shaded background that takes the taps, two
 * portraits, and a text box with the speaker's plate, an arrow and a skip button. Layout creates
 * the window first, because the parts store themselves in its fields while they are built, and the
 * code that plays the lines moves, recolors and fills them through those fields. Positions count
 * from the middle of the parent.
 */
namespace Quillmoor;

public sealed partial class UiWinStoryPlayer
{
    private const int ScreenWidth = InterfaceRoot.ReferenceWidth, ScreenHeight = InterfaceRoot.ReferenceHeight;
    private const int BoxWidth = 688, BoxHeight = 260, BoxMargin = 184, Rim = 14, TextMargin = 48, TextHeight = 160;
    /// <summary>
    /// The stands are only 352 apart while a portrait is 840 wide, so the two overlap and their
    /// depths decide who is in front. TopBarY is the height above which no portrait may reach;
    /// KeepBelowTopBar shrinks the stand to fit.
    /// </summary>
    private const int PortraitSize = 840, PortraitX = 176, PortraitSunk = 36, TopBarY = 540;
    /// <summary>
    /// These must stay in this order. Speaker and partner are given out anew with each line, when
    /// the portraits are lit.
    /// </summary>
    private const int BackgroundDepth = -2, PartnerDepth = -1, SpeakerDepth = 0;
    private const int PlateWidth = 340, PlateHeight = 72, SkipWidth = 150, ArrowSize = 44, ArrowBob = 12;

    [Layout("UI2/Window/N07.WinPopUpStoryScriptPlayer")]
    private static SceneObject Layout()
    {
        UiWinStoryPlayer win = new() { PanelAboveTutorialPanel = new() };
        // The background blocks touches even where nothing is drawn to press, and hands a tap to
        // the player's Skip.
        SceneObject background = Kit.Shade("Scene").Into(out win.Background)
            .With(new TouchBox { AlwaysBlocks = true })
            .With(new StoryTapArea { Player = win });
        SceneObject left = Stand("Left", -PortraitX, out win.LeftPortrait), right = Stand("Right", PortraitX, out win.RightPortrait);
        win.Background.Depth = BackgroundDepth;
        // The right portrait is mirrored, so that a picture drawn for the left side faces the
        // other way.
        win.RightPortrait.Flip = Flip.Horizontal;
        win.PanelContents = Kit.Group("Contents", background, left, right, TextBox(win).Against(Pivot.Bottom, ScreenWidth, ScreenHeight, BoxMargin));
        win.PanelsInDepth = [win.PanelAboveTutorialPanel];
        return new(nameof(UiWinStoryPlayer)) { win, win.PanelAboveTutorialPanel, win.PanelContents };
    }

    /// <summary>A portrait grows from its foot, which the text box hides.</summary>
    private static SceneObject Stand(string name, int x, out Sprite portrait)
    {
        portrait = new() { Width = PortraitSize, Height = PortraitSize, Pivot = Pivot.Bottom };
        // The portrait sits in a group of its own, so that sliding and speaker scaling act on the
        // inner object while the stand keeps its place and its own scale. The foot is at 184 + 260
        // - 36 = 408 above the screen's lower edge, 36 below the top of the box.
        return Kit.Group(name, new SceneObject("Portrait") { portrait }).At(x, BoxMargin + BoxHeight - PortraitSunk - ScreenHeight / 2f);
    }

    private static SceneObject TextBox(UiWinStoryPlayer win)
    {
        SceneObject script = Kit.Text("Script", 34, width: BoxWidth - TextMargin * 2, height: TextHeight).Into(out win.ScriptLabel);
        win.ScriptLabel.LineGap = win.ScriptLabel.FontSize / 4;
        SceneObject plate = Kit.Picture("Plate", "ribbon", PlateWidth + PlateHeight, PlateHeight).With(
            Kit.Title("Speaker", 27, width: PlateWidth - PlateHeight, color: Hue.Cream, outline: 4, edge: Hue.Dark(Hue.Coral, .72f))
                .Into(out win.NameLabel)).With(new FadeIn()).Taken(out win.Plate);
        // The arrow is raised by the distance that it moves, which leaves room for its motion
        // above the text margin.
        SceneObject arrow = TutorialArrow.Build("Next", ArrowSize).At(BoxWidth / 2f - TextMargin, TextMargin + ArrowBob - BoxHeight / 2f)
            .Into(out win.TutorialArrow);
        win.TutorialArrow.MoveDistance = ArrowBob;
        SceneObject skip = Kit.Button("Skip", SkipWidth, Tone.Sky, win.OnButtonClicked_SkipToNextPart, ConstString.UI_InnEvent_Skip, height: 54)
            .With(new FadeIn()).Taken(out win.SkipButton);
        // The sheet comes first and the rest is laid upon it. The plate at 130 - 7 = 123 straddles
        // the upper edge, and the skip button at -123 the lower one, with its left side 28 inside
        // the box.
        return Kit.Picture("Box", "board", BoxWidth, BoxHeight).Into(out win.ScriptBg).With(
            Kit.Picture("Sheet", "sheet", BoxWidth - Rim * 2, BoxHeight - Rim * 2),
            script,
            plate.At(0, BoxHeight / 2f - Rim / 2f),
            arrow,
            skip.At((SkipWidth - BoxWidth) / 2f + Rim * 2, Rim / 2f - BoxHeight / 2f));
    }

    [Sample]
    private static void Sample() =>
        Create(Game.StoryScriptManager.GetScriptList("Main_01_Open", StoryEntryPoint.Beginning), callback: null, needToTimeStop: false);
}
