/*
 * Fills both sides of the comparison and colours the candidate's values against those of the worn
 * item. UpdateForm resets texts and colours, fills or clears each side, and then passes the stat
 * types that both items have to SetDeltaIndicator. The colours rely on UIEquipmentStat putting the
 * main stat in row 0 and the options below it in the order of OptionsOf.
 */
namespace Quillmoor;

/// <summary>What a hero wears beside a candidate, whose values are green where they are better and red where they are worse.</summary>
public sealed partial class UiEquipmentCompare : SceneComponent
{
    public static readonly Color DefaultStatColor = Color.White, IncreaseStatColor = new(50 / 255f, 1, 0), DecreaseStatColor = new(1, 0, 0);

    public Label TitleLabel, LeftEmptyLabel, RightEmptyLabel;
    public SceneObject LeftContents, RightContents, ArrowGo;
    public UIEquipmentStat LeftEquipment, RightEquipment;

    /// <summary>The stats that options of both raise.</summary>
    public static List<ParamType> FindOverlappedOptions(ItemInstance? a, ItemInstance? b) => a is null || b is null ? [] :
    [
        .. from worn in ItemDetails.OptionsOf(a)
           from candidate in ItemDetails.OptionsOf(b)
           where worn.Spec.ParamType == candidate.Spec.ParamType
           select worn.Spec.ParamType,
    ];

    public void Initialize()
    {
        TitleLabel.Text = ConstString.UI_HeroDetail_EquipItem;
        LeftEquipment.Initialize();
        LeftEquipment.HideEquippedStatus();
        RightEquipment.Initialize();
        ClearDeltaIndicator();
        LeftEmptyLabel.Text = ConstString.UI_HeroDetail_EquippedItemNull;
        RightEmptyLabel.Text = ConstString.UI_HeroDetail_EquipmentSelectionNull;
    }

    public void ClearDeltaIndicator()
    {
        foreach (Label value in RightEquipment.StatValueList) value.Color = DefaultStatColor;
    }

    /// <param name="a">What the hero wears.</param>
    /// <param name="b">The candidate.</param>
    public void UpdateForm(ItemInstance? a, ItemInstance? b)
    {
        Initialize();
        ShowSide(a, LeftContents, LeftEquipment, LeftEmptyLabel);
        ShowSide(b, RightContents, RightEquipment, RightEmptyLabel);
        ArrowGo.Active = a is not null && b is not null;
        SetDeltaIndicator(a, b, FindOverlappedOptions(a, b));
    }

    public void SetDeltaIndicator(ItemInstance? a, ItemInstance? b, List<ParamType> overlappedOptionTypes)
    {
        // Rows without a counterpart are not tinted below, so they would otherwise keep the colour
        // of an earlier comparison.
        ClearDeltaIndicator();
        if (a is null || b is null) return;
        // Main values are compared only when they are of the same type; otherwise row 0 keeps the
        // default colour.
        if (a.BaseSpec!.MainValueType == b.BaseSpec!.MainValueType) Tint(0, a.MainValue, b.MainValue);
        ItemGenSpecManager tables = Game.ItemGenSpec;
        foreach (ParamType type in overlappedOptionTypes)
        {
            // The candidate's second option has index 1 and so sits in row 2. Each type must be
            // among the options of b, because FindIndex gives -1 for a missing one and the row
            // would be that of the main stat.
            int row = 1 + ItemDetails.OptionsOf(b).FindIndex(option => option.Spec.ParamType == type);
            Tint(row, OptionValue(a, type), OptionValue(b, type));
        }

        // OptionValues goes by slot, empty ones included, so the row number cannot be used here.
        float OptionValue(ItemInstance item, ParamType type) => item.OptionValues[ItemInstanceHelper.GetOptionIndexByParamType(tables, item, type)];
    }

    private static void ShowSide(ItemInstance? item, SceneObject contents, UIEquipmentStat stat, Label emptyLabel)
    {
        contents.Active = item is not null;
        emptyLabel.Owner.Active = item is null;
        // Also called for null, which clears what the side showed before.
        stat.UpdateFrom(item);
    }

    /// <summary>
    /// Higher counts as better for every stat: against a worn 10, a 12 turns green, an 8 red, and
    /// another 10 stays white.
    /// </summary>
    private void Tint(int row, float worn, float candidate) =>
        RightEquipment.StatValueList[row].Color = candidate > worn ? IncreaseStatColor : candidate < worn ? DecreaseStatColor : DefaultStatColor;
}
