/*
 * Lays out and fills three parts, one above the other: a head with icon and name, a band for the
 * use and a band for the drop place. Build creates the controls and keeps them in the component
 * that it attaches to the returned box. UpdateFrom then sets only the icon and the texts, so a
 * block can be filled again for another item.
 */
namespace Quillmoor;

/// <summary>A consumable or material in full: icon, name, what it is for and where it is found.</summary>
public sealed class MiscItemFacts : SceneComponent
{
    /// <summary>
    /// Three parts and the two gaps between them: 104 + 84 + 84 + 16 = 288. A further part has to
    /// be added here too.
    /// </summary>
    public const int Height = HeadHeight + UseHeight + DropHeight + Gap * 2;

    private const int HeadHeight = 104, UseHeight = 84, DropHeight = 84, Gap = 8, Inset = 14, DropTitleWidth = 130;
    private const int NameFont = 27, TextFont = 22, TitleFont = 20;

    public UiWinPopUpItemDetailIconHolder IconHolder;
    public Label ItemNameLabel, ItemUseLabel, ItemDropTitleLabel, ItemDropLabel;

    public static SceneObject Build(string name, int width)
    {
        MiscItemFacts facts = new();
        // In the drop band the title and the text share this width: a width of 500 leaves 472, of
        // which 130 go to the title and 342 to the text.
        int inside = width - Inset * 2;
        SceneObject parts = Kit.Vertical("Parts", Gap,
            Kit.Horizontal("Head", Inset,
                UiWinPopUpItemDetailIconHolder.Build("Icon").Into(out facts.IconHolder),
                Kit.Text("Name", NameFont, width: width - HeadHeight - Inset, height: HeadHeight, pivot: Pivot.Left).Into(out facts.ItemNameLabel)),
            Kit.Picture("Use", "row-even", width, UseHeight)
                .With(Kit.Text("Label", TextFont, width: inside, height: UseHeight, color: Hue.Plum).Into(out facts.ItemUseLabel)),
            Kit.Picture("Drop", "row-even", width, DropHeight).With(Kit.Horizontal("Parts", 0,
                Kit.Text("Title", TitleFont, width: DropTitleWidth, height: DropHeight, pivot: Pivot.Left, color: Hue.Second)
                    .Into(out facts.ItemDropTitleLabel),
                Kit.Text("Label", TextFont, width: inside - DropTitleWidth, height: DropHeight, pivot: Pivot.Right).Into(out facts.ItemDropLabel))));
        facts.ItemNameLabel.Face = FontFace.Title;
        return Kit.Box(name, width, Height, parts).With(facts);
    }

    /// <param name="forDisplay">Without the size of the stack.</param>
    public void UpdateFrom(ItemInstance item, bool forDisplay)
    {
        IconHolder.UpdateFrom(item, forDisplay);
        ItemNameLabel.Text = ItemTexts.Name(item);
        // The item must have a base spec, here and for the drop place below.
        ItemUseLabel.Text = ItemTexts.Use(item.BaseSpec!);
        ItemDropTitleLabel.Text = ConstString.UI_ConsumableDetail_DropPlace;
        ItemDropLabel.Text = ItemTexts.DropPlace(item.BaseSpec!);
    }
}
