/*
 * Builds the season preview: a title for the week, one banner for each hero grade in two rows, a
 * legend card for the super grand slammer, and a foot with help and enter. The layout fills the
 * window's labels and GradeArenaGroups, and Legend does the same for the parts of its card, which
 * is why it takes the window as an argument.
 */
namespace Quillmoor;

public partial class UiWinHonorArenaPreview
{
    private const int Inside = PartyKit.Inside, Gap = PartyKit.Gap, Margin = PartyKit.Margin;
    /// <summary>
    /// The legend is as high as the portrait with a margin above and below.
    /// </summary>
    private const int FaceSize = 92, HelpSize = 62, LegendHeight = FaceSize + Margin * 2, FootHeight = 88, EnterWidth = 320, UpperBanners = 3;

    [Layout("UI2/Window/HonorArena/WinHonorArenaSeasonPreview")]
    private static SceneObject Layout()
    {
        UiWinHonorArenaPreview win = new();
        SceneObject[] banners = new SceneObject[HonorArenaRules.Grades];
        for (int i = 0; i < banners.Length; i++)
        {
            banners[i] = HonorArenaPreviewGradeGroupGenerator.Build((HeroGrade)i, out HonorArenaPreviewGradeGroupGenerator place);
            // Added in the order of the grade values, so the index in GradeArenaGroups is the
            // grade itself.
            win.GradeArenaGroups.Add(place);
        }

        // Grades 0 to 2 stand in the upper row and the rest in the lower. Fewer than three grades
        // would make the split throw.
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Kit.Title("Season", 30, width: Inside, color: Hue.Heading).Into(out win.ArenaOfTheWeekTitleLabel),
            Kit.Vertical("Grades", Margin,
                Kit.Horizontal("Upper", Gap, banners[..UpperBanners]),
                Kit.Horizontal("Lower", Gap, banners[UpperBanners..])),
            Legend(win),
            Kit.Box("Foot", Inside, FootHeight,
                Kit.RoundButton("Help", Tone.Sky, "question", win.OnMoreInfoButtonClicked, size: HelpSize).Against(Pivot.Left, Inside, FootHeight),
                Kit.Button("EnterButton", EnterWidth, Tone.Leaf, win.OnEnterButtonClicked, icon: "swords", height: FootHeight)
                    .Into(out win.EnterButtonLabel).Against(Pivot.Right, Inside, FootHeight))).Into(out win.TitleLabel);
    }

    private static SceneObject Legend(UiWinHonorArenaPreview win)
    {
        // The name gets what portrait, crown and help button leave. Of the five margins, three lie
        // between the four parts and two remain at the edges.
        const int nameWidth = Inside - FaceSize - HelpSize * 2 - Margin * 5;
        SceneObject made = Kit.Card("Legend", Inside, LegendHeight, Kit.Horizontal("Parts", Margin,
            Kit.Picture("Crown", "crown", HelpSize),
            Kit.Portrait("Mascot", FaceSize).Into(out win.SuperGrandSlammerMascotIcon)
                .With(new Button { Clicked = win.OnSuperGrandSlammerMascotButtonClicked }),
            Kit.Title("Name", 27, width: nameWidth, pivot: Pivot.Left).Into(out win.SuperGrandSlammerName),
            Kit.Box("Question", HelpSize, HelpSize,
                Kit.RoundButton("GrandSlamHelp", Tone.Honey, "question", win.OnSuperGrandSlamHelpButtonClicked, size: HelpSize)
                    .Taken(out win.SuperGrandSlamHelpButton))));
        // This name comes from a player too and is shown without reading markup.
        win.SuperGrandSlammerName.ReadsMarkup = false;
        return made;
    }

    /// <summary>
    /// Shows the preview with an empty name for the super grand slammer, next to sample winners for
    /// the banners.
    /// </summary>
    [Sample]
    private static void Sample() => Open(ArenaSamples.Status(), new() { UserName = "" }, ArenaSamples.Winners());
}
