namespace Quillmoor;

/// <summary>
/// The test store, which charges nothing. Like a real one it asks the buyer, and keeps each order on the disk until the game has confirmed it.
/// </summary>
internal sealed class LocalStore(Purchaser listener, long userId, Dictionary<string, StoreProduct> products)
{
    private const string FileName = "store_orders_{0}.dat";

    private readonly string path = LocalFile.PathOf(string.Format(CultureInfo.InvariantCulture, FileName, userId));

    public IReadOnlyDictionary<string, StoreProduct> Products => products;

    public List<StoreOrder> PendingOrders => Read().Pending;

    public void InitiatePurchase(StoreProduct product)
    {
        if (PendingOrders.Exists(order => order.ProductId == product.Id))
        {
            listener.OnPurchaseFailed(product, PurchaseFailureReason.ExistingPurchasePending);
            return;
        }

        UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_TestStore_ConfirmFormat, product.Title),
            () => TakeOrder(product), () => listener.OnPurchaseFailed(product, PurchaseFailureReason.UserCancelled)).MustBeAnswered = true;
    }

    /// <summary>The order is settled, by its goods or by a refusal, and will not be handed to the game again.</summary>
    public void ConfirmPendingPurchase(StoreOrder order)
    {
        Ledger ledger = Read();
        ledger.Pending.RemoveAll(pending => pending.TransactionId == order.TransactionId);
        LocalFile.Write(path, ledger);
    }

    private void TakeOrder(StoreProduct product)
    {
        Ledger ledger = Read();

        // The time keeps apart the orders of an account's devices.
        StoreOrder order = StoreOrder.Issue(userId, product.Id, FormattableString.Invariant($"{userId}-{TimeManager.Now.Ticks}-{++ledger.Count}"));
        ledger.Pending.Add(order);
        if (LocalFile.Write(path, ledger)) listener.ProcessPurchase(order);
        else listener.OnPurchaseFailed(product, PurchaseFailureReason.PurchasingUnavailable);
    }

    private Ledger Read() => LocalFile.Read<Ledger>(path) ?? new();

    private sealed class Ledger
    {
        public int Count { get; set; }

        public List<StoreOrder> Pending { get; set; } = [];
    }
}
