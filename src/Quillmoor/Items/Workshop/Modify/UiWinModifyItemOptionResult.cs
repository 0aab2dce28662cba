/*
 * Shows how an item came out of a modification: its icon and name, the mastery learnt and a row
 * for each option. Create pushes the window, fills it in and calls Present last. Layout builds all
 * four rows beforehand, and ShowOptions then fills and places as many as the item has and switches
 * off the rest. Texts and rows are stored by row, but the flags and the option values are read by
 * slot.
 */
using static Quillmoor.SmithyKit;

namespace Quillmoor;

/// <summary>The options of an item after a modification; the new ones stand out.</summary>
public sealed class UiWinModifyItemOptionResult : JobResultPopUp
{
    private const int Rows = 4, RowHeight = 40, ShowcaseHeight = 150, ProductSize = 130, ValueWidth = 100, StatusWidth = 84;
    private const int NameWidth = Inside - ValueWidth - StatusWidth - Margin * 2;

    public StandardIconDefaultHolder TargetItem;
    public Label ItemNameLabel;
    public Label[] StatNames = new Label[Rows], StatValues = new Label[Rows], OptionStatuses = new Label[Rows];
    public SceneObject[] OptionRows = new SceneObject[Rows];
    public Sprite OptionsGround;

    /// <param name="oldOptionFixedInfo">By slot, the options that were kept.</param>
    public static UiWinModifyItemOptionResult Create(ItemInstance item, bool[] oldOptionFixedInfo, int learnt)
    {
        UiWinModifyItemOptionResult window = Push<UiWinModifyItemOptionResult>();
        window.TargetItem.Icon.UpdateFrom(item, forDisplay: false);
        window.ItemNameLabel.Text = $"{SmithyProcedure.Blue(ItemTexts.Name(item))} {ConstString.UI_Blacksmith_ItemModify_ResultItemTitleSuffix}";
        window.ShowOptions(item, oldOptionFixedInfo);
        window.ShowMastery(ConstString.UI_Blacksmith_ItemModify_ResultMateryTitle, learnt);
        window.Present(ConstString.UI_PopUp_NotificationTitle, SmithyProcedure.MainStatLine(item), ConstString.Confirm);
        return window;
    }

    [Layout("UI2/Window/Blacksmith/Modify/WinModifyItemOptionResult")]
    private static SceneObject Layout()
    {
        UiWinModifyItemOptionResult win = new();
        return win.Form(Kit.Showcase("Showcase", ShowcaseHeight, Icon("Item", HandlerType.Equipment, out win.TargetItem, ProductSize)),
        [
            Kit.Message("Name", 25).Into(out win.ItemNameLabel),
            Kit.Picture("Options", "row-even", Inside, Rows * RowHeight).Into(out win.OptionsGround)
                .With([.. Enumerable.Range(0, Rows).Select(row => win.OptionRows[row] = Option(row))]),
            win.MasteryRow("ui_img_mastery_blacksmith"),
        ]);

        // Runs while Layout builds the ground, once for each row, and puts the three labels into
        // the arrays at that row's place.
        SceneObject Option(int row) => Kit.Horizontal($"Option {row}", 0,
            Cell("Name", 22, NameWidth, RowHeight, Pivot.Left, Hue.Plum, out win.StatNames[row]),
            Cell("Value", 23, ValueWidth, RowHeight, Pivot.Right, Hue.Ink, out win.StatValues[row]),
            Cell("Status", 20, StatusWidth, RowHeight, Pivot.Right, Hue.Gain, out win.OptionStatuses[row]));
    }

    /// <summary>
    /// One kept option beside new ones, so that both looks can be seen.
    /// </summary>
    [Sample]
    private static void Sample()
    {
        ItemInstance item = ItemSamples.Gear(ItemSubCategory.Weapon);
        Create(item, [true, false, false, false], learnt: 2);
    }

    private void ShowOptions(ItemInstance item, bool[] wasFixed)
    {
        int count = item.OptionCount;
        // The ground shrinks with the number of options: three of them take 120 of the 160 built.
        OptionsGround.Height = count * RowHeight;
        foreach ((int row, (ItemGenOptionSpec option, int slot)) in ItemDetails.OptionsOf(item).Index())
        {
            string name = Game.StatNameSpec.FindByType(option.ParamType), value = option.GetValueStringForUI(item.OptionValues[slot]);
            // A kept option stays plain and has no status; a new one is blue in name and value and
            // is marked as new.
            StatNames[row].Text = wasFixed[slot] ? name : SmithyProcedure.Blue(name);
            StatValues[row].Text = wasFixed[slot] ? value : SmithyProcedure.Blue(value);
            OptionStatuses[row].Text = wasFixed[slot] ? "" : ConstString.UI_Blacksmith_ItemModify_NewOption;
            // Centres the rows on the ground, the first with the highest offset. Three rows get
            // 40, 0 and -40; four get 60, 20, -20 and -60. Dividing by 2f matters for even counts:
            // whole numbers would make 3 / 2 into 1 and shift all rows by half a row.
            OptionRows[row].At(0, ((count - 1) / 2f - row) * RowHeight);
        }

        foreach (SceneObject unused in OptionRows.Skip(count)) unused.Active = false;
    }
}
