namespace Orvane.Network.API.Definitions.ItemGen;

public enum ItemCategory { Equipment, Consumable, Material, Rune, Invalid }

public enum ItemSubCategory
{
    Invalid, Weapon, Armor, Accessory = 4, CombatConsumable = 8, Food = 10, ExplorationConsumable, AdventTicket, EquipmentCancel,
    EvolutionStone, ReinforcePowder, ModifyStone, Material = 32, Catalyst = 176, AtkRune = 64, DefRune = 128, HpRune = 160,
    AtkRelic = 1024, DefRelic = 2048, HPRelic = 2560, DealerEvolutionStone, TankerEvolutionStone, ArcherEvolutionStone,
    MagicianEvolutionStone, SupporterEvolutionStone, EventItem, Recipe, WeaponOre, ArmorOre, AccessoryOre, RuneOre, RelicFragment, Essence,
    ClearTicket, Random
}

/// <summary>Equipment slots of a hero; <see cref="MAX"/> counts them.</summary>
public enum ItemSlotType { Weapon, Armor, Accessory, AtkRune, DefRune, HpRune, AtkRelic, DefRelic, HpRelic, MAX, NoEquip }

public enum ClassType { All, Supporter, Dealer, Tanker, Archer, Magician, Invalid }

public enum ItemReinforceCategory
{
    Weapon, Armor, Accessory, Rune, TankerRelic, DealerRelic, ArcherRelic, MagicianRelic, SupporterRelic
}

public enum ItemOptionTargetType { Weapon, Armor, Accessory }
public enum ItemSourceType { Gacha, Modify }
public enum ItemQuestType { Normal, Quest }
