/*
 * Maps an item's inner grade to the name of the sprite that shows it.
 */
namespace Quillmoor;

public static class EquipmentInnerGradeSpriteNameProcedure
{
    /// <summary>
    /// Grades without an arm of their own, Invalid among them, get ui_img_grade_q, so callers
    /// receive a name for any value.
    /// </summary>
    public static string GetInnerGradeSpriteName(ItemInnerGrade grade) => grade switch
    {
        ItemInnerGrade.Grade1 => "ui_img_grade_d",
        ItemInnerGrade.Grade2 => "ui_img_grade_c",
        ItemInnerGrade.Grade3 => "ui_img_grade_b",
        ItemInnerGrade.Grade4 => "ui_img_grade_a",
        ItemInnerGrade.Grade5 => "ui_img_grade_s",
        ItemInnerGrade.Grade6 => "ui_img_grade_sr",
        _ => "ui_img_grade_q",
    };
}
