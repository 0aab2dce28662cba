namespace Quillmoor;

/// <summary>Sends a confirmed draw if it can be paid, or says what is lacking.</summary>
public static class CreateGachaPopUpProcedure
{
    public static void CreateConfirmHeroGachaPopUp(CashShopSpec spec)
    {
        if (CheckPrice(spec)) RequestGachaProcedure.RequestHeroGacha(spec.PriceType, spec.Price, spec.UniqueIndex);
    }

    public static void CreateConfirmEquipGachaPopUp(CashShopSpec spec)
    {
        if (CheckPrice(spec)) RequestGachaProcedure.RequestEquipGacha(spec.PriceType, spec.Price, spec.UniqueIndex);
    }

    /// <summary>The price that was shown counts, although the request names the list price.</summary>
    private static bool CheckPrice(CashShopSpec spec)
    {
        Action sayWhatLacks = spec.PriceType switch
        {
            CostType.Gold => CashShopHelper.ShowCannotBuyByGoldPopUp,
            CostType.Gem or CostType.PaidGem => CashShopHelper.ShowCannotBuyByGemPopUp,
            CostType.Mileage => CashShopHelper.ShowCannotBuyByMileagePopUp,
            _ => throw new NotImplementedException($"A draw can't be paid with {spec.PriceType}."),
        };
        bool canPay = AccountProcedure.CanPay(spec.PriceType, CashShopHelper.PriceOf(spec));
        if (!canPay) sayWhatLacks();
        return canPay;
    }
}
