/*
 * Takes the call for all product costs and does nothing.
 */
namespace Quillmoor;

[Awaits("Shops")]
public static class CashShopCostProcedure
{
    public static void GetAllProductsCost() { }
}
