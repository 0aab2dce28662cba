/*
 * Lists the filters for heroes, equipment and other items; zero is a real filter in all three.
 */
namespace Orvane.Network.API.Definitions.Types;

/// <summary>
/// Grade1 is 5 here but 0 in HeroGrade, so convert with an offset.
/// </summary>
public enum HeroFilteringType { Dealer, Tanker, Supporter, Archer, Magician, Grade1, Grade2, Grade3, Grade4, Grade5, All, Invalid }

/// <summary>
/// Grade1 is 9 and InnerGradeD is 14.
/// </summary>
public enum EquipFilteringType
{
    Weapon, Armor, Accessory,
    AtkRelic, DefRelic, HpRelic,
    AtkRune, DefRune, HpRune,
    Grade1, Grade2, Grade3, Grade4, Grade5,
    InnerGradeD, InnerGradeC, InnerGradeB, InnerGradeA, InnerGradeS, InnerGradeSR,
    All, Invalid,
}

public enum MiscFilteringType
{
    Food, EvolutionStone, ModifyStone, ReinforcePowder, Material, Consumable, Recipe, Essence, RelicFragment, All, Invalid,
}
