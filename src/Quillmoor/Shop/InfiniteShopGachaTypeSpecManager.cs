/*
 * Ties InfiniteShopGachaTypeSpec rows to the table InfiniteShopSpec_GachaType through SpecTable.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class InfiniteShopGachaTypeSpecManager() : SpecTable<InfiniteShopGachaTypeSpec>("InfiniteShopSpec_GachaType");
