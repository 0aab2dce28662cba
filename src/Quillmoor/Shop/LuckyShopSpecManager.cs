/*
 * Reads LuckyShopSpec rows through SpecTable under the table name LuckyShopSpec_Data.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class LuckyShopSpecManager() : SpecTable<LuckyShopSpec>("LuckyShopSpec_Data");
