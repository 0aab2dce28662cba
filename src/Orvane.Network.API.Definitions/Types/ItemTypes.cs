namespace Orvane.Network.API.Definitions.Types;

/// <summary>Stars of an item, counted like <see cref="HeroGrade"/>.</summary>
public enum Rarity { None = -1, Grade1, Grade2, Grade3, Grade4, Grade5, Grade6, Grade7, Grade8, Grade9, COUNT, Random, Invalid }

public enum ItemInnerGrade { Invalid, Grade1, Grade2, Grade3, Grade4, Grade5, Grade6 }

public enum ItemMainValueType
{
    Attack, Defence, BlockChance, EvadeChance, MaxHP, Regen, CriticalRatio, CriticalDamageRatio, BP, CP, UseSkill, Stamina, HeroExp,
    PhysicalAtk, PhysicalAC, MagicalAtk, MagicalAC, Critical, CriticalDmg, Dodge, Block, HP, Food, Atk_Multiply, HP_Multiply, AC_Multiply,
    CriticalDmg_Addition, Invalid
}

public enum ItemOptionType { Attack, Defence, Support }
public enum ProductType { Weapon, Armor, Accessory, LifeConsumable, CombatConsumable }
public enum InventoryType { Hero, Equipment, Miscellaneous }

public enum EquipSortingType
{
    Grade, Honor, Reinforcement, PhysicalAtk, MagicalAtk, PhysicalAC, MagicalAC, HP, Critical, Accuracy, Evade, Type, Quest, CriticalDmg,
    Atk_Multiply, HP_Multiply, AC_Multiply, CriticalDmg_Addition, Invalid
}

public enum MiscSortingType { Type, Grade, Honor, Quest, Invalid }
