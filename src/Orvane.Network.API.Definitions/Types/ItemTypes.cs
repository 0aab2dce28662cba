/*
 * Names item grades, values, categories and sort keys. Similar lists exist for heroes, but apart
 * from Rarity, which shares HeroGrade's numbers from 0 to 11, their numbering differs.
 */
namespace Orvane.Network.API.Definitions.Types;

/// <summary>Stars of an item, counted like <see cref="HeroGrade"/>.</summary>
public enum Rarity
{
    /// <summary>
    /// Not the default, which is Grade1. As an array index, -1 throws, so check for it first.
    /// </summary>
    None = -1,
    Grade1 = 0,
    Grade2 = 1,
    Grade3 = 2,
    Grade4 = 3,
    Grade5 = 4,
    Grade6 = 5,
    Grade7 = 6,
    Grade8 = 7,
    Grade9 = 8,
    COUNT = 9,
    Random = 10,
    Invalid = 11,
}

/// <summary>
/// Counts from 1, unlike Rarity: Grade1 is 1 here and 0 there.
/// </summary>
public enum ItemInnerGrade { Invalid, Grade1, Grade2, Grade3, Grade4, Grade5, Grade6 }

/// <summary>
/// Stats shared with ParamType have other numbers, so map them by name: PhysicalAtk is 13 here and
/// 0 there, HP 21 here and 2 there.
/// </summary>
public enum ItemMainValueType
{
    Attack = 0,
    Defence = 1,
    BlockChance = 2,
    EvadeChance = 3,
    MaxHP = 4,
    Regen = 5,
    CriticalRatio = 6,
    CriticalDamageRatio = 7,
    BP = 8,
    CP = 9,
    UseSkill = 10,
    Stamina = 11,
    HeroExp = 12,
    PhysicalAtk = 13,
    PhysicalAC = 14,
    MagicalAtk = 15,
    MagicalAC = 16,
    Critical = 17,
    CriticalDmg = 18,
    Dodge = 19,
    Block = 20,
    HP = 21,
    Food = 22,
    Atk_Multiply = 23,
    HP_Multiply = 24,
    AC_Multiply = 25,
    CriticalDmg_Addition = 26,
    Invalid = 27,
}

public enum ItemOptionType { Attack, Defence, Support }
public enum ProductType { Weapon, Armor, Accessory, LifeConsumable, CombatConsumable }
public enum InventoryType { Hero, Equipment, Miscellaneous }

/// <summary>
/// Numbers are not those of HeroSortingType: HP is 7 here and 11 there.
/// </summary>
public enum EquipSortingType
{
    Grade = 0,
    Honor = 1,
    Reinforcement = 2,
    PhysicalAtk = 3,
    MagicalAtk = 4,
    PhysicalAC = 5,
    MagicalAC = 6,
    HP = 7,
    Critical = 8,
    Accuracy = 9,
    Evade = 10,
    Type = 11,
    Quest = 12,
    CriticalDmg = 13,
    Atk_Multiply = 14,
    HP_Multiply = 15,
    AC_Multiply = 16,
    CriticalDmg_Addition = 17,
    Invalid = 18,
}

public enum MiscSortingType { Type, Grade, Honor, Quest, Invalid }
