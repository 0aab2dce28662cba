namespace Quillmoor;

public sealed partial class UIWinPopUpHeroDetailEquipItemControl
{
    private const int Height = 1130, Inside = HeroKit.Inside, Gap = HeroKit.Gap, Side = HeroKit.Column, ToolHeight = 54, ListWidth = 580;
    private const int RowsAroundList = 340, ContentsDrop = 20;

    [Layout(UiWindowStack.WinPrefabPath_UIWinPopUpHeroDetailEquipItemControl)]
    private static SceneObject Layout()
    {
        UIWinPopUpHeroDetailEquipItemControl win = new();
        SceneObject compare = UiEquipmentCompare.Build("Comparison", Inside).Into(out win.EquipmentCompareUIController);

        // The headings of the two sides say more than the comparison's own title, and take its place.
        SceneObject title = win.EquipmentCompareUIController.TitleLabel.Owner.Hidden();
        compare.With(Kit.Horizontal("Headings", Gap,
            HeroKit.Heading(Side, out win.EquippedItemLabel),
            HeroKit.Heading(Side, out win.EquipNewItemLabel)).At(0, title.LocalPosition.Y));
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnClickEquipmentCompareCloseButton, Kit.Vertical("Parts", Gap,
            compare,
            win.Tools(),
            HeroKit.Heading(Inside, out win.CandidaatesTitleLabel),
            InventoryControllerEquip.Build("Candidates", ListWidth, Height - UiEquipmentCompare.Height - RowsAroundList)
                .Into(out win.EquipListController),
            Kit.Horizontal("Answers", Gap,
                Kit.Button("Cancel", Side, Tone.Wood, win.OnClickEquipmentCompareCloseButton).Into(out win.CancelButtonLabel),
                Kit.Button("Equip", Side, Tone.Leaf, win.OnClickEquipItem).Into(out win.EquipItemButtonLabel))).At(0, -ContentsDrop))
            .Into(out win.TitleLabel);
    }

    private SceneObject Tools()
    {
        int half = Kit.Share(Side, 2, Gap);
        return Kit.Horizontal("Tools", Gap, Pivot.Top,
            Kit.Vertical("Of the worn", Gap / 2,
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

    [Sample]
    private static void Sample() => Create(HeroSamples.Veteran(), null, null, null, (int)ItemSlotType.Weapon);
}
