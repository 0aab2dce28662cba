namespace Orvane.Client.Network.Services;

/// <summary>Extending the inventories and selling from them.</summary>
public class Inventory(RawClientRequestHelper client)
{
    public void Extend(InventoryType targetInventoryType, CallbackDelegate? callback) =>
        client.RequestWithLoading("/inventory/extend", new ExtendInventoryRequestInfo { TargetInventoryType = targetInventoryType }, callback);

    public void SaleEquipments(long[] equipItemInstanceIdList, CallbackDelegate? callback) =>
        client.RequestWithLoading("/inventory/saleequips",
            new SaleInventoryEquipItemsRequestInfo { EquipItemInstanceIdList = equipItemInstanceIdList }, callback);

    public void SaleMiscItems(SaleInventoryMiscItemsRequestInfo requestInfo, CallbackDelegate? callback) =>
        client.RequestWithLoading("/inventory/salemiscs", requestInfo, callback);

    public void SaleMiscItemsOnLoading(SaleInventoryMiscItemsRequestInfo requestInfo, CallbackDelegate? callback) =>
        client.Request("/inventory/salemiscs", requestInfo, callback);

    public void RefreshInventory(InventoryType targetInventoryType, CallbackDelegate<InventoryRefreshResultInfo>? callback) =>
        client.RequestWithLoading("/inventory/refreshinventory", targetInventoryType, callback);
}
