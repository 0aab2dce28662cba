namespace Quillmoor;

/// <summary>A product as the store lists it.</summary>
/// <param name="Price">What a real store would ask.</param>
public sealed record StoreProduct(string Id, string Title, decimal Price, string CurrencyCode)
{
    /// <summary>What stands where a price would.</summary>
    public static string PriceTextOf(StoreProduct? product) => product is null ? "Not registered" : ConstString.UI_TestStore_Price;

    /// <param name="discount">From 0 to 1.</param>
    public string PriceBefore(float discount)
    {
        float before = (float)Price / (1 - discount);
        return CurrencyCodeMapper.GetSymbol(CurrencyCode) + (decimal.IsInteger(Price) ? $"{before:n0}" : $"{before:F2}");
    }
}
