namespace Orvane.Base.Common.Rules;

public static class InventorySizes
{
    /// <summary>An inventory of this size can't be extended.</summary>
    public static bool IsMax(int size) => size >= SharedConstants.InventoryMaxSize;
}
