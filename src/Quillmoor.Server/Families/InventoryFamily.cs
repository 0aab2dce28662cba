/*
 * Enlarges an inventory for gems, sells equipment and materials for gold, and sends a player one
 * inventory afresh. Both sales add up their prices in a long and pay once at the end; PriceOf
 * gives each price and refuses quest items.
 */
namespace Quillmoor.Server.Families;

internal sealed class InventoryFamily(Realm realm) : Family(realm)
{
    [Operation("/inventory/extend")]
    public void Extend(Player player, ExtendInventoryRequestInfo request)
    {
        // Comes before the payment, so a player whose inventory is already at its largest is not
        // charged.
        Require.That(!InventorySizes.IsMax(Inventory.SizeOf(player, request.TargetInventoryType)), ServerFailureType.MaxInventorySpace);
        Wallet.Pay(player, CostType.Gem, Tables.Constants.InventoryExtendGemCost);
        Inventory.Extend(player, request.TargetInventoryType, Tables.Constants.InventoryExtendedSize);
    }

    [Operation("/inventory/saleequips")]
    public void SellEquipment(Player player, SaleInventoryEquipItemsRequestInfo request)
    {
        long gold = 0;
        foreach (long id in Require.Distinct(request.EquipItemInstanceIdList, least: 1, SharedConstants.LongestListInRequest))
            gold += PriceOf(Inventory.Remove(player, id).Unpack(Tables.Items));
        // A sum above 2,147,483,647 is paid as that number; a plain cast could wrap it to a
        // negative amount.
        Wallet.Earn(player, CostType.Gold, int.CreateSaturating(gold));
    }

    [Operation("/inventory/salemiscs")]
    public void SellMiscItems(Player player, SaleInventoryMiscItemsRequestInfo request)
    {
        List<int> kinds = Require.Distinct(request.MiscItemUniqueIndexList, least: 1, SharedConstants.LongestListInRequest);
        // The two lists are parallel: the count at a place belongs to the kind at the same place.
        // Zip would silently drop the surplus of the longer list, so the lengths must match. A
        // missing count list fails here too.
        Require.That(request.MiscItemCountList?.Length == kinds.Count);
        long gold = 0;
        foreach ((int kind, int count) in kinds.Zip(request.MiscItemCountList))
        {
            // Zero is refused as well as a negative count.
            Require.That(count > 0, ServerFailureType.MinusCount);
            ItemGenBaseSpec spec = Require.Present(Tables.Items.FindBaseSpec(kind), ServerFailureType.NoSpec);
            Inventory.Take(player, kind, count);
            gold += PriceOf(Tables.Items.CreateMiscItem(spec, count)) * count;
        }

        Wallet.Earn(player, CostType.Gold, int.CreateSaturating(gold));
    }

    /// <summary>For a client that has learned from a refusal that its own list is wrong.</summary>
    [Operation("/inventory/refreshinventory")]
    public InventoryRefreshResultInfo Refresh(Player player, InventoryType type) => new()
    {
        InvenSize = Inventory.SizeOf(player, type),
        HeroInventory = type == InventoryType.Hero ? player.Heroes.ToDictionary(hero => hero.InstanceID) : [],
        ItemInventory = type switch
        {
            InventoryType.Equipment => player.Equipment.ToDictionary(item => item.Id),
            InventoryType.Miscellaneous => player.Materials.ToDictionary(item => item.Id),
            _ => [],
        },
    };

    private static long PriceOf(ItemInstance item)
    {
        Require.That(!item.IsQuestItem, ServerFailureType.InvalidTarget);
        return item.SellPrice;
    }
}
