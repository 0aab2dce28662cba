using System.Text.Json.Nodes;

namespace Quillmoor;

/// <summary>A purchase that the store has taken, and keeps until the game confirms it.</summary>
public sealed class StoreOrder
{
    public string ProductId { get; set; } = "";

    public string TransactionId { get; set; } = "";

    /// <summary>JSON whose "Payload" is JSON text, whose "json" is JSON text again.</summary>
    public string Receipt { get; set; } = "";

    public static StoreOrder Issue(long userId, string productId, string orderId)
    {
        JsonObject order = new() { ["orderId"] = orderId, ["purchaseToken"] = TestStore.PurchaseToken(userId, productId, orderId) };
        JsonObject payload = new() { ["json"] = order.ToJsonString() };
        JsonObject receipt = new() { ["Payload"] = payload.ToJsonString() };
        return new() { ProductId = productId, TransactionId = orderId, Receipt = receipt.ToJsonString() };
    }

    /// <summary>What the server needs of the receipt. One that can't be read gives a request that the server finds invalid.</summary>
    public IAPRequestInfo ToRequest()
    {
        string? order = Member(Member(Receipt, "Payload"), "json");
        return new() { ProductId = ProductId, OrderId = Member(order, "orderId") ?? "", PurchaseToken = Member(order, "purchaseToken") ?? "" };
    }

    private static string? Member(string? json, string name)
    {
        try
        {
            return (JsonNode.Parse(json ?? "") as JsonObject)?[name]?.ToString();
        }
        catch (System.Text.Json.JsonException)
        {
            return null;
        }
    }
}
