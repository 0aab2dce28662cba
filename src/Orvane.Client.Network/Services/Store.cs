/*
 * Posts the shop's actions to the server as request objects that the caller has filled. Offering
 * equipment and closing go through RequestWithLoading and take no failover; a hero's purchase goes
 * through plain Request and lets the caller pass one.
 */
namespace Orvane.Client.Network.Services;

/// <summary>The inn's own shop, where heroes buy equipment.</summary>
public class Store(RawClientRequestHelper client)
{
    public void RegisterEquipmentsToSell(SellEquipmentsRequestInfo requestInfo, CallbackDelegate<ConsignmentSaleInfo>? callback) =>
        client.RequestWithLoading("/store/registerequipmentstosell", requestInfo, callback);

    public void BuyEquipmentByHero(
        BuyEquipmentByHeroRequestInfo requestInfo, CallbackDelegate<SoldEquipmentToHeroInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request("/store/buyequipmentbyhero", requestInfo, callback, failover);

    public void CloseStore(CloseStoreRequestInfo requestInfo, CallbackDelegate<IncomeResultInfo>? callback) =>
        client.RequestWithLoading("/store/closestore", requestInfo, callback);
}
