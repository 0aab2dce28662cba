/*
 * Builds the scene of the potion chooser: a card for the current choice, a heading, the list and
 * two answers. Layout creates the window object and fills its public fields through the out
 * arguments, so Init and Select can later write to them. Texts that depend on the kind of item are
 * left to Init.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpSelectHelpItem
{
    private const int Margin = 18, NameHeight = 38, DescHeight = 92, GridHeight = 204, NameFont = 26, TextFont = 22;
    /// <summary>
    /// The words get what the icon and three margins leave of the width; their height is 38 + 92 =
    /// 130, which makes the card 166 high.
    /// </summary>
    private const int WordsWidth = Kit.PopUpInside - StandardIconHandler.Size - Margin * 3, WordsHeight = NameHeight + DescHeight;

    [Layout("UI2/Dungeon/WinPopUpSelectHelpItem")]
    private static SceneObject Layout()
    {
        // EmptyDesc and DescGroup share the same box, so Select has to keep just one of them
        // active.
        UiWinPopUpSelectHelpItem win = new();
        return Kit.PopUp(win, null,
            Kit.Card("Potion", Kit.PopUpInside, WordsHeight + Margin * 2, Kit.Horizontal("Parts", Margin,
                UiWinPopUpItemDetailIconHolder.Build("Icon").Into(out win.PotionIcon),
                Kit.Box("Words", WordsWidth, WordsHeight,
                    Kit.Text("Choose", TextFont, width: WordsWidth, height: WordsHeight, color: Hue.Second).Into(out win.EmptyDesc),
                    Kit.Vertical("Description", 0,
                        Kit.Text("Name", NameFont, width: WordsWidth, height: NameHeight, pivot: Pivot.Left).Into(out win.PotionName),
                        Kit.Text("Effect", TextFont, width: WordsWidth, height: DescHeight, pivot: Pivot.Left, color: Hue.Plum)
                            .Into(out win.PotionDesc))
                        .Taken(out win.DescGroup)))),
            Kit.Message("Heading", TextFont, Hue.Heading).Into(out win.DivideBarLabel),
            InventoryControllerConsumable.Build("Potions", Kit.PopUpInside, GridHeight).Into(out win.ConsumableController),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonText),
                Kit.Answer("OK", Tone.Leaf, win.Confirm).Into(out win.ConfirmButtonText))).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample()
    {
        // The bag is filled first, so that the list holds an entry whose BaseSpec matches the
        // stack passed as the earlier choice.
        ItemSamples.FillInventory();
        Create(_ => { }, ItemSubCategory.CombatConsumable, ItemSamples.Stacks(ItemSubCategory.CombatConsumable)[0], useBlur: true);
    }
}
