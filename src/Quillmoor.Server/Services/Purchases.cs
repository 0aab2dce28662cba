namespace Quillmoor.Server.Services;

/// <summary>Takes receipts of the game's own store. An order is delivered once; whoever brings it again gets the same answer.</summary>
internal sealed class Purchases(Realm realm) : RealmPart(realm)
{
    private SavedMap<Order> Orders => Realm.Map<Order>("receipts");

    /// <summary>The store has made out this receipt to this player, and its order number is nobody else's.</summary>
    public bool IsGenuine(Player player, IAPRequestInfo receipt) =>
        receipt is { ProductId.Length: > 0, OrderId.Length: > 0 }
        && receipt.PurchaseToken == TestStore.PurchaseToken(player.UserId, receipt.ProductId, receipt.OrderId)
        && (Known(receipt) is not { } known || known.Token == receipt.PurchaseToken);

    public TAnswer Redeem<TAnswer>(Player player, IAPRequestInfo receipt, Func<TAnswer> deliver) where TAnswer : class
    {
        Require.That(IsGenuine(player, receipt), ServerFailureType.InvalidOperation);
        if (Known(receipt) is { } known) return JsonSerializer.Deserialize<TAnswer>(known.Answer)!;

        TAnswer answer = deliver();
        Orders.Add(Realm.NewId(), new() { OrderId = receipt.OrderId, Token = receipt.PurchaseToken, Answer = JsonSerializer.Serialize(answer) });
        return answer;
    }

    private Order? Known(IAPRequestInfo receipt) => Orders.Find(order => order.OrderId == receipt.OrderId);

    private sealed class Order
    {
        public string OrderId { get; set; } = "";
        public string Token { get; set; } = "";
        public string Answer { get; set; } = "";
    }
}
