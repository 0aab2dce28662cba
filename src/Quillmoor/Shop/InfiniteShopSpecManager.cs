/*
 * Ties InfiniteShopSpec rows to the table InfiniteShopSpec_Data through SpecTable.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class InfiniteShopSpecManager() : SpecTable<InfiniteShopSpec>("InfiniteShopSpec_Data");
