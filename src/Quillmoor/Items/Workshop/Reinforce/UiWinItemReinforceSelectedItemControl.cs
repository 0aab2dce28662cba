/*
 * Shows the chosen item's level and main stat before and after reinforcement, with the cost of
 * getting there. Show makes a copy of the item and sets the stepper's range; each level picked
 * goes through SetNextItemInfoAndCost, which raises the copy and refreshes the texts, the gold and
 * the materials. The chosen item itself is left untouched, so CanReinforce can compare the two,
 * and the page reads the target level from the copy.
 */
using static Quillmoor.SmithyKit;

namespace Quillmoor;

public sealed class UiWinItemReinforceSelectedItemControl : SmithyCostControl
{
    private const int Gap = 6, RowHeight = 54, BeforeWidth = 80, SmallArrow = 28, AfterWidth = 186;
    /// <summary>
    /// What the icon and the other parts of a row leave for the name: 16 + 80 + 28 + 186 + 6 * 3 =
    /// 328 go off the card's inside, besides the icon. The three gaps lie between the four parts of
    /// a row.
    /// </summary>
    private const int NameWidth = CardInside - IconSize - Margin - BeforeWidth - SmallArrow - AfterWidth - Gap * 3;

    public Label ReinforceLevelDescLabel, ReinforceLevelBefore, ReinforceLevelAft, MainStatDescLabel, MainStatBefore, MainStatAft;
    public ValueSelector LevelSelector;

    /// <summary>
    /// One dictionary, emptied and refilled at each change of level, so it must not be handed out
    /// itself.
    /// </summary>
    private readonly Dictionary<int, int> usedMaterials = [];

    /// <summary>A copy of the chosen item at the level that it is to reach.</summary>
    public ItemInstance? NextItem { get; private set; }

    public static SceneObject Build()
    {
        UiWinItemReinforceSelectedItemControl card = new();
        return card.FormWithMaterials(Kit.Horizontal("Change", Margin,
            Icon("Item", HandlerType.Equipment, out card.ItemIcon),
            Kit.Vertical("Rows", 2,
                Row("Level", out card.ReinforceLevelDescLabel, out card.ReinforceLevelBefore,
                    Kit.Stepper("Target", AfterWidth).Into(out card.LevelSelector).Into(out card.ReinforceLevelAft)),
                Row("Stat", out card.MainStatDescLabel, out card.MainStatBefore,
                    Cell("After", 29, AfterWidth, RowHeight, Pivot.Center, Hue.Gain, out card.MainStatAft)))));

        static SceneObject Row(string name, out Label title, out Label before, SceneObject after) => Kit.Horizontal(name, Gap,
            Kit.Text("Name", 21, width: NameWidth, height: RowHeight, pivot: Pivot.Left, color: Hue.Second).Into(out title),
            Cell("Before", 26, BeforeWidth, RowHeight, Pivot.Right, Hue.Ink, out before),
            Arrow(SmallArrow),
            after);
    }

    public static bool IsPercentageValue(ItemMainValueType type) => type.IsPercentageValue();

    /// <summary>
    /// A comparison with null is false, so an empty card can't reinforce.
    /// </summary>
    public bool CanReinforce() => CurrItem?.ReinforceLevel < NextItem?.ReinforceLevel;

    /// <summary>A copy: the card fills its own anew while a request is out.</summary>
    public Dictionary<int, int> GetUsedMateirals() => new(usedMaterials);

    protected override void Show(ItemInstance item)
    {
        int next = item.ReinforceLevel + 1;
        ReinforceLevelDescLabel.Text = ConstString.UI_Balcksmith_ReinforceLevelLabel;
        ReinforceLevelBefore.Text = item.ReinforceLevel.ToString(CultureInfo.InvariantCulture);
        MainStatDescLabel.Text = ItemTexts.MainStatName(item);
        MainStatBefore.Text = MainValueOf(item);
        // Packing and unpacking gives a separate object. Without it, trying out levels would
        // change the player's own item.
        NextItem = item.Pack().Unpack(Game.ItemGenSpec);
        // An item at level 3 can be set from 4 up to the maximum, starting at 4. The page's filter
        // keeps items at the maximum out, so the range has at least one level.
        LevelSelector.Init(next, SharedConstants.MaxItemReinforceLevel, next, SetNextItemInfoAndCost);
        SetNextItemInfoAndCost(next);
    }

    protected override void Clear()
    {
        // The base class resets the shown cost; dropping the copy makes CanReinforce false and
        // lets a late call from the stepper end at once.
        base.Clear();
        NextItem = null;
    }

    /// <summary>
    /// The percent format multiplies by 100: a value of 0.125 reads 12.5%, while a plain 12.5 reads
    /// 12.5, with the decimal sign of the player's culture.
    /// </summary>
    private static string MainValueOf(ItemInstance item) =>
        item.MainValue.ToString(IsPercentageValue(item.BaseSpec!.MainValueType) ? "0.##%" : "0.##", CultureInfo.CurrentCulture);

    private void SetNextItemInfoAndCost(int level)
    {
        if (CurrItem?.BaseSpec is not { } spec || NextItem is null) return;

        NextItem.ResetReinforceLevel(level);
        ReinforceLevelAft.Text = level.ToString(CultureInfo.InvariantCulture);
        MainStatAft.Text = MainValueOf(NextItem);
        usedMaterials.Clear();
        // Priced from the item's present level to the target, so a jump of several levels is one
        // request with one cost. A quest's order for this work goes into the sum too.
        CommonCalculator.GetItemReinforceRequiredGoldAndMaterials(Game.ItemGenSpec, CurrItem.ReinforceLevel, level, spec.Rarity, spec.ItemSubCategory,
            spec.UseClass1, usedMaterials, out int gold, SmithyProcedure.QuestOrder(WorkNames.Reinforce), spec.IsHonor);
        GoldCost.SetAmount(gold);
        Materials.UpdateFrom(usedMaterials);
    }
}
