/*
 * Starts at most one purchase when the state starts, then ticks until the answer is in and the
 * second has run out. The request runs in the background, and both of its outcomes end the waiting
 * and take the item out of the shared set PurchasesUnderWay.
 */
namespace Quillmoor;

/// <summary>Buys the first thing on sale in the level's store, and lingers for a second, with or without it.</summary>
public sealed class ActionProcBuyItem : ActionProcBase
{
    private bool waitResponse;
    private float waitSecond = 1;

    private static StoreDataManager Stores => Game.PlayerData.StoreDataManager;

    private static ItemInventoryData Inventory => Game.PlayerData.InventoryData;

    public override void OnStateStart(TacticsContext context)
    {
        if (context.OwnerActor.ContainingLevel is not { InstanceID: var storeId } || !Stores.HasStore(storeId)) return;
        foreach (long itemId in Stores.GetOnConsignmentSaleProducts(storeId))
        {
            // Add is false when a purchase of this item is already under way, so the next one is
            // tried. The inventory is asked first, or a missing item would stay in the set.
            if (Inventory.FindEquipmentItem(itemId) is not { } item || !Stores.PurchasesUnderWay.Add(itemId)) continue;
            Buy(item, new() { StoreLevelId = storeId, TargetItemId = itemId, BuyerHeroId = context.OwnerActor.HeroData.InstanceID });
            return;
        }
    }

    protected override Return DoTickNormal(TacticsContext context)
    {
        if (waitResponse) return Return.Running;
        // Time spent waiting for the answer doesn't count towards the second.
        waitSecond -= GameTime.Step;
        return SucceedWhen(waitSecond <= 0);
    }

    private void Buy(ItemInstance item, BuyEquipmentByHeroRequestInfo request)
    {
        // Set before the request goes out, or an early answer would be overwritten and the body
        // would wait on.
        waitResponse = true;
        Game.NetworkEnvironment.InBackground(() => Game.Network.Store.BuyEquipmentByHero(request, sale =>
        {
            Inventory.RemoveItem(item);
            Stores.SellConsignmentSaleProduct(request.StoreLevelId, request.TargetItemId, sale);
            EndWaiting();
        }, _ =>
        {
            EndWaiting();
            return FailoverActions.RunDefaultFailover;
        }));

        void EndWaiting()
        {
            waitResponse = false;
            Stores.PurchasesUnderWay.Remove(request.TargetItemId);
        }
    }
}
