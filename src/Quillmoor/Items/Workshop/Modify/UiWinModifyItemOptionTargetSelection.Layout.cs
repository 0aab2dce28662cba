/*
 * Lays out the window that sets up a job: cards for the item, the materials and the workers, with
 * two buttons at the foot. Layout makes the window object and fills its fields while it builds the
 * parts, so the other half of the class can write to them directly. The samples open it with an
 * item and without one.
 */
using static Quillmoor.SmithyKit;

namespace Quillmoor;

public sealed partial class UiWinModifyItemOptionTargetSelection
{
    /// <summary>
    /// The item card gets what the other two cards and the two gaps between the three leave of
    /// Room. Making either of the others higher takes space from the options.
    /// </summary>
    private const int MaterialsHeight = 172, HeroesHeight = 276, ItemHeight = Room - MaterialsHeight - HeroesHeight - Gap * 2;
    private const int ChooseWidth = 250, ChooseHeight = 54, CancelWidth = 200;

    [Layout("UI2/Window/Blacksmith/Modify/WinModifyItemOptionTargetSelection")]
    private static SceneObject Layout()
    {
        UiWinModifyItemOptionTargetSelection win = new();
        // Of the two choosing buttons only this one has its sprite kept, because its colour tells
        // whether an item is there to choose workers for.
        SceneObject chooseHeroes = Choose(win.OnSelectHeroButtonClicked, out win.SelectHeroButtonLabel).Into(out win.SelectHeroButtonSprite);
        SceneObject item = Kit.Card("Item", Inside, ItemHeight, Kit.Vertical("Parts", Gap,
            Head(out win.EquipmentTitleLabel, Choose(win.OnSelectEquipmentButtonClicked, out win.SelectEquipmentButtonLabel)),
            Kit.Box("Options", CardInside, UiWinModifyItemOptionFixControl.Height,
                Prompt("anvil", out win.EmptyItemLabel),
                UiWinModifyItemOptionFixControl.Build().Into(out win.ItemOptionControl))));
        SceneObject heroes = Kit.Card("Workers", Inside, HeroesHeight, Kit.Vertical("Parts", Gap,
            Head(out win.SelectHeroTitleLabel, chooseHeroes),
            Kit.Box("Places", CardInside, IconSize + Gap,
                Kit.Text("Nobody", 24, width: CardInside, color: Hue.Second).Into(out win.EmptyHeroLabel),
                HeroPicker.BuildPlaces(SharedConstants.FullWorkParty, out win.HeroIcons)),
            ModifyCrewFacts.Build().Into(out win.CrewFacts)));
        // The order counts: the gold button writes into ItemOptionControl and Materials, which
        // exist only once the item and materials cards have been built.
        return win.Form(
            [item, Kit.Card("Costs", Inside, MaterialsHeight, SmithyKit.Materials(out win.MaterialTitleLabel, out win.Materials)), heroes],
            Kit.Button("Cancel", CancelWidth, Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonLabel),
            Kit.GoldButton("OK", Inside - CancelWidth - Gap, Tone.Leaf, out win.ConfirmButtonLabel, out win.ItemOptionControl.GoldCostOnButton)
                .Into(out win.Materials.GuardedButton));

        static SceneObject Choose(Action clicked, out Label label) =>
            Kit.Button("Choose", ChooseWidth, Tone.Honey, clicked, height: ChooseHeight).Into(out label);

        static SceneObject Head(out Label title, SceneObject button) =>
            Kit.Horizontal("Head", 0, Heading(CardInside - ChooseWidth, out title), button);
    }

    /// <summary>
    /// Hands over an item directly, just as the choosing window does through OnConfirm.
    /// </summary>
    [Sample]
    private static void Sample() => Create(workbenchIndex: 0).OnItemSelected(ItemSamples.Gear(ItemSubCategory.Weapon));

    [Sample(Variant = "Empty")]
    private static void SampleOfEmpty() => Create(workbenchIndex: 0);
}
