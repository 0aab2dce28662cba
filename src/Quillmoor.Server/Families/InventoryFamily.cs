namespace Quillmoor.Server.Families;

internal sealed class InventoryFamily(Realm realm) : Family(realm)
{
    [Operation("/inventory/extend")]
    public void Extend(Player player, ExtendInventoryRequestInfo request)
    {
        Require.That(!InventorySizes.IsMax(Inventory.SizeOf(player, request.TargetInventoryType)), ServerFailureType.MaxInventorySpace);
        Wallet.Pay(player, CostType.Gem, Tables.Constants.InventoryExtendGemCost);
        Inventory.Extend(player, request.TargetInventoryType, Tables.Constants.InventoryExtendedSize);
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
}
