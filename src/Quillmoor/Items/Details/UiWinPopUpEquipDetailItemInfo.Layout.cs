/*
 * Builds the block that describes a piece of equipment: a head with name and main stat above a
 * body for its options. The body holds four alternatives, namely the option list, a note that
 * there are none, a description and a request to choose; only the list starts visible. The head
 * gets an icon of its own unless the caller passes one in.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpEquipDetailItemInfo
{
    /// <summary>
    /// The head takes 116, the gap 12 and the body 24 + 4 * 28 = 136, which makes 264.
    /// </summary>
    public const int Height = HeadHeight + Gap + OptionsHeight;

    private const int HeadHeight = 116, Gap = 12, OptionCount = 4, OptionHeight = 28, BonusesHeight = 24;
    private const int OptionsHeight = BonusesHeight + OptionCount * OptionHeight;
    private const int NameFont = 26, NameHeight = 62, MainFont = 22, MainValueFont = 29, TextFont = 22, BonusesFont = 18;
    private const int ValueWidth = 130, Inset = 14;

    /// <param name="icon">Where the window shows the item already; otherwise it stands beside the name.</param>
    public static SceneObject Build(string name, int width, UiWinPopUpItemDetailIconHolder? icon = null)
    {
        // What the name leaves of the head, 116 - 62 = 54, so that both lines together fill it.
        const int mainHeight = HeadHeight - NameHeight;
        // The label arrays have to be there before Option fills them by index.
        UiWinPopUpEquipDetailItemInfo info = new() { StatNames = new Label[OptionCount], StatValues = new Label[OptionCount] };
        // An icon built here takes its size and a gap from the words: a width of 500 leaves 372.
        // The value gets half of that, 186, but never less than 130, so a narrow block shortens
        // the label first.
        int beside = icon is null ? width - HeadHeight - Gap : width, mainValueWidth = Math.Max(ValueWidth, beside / 2);
        SceneObject head = Kit.Vertical("Words", 0,
            Kit.Text("Name", NameFont, width: beside, height: NameHeight, pivot: icon is null ? Pivot.Left : Pivot.Center)
                .Into(out info.ItemNameLabel),
            Kit.Horizontal("Main stat", 0,
                Kit.Text("Label", MainFont, width: beside - mainValueWidth, height: mainHeight, pivot: Pivot.Left, color: Hue.Heading)
                    .Into(out info.MainStatName),
                Kit.Text("Value", MainValueFont, width: mainValueWidth - Inset, height: mainHeight, pivot: Pivot.Right, color: Hue.Heading)
                    .Into(out info.MainStatValue),
                Kit.Box("Inset", Inset, mainHeight)));
        // A given icon is only remembered and not added to this block, so the caller has to place
        // it.
        if (icon is not null) info.Icon = icon;
        else head = Kit.Horizontal("Head", Gap, UiWinPopUpItemDetailIconHolder.Build("Icon", HeadHeight).Into(out info.Icon), head);
        info.ItemNameLabel.Face = FontFace.Title;
        // The height is fixed, so the block keeps its size whichever of the alternatives is
        // active.
        SceneObject body = Kit.Picture("Body", "row-even", width, OptionsHeight).With(
            Kit.Vertical("Options", 0,
            [
                Kit.Text("Bonuses", BonusesFont, width: width - Inset * 2, height: BonusesHeight, pivot: Pivot.Left, color: Hue.Second)
                    .Into(out info.BonusesLabel),
                .. Enumerable.Range(0, OptionCount).Select(Option),
            ]).Taken(out info.OptionGroup),
            Note("No options").Into(out info.EmptyOptionLabel).Hidden(),
            Kit.Group("Description", Note("Label").Into(out info.DescriptionLabel)).Taken(out info.DescriptionGroup).Hidden(),
            Note("Choose").Into(out info.SelectTargetLabel).Hidden());
        return Kit.Box(name, width, Height, Kit.Vertical("Parts", Gap, head, body)).With(info);

        SceneObject Note(string part) => Kit.Text(part, TextFont, width: width - Inset * 2, height: OptionsHeight - Inset, color: Hue.Plum);

        // Label and value together are as wide as the bonuses heading above: with a width of 500,
        // 356 + 116 = 472.
        SceneObject Option(int row) => Kit.Horizontal($"Option {row}", 0,
            Kit.Text("Label", TextFont, width: width - ValueWidth - Inset, height: OptionHeight, pivot: Pivot.Left, color: Hue.Plum)
                .Into(out info.StatNames[row]),
            Kit.Text("Value", TextFont, width: ValueWidth - Inset, height: OptionHeight, pivot: Pivot.Right).Into(out info.StatValues[row]));
    }
}
