namespace Quillmoor;

/// <summary>Items for the samples of windows.</summary>
public static class ItemSamples
{
    private const int Level = 27, StackSize = 12, FirstId = 1000;

    public static List<ItemGenBaseSpec> Kinds(ItemSubCategory kind) => Game.ItemGenSpec.GetAllIItemSpecs()
        .FindAll(spec => spec.ItemSubCategory == kind && spec is { QuestType: ItemQuestType.Normal, UserCreated: false });

    /// <summary>One of the rarest of its kind, reinforced and with options.</summary>
    public static ItemInstance Gear(ItemSubCategory kind) => Gear(Kinds(kind).MaxBy(spec => spec.Rarity)!);

    public static ItemInstance Gear(ItemGenBaseSpec spec)
    {
        ItemInstance item = Game.ItemGenSpec.CreateVanillaItem(spec, fromGacha: true);
        item.InstanceID = FirstId + spec.UniqueIndex;
        item.ResetReinforceLevel(Level);
        if (spec.ItemSubCategory is not (ItemSubCategory.Weapon or ItemSubCategory.Armor)) return item;

        // Those with the longest names show whether a window has room for all.
        IEnumerable<ItemGenOptionSpec> options = Game.ItemGenSpec.OptionPool(ItemSourceType.Gacha, spec)
            .OrderByDescending(option => StatProcedure.ConvertParamTypeToUiNameString(option.ParamType).Length).Take(item.Options.Length);
        foreach ((int slot, ItemGenOptionSpec option) in options.Index()) Game.ItemGenSpec.SetOption(item, slot, option);
        return item;
    }

    /// <summary>The best piece in the inventory, which is filled if need be.</summary>
    public static ItemInstance OwnedGear()
    {
        FillInventory();
        return Game.PlayerData.InventoryData.EquipItemList.Where(item => !item.IsModifying).MaxBy(item => item.ItemRarity)
            ?? Gear(ItemSubCategory.Weapon);
    }

    public static List<ItemInstance> Stacks(ItemSubCategory kind) => Kinds(kind).ConvertAll(spec => Game.ItemGenSpec.CreateMiscItem(spec, StackSize));

    /// <summary>Gives the stage of the samples something to list. A player's inventory stays as it is.</summary>
    public static void FillInventory()
    {
        const int size = 100;
        ItemInventoryData inventory = Game.PlayerData.InventoryData;
        if (Game.NetworkEnvironment.RawClient.ApiKey is not null || inventory.MiscItemList.Count > 0) return;
        Game.PlayerData.AccountData.EquipItemInventorySize = Game.PlayerData.AccountData.MiscItemInventorySize = size;
        inventory.EquipItemList.AddRange(Kinds(ItemSubCategory.Weapon).Select(Gear));
        ItemSubCategory[] stacked = [ItemSubCategory.CombatConsumable, ItemSubCategory.Material, ItemSubCategory.Recipe, ItemSubCategory.Catalyst];
        foreach (ItemSubCategory kind in stacked) inventory.MiscItemList.AddRange(Stacks(kind));
    }
}
