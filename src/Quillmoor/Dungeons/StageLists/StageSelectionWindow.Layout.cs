/*
 * Builds the shared form of the stage windows and ties its controls to the window's fields. A
 * derived layout creates the window, makes its list with StageList and passes both to Form, with
 * its own tools and overlays. Form stacks the blocks and adds up their heights for the frame,
 * while Header and IconRow build the parts that look alike in all modes. The out parameters fill
 * the window's fields during the build, so they are set before the window's Init writes texts into
 * them.
 */
namespace Quillmoor;

public abstract partial class StageSelectionWindow<TStage>
{
    /// <summary>The width of all that stands in the window, and the height of a banner at its head.</summary>
    protected const int Inside = 608, BannerHeight = 190;

    /// <summary>
    /// A row of 96 leaves 1 above and below its icons of 94; tools have to fit within 56.
    /// </summary>
    protected const int ToolsHeight = 56, IconRowHeight = 96;

    /// <summary>
    /// Gap parts the blocks of the page, Head and Foot stay free above and below it, and Rim
    /// surrounds the picture and parts the icons.
    /// </summary>
    private const int Gap = 8, Head = 62, Foot = 19, Rim = 4;

    /// <summary>Picture, enemies, rewards, a line of tools, the list and the buttons, from the top down.</summary>
    /// <param name="list">Made by <see cref="StageList"/>.</param>
    /// <param name="tools">Lie over the line with the list's heading, which takes the left quarter.</param>
    /// <param name="overPicture">With places from the middle of the picture.</param>
    protected static SceneObject Form(StageSelectionWindow<TStage> win, int pictureHeight, SceneObject list, SceneObject tools, bool hasGuide,
        params ReadOnlySpan<SceneObject> overPicture)
    {
        // The list has to come with a Widget, whose height decides how tall the window gets.
        int listHeight = list.Get<Widget>()!.Height;
        // Has to match the page below: six blocks with five gaps, two of them icon rows, and the
        // picture with a rim above and below. A block added there needs its height and one more
        // Gap here.
        int height = Head + pictureHeight + Rim * 2 + IconRowHeight * 2 + ToolsHeight + listHeight + Kit.ButtonBarHeight + Gap * 5 + Foot;
        SceneObject heading = Kit.Title("Heading", 25, width: Inside / 4 - Gap, pivot: Pivot.Left, color: Hue.Heading).Into(out win.DivideBarLabel);
        SceneObject bar = Kit.ButtonBar("Buttons", TabPage.Width,
            Kit.Button("Ready", 340, Tone.Leaf, win.BattleReadyButtonClicked).Into(out win.EnterButtonLabel));
        SceneObject guide = Kit.RoundButton("Guide", Tone.Sky, "question", win.OnMoreInfoButtonClicked);
        if (hasGuide) bar.Add(guide.Against(Pivot.Left, Inside, Kit.ButtonBarHeight));

        SceneObject page = Kit.Vertical("Page", Gap,
            Header(win, pictureHeight).With(overPicture),
            IconRow("Enemies", HandlerType.Hero, out win.EnemiesLabel, out win.Enemies),
            IconRow("Rewards", HandlerType.None, out win.DropRewardsLabel, out win.Rewards),
            Kit.Box("Tools", Inside, ToolsHeight, heading.Against(Pivot.Left, Inside, ToolsHeight, Gap), tools),
            list.Into(out win.StageListController)
                .With(Kit.Text("No stages", 25, width: Inside - 80, height: listHeight / 2, color: Hue.Second).Into(out win.StageEmptyLabel)),
            bar);
        // These labels need objects because the window writes to them; the hidden group keeps them
        // out of sight.
        SceneObject unshown = Kit.Group("Advice",
            Unshown("Power", out win.RecommendPowerLabel),
            Unshown("Power value", out win.RecommendPowerValueLabel),
            Unshown("Tip", out win.TipTextLabel)).Hidden();
        // Head is larger than Foot, so the page's middle lies below the window's: (19 - 62) / 2
        // gives -21.
        return Kit.Window(win, Kit.WindowWidth, height, win.OnButtonClicked_Base_Close, page.At(0, (Foot - Head) / 2), unshown)
            .Into(out win.TitleLabel);

        static SceneObject Unshown(string name, out Label label) => Kit.Text(name, 20).Into(out label);
    }

    /// <param name="rowsInView">Half a row more shows that the list goes on.</param>
    protected static SceneObject StageList(StageListController controller, SceneObject row, float rowsInView)
    {
        // With a pitch of 76, 3 rows give 228 and 3.5 rows give 266.
        int height = (int)(StageListItem.Pitch * rowsInView);
        SceneObject rows = Kit.Rows("Rows", StageListItem.Width, height, StageListItem.Pitch, row).Into(out controller.ListContents);
        // The rows are 28 narrower than the box, which leaves 14 on either side. The controller
        // sits on the box itself, where Form picks it up.
        return Kit.Box("Stages", Inside, height, rows.WithRoomForBar((Inside - StageListItem.Width) / 2)).With(controller);
    }

    /// <summary>A dark plate for a count or a time, against the right end of the line of tools.</summary>
    protected static SceneObject Plate(string name, int width, string icon, out Label label)
    {
        // The label takes what icon and margin leave. At a width of 220 it is 164 wide around x =
        // 16, from -66 to 98, so 44 stay free on the left and 12 on the right.
        const int height = 44, iconRoom = 44, margin = 12;
        return Kit.Picture(name, "purse", width, height).With(
            Kit.Picture("Icon", icon, 46).At(14 - width / 2, 2),
            Kit.Text("Label", 23, width: width - iconRoom - margin, outline: 2).At((iconRoom - margin) / 2, 1).Into(out label));
    }

    private static SceneObject Header(StageSelectionWindow<TStage> win, int height)
    {
        // Name and difficulty share the caption without touching: from the middle, the name runs
        // from -288 to 122 and the difficulty from 138 to 288.
        const int captionHeight = 62, nameWidth = 410, difficultyWidth = 150, margin = 16;
        SceneObject caption = Kit.Picture("Caption", "stage-caption", Inside, captionHeight).With(
            Kit.Title("Stage name", 31, width: nameWidth, pivot: Pivot.Left, outline: 4).At(margin - Inside / 2, -6).Into(out win.StageNameLabel),
            Kit.Title("Difficulty", 25, width: difficultyWidth, pivot: Pivot.Right, outline: 4).At(Inside / 2 - margin, -7)
                .Into(out win.DifficultyLabel));
        return Kit.Box("Header", Inside + Rim * 2, height + Rim * 2,
            new SceneObject("Picture") { (win.Picture = new() { Width = Inside, Height = height }) },
            caption.Against(Pivot.Bottom, Inside, height),
            Kit.Picture("Frame", "stage-frame", Inside + Rim * 2, height + Rim * 2));
    }

    private static SceneObject IconRow(string name, HandlerType kind, out Label caption, out StandardIconDefaultHolders holders)
    {
        // Five icons with a rim each take 490 of 608, so 118 remain for the caption.
        const int iconCount = 5, iconSize = 94, captionWidth = Inside - iconCount * (iconSize + Rim);
        holders = new() { IconType = kind, LeavesGaps = true };
        holders.IconHolders.AddRange(Enumerable.Range(1, iconCount).Select(place => new SceneObject($"Icon {place}")));
        SceneObject icons = Kit.Horizontal("Icons", Rim, [.. holders.IconHolders.Select(holder => Kit.Box("Place", iconSize, iconSize, holder))]);
        return Kit.Picture(name, "row-even", Inside, IconRowHeight).With(
            Kit.Text("Caption", 22, width: captionWidth - Gap, color: Hue.Heading).At((captionWidth - Inside) / 2, 0).Into(out caption),
            icons.With(holders).Against(Pivot.Right, Inside, IconRowHeight, Rim));
    }
}
