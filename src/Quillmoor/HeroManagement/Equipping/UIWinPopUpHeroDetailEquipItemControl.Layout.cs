/*
 * Builds the window in which a hero's slot is compared and changed. Layout stacks five parts: the
 * comparison, the tool buttons, a heading, the candidate list and the two answer buttons. As it
 * goes it stores the controls in the fields of the window, which the other part of the class fills
 * and switches. The buttons are bound here to that part's click methods.
 */
namespace Quillmoor;

public sealed partial class UIWinPopUpHeroDetailEquipItemControl
{
    /// <summary>
    /// Inside is the width of the full-width parts, while Side is that of one of the two columns.
    /// </summary>
    private const int Height = Kit.FullHeight, Inside = HeroKit.Inside, Gap = HeroKit.Gap, Side = HeroKit.Column, ContentsDrop = 20;
    private const int ToolHeight = 54, ToolGap = Gap / 2, AnswerHeight = 70, HeadAndFoot = 100, ListWidth = 580;
    /// <summary>
    /// The list gets the height that the rest leaves. Taken off are the head and foot, the
    /// comparison, two rows of tools with their gap, the heading, the answers and the four gaps
    /// between the five parts. A part added to the stack needs its height and one more gap taken
    /// off here.
    /// </summary>
    private const int ListHeight = Height - HeadAndFoot - UiEquipmentCompare.Height - ToolHeight * 2 - ToolGap - HeroKit.HeadingHeight
        - AnswerHeight - Gap * 4;

    [Layout("UI2/Window/HeroManagement/WinPopUpHeroDetailEquipItemControl")]
    private static SceneObject Layout()
    {
        // The window exists before its controls, so that the out arguments can write straight into
        // its fields and the buttons can bind to its methods.
        UIWinPopUpHeroDetailEquipItemControl win = new();
        SceneObject compare = UiEquipmentCompare.Build("Comparison", Inside).Into(out win.EquipmentCompareUIController);

        // The headings of the two sides say more than the comparison's own title, and take its place.
        SceneObject title = win.EquipmentCompareUIController.TitleLabel.Owner.Hidden();
        // The headings stand at the height of the hidden title, so they follow if the comparison
        // moves it.
        compare.With(Kit.Horizontal("Headings", Gap,
            HeroKit.Heading(Side, out win.EquippedItemLabel),
            HeroKit.Heading(Side, out win.EquipNewItemLabel)).At(0, title.LocalPosition.Y));
        SceneObject parts = Kit.Vertical("Parts", Gap,
            compare,
            win.Tools(),
            HeroKit.Heading(Inside, out win.CandidaatesTitleLabel),
            InventoryControllerEquip.Build("Candidates", ListWidth, ListHeight).Into(out win.EquipListController),
            Kit.Horizontal("Answers", Gap,
                Kit.Button("Cancel", Side, Tone.Wood, win.OnClickEquipmentCompareCloseButton, height: AnswerHeight).Into(out win.CancelButtonLabel),
                Kit.Button("Equip", Side, Tone.Leaf, win.OnClickEquipItem, height: AnswerHeight).Into(out win.EquipItemButtonLabel)));
        // The window's own closing and the Cancel button share one handler, so both refill the
        // opener's rows.
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnClickEquipmentCompareCloseButton, parts.At(0, -ContentsDrop))
            .Into(out win.TitleLabel);
    }

    private SceneObject Tools()
    {
        // Two buttons share one column, with a gap between them.
        int half = Kit.Share(Side, 2, Gap);
        // The worn piece has a second row, for taking it off. The candidate has only the smithy's
        // two buttons, and Pivot.Top aligns the unequal columns at their upper edge.
        return Kit.Horizontal("Tools", Gap, Pivot.Top,
            Kit.Vertical("Of the worn", ToolGap,
                Kit.Horizontal("Smithy", Gap,
                    Tool("Reinforce", half, Tone.Sky, OnReinforceCurrentItemButtonClicked)
                        .Taken(out ReinforceCurrentItemButton).Into(out ReinforceCurrentItemButtonLabel),
                    Tool("Reclassify", half, Tone.Violet, OnReclassifyCurrentItemButtonClicked)
                        .Taken(out ReclassifyCurrentItemButton).Into(out ReclassifyCurrentItemButtonLabel)),
                Tool("Take off", Side, Tone.Coral, OnClickReleaseItem).Taken(out ReleaseItemButton).Into(out ReleaseItemButtonLabel)),
            Kit.Horizontal("Of the candidate", Gap,
                Tool("Reinforce", half, Tone.Sky, OnReinforceNewItemButtonClicked)
                    .Taken(out ReinforceNewItemButton).Into(out ReinforceNewItemButtonLabel),
                Tool("Reclassify", half, Tone.Violet, OnReclassifyNewItemButtonClicked)
                    .Taken(out ReclassifyNewItemButton).Into(out ReclassifyNewItemButtonLabel)));

        static SceneObject Tool(string name, int width, Tone tone, Action clicked) => Kit.Button(name, width, tone, clicked, height: ToolHeight);
    }

    /// <summary>
    /// Passes no opener's rows: the closing handler skips a null row, so the window works without
    /// them.
    /// </summary>
    [Sample]
    private static void Sample() => Create(HeroSamples.Veteran(), null, null, null, (int)ItemSlotType.Weapon);
}
