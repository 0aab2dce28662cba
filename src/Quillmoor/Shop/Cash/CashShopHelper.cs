namespace Quillmoor;

/// <summary>Brings what a purchase has changed into the client's account.</summary>
public static class CashShopHelper
{
    private const string InvalidReward = "invalid cash shop product reward.";

    private static AccountData Account => Game.PlayerData.AccountData;

    public static string NameOf(CashShopSpec product) => Text(product.UiNameID, product.TotalSupplyAmount);

    /// <summary>A text of the cash shop, filled with these values.</summary>
    public static string Text(string? key, params ReadOnlySpan<object> values) =>
        string.IsNullOrEmpty(key) ? "" : string.Format(Game.CashShopLang.FindByName(key), values);

    public static int PriceOf(CashShopSpec product) => CommonCalculator.CashShopPrice(product, Game.EventInfo, TimeManager.Now);

    public static bool CanBuyPackage(CashShopSpec product) => MinutesToNextDelivery(product) == 0
        && CommonCalculator.PackageProductEnable(product, Account.PackageProductPurchaseTime, Account.PackageProductPurchaseCount, TimeManager.Now);

    /// <summary>Begun minutes until the test store has a product again; 0 when it has it now. A second more than the server asks for.</summary>
    public static int MinutesToNextDelivery(CashShopSpec product)
    {
        UTCDateTime next = TestStore.NextDelivery(product.UniqueIndex, Account.PackageProductPurchaseTime) + TimeSpan.FromSeconds(1);
        return next > TimeManager.Now ? (int)Math.Ceiling((next - TimeManager.Now).TotalMinutes) : 0;
    }

    /// <summary>How often a package may still be bought before its next period begins.</summary>
    public static int PackagesLeft(CashShopSpec product) => product.MaxPurchaseCount - CommonCalculator.PackagePurchaseCount(
        product, Account.PackageProductPurchaseTime, Account.PackageProductPurchaseCount, TimeManager.Now);

    /// <summary>Like "3h 20m". A begun minute counts as a whole one.</summary>
    public static string WaitText(TimeSpan left) =>
        DurationUIProcedure.InWords(TimeSpan.FromMinutes(Math.Ceiling(left.TotalMinutes)), DurationUnit.Minute);

    public static bool CheckCanFreePurchase(CashShopSpec productSpec) =>
        Account.IsShopTutoCleared && productSpec.FreePurchaseIntervalHour >= 1 && TimeToFreePurchase(productSpec) < TimeSpan.Zero;

    /// <summary>Negative once it has come. It is a second longer than the server's, so that nobody asks too early.</summary>
    public static TimeSpan TimeToFreePurchase(CashShopSpec product) =>
        Account.FreePurchaseHistory.TryGetValue(product.UniqueIndex, out FreePurchaseHistoryInfo? last)
            ? last.NextPurchaseTime + TimeSpan.FromSeconds(1) - TimeManager.Now
            : TimeSpan.MinValue;

    /// <summary>Sends a purchase for the game's own money. The cost is paid when the handler gets the reply.</summary>
    public static void Buy(int index, CostType type, int cost, Action<BoughtCashShopProductInfo> bought)
    {
        BuyCashShopProductRequestInfo request = new() { ProductIndex = index, PurchaseCostType = type, CostAmount = cost };
        Game.Network.CashShop.BuyProduct(request, reply =>
        {
            PaymentCost(reply);
            UpdateChargedMoney(reply);
            bought(reply);
        }, OnRefused);
    }

    public static void PaymentCost(BoughtCashShopProductInfo purchaseResult)
    {
        if (purchaseResult.UsedType != CostType.FreePurchase) AccountProcedure.Pay(purchaseResult.UsedType, purchaseResult.UsedAmount);
        else Account.FreePurchaseHistory[purchaseResult.UsedFreePurchase.CashShopSpecIndex] = purchaseResult.UsedFreePurchase;
    }

    public static void UpdateChargedMoney(BoughtCashShopProductInfo purchaseResult) =>
        Account.UpdateChargedMoney(new() { ChargedGem = purchaseResult.PaidGemAmount, ChargedGold = purchaseResult.PaidGoldAmount });

    public static void ReceiveGoods(BoughtCashShopProductInfo purchaseResult)
    {
        foreach ((CostType currency, int amount) in purchaseResult.ReceivedMoneys)
        {
            switch (currency)
            {
                case CostType.Gold: AccountProcedure.IncreaseGold(amount, needSoundExplicitly: true); break;
                case CostType.Gem: AccountProcedure.IncreaseGem(amount); break;
                case CostType.None: Game.PlayerData.MailBox.UpdateNow(); break;
                default: throw new InvalidOperationException(InvalidReward);
            }
        }
    }

    public static HeroData[] GetHeroGachaResult(BoughtCashShopProductInfo purchaseResult) =>
        [.. (purchaseResult.NewHeroes ?? throw new InvalidOperationException(InvalidReward)).Select(AddHero)];

    public static ItemInstance[] GetEquipGachaResult(BoughtCashShopProductInfo purchaseResult) =>
        [.. (purchaseResult.NewEquips ?? throw new InvalidOperationException(InvalidReward)).Select(AddItem)];

    public static HeroData AddHero(HeroInfo info)
    {
        HeroData hero = Game.PlayerData.HeroManager.Hire(info);
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.NewGainedHeroCount, 1);
        return hero;
    }

    public static ItemInstance AddItem(ItemInfo info)
    {
        ItemInstance item = info.Unpack(Game.ItemGenSpec);
        Game.PlayerData.InventoryData.AddItem(item, isNew: true);
        return item;
    }

    public static void ShowCannotBuyByGemPopUp() => CommonProcedure.CreateNotEnoughGemPopUp();

    public static void ShowCannotBuyByGoldPopUp() => CommonProcedure.CreateNotEnoughGoldPopUp();

    public static void ShowCannotBuyByMileagePopUp() => CommonProcedure.CreateNotEnoughMileagePopUp();

    /// <summary>A discount can end, and a price change, while the confirmation is open.</summary>
    private static FailoverActions OnRefused(ServerFailureType failure)
    {
        switch (failure)
        {
            case ServerFailureType.NotEnoughGem: ShowCannotBuyByGemPopUp(); break;
            case ServerFailureType.NotEnoughGold: ShowCannotBuyByGoldPopUp(); break;
            case ServerFailureType.NotEnoughMileage: ShowCannotBuyByMileagePopUp(); break;
            case ServerFailureType.Gacha_InvalidCost or ServerFailureType.CashShop_CostTypeInvalid:
                CashShopCostProcedure.GetAllProductsCost();
                UiWinSimpleNotification.CreateA1(ConstString.UI_CashProductDiscount_NotValid);
                break;
            default: return FailoverActions.RunDefaultFailover;
        }

        return FailoverActions.NONE;
    }
}
