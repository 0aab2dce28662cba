/*
 * Turns a hero's spec into the names of the sprites for its icon: frame, glow, rarity and class.
 * Honor heroes are told apart first, since they have their own set of names. Everything is
 * computed from the arguments, with no state kept.
 */
namespace Quillmoor;

public static class RarityIconNameProcedure
{
    public static string RaritySpriteName(Rarity rarity) => "ui_icon_rarity_" + rarity.ToString().ToLowerInvariant();
}

public static class HeroIconImageNameProcedure
{
    /// <summary>
    /// The number passed on is one above the grade's own value: a grade with value 2 asks for frame
    /// 3. The glow counts the same way.
    /// </summary>
    public static string HeroIconFrameName(HeroSpec spec) => HonorHeroDataProcedure.IsHonorHero(spec)
        ? IconImageNameProcedure.HonorIconFrameName((int)spec.Grade + 1)
        : IconImageNameProcedure.NormalIconFrameName((int)spec.Grade + 1);

    public static string HeroGlowImageName(HeroSpec spec) => HonorHeroDataProcedure.IsHonorHero(spec)
        ? IconImageNameProcedure.HonorGlowImageName((int)spec.Grade + 1)
        : IconImageNameProcedure.NormalGlowImageName((int)spec.Grade + 1);

    /// <summary>
    /// The disabled frame depends only on honor, not on the grade.
    /// </summary>
    public static string HeroIconDisabledFrameName(HeroSpec spec) =>
        HonorHeroDataProcedure.IsHonorHero(spec) ? IconImageNameProcedure.HonorDisabled : IconImageNameProcedure.NormalDisabled;

    public static string NormalHeroIconDisabledFrameName() => IconImageNameProcedure.NormalDisabled;

    public static string HonorHeroIconDisabledFrameName() => IconImageNameProcedure.HonorDisabled;

    public static string NormalHeroIconFrameName() => "ui_icon_frame_normal";

    public static string HonorHeroIconFrameName() => "ui_icon_frame_honor";

    public static string HeroRaritySpriteName(HeroSpec spec) =>
        RarityIconNameProcedure.RaritySpriteName(HeroGradeToRarityProcedure.HeroGradeToRarity(spec.Grade))
        + (HonorHeroDataProcedure.IsHonorHero(spec) ? "_h" : "");
}

public static class HeroClassIconImageNameProcedure
{
    public static string GetClassSpriteName(HeroSpec spec) => GetClassSpriteName(spec.HeroClassType);

    /// <summary>
    /// Throws for types without a sprite, such as All and Invalid, so callers have to sort these
    /// out first, as HeroStandardIconControl does.
    /// </summary>
    public static string GetClassSpriteName(ClassType type) => type switch
    {
        ClassType.Supporter => "ui_img_classicon_healer",
        ClassType.Dealer => "ui_img_classicon_dealer",
        ClassType.Tanker => "ui_img_classicon_tanker",
        ClassType.Archer => "ui_img_classicon_archer",
        ClassType.Magician => "ui_img_classicon_magician",
        _ => throw new ArgumentException("Wrong Hero ClassType!", nameof(type)),
    };
}
