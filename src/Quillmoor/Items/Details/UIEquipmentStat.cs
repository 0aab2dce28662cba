/*
 * Shows one item as a head with icon and name above five stat rows: row 0 for the main stat, rows
 * 1 to 4 for the options, with a bonuses heading between them. UpdateFrom clears everything
 * through Initialize, writes the stats from the top down and hides the rows left over.
 * UiEquipmentCompare places two of these side by side and colours StatValueList by the same row
 * numbers, so the order of the rows matters to it as well.
 */
namespace Quillmoor;

/// <summary>One side of a comparison: a piece of equipment with its main stat in the first row and its options below.</summary>
public sealed class UIEquipmentStat : SceneComponent
{
    /// <summary>
    /// Comes to 84 + 8 + 5 * 27 + 25 = 252, with the bonuses heading counted apart from the rows.
    /// </summary>
    public const int Height = HeadHeight + Gap + Rows * RowHeight + BonusesHeight;

    private const int Rows = 5, RowHeight = 27, BonusesHeight = 25, HeadHeight = 84, Gap = 8, Inset = 14, ValueWidth = 92;
    private const int NameFont = 21, StatFont = 20, ValueFont = 23, BonusesFont = 18;

    public UiWinPopUpItemDetailIconHolder Icon;
    public Label ItemNameLabel, BonusesLabel;
    public Label[] StatNameList, StatValueList;
    public SceneObject[] StatRows = new SceneObject[Rows];

    public static SceneObject Build(string name, int width)
    {
        // The arrays must exist before the layout below is built, because Row writes its labels
        // into them by index.
        UIEquipmentStat stat = new() { StatNameList = new Label[Rows], StatValueList = new Label[Rows] };
        return Kit.Vertical(name, Gap,
            Kit.Horizontal("Head", Gap,
                UiWinPopUpItemDetailIconHolder.Build("Icon", HeadHeight).Into(out stat.Icon),
                Kit.Text("Name", NameFont, width: width - HeadHeight - Gap, height: HeadHeight, pivot: Pivot.Left).Into(out stat.ItemNameLabel)),
            Kit.Vertical("Rows", 0,
            [
                Row(0),
                Kit.Text("Bonuses", BonusesFont, width: width - Inset * 2, height: BonusesHeight, pivot: Pivot.Left, color: Hue.Second)
                    .Into(out stat.BonusesLabel),
                .. Enumerable.Range(1, Rows - 1).Select(Row),
            ])).With(stat);

        SceneObject Row(int row) => stat.StatRows[row] = Kit.Picture($"Stat {row}", row % 2 == 0 ? "row-odd" : "row-even", width, RowHeight).With(
            Kit.Horizontal("Parts", 0,
                Kit.Text("Label", StatFont, width: width - ValueWidth - Inset * 2, height: RowHeight, pivot: Pivot.Left,
                    color: row == 0 ? Hue.Heading : Hue.Plum).Into(out stat.StatNameList[row]),
                Kit.Text("Value", ValueFont, width: ValueWidth, height: RowHeight, pivot: Pivot.Right).Into(out stat.StatValueList[row])));
    }

    public void Initialize()
    {
        Icon.Clear();
        ItemNameLabel.Text = "";
        foreach (Label label in StatNameList.Concat(StatValueList).Append(BonusesLabel)) label.Text = "";
    }

    public void HideEquippedStatus() => Icon.IconHandler.EquipmentIconControl.HideEquippedFlag();

    public void UpdateFrom(ItemInstance? item)
    {
        Initialize();
        // Without an item the side stays cleared, while the rows keep the active state they had.
        if (item is null) return;
        ItemNameLabel.Text = ItemTexts.NameWithLevel(item);
        Icon.UpdateFrom(item, forDisplay: false);
        StatNameList[0].Text = ItemTexts.MainStatName(item);
        StatValueList[0].Text = ItemTexts.MainValue(item);
        int row = 1;
        // Options close up without gaps: filled slots 0 and 2 land in rows 1 and 2. The slot is
        // still needed to find the value. There is room for four.
        foreach ((ItemGenOptionSpec spec, int slot) in ItemDetails.OptionsOf(item))
        {
            StatNameList[row].Text = StatProcedure.ConvertParamTypeToUiNameString(spec.ParamType);
            StatValueList[row++].Text = spec.GetValueStringForUI(item.OptionValues[slot]);
        }

        BonusesLabel.Text = row > 1 ? ConstString.UI_ItemBonuses : "";
        // By now row is the number of rows in use: two options make it 3, so rows 0 to 2 show and
        // rows 3 and 4 are hidden.
        for (int i = 0; i < Rows; i++) StatRows[i].Active = i < row;
    }
}
