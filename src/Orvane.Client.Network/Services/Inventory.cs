/*
 * Extends, refreshes and sells from inventories by passing each operation to the helper. Sales
 * confirm without returning items, so the caller must update its own lists or call
 * RefreshInventory for the type concerned.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Extending the inventories and selling from them.</summary>
public class Inventory(RawClientRequestHelper client)
{
    public void Extend(InventoryType targetInventoryType, CallbackDelegate? callback, FailoverDelegate? failOver = null) =>
        client.RequestWithLoading("/inventory/extend",
            new ExtendInventoryRequestInfo { TargetInventoryType = targetInventoryType }, callback, failOver);

    /// <summary>
    /// Identifies equipment by instance ID, so each entry means one particular piece.
    /// </summary>
    public void SaleEquipments(long[] equipItemInstanceIdList, CallbackDelegate? callback, FailoverDelegate? failOver = null) =>
        client.RequestWithLoading("/inventory/saleequips",
            new SaleInventoryEquipItemsRequestInfo { EquipItemInstanceIdList = equipItemInstanceIdList }, callback, failOver);

    public void SaleMiscItems(SaleInventoryMiscItemsRequestInfo requestInfo, CallbackDelegate? callback, FailoverDelegate? failOver = null) =>
        client.RequestWithLoading("/inventory/salemiscs", requestInfo, callback, failOver);

    /// <summary>
    /// Posts to the same path with the same payload as SaleMiscItems, but through plain Request and
    /// without a failover. A change to that path must be made in both.
    /// </summary>
    public void SaleMiscItemsOnLoading(SaleInventoryMiscItemsRequestInfo requestInfo, CallbackDelegate? callback) =>
        client.Request("/inventory/salemiscs", requestInfo, callback);

    public void RefreshInventory(
        InventoryType targetInventoryType, CallbackDelegate<InventoryRefreshResultInfo>? callback, FailoverDelegate? failOver = null) =>
        client.RequestWithLoading("/inventory/refreshinventory", targetInventoryType, callback, failOver);
}
