/*
 * Takes a cash shop product from the tap to the request, by a path that depends on its type. Gems
 * and packages go straight to the purchaser, gold goes through a price question, and draws go
 * through ConfirmGacha, which checks the inventory and offers a free draw where one is due. The
 * question windows get the next step as a callback, so these methods return before the player has
 * answered. For draws, the price is compared once more after the answer.
 */
namespace Quillmoor;

/// <summary>The one way to buy a product of the cash shop: what must hold first, the fitting question, then the request.</summary>
public static class CashShopConfirmBuyingProcedure
{
    public static void ConfirmBuying(CashShopSpec spec) => ConfirmBuyingAfterAgeCheck(spec);

    public static void ConfirmBuyingAfterAgeCheck(CashShopSpec spec)
    {
        CashShopProductType type = spec.ProductType;
        // These two go by the PurchaseProductID, not by the price and price type that the other
        // paths use.
        if (type is CashShopProductType.Gem or CashShopProductType.Package) Game.GlobalObjects.Purchaser.BuyProduct(spec.PurchaseProductID);
        else if (type == CashShopProductType.Gold) ConfirmGold(spec);
        else if (GachaSpecManager.IsHeroGacha(type))
            ConfirmGacha(spec, InventoryType.Hero, ConstString.UI_Gacha_ConfirmRandomHireHeroByGemMsg,
                () => CreateGachaPopUpProcedure.CreateConfirmHeroGachaPopUp(spec));
        else if (GachaSpecManager.IsEquipGacha(type))
            ConfirmGacha(spec, InventoryType.Equipment, ConstString.UI_Gacha_ConfirmRandomSummonEquipByGemMsg,
                () => CreateGachaPopUpProcedure.CreateConfirmEquipGachaPopUp(spec));
    }

    /// <summary>Offers the free draw if there is one, and nothing else; otherwise runs the action.</summary>
    public static void CheckFreePurchase(CashShopSpec spec, Action action)
    {
        // The action is the paid way, and it runs at once when no free draw is due. When one is
        // due the action is dropped, so declining the free draw doesn't lead to the paid question.
        if (!CashShopHelper.CheckCanFreePurchase(spec)) action();
        else if (spec.ProductType == CashShopProductType.HeroGacha)
            UiWinSimpleConfirm.CreateB1(ConstString.UI_CashShop_ConfirmHeroGachaFreePurchaseMsgFormat,
                () => RequestGachaProcedure.RequestHeroGacha(CostType.FreePurchase, 0, spec.UniqueIndex));
        else
            UiWinSimpleConfirm.CreateB1(ConstString.UI_CashShop_ConfirmEquipGachaFreePurchaseMsgFormat,
                () => RequestGachaProcedure.RequestEquipGacha(CostType.FreePurchase, 0, spec.UniqueIndex));
    }

    public static void ConfirmBuyHandler(CashShopSpec spec) => CashShopHelper.Buy(spec.UniqueIndex, spec.PriceType, spec.Price, reply =>
    {
        // The goods are booked before the window about them opens.
        CashShopHelper.ReceiveGoods(reply);
        // One window at most: if the reply holds both gems and gold, only the gems are shown.
        // ReceiveGoods has booked both.
        if (reply.ReceivedMoneys.TryGetValue(CostType.Gem, out int gems)) WinAmountOfGoodsGained.CreateGem(gems);
        else if (reply.ReceivedMoneys.TryGetValue(CostType.Gold, out int gold)) WinAmountOfGoodsGained.CreateGold(gold);
    });

    private static void ConfirmGold(CashShopSpec spec)
    {
        string message = string.Format(ConstString.UI_Cashshop_PurchaseMsgFormat, CashShopHelper.NameOf(spec));
        int price = CashShopHelper.PriceOf(spec);
        // The price type picks the window that asks, and both windows lead to the same purchase.
        if (spec.PriceType == CostType.Gold) UiWinSimpleConfirmUseGold.Create(price, message, () => ConfirmBuyHandler(spec), cancelHandler: null);
        if (spec.PriceType == CostType.Gem) UiWinSimpleConfirmUseGem.Create(price, message, () => ConfirmBuyHandler(spec), cancelHandler: null);
    }

    private static void ConfirmGacha(CashShopSpec spec, InventoryType inventory, string message, Action draw)
    {
        // While temporary slots are in use, the draw stops here, before any question or free
        // offer.
        if (Game.PlayerData.InventoryData.IsUsingTemporarySlots(inventory))
        {
            CommonProcedure.CreateNotEnoughInventoryPopUp(inventory);
            return;
        }

        // Kept for the comparison in DrawAtThisPrice, so it must be the same number the question
        // shows.
        int price = CashShopHelper.PriceOf(spec);
        switch (spec.ProductType)
        {
            // Only these two types can have a free draw. AskForGems is handed over as the paid
            // way.
            case CashShopProductType.HeroGacha or CashShopProductType.EquipGacha: CheckFreePurchase(spec, AskForGems); break;
            case CashShopProductType.CollaboHeroGacha or CashShopProductType.CollaboEquipGacha: AskForGems(); break;
            // The remaining draw types ask for paid gems in a window of their own.
            default: UiWinSimpleConfirmUsePaidGem.Create(price, message, DrawAtThisPrice, cancelHandler: null); break;
        }

        void AskForGems() => UiWinSimpleConfirmUseGem.Create(price, message, DrawAtThisPrice, cancelHandler: null);

        // A sale may end under the question.
        void DrawAtThisPrice()
        {
            // If the question showed 200 and the price is 300 by the time of the answer, nothing
            // is drawn. ConfirmGacha starts over and asks with 300, with the inventory and
            // free-draw checks made again.
            if (CashShopHelper.PriceOf(spec) == price) draw();
            else ConfirmGacha(spec, inventory, message, draw);
        }
    }
}
