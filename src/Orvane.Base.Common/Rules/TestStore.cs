using System.Security.Cryptography;
using System.Text;

namespace Orvane.Base.Common.Rules;

/// <summary>The game's own store, which charges nothing. Its token is no secret; it ties an order to one buyer and one product.</summary>
public static class TestStore
{
    public static string PurchaseToken(long userId, string productId, string orderId) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(FormattableString.Invariant($"test store\n{userId}\n{productId}\n{orderId}"))));
}
