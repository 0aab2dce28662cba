/*
 * Chooses the kinds of item that suit the preset, dresses the heroes of highest level, fills the
 * bag with random equipment and grants a stack of each other kind. Heroes must exist first, and
 * the inventories are extended last, when their contents are known.
 */
namespace Quillmoor.Server.Presets;

/// <summary>The strongest heroes are dressed, the bag holds the rest of the equipment, and there is a stack of every ordinary thing.</summary>
internal sealed class ItemShare(Realm realm) : PresetShare(realm)
{
    private const int SparePlaces = 30;

    public override PresetStep Step => PresetStep.Items;

    public override void Fill(Player player, AccountPreset preset)
    {
        List<ItemGenBaseSpec> kinds = Tables.Items.GetAllIItemSpecs().FindAll(spec =>
            spec.QuestType == ItemQuestType.Normal && spec.ItemSubCategory != ItemSubCategory.EventItem
            && Choose(preset, mid: spec is { Rarity: <= Rarity.Grade3, IsHonor: false }, late: true));
        ILookup<bool, ItemGenBaseSpec> byUse = kinds.ToLookup(spec => spec.IsEquipment);
        List<ItemGenBaseSpec> equipment = [.. byUse[true]];

        foreach (HeroInfo hero in player.Heroes.OrderByDescending(hero => hero.CurrentLevel).Take(Choose(preset, mid: 8, late: 64)).ToList())
            Dress(player, preset, hero, equipment);
        // Worn pieces count towards the total of 70 or 1000, and their number stays fixed while
        // the loop adds to the bag alone.
        int worn = player.Heroes.Sum(hero => hero.EquipmentsPacked.Count(item => item is not null));
        while (worn + player.Equipment.Count < Choose(preset, mid: 70, late: 1000)) AddPiece(player, preset, AnyOf(equipment));
        foreach (ItemGenBaseSpec spec in byUse[false])
            Rewards.Grant(player, new() { Items = Rewards.Make(spec.UniqueIndex, Choose(preset, mid: Between(3, 30), late: Between(60, 900))) });

        foreach (InventoryType type in (InventoryType[])[InventoryType.Equipment, InventoryType.Miscellaneous])
        {
            // Grows in whole extensions until 30 places are free, so 100 pieces need a size of at
            // least 130.
            while (Inventory.SizeOf(player, type) < Inventory.CountOf(player, type) + SparePlaces)
                Inventory.Extend(player, type, Tables.Constants.InventoryExtendedSize);
        }
    }

    private void Dress(Player player, AccountPreset preset, HeroInfo hero, List<ItemGenBaseSpec> equipment)
    {
        // The last slot is included, so "mid" stops after the accessory and "late" goes on to the
        // relic.
        for (ItemSlotType slot = 0; slot <= Choose(preset, mid: ItemSlotType.Accessory, late: ItemSlotType.HpRelic); slot++)
        {
            // Narrows what the class can wear to the preset's kinds; a slot with no match stays
            // empty.
            List<ItemGenBaseSpec> fitting = [.. Outfit.Fitting(Tables, Roster.SpecOf(hero).HeroClassType, slot).Intersect(equipment)];
            if (fitting.Count > 0) Inventory.PutOn(player, hero, (int)slot, AddPiece(player, preset, AnyOf(fitting)).Id);
        }
    }

    private ItemInfo AddPiece(Player player, AccountPreset preset, ItemGenBaseSpec spec)
    {
        ItemInfo piece = Rewards.Make(spec.UniqueIndex, 1)[0];
        // The first factor decides whether the piece is reinforced at all: 0 times 6 stays 0, 1
        // times 6 is 6.
        piece.ReinforceLevel = Between(0, 1) * Between(0, Choose(preset, mid: 8, late: SharedConstants.MaxItemReinforceLevel));
        if (spec.UserCreated) piece.SuperGrandSlammerName = player.Profile().UserName;
        return Inventory.Add(player, piece);
    }
}
