/*
 * Gives the CashShopSpec rows of CashshopSpec_CashShop through SpecTable's members.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class CashShopSpecManager() : SpecTable<CashShopSpec>("CashshopSpec_CashShop");
