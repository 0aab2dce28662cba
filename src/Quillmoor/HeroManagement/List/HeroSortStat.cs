/*
 * Ties a stat to its sort key and icon sprite in one fixed table that can be searched from either
 * side. A hero list goes from the stat to the key, and the sort popup from the key to the stat.
 */
namespace Quillmoor;

/// <summary>A stat that a hero list can write on its icons, with the key that sorts by it.</summary>
public sealed record HeroSortStat(ParamType Stat, HeroSortingType Key, string Sprite, HeroMasteryType Mastery = HeroMasteryType.None)
{
    /// <summary>
    /// No stat and no key occurs twice, so the two lookups undo each other; a repeated one would be
    /// hidden by the first match.
    /// </summary>
    private static readonly HeroSortStat[] All =
    [
        new(ParamType.PhysicalAtk, HeroSortingType.PhysicalAtk, "ui_img_working_atk"),
        new(ParamType.MagicalAtk, HeroSortingType.MagicalAtk, "ui_img_working_matk"),
        new(ParamType.HP, HeroSortingType.HP, "ui_img_working_hp"),
        new(ParamType.PhysicalAC, HeroSortingType.PhysicalAC, "ui_img_working_def"),
        new(ParamType.MagicalAC, HeroSortingType.MagicalAC, "ui_img_working_mdef"),
        new(ParamType.ExplorationPoint, HeroSortingType.MasteryExploration, "ui_img_mastery_exploration", HeroMasteryType.Exploration),
        new(ParamType.BlacksmithPoint, HeroSortingType.MasteryBlacksmith, "ui_img_mastery_blacksmith", HeroMasteryType.Blacksmith),
        new(ParamType.CookPoint, HeroSortingType.MasteryCook, "ui_img_mastery_cook", HeroMasteryType.Cook),
        new(ParamType.AlchemyPoint, HeroSortingType.MasteryAlchemy, "ui_img_mastery_alchemy", HeroMasteryType.Alchemy),
        new(ParamType.BuildPoint, HeroSortingType.MasteryBuild, "ui_img_mastery_build", HeroMasteryType.Build),
    ];

    public static HeroSortStat? Of(ParamType stat) => Array.Find(All, one => one.Stat == stat);

    /// <summary>
    /// Null for a key without a row here, such as Grade or HeroName.
    /// </summary>
    public static HeroSortStat? Of(HeroSortingType key) => Array.Find(All, one => one.Key == key);
}
