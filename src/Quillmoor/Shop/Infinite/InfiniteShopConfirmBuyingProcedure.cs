/*
 * Buys a box of equipment for mimic coins: ConfirmBuying checks for temporary slots and asks, and
 * OnBought books the reply and opens the result window.
 */
namespace Quillmoor;

public static class InfiniteShopConfirmBuyingProcedure
{
    public static void ConfirmBuying(InfiniteShopSpec spec)
    {
        if (Game.PlayerData.InventoryData.IsUsingTemporarySlots(InventoryType.Equipment))
        {
            CommonProcedure.CreateNotEnoughInventoryPopUp(InventoryType.Equipment);
            return;
        }

        string question = string.Format(ConstString.UI_InfiniteShop_BuyItemMsgFormat, Game.InfiniteShopLang.FindByName(spec.UiNameID));
        UiWinSimpleConfirmUseMimicCoin.Create(
            spec.Price, question, () => Game.Network.InfiniteShop.Purchase(spec.GachaType, reply => OnBought(reply, spec)), cancelHandler: null);
    }

    private static void OnBought(InfiniteShopResponseInfo reply, InfiniteShopSpec spec)
    {
        // The reply carries the new balance, so it is set and the price is not subtracted.
        Game.PlayerData.AccountData.SetInfiniteCoin(reply.ResultInfinitePoint);
        // Unpacked once into an array, so that the inventory and the result window get the same
        // instances.
        ItemInstance[] items = [.. reply.ResultItems.Select(item => item.Unpack(Game.ItemGenSpec))];
        foreach (ItemInstance item in items) Game.PlayerData.InventoryData.AddItem(item, isNew: true);
        Game.GlobalObjects.GachaPresentationManager.StartOpenBook(() => UiWinPopUpInfiniteShopGachaResult.Create(items, spec));
    }
}
