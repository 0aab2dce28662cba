/*
 * Sorts items by category, subcategory, slot, class and source for the specs beside it. The enums
 * number their members independently, so convert between them by name and not by cast.
 */
namespace Orvane.Network.API.Definitions.ItemGen;

public enum ItemCategory { Equipment, Consumable, Material, Rune, Invalid }

/// <summary>
/// Compare these as whole values, not as bits. Food is 10, which is 8 + 2, so a bit test would also
/// find CombatConsumable and Armor in it.
/// </summary>
public enum ItemSubCategory
{
    Invalid = 0,
    Weapon = 1,
    Armor = 2,
    Accessory = 4,
    CombatConsumable = 8,
    Food = 10,
    ExplorationConsumable = 11,
    AdventTicket = 12,
    EquipmentCancel = 13,
    EvolutionStone = 14,
    ReinforcePowder = 15,
    ModifyStone = 16,
    Material = 32,
    Catalyst = 176,
    AtkRune = 64,
    DefRune = 128,
    HpRune = 160,
    AtkRelic = 1024,
    DefRelic = 2048,
    HPRelic = 2560,
    DealerEvolutionStone = 2561,
    TankerEvolutionStone = 2562,
    ArcherEvolutionStone = 2563,
    MagicianEvolutionStone = 2564,
    SupporterEvolutionStone = 2565,
    EventItem = 2566,
    Recipe = 2567,
    WeaponOre = 2568,
    ArmorOre = 2569,
    AccessoryOre = 2570,
    RuneOre = 2571,
    RelicFragment = 2572,
    Essence = 2573,
    ClearTicket = 2574,
    Random = 2575,
}

/// <summary>Equipment slots of a hero; <see cref="MAX"/> counts them.</summary>
public enum ItemSlotType
{
    Weapon = 0,
    Armor = 1,
    Accessory = 2,
    AtkRune = 3,
    DefRune = 4,
    HpRune = 5,
    AtkRelic = 6,
    DefRelic = 7,
    HpRelic = 8,
    /// <summary>
    /// Slots run from 0 to 8, so an array of MAX places holds them all. NoEquip, at 10, lies
    /// outside such an array and must be checked before indexing.
    /// </summary>
    MAX = 9,
    NoEquip = 10,
}

public enum ClassType { All, Supporter, Dealer, Tanker, Archer, Magician, Invalid }

/// <summary>
/// Only the first three numbers mean the same as in ItemSlotType: 4 is TankerRelic here, but
/// DefRune there.
/// </summary>
public enum ItemReinforceCategory
{
    Weapon = 0,
    Armor = 1,
    Accessory = 2,
    Rune = 3,
    TankerRelic = 4,
    DealerRelic = 5,
    ArcherRelic = 6,
    MagicianRelic = 7,
    SupporterRelic = 8,
}

public enum ItemOptionTargetType { Weapon, Armor, Accessory }
public enum ItemSourceType { Gacha, Modify }
public enum ItemQuestType { Normal, Quest }
