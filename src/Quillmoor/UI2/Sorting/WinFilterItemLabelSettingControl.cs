/*
 * Shows a filter entry either as a grade picture or as a name. The public methods differ in which
 * entries count as grades, and Set turns that answer into text and visibility.
 */
namespace Quillmoor;

/// <summary>Grades are shown by their picture, all other filter entries by their name.</summary>
public static class WinFilterItemLabelSettingControl
{
    public static void SetHeroFilterLabel(Label label, Sprite? gradeSprite, HeroFilteringType entry) =>
        Set(label, gradeSprite, FilteringTypeExtentions.ToString(entry), entry.IsGrade());

    public static void SetEquipmentFilterLabel(Label label, Sprite? gradeSprite, EquipFilteringType entry) =>
        Set(label, gradeSprite, FilteringTypeExtentions.ToString(entry), entry.IsGrade() || entry.IsInnerGrade());

    public static void SetMiscitemFilterLabel(Label label, Sprite? gradeSprite, MiscFilteringType entry) =>
        Set(label, gradeSprite, FilteringTypeExtentions.ToString(entry), isGrade: false);

    private static void Set(Label label, Sprite? gradeSprite, string name, bool isGrade)
    {
        // Both sides are written on each call, so a reused label keeps nothing of its last entry.
        // Without a sprite, a grade shows neither.
        label.Text = isGrade ? "" : name;
        gradeSprite?.Owner.Active = isGrade;
    }
}
