namespace Quillmoor;

/// <summary>
/// Stands between the store and the server. An order is confirmed to the store only when the server has answered its receipt, so one that was
/// interrupted is checked again at the next start.
/// </summary>
public sealed partial class Purchaser : SceneComponent
{
    private const string Currency = "USD";

    private LocalStore? store;

    private static CashShopSpecManager Shop => Game.CashShopSpecManager;

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <summary>The offer at the login comes once each time the program starts; a restart of the scene brings no second one.</summary>
    public static bool OfferWasMade { get; set; }

    public void InitializePurchasing(AccountInfo info) => FetchProducts(() =>
    {
        ShowOfferInTheInn(info);
        VerifyPendingOrders();
    });

    public bool IsInitialized() => store is not null;

    public StoreProduct? FindProductById(string productId) => store?.Products.GetValueOrDefault(productId);

    /// <summary>The outcome comes later, through <see cref="ProcessPurchase"/> or <see cref="OnPurchaseFailed"/>.</summary>
    public void BuyProduct(string productId)
    {
        if (store is null)
        {
            // The server has refused to list them at the start.
            FetchProducts(() => BuyProduct(productId));
            return;
        }

        // Whoever asks again for what is still being checked has that checked, and orders nothing more.
        bool isOrdered = store.PendingOrders.Exists(order => order.ProductId == productId);
        VerifyPendingOrders();
        if (isOrdered) return;
        if (FindProductById(productId) is { } product) store.InitiatePurchase(product);
        else DebugPellix.LogWarning($"BuyProductID: FAIL. Not purchasing product {productId} is not found");
    }

    public void RestorePurchases() =>
        DebugPellix.LogWarning($"RestorePurchases FAIL. Not supported on this platform. Current = {Environment.OSVersion}");

    /// <summary>The store has taken an order.</summary>
    public void ProcessPurchase(StoreOrder order)
    {
        if (FindProductById(order.ProductId) is not null && !string.IsNullOrEmpty(order.Receipt))
        {
            Game.Network.InAppPurchase.VerifyGoogleReceipt(order.ToRequest(), reply => OnVerified(order, reply), why => OnRefused(order, why));
            return;
        }

        DebugPellix.LogWarning($"ProcessPurchase: FAIL. Unrecognized product: '{order.ProductId}'");
        store!.ConfirmPendingPurchase(order);
        UiWinSimpleNotification.CreateA1(ConstString.UI_InAppPurchaseInvalidMsg);
    }

    public void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason)
    {
        if (reason == PurchaseFailureReason.UserCancelled) return;
        DebugPellix.LogWarning($"OnPurchaseFailed: FAIL. Product: '{product.Id}', PurchaseFailureReason: {reason}");
        if (reason == PurchaseFailureReason.Unknown) return;
        UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_InAppPurchaseFailedMsgFormat, reason));
    }

    /// <summary>Samples have no server that would list the products.</summary>
    internal void OpenStoreForSamples()
    {
        if (store is null) OpenStore(Shop.GetStoreProductList());
    }

    /// <summary>The store may answer while the inn is still being built.</summary>
    private static void ShowOfferInTheInn(AccountInfo info)
    {
        if (MainUiConnector.Instance.LoadingScreen.Contents.Active)
            Game.GlobalObjects.GameInitializer.OnLoadingScreenClosed += () => ShowOffer(info);
        else ShowOffer(info);
    }

    private static void ShowOffer(AccountInfo info)
    {
        if (OfferWasMade) return;
        OfferWasMade = true;
        if (info.ShowStarterPackagePopup)
            UiWinPackagePurchaseLargeItemNA.Create(Shop.GetPackageProductList(CashShopPackageType.StarterPackage_NA), fromHotkey: false, null);
        else if (info.ShowMonthlyPackagePopup)
            UiWinPackagePurchaseSmallItemNA.Create(
                Shop.GetPackageProductList(CashShopPackageType.MonthlyPackage_NA), fromHotkey: false, ClassType.Invalid);
    }

    private void FetchProducts(Action then) => Game.Network.InAppPurchase.GetAllSKUs(skus =>
    {
        OpenStore(skus.SKU.Values.Select(id => Shop.GetProductWithPurchaseProductId(id.ToLowerInvariant())).OfType<CashShopSpec>());
        then();
    });

    private void OpenStore(IEnumerable<CashShopSpec> rows) => store = new(this, Account.UserID, rows
        .Where(row => row.SortNumber != 0)
        .Select(row => new StoreProduct(row.PurchaseProductID, CashShopHelper.NameOf(row), (decimal)row.PriceUSD, Currency))
        .ToDictionary(product => product.Id));

    private void VerifyPendingOrders() => store!.PendingOrders.ForEach(ProcessPurchase);

    private void OnVerified(StoreOrder order, IAPResponseInfo reply)
    {
        // The server has settled the order, whatever goes wrong in showing it.
        store!.ConfirmPendingPurchase(order);
        if (!reply.IsValidPurchase) UiWinSimpleNotification.CreateA1(ConstString.UI_InAppPurchaseInvalidMsg, GameInstance.TerminateApplication);
        else if (reply.WasDeliveredBefore) UiWinSimpleNotification.CreateA1(ConstString.UI_InAppPurchaseDeliveredBefore);
        else ProcessValidReceipt(reply);
    }

    /// <summary>An offer may have run out between the order and its check. After any other failure the order stays pending.</summary>
    private FailoverActions OnRefused(StoreOrder order, ServerFailureType failure)
    {
        string? explanation = failure switch
        {
            ServerFailureType.CashShop_CannotBuyPackageProductInDuration or ServerFailureType.DailyReceiptProduct_AlreadyBought =>
                ConstString.UI_CashProductDiscount_NotValid,
            ServerFailureType.CashShop_AlreadyHandedOutToday => string.Format(ConstString.UI_TestStore_OnceADayFormat,
                CashShopHelper.WaitText(CommonCalculator.NextDailyMissionStartTime(TimeManager.Now) - TimeManager.Now)),
            _ => null,
        };
        if (explanation is null) return FailoverActions.RunDefaultFailover;
        store!.ConfirmPendingPurchase(order);
        UiWinSimpleNotification.CreateA1(explanation);
        return FailoverActions.NONE;
    }
}
