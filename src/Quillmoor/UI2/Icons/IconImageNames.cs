/*
 * Puts sprite names together from a grade, an ending and, for honor items, an "_h". The item
 * methods turn rarity into a grade and choose between the normal and the honor set. Disabled
 * frames have one fixed name for each set, whatever the grade.
 */
namespace Quillmoor;

/// <summary>Frames and glows by grade, from 1.</summary>
public static class IconImageNameProcedure
{
    internal const string NormalDisabled = "ui_icon_frame_normal_gray", HonorDisabled = "ui_icon_frame_honor_gray";

    public static string NormalIconFrameName(int grade) => Name(grade, "_frame");

    public static string NormalGlowImageName(int grade) => Name(grade, "_bg");

    public static string HonorIconFrameName(int grade) => Name(grade, "_h_frame");

    public static string HonorGlowImageName(int grade) => Name(grade, "_h_bg");

    /// <summary>
    /// Grades below 1 count as 1, and there is no upper limit. Grade 3 with "_h_bg" gives
    /// "ui_icon_rarity_grade3_h_bg". The invariant culture keeps the name the same under every
    /// language setting.
    /// </summary>
    private static string Name(int grade, string end) =>
        string.Create(CultureInfo.InvariantCulture, $"ui_icon_rarity_grade{Math.Max(1, grade)}{end}");
}

public static class ItemIconImageNameProcedure
{
    public static string ItemIconFrameName(ItemInstance item) => item.BaseSpec!.IsHonor
        ? IconImageNameProcedure.HonorIconFrameName(Grade(item))
        : IconImageNameProcedure.NormalIconFrameName(Grade(item));

    public static string ItemGlowImageName(ItemInstance item) => item.BaseSpec!.IsHonor
        ? IconImageNameProcedure.HonorGlowImageName(Grade(item))
        : IconImageNameProcedure.NormalGlowImageName(Grade(item));

    public static string ItemRaritySpriteName(ItemInstance item) =>
        RarityIconNameProcedure.RaritySpriteName(item.ItemRarity) + (item.BaseSpec!.IsHonor ? "_h" : "");

    public static string ItemIconDisabledFrameName(ItemInstance item) =>
        item.BaseSpec!.IsHonor ? IconImageNameProcedure.HonorDisabled : IconImageNameProcedure.NormalDisabled;

    public static string NormalItemIconDisabledFrameName() => IconImageNameProcedure.NormalDisabled;

    public static string HonorItemIconDisabledFrameName() => IconImageNameProcedure.HonorDisabled;

    /// <summary>
    /// Rarity numbers start at 0 and grades at 1: number 2 becomes grade 3. Without the step,
    /// numbers 0 and 1 would both end at grade 1.
    /// </summary>
    private static int Grade(ItemInstance item) => (int)item.ItemRarity + 1;
}
