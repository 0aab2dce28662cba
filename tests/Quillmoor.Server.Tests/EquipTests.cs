/*
 * Checks how gear moves between a hero's slots and the bag, player.Equipment. Give puts a weapon
 * into the bag, Request builds the message for one slot, and WeaponOf reads what the hero wears.
 * An item should be in one of the two places at a time, so the tests look at both after a change.
 * Refusals are checked against a snapshot of the state.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class EquipTests : RealmTest
{
    private const string Equip = "/item/equip", Unequip = "/item/unequip";
    /// <summary>
    /// Slots count from 0, so 9 is the first index out of range.
    /// </summary>
    private const int Weapon = 0, Armor = 1, Slots = 9;

    [Fact]
    public async Task What_is_put_on_changes_places_with_what_was_worn()
    {
        long hero = Heroes[0], old = WeaponOf(hero)!.Value, spare = Give(hero, fitsClass: true);
        await client.Call<object>(Equip, Request(hero, Weapon, spare));
        // The exchange must have been saved, not just made in memory.
        await Restart();
        Assert.Equal(spare, WeaponOf(hero));
        Assert.Equal([old], Read(player => player.Equipment.Ids.ToList()));

        await client.Call<object>(Unequip, new ItemUnequipInfo { HeroID = hero, EquippedItemIndex = Weapon });
        Assert.Null(WeaponOf(hero));
        // Sorted, because the order within the bag doesn't matter here.
        Assert.Equal([old, spare], Read(player => player.Equipment.Ids.Order().ToList()));
    }

    [Fact]
    public async Task What_is_worn_busy_foreign_or_unfitting_is_refused_and_nothing_moves()
    {
        (_, long strangerId) = await Meet("Bram");
        HeroInfo stranger = Read(_ => Realm.Players[strangerId].Heroes.Find(_ => true)!);
        long hero = Heroes[0], spare = Give(hero, fitsClass: true), busy = Give(hero, fitsClass: true), unfitting = Give(hero, fitsClass: false);
        Do(player => player.Equipment[busy].IsModifying = true);
        // One good place and one bad: the weapon would fit, but the second item can't go into the
        // armor slot. The whole request must be refused, without putting on the first half.
        ItemEquipInfo halfGood = Request(hero, Weapon, spare);
        halfGood.ItemIDs[Armor] = unfitting;
        (ServerFailureType, ItemEquipInfo)[] cases =
        [
            (MaterialAlreadyOwnByHero, Request(hero, Weapon, WeaponOf(hero)!.Value)),
            (InvalidTarget, Request(hero, Weapon, busy)),
            (ItemOwnership, Request(hero, Weapon, stranger.EquipmentsPacked[Weapon].Id)),
            (NoHero, Request(stranger.InstanceID, Weapon, spare)),
            (ItemClassType, Request(hero, Weapon, unfitting)),
            (ServerFailureType.ItemSlotType, Request(hero, Armor, spare)),
            (ServerFailureType.ItemSlotType, halfGood),
            (InvalidEquipSlotIndex, new() { HeroID = hero, ItemIDs = [.. new long[Slots], spare] }),
        ];
        string before = Snapshot();
        // The cases share one state and one spare item, so an item moved by one of them would
        // spoil those after it; the snapshot below shows that none did.
        foreach ((ServerFailureType failure, ItemEquipInfo request) in cases) Assert.Equal(failure, await client.Fail(Equip, request));
        Assert.Equal(InvalidEquipSlotIndex, await client.Fail(Unequip, new ItemUnequipInfo { HeroID = hero, EquippedItemIndex = Slots }));
        Assert.Equal(before, Snapshot());
    }

    /// <summary>As a disk leaves it that has lost one page.</summary>
    [Fact]
    public async Task What_is_worn_and_in_the_bag_at_once_can_be_taken_off()
    {
        long hero = Heroes[0], weapon = WeaponOf(hero)!.Value;
        Do(player => player.Equipment.Add(weapon, player.Heroes[hero].EquipmentsPacked[Weapon]));
        await client.Call<object>(Unequip, new ItemUnequipInfo { HeroID = hero, EquippedItemIndex = Weapon });
        Assert.Null(WeaponOf(hero));
        // The weapon ends up in the bag once, under its own id, instead of failing on the entry
        // that is already there.
        Assert.Equal([weapon], Read(player => player.Equipment.Ids.ToList()));
    }

    /// <summary>
    /// Fills nine places, with the item at its slot and 0 in the others. The case with a bad index
    /// builds its own list of ten, which puts the spare at index 9.
    /// </summary>
    private static ItemEquipInfo Request(long hero, int slot, long item) =>
        new() { HeroID = hero, ItemIDs = [.. Enumerable.Range(0, Slots).Select(place => place == slot ? item : 0)] };

    private long? WeaponOf(long hero) => Read(player => player.Heroes[hero].EquipmentsPacked[Weapon]?.Id);

    /// <summary>
    /// Adds a new weapon to the bag and returns its id. It changes the player although it goes
    /// through Read, which is used here for its return value. With fitsClass false it picks the
    /// first weapon that the hero's class can't wear, and First throws if the tables have none.
    /// </summary>
    private long Give(long hero, bool fitsClass) => Read(player =>
    {
        ClassType heroClass = Realm.Roster.SpecOf(player.Heroes[hero]).HeroClassType;
        var kind = Realm.Tables.Items.GetAllIItemSpecs()
            .First(item => EquipRules.FitsSlot(item, Weapon) && EquipRules.FitsClass(item, heroClass) == fitsClass);
        return Realm.Inventory.Add(player, Realm.Tables.Items.CreateVanillaItem(kind, fromGacha: true).Pack()).Id;
    });
}
