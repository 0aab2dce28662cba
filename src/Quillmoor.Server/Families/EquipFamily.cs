/*
 * Puts equipment on heroes and takes it off. Equip checks each item against slot and class before
 * Inventory moves it, then reports once for the whole request.
 */
namespace Quillmoor.Server.Families;

internal sealed class EquipFamily(Realm realm) : Family(realm)
{
    /// <summary>The list has an entry for each slot; 0 leaves a slot as it is.</summary>
    [Operation("/item/equip")]
    public void Equip(Player player, ItemEquipInfo request)
    {
        HeroInfo hero = Roster.Find(player, request.HeroID);
        List<long> ids = Require.Present(request.ItemIDs);
        // The list may be shorter than the hero's slots but not longer, and must name at least one
        // item.
        Require.That(ids.Count <= hero.EquipmentsPacked.Count && ids.Exists(id => id != 0), ServerFailureType.InvalidEquipSlotIndex);
        // Numbered before the zeros are dropped, so places stay right: [0, 42] puts item 42 into
        // slot 1.
        foreach ((int slot, long id) in ids.Index().Where(entry => entry.Item != 0))
        {
            ItemGenBaseSpec item = Tables.Items.FindBaseSpec(Inventory.Find(player, id).Item.BaseItemIndex)!;
            Require.That(EquipRules.FitsSlot(item, slot), ServerFailureType.ItemSlotType);
            Require.That(EquipRules.FitsClass(item, Roster.SpecOf(hero).HeroClassType), ServerFailureType.ItemClassType);
            Inventory.PutOn(player, hero, slot, id);
        }

        Progress.Report(player, QuestSpec.MissionTypes.EquipCount);
    }

    [Operation("/item/unequip")]
    public void Unequip(Player player, ItemUnequipInfo request) =>
        Inventory.TakeOff(player, Roster.Find(player, request.HeroID), request.EquippedItemIndex);
}
