namespace Quillmoor.Server.Players;

/// <summary>Dresses heroes who don't choose for themselves: the first ones of an account, and those of the computer.</summary>
internal static class Outfit
{
    /// <summary>The ordinary equipment that a class can wear in a slot.</summary>
    public static IEnumerable<ItemGenBaseSpec> Fitting(GameTables tables, ClassType heroClass, ItemSlotType slot) => tables.Items.GetAllIItemSpecs()
        .Where(item => item.ItemSubCategory == ItemSlotTypeHelper.ToSubCategory(slot) && !item.IsHonor)
        .Where(item => EquippableClassProcedure.GetEquippableClassTypes(item).Contains(heroClass));

    /// <summary>Of the lowest quality and without options.</summary>
    public static void GivePlain(Realm realm, HeroInfo hero, ItemSlotType slot, ItemGenBaseSpec spec)
    {
        ItemInstance item = new(realm.Tables.Items)
        {
            InstanceID = realm.NewId(),
            BaseItemIndex = spec.UniqueIndex,
            InnerGrade = ItemInnerGrade.Grade1,
            MainValueFactor = 1,
            AcquiredTime = realm.Clock.Now,
        };
        item.SetStackCount(1);
        hero.EquipmentsPacked[(int)slot] = item.Pack();
    }
}
