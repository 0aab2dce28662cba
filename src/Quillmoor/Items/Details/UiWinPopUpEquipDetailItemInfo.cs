/*
 * Fills a panel with one item's icon, name, main stat and either its options or a relic's
 * description. UpdateFrom is the way in: it resets everything through Clear, writes the name, main
 * stat and icon, then branches on IsRelic. Clear leaves the panel in its waiting state, with the
 * prompt to select a target showing and the option group open. The later steps write only what
 * differs from that state, so they depend on Clear having run first.
 */
namespace Quillmoor;

/// <summary>A piece of equipment in full: icon, name, main stat, and its options or what a relic does.</summary>
public sealed partial class UiWinPopUpEquipDetailItemInfo : SceneComponent
{
    public UiWinPopUpItemDetailIconHolder Icon;
    public Label MainStatName, MainStatValue, ItemNameLabel, BonusesLabel;
    public Label[] StatNames, StatValues;
    public Label EmptyOptionLabel, DescriptionLabel, SelectTargetLabel;
    public SceneObject OptionGroup, DescriptionGroup;

    public static string GetStatNameText(ItemGenOptionSpec optionSpec) => StatProcedure.ConvertParamTypeToUiNameString(optionSpec.ParamType);

    public static string GetStatValueText(ItemGenOptionSpec optionSpec, ItemInstance item, int optionIndex) =>
        optionSpec.GetValueStringForUI(item.OptionValues[optionIndex]);

    /// <summary>Asks for an item to be chosen.</summary>
    public void Clear()
    {
        Icon.Clear();
        // Blanks every row, because SetOptionLabel writes only as many rows as the item has
        // options and would otherwise leave the previous item's text below them.
        foreach (Label label in (Label[])[ItemNameLabel, MainStatName, MainStatValue, BonusesLabel, .. StatNames, .. StatValues]) label.Text = "";
        EmptyOptionLabel.Owner.Active = false;
        OptionGroup.Active = true;
        DescriptionGroup.Active = false;
        DescriptionLabel.Owner.Active = false;
        Show(SelectTargetLabel, ConstString.UI_Blacksmith_SelectTarget);
    }

    public void UpdateFrom(ItemInstance item)
    {
        // Must come first: it also brings up the select prompt, which SetMainStat then hides.
        Clear();
        ItemNameLabel.Text = ItemTexts.NameWithLevel(item);
        SetMainStat(item);
        Icon.IconHandler.EquipmentIconControl.HideEquippedFlag();
        Icon.UpdateFrom(item, forDisplay: false);
        if (item.BaseSpec!.IsRelic) SetDescriptionLabel(item);
        else SetOptionLabel(item);
    }

    /// <summary>An item whose quality is still open shows the range of its value.</summary>
    public void SetMainStat(ItemInstance item)
    {
        MainStatName.Text = ItemTexts.MainStatName(item);
        // Invalid stands for a quality not yet decided, so there is no single value to show.
        MainStatValue.Text = item.InnerGrade == ItemInnerGrade.Invalid ? RangeOf(item) : ItemTexts.MainValue(item);
        SelectTargetLabel.Owner.Active = false;
    }

    public void SetDescriptionLabel(ItemInstance item)
    {
        DescriptionGroup.Active = true;
        OptionGroup.Active = false;
        Show(DescriptionLabel, ItemTexts.Use(item.BaseSpec!));
    }

    public void SetOptionLabel(ItemInstance item)
    {
        // Row counts the lines on the panel while slot is the option's index in OptionValues. An
        // option in slot 2 that comes first is written to row 0 but still reads OptionValues[2].
        // StatNames and StatValues need a label for each option listed.
        int row = 0;
        foreach ((ItemGenOptionSpec spec, int slot) in ItemDetails.OptionsOf(item))
        {
            StatNames[row].Text = GetStatNameText(spec);
            StatValues[row++].Text = GetStatValueText(spec, item, slot);
        }

        // Row is still 0 when the item has no options; the heading for bonuses then stays blank
        // from Clear.
        if (row == 0) Show(EmptyOptionLabel, ConstString.UI_Blacksmith_ItemModify_NoOption);
        else BonusesLabel.Text = ConstString.UI_ItemBonuses;
    }

    /// <summary>
    /// Pairs the lowest inner grade with the smallest factor and the highest with the largest, both
    /// at the item's present reinforcement level, so the two ends bound the value.
    /// </summary>
    private static string RangeOf(ItemInstance item)
    {
        ItemGenSpecManager tables = Game.ItemGenSpec;
        return string.Format(CultureInfo.InvariantCulture, ConstString.UI_RangeFormat,
            ValueAt(ItemInnerGrade.Grade1, tables.GetMinMainValueFactorSpec(fromGacha: true).MainValueFactor),
            ValueAt(ItemInnerGrade.Grade6, tables.GetMaxMainValueFactorSpec(fromGacha: true).MainValueFactor));

        string ValueAt(ItemInnerGrade grade, float factor) => item.BaseSpec!.MainValueType.GetValueStringForUI(
            CommonCalculator.CalculateItemMainValue(tables, item.BaseSpec, item.ReinforceLevel, grade, factor));
    }

    /// <summary>
    /// Passes over a null label. The owner is switched on as well, since Clear switches off the
    /// owners of some labels.
    /// </summary>
    private static void Show(Label? label, string text)
    {
        label?.Owner.Active = true;
        label?.Text = text;
    }
}
