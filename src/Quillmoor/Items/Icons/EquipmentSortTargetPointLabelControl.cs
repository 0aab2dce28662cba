/*
 * Shows on an equipment icon the stat by which the list is sorted, with a sprite and a formatted
 * number. SetSortType stores the stat and SetItem then draws the item's value, so they are called
 * in that order. The value shares its place with the strips of StateLabel: showing it turns the
 * state strip off, and Hide brings that strip back if it has text.
 */
namespace Quillmoor;

/// <summary>The value by which a list of gear is sorted, on the icon of each piece.</summary>
public sealed class EquipmentSortTargetPointLabelControl : SceneComponent
{
    /// <summary>The value makes way for the strip that names the wearer.</summary>
    private const float LiftWhenWorn = 25;

    public SceneObject SortTargetGroup;
    public Sprite SortTargetIcon;
    public Label SortTargetPointLabel;
    public ItemStateLabelControl StateLabel;
    /// <summary>
    /// Invalid has no sprite, so the value stays hidden until a stat is set.
    /// </summary>
    private ParamType sortType = ParamType.Invalid;

    /// <summary>False for stats that icons don't show.</summary>
    public static bool CanShow(ParamType stat) => SpriteOf(stat) is not null;

    /// <summary>
    /// Draws nothing by itself; the change appears with the next SetItem or Show.
    /// </summary>
    public void SetSortType(ParamType type) => sortType = type;

    public void SetItem(ItemInstance item)
    {
        Show();
        // Show has already hidden the group when the stat has no sprite, so there is nothing left
        // to write.
        if (SpriteOf(sortType) is not { } sprite) return;
        float value = SortingTypeExtentions.GetItemValue(item, sortType);
        bool isPoints = sortType.IsInPoints();
        SortTargetIcon.SpriteName = sprite;
        // Points lose their fraction instead of being rounded up, so 1234.9 reads 1,234. Other
        // values are ratios that the format multiplies by 100, so 0.125 reads 12.5%.
        SortTargetPointLabel.Text = (isPoints ? MathF.Truncate(value) : value).ToString(isPoints ? "#,##0" : "0.##%", CultureInfo.CurrentCulture);
        // Reads the wearer's strip as it is now, so that strip has to be set before this call for
        // the value to be lifted clear of it.
        SortTargetGroup.At(0, StateLabel.EquipStateGroup.Active ? LiftWhenWorn : 0);
    }

    public void Show()
    {
        if (!CanShow(sortType))
        {
            Hide();
            return;
        }

        SortTargetGroup.Active = true;
        StateLabel.TurnOffStateGroup();
    }

    public void Hide()
    {
        SortTargetGroup.Active = false;
        // Show switches the strip off but keeps its text, so remaining text means a state still
        // waits to be shown. Without the check an empty strip would appear.
        if (StateLabel.StateLabel.Text.Length > 0) StateLabel.TurnOnStateGroup();
    }

    /// <summary>
    /// Null also means that a stat can't be shown: CanShow, Show and SetItem all decide by it, so a
    /// new arm here is enough to make a stat visible.
    /// </summary>
    private static string? SpriteOf(ParamType stat) => stat switch
    {
        ParamType.PhysicalAtk => "ui_img_working_atk",
        ParamType.MagicalAtk => "ui_img_working_matk",
        ParamType.HP => "ui_img_working_hp",
        ParamType.PhysicalAC => "ui_img_working_def",
        ParamType.MagicalAC => "ui_img_working_mdef",
        ParamType.Critical => "ui_img_working_crt",
        ParamType.CriticalDmg => "ui_img_working_crtdmg",
        ParamType.Atk_Multiply => "ui_img_working_atk_mul",
        ParamType.HP_Multiply => "ui_img_working_hp_mul",
        ParamType.AC_Multiply => "ui_img_working_def_mul",
        ParamType.CriticalDmg_Addition => "ui_img_working_crtdmg_add",
        _ => null,
    };
}
