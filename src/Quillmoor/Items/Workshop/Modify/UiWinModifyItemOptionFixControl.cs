/*
 * Shows one item with a row for each option, lets the player mark options to keep and prices that
 * choice. Init fills the panel and gives the rows SetFixed as their callback; SetFixed writes the
 * flag and has ShowChoice redraw the rows and the gold cost. Clear hides the panel and brings the
 * cost back to 0. The flags go by slot while the widgets go by row, so a row has to be asked for
 * its OptionIndex.
 */
using static Quillmoor.SmithyKit;

namespace Quillmoor;

/// <summary>An item with its options, of which all but one may be kept, each for more gold.</summary>
public sealed class UiWinModifyItemOptionFixControl : SceneComponent
{
    public const int Height = IconSize + (UiModifyItemOptionStat.Height + Gap) * Rows;

    private const int Rows = 4, Gap = 6, NameHeight = 40;

    public StandardIconDefaultHolder TargetItemIcon;
    public Label ItemName, MainStat;
    public UiModifyItemOptionStat[] Stats = new UiModifyItemOptionStat[Rows];
    /// <summary>
    /// Sits on a button outside this panel, so Build leaves it unset. The owner must fill it in
    /// before the first Init or Clear, as both end in ShowCost.
    /// </summary>
    public CheckCost GoldCostOnButton;

    private ItemGenModifySpec? modifySpec;

    public ItemInstance? Item { get; private set; }

    /// <summary>By slot.</summary>
    public bool[] OptionFixInfo { get; private set; } = [];

    private int FixedCount => OptionFixInfo.Count(isFixed => isFixed);

    public static SceneObject Build()
    {
        const int wordsWidth = CardInside - IconSize - Margin;
        UiWinModifyItemOptionFixControl panel = new();
        SceneObject head = Kit.Horizontal("Head", Margin,
            Icon("Icon", HandlerType.Equipment, out panel.TargetItemIcon),
            Kit.Vertical("Words", 0,
                Cell("Name", 26, wordsWidth, NameHeight, Pivot.Left, Hue.Ink, out panel.ItemName),
                Cell("Main stat", 24, wordsWidth, NameHeight, Pivot.Left, Hue.Heading, out panel.MainStat)));
        return Kit.Vertical("Fixes", Gap,
            [head, .. Enumerable.Range(0, Rows).Select(row => UiModifyItemOptionStat.Build($"Option {row}").Into(out panel.Stats[row]))]).With(panel);
    }

    public void Init(ItemInstance item, ItemGenModifySpec spec)
    {
        // Rows past this item's last option get nothing from the loop below and would still show
        // the item before.
        Clear();
        Owner.Active = true;
        Item = item;
        modifySpec = spec;
        OptionFixInfo = new bool[item.Options.Length];
        TargetItemIcon.Icon.UpdateFrom(item, forDisplay: false);
        ItemName.Text = ItemTexts.NameWithLevel(item);
        MainStat.Text = SmithyProcedure.MainStatLine(item);
        foreach ((UiModifyItemOptionStat row, (_, int slot)) in Stats.Zip(ItemDetails.OptionsOf(item))) row.Init(item, slot, SetFixed);
        ShowChoice();
    }

    public void Clear()
    {
        Owner.Active = false;
        Item = null;
        modifySpec = null;
        foreach (UiModifyItemOptionStat row in Stats) row.Clear();
        ShowCost();
    }

    public void ShowCost() => GoldCostOnButton.SetAmount(CostOf(FixedCount));

    /// <summary>
    /// Without a spec the cost is 0, whatever flags Clear has left in OptionFixInfo.
    /// </summary>
    private int CostOf(int fixedCount) => modifySpec is null ? 0 : SmithyRules.ModifyCost(modifySpec, fixedCount);

    private void SetFixed(int slot, bool isFixed)
    {
        OptionFixInfo[slot] = isFixed;
        ShowChoice();
    }

    private void ShowChoice()
    {
        bool isAtLimit = FixedCount >= SmithyRules.MostFixedOptions(Item!.OptionCount);
        // The price of one more fix is a difference of totals: if one fix cost 100 in all and two
        // cost 250, the open rows would show 150. At the limit it is null, as no further option
        // may be kept.
        int? price = isAtLimit ? null : CostOf(FixedCount + 1) - CostOf(FixedCount);
        foreach (UiModifyItemOptionStat row in Stats.Take(Item.OptionCount)) row.ShowState(OptionFixInfo[row.OptionIndex], price);
        ShowCost();
    }
}
