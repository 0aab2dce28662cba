/*
 * Builds the comparison: a title above two cards of the same width, the worn item first and the
 * candidate second, with an arrow on top. Each card holds both an item block and a note for an
 * empty side, and UpdateForm shows one of the two.
 */
namespace Quillmoor;

public sealed partial class UiEquipmentCompare
{
    /// <summary>
    /// The title takes 40 and a card 280, which is the 252 of an item block plus a margin of 14
    /// above and below.
    /// </summary>
    public const int Height = TitleHeight + SideHeight;

    private const int TitleHeight = 40, TitleFont = 25, EmptyFont = 22, Margin = 14, SideHeight = UIEquipmentStat.Height + Margin * 2;
    private const int Gap = 16, ArrowSize = 40;

    public static SceneObject Build(string name, int width)
    {
        UiEquipmentCompare compare = new();
        int side = Kit.Share(width, 2, Gap), inside = side - Margin * 2;
        return Kit.Vertical(name, 0,
            Kit.Text("Title", TitleFont, width: width, height: TitleHeight, color: Hue.Heading).Into(out compare.TitleLabel),
            Kit.Horizontal("Sides", Gap,
                Kit.Card("Worn", side, SideHeight,
                    UIEquipmentStat.Build("Item", inside).Into(out compare.LeftEquipment).Taken(out compare.LeftContents),
                    EmptyNote().Into(out compare.LeftEmptyLabel)),
                Kit.Card("Candidate", side, SideHeight,
                    UIEquipmentStat.Build("Item", inside).Into(out compare.RightEquipment).Taken(out compare.RightContents),
                    EmptyNote().Into(out compare.RightEmptyLabel)))
                .With(Kit.Picture("Arrow", "arrow-right", ArrowSize, color: Hue.Lamp).Taken(out compare.ArrowGo))).With(compare);

        // As high as the item block whose place it takes; Initialize gives it its text.
        SceneObject EmptyNote() => Kit.Text("Empty", EmptyFont, width: inside, height: UIEquipmentStat.Height, color: Hue.Second).Hidden();
    }
}
