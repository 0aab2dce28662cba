using System.Security.Cryptography;
using System.Text;

namespace Orvane.Base.Common.Rules;

/// <summary>The game's own store, which charges nothing. Its token is no secret; it ties an order to one buyer and one product.</summary>
public static class TestStore
{
    /// <summary>When a product can be had again: each is handed out once a day.</summary>
    /// <param name="lastPurchases">By product index.</param>
    /// <returns>A time that is over for one that can be had now.</returns>
    public static UTCDateTime NextDelivery(int productIndex, IReadOnlyDictionary<int, UTCDateTime> lastPurchases) =>
        lastPurchases.TryGetValue(productIndex, out UTCDateTime last) ? CommonCalculator.NextDailyMissionStartTime(last) : default;

    public static string PurchaseToken(long userId, string productId, string orderId) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(FormattableString.Invariant($"test store\n{userId}\n{productId}\n{orderId}"))));
}
