namespace Quillmoor.Server.Services;

/// <summary>Takes receipts of the game's own store. An order is delivered once; whoever brings it again gets the same answer.</summary>
internal sealed class Purchases(Realm realm) : RealmPart(realm)
{
    public TAnswer Redeem<TAnswer>(Player player, IAPRequestInfo receipt, Func<TAnswer> deliver) where TAnswer : class
    {
        Require.That(receipt is { ProductId.Length: > 0, OrderId.Length: > 0 }, ServerFailureType.InvalidOperation);
        Require.That(receipt.PurchaseToken == TestStore.PurchaseToken(player.UserId, receipt.ProductId, receipt.OrderId),
            ServerFailureType.InvalidOperation);

        SavedMap<Order> orders = Realm.Map<Order>("receipts");
        if (orders.Find(order => order.OrderId == receipt.OrderId) is { } known)
        {
            Require.That(known.Token == receipt.PurchaseToken, ServerFailureType.InvalidOperation);
            return JsonSerializer.Deserialize<TAnswer>(known.Answer)!;
        }

        TAnswer answer = deliver();
        orders.Add(Realm.NewId(), new() { OrderId = receipt.OrderId, Token = receipt.PurchaseToken, Answer = JsonSerializer.Serialize(answer) });
        return answer;
    }

    private sealed class Order
    {
        public string OrderId { get; set; } = "";
        public string Token { get; set; } = "";
        public string Answer { get; set; } = "";
    }
}
