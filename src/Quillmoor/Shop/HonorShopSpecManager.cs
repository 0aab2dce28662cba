/*
 * Ties HonorShopSpec rows to the table HonorshopSpec_Data through SpecTable.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class HonorShopSpecManager() : SpecTable<HonorShopSpec>("HonorshopSpec_Data");
