namespace Quillmoor.Server.Services;

/// <summary>The only place where items come and go. Equipment is kept piece by piece, everything else in one stack a kind.</summary>
internal sealed class Inventory(Realm realm) : RealmPart(realm)
{
    public int SizeOf(Player player, InventoryType type) => SizeField(player.Account, type);

    public int CountOf(Player player, InventoryType type) => type switch
    {
        InventoryType.Hero => player.Heroes.Count,
        InventoryType.Equipment => player.Equipment.Count,
        _ => player.Materials.Count,
    };

    /// <summary>What could not be read so far that nobody knows what it was. Its text is kept elsewhere.</summary>
    public static void DropUnreadable(Player player)
    {
        foreach (SavedMap<ItemInfo> bag in (SavedMap<ItemInfo>[])[player.Equipment, player.Materials])
        {
            while (bag.Find(item => item.BaseItemIndex == 0) is { } nothing) bag.Remove(nothing.Id);
        }
    }

    /// <summary>Ask before anything is paid or drawn. Once earned, a thing is taken in even when that overfills the inventory.</summary>
    public void RequireRoom(Player player, InventoryType type) =>
        Require.That(CountOf(player, type) < SizeOf(player, type), NoSpaceFor(type));

    /// <summary>For what a shop sells: an inventory that is just full still takes one more purchase. The client asks by the same rule.</summary>
    public void RequireRoomForPurchase(Player player, InventoryType type) =>
        Require.That(CountOf(player, type) <= SizeOf(player, type), NoSpaceFor(type));

    public void Extend(Player player, InventoryType type, int places) => SizeField(player.Account, type) += places;

    /// <summary>The player's own piece of equipment, worn or not.</summary>
    public OwnedItem Find(Player player, long itemId) => Require.Present(TryFind(player, itemId), ServerFailureType.ItemOwnership);

    public OwnedItem? TryFind(Player player, long itemId)
    {
        if (player.Equipment.TryGetValue(itemId, out ItemInfo? item)) return new(item);
        return player.Heroes.Find(hero => SlotOn(hero) >= 0) is { } wearer
            ? new(wearer.EquipmentsPacked[SlotOn(wearer)], wearer, SlotOn(wearer))
            : null;

        int SlotOn(HeroInfo hero) => hero.EquipmentsPacked.FindIndex(worn => worn?.Id == itemId);
    }

    /// <summary>Takes a piece out of the bag for good.</summary>
    public ItemInfo Remove(Player player, long itemId)
    {
        ItemInfo item = FreeInBag(player, itemId);
        player.Equipment.Remove(itemId);
        return item;
    }

    /// <summary>Moves a piece from the bag into a slot that the caller has found fitting; what was there goes into the bag.</summary>
    public void PutOn(Player player, HeroInfo hero, int slot, long itemId)
    {
        ItemInfo item = Remove(player, itemId);
        TakeOff(player, hero, slot);
        hero.EquipmentsPacked[slot] = item;
    }

    /// <summary>Works with a full bag too.</summary>
    public void TakeOff(Player player, HeroInfo hero, int slot)
    {
        Require.InRange(slot, 0, hero.EquipmentsPacked.Count - 1, ServerFailureType.InvalidEquipSlotIndex);
        if (hero.EquipmentsPacked[slot] is not { } worn) return;
        Require.That(!worn.IsModifying, ServerFailureType.InvalidTarget);
        hero.EquipmentsPacked[slot] = null!;
        // A disk that has lost a page shows a piece where it was before, too.
        if (!player.Equipment.Contains(worn.Id)) player.Equipment.Add(worn.Id, worn);
    }

    public int Count(Player player, int itemIndex) => StackOf(player, itemIndex)?.StackCount ?? 0;

    /// <summary>Uses up materials. The empty cells of a table's row, index or count 0, take nothing.</summary>
    public void Take(Player player, int itemIndex, int count)
    {
        Require.That(count >= 0, ServerFailureType.MinusCount);
        if (itemIndex == 0 || count == 0) return;
        ItemInfo? stack = StackOf(player, itemIndex);
        Require.That(stack is not null && stack.StackCount >= count, ServerFailureType.NotEnoughMaterial);
        stack.StackCount -= count;
        if (stack.StackCount == 0) player.Materials.Remove(stack.Id);
    }

    /// <summary>What is left in the bag of the things that a quest has handed out for its own use.</summary>
    public void RemoveQuestItems(Player player)
    {
        foreach (SavedMap<ItemInfo> bag in (SavedMap<ItemInfo>[])[player.Equipment, player.Materials])
            foreach (ItemInfo item in bag.Where(item => Tables.Items.FindBaseSpec(item.BaseItemIndex)?.IsQuestItem == true).ToList())
                bag.Remove(item.Id);
    }

    /// <summary>Takes a new item in.</summary>
    /// <param name="isNew">Equipment counts for missions as gained.</param>
    /// <returns>The item as a reply names it: with its id, and with the count that was added rather than that of the whole stack.</returns>
    public ItemInfo Add(Player player, ItemInfo item, bool isNew = true)
    {
        Require.That(item.StackCount > 0, ServerFailureType.MinusCount);
        Require.Present(Tables.Items.FindBaseSpec(item.BaseItemIndex), ServerFailureType.NoSpec);
        ItemInstance added = item.Unpack(Tables.Items);
        ItemInfo? stack = added.IsEquipment ? null : StackOf(player, item.BaseItemIndex);
        added.InstanceID = stack?.Id ?? Realm.NewId();
        added.AcquiredTime = Clock.Now;
        if (stack is not null) stack.StackCount = int.CreateSaturating((long)stack.StackCount + item.StackCount);
        else (added.IsEquipment ? player.Equipment : player.Materials).Add(added.InstanceID, added.Pack());
        if (added.IsEquipment && isNew) Progress.Report(player, QuestSpec.MissionTypes.NewGainedEquipmentCount);
        return added.Pack();
    }

    private static ServerFailureType NoSpaceFor(InventoryType type) => type switch
    {
        InventoryType.Hero => ServerFailureType.NoHeroInventorySpace,
        InventoryType.Equipment => ServerFailureType.NoEquipmentInventorySpace,
        _ => ServerFailureType.NoMiscInventorySpace,
    };

    private ItemInfo FreeInBag(Player player, long itemId)
    {
        OwnedItem owned = Find(player, itemId);
        Require.That(owned.Wearer is null, ServerFailureType.MaterialAlreadyOwnByHero);
        Require.That(!owned.Item.IsModifying, ServerFailureType.InvalidTarget);
        return owned.Item;
    }

    private static ItemInfo? StackOf(Player player, int itemIndex) => player.Materials.Find(stack => stack.BaseItemIndex == itemIndex);

    private static ref int SizeField(AccountInfo account, InventoryType type)
    {
        if (type == InventoryType.Hero) return ref account.invenSizeHero;
        return ref type == InventoryType.Equipment ? ref account.invensizeequip : ref account.invensizematerial;
    }
}
