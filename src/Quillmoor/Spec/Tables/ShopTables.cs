/*
 * Ties the shops and their gachas to their tables, each loaded when its manager is constructed.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class CashShopSpecManager() : SpecTable<CashShopSpec>("CashshopSpec_CashShop");

/// <summary>
/// Manager and row type differ in name here: the rows are GachaHeroSpec, and the table's name is
/// spelt "Cashshop" with a small second s.
/// </summary>
[Awaits("Shops")]
public sealed class GachaSpecManager() : SpecTable<GachaHeroSpec>("CashshopSpec_GachaHero");

[Awaits("Shops")]
public sealed class HonorShopSpecManager() : SpecTable<HonorShopSpec>("HonorshopSpec_Data");

[Awaits("Shops")]
public sealed class InfiniteShopSpecManager() : SpecTable<InfiniteShopSpec>("InfiniteShopSpec_Data");

[Awaits("Shops")]
public sealed class InfiniteShopGachaTypeSpecManager() : SpecTable<InfiniteShopGachaTypeSpec>("InfiniteShopSpec_GachaType");

[Awaits("Shops")]
public sealed class LuckyShopSpecManager() : SpecTable<LuckyShopSpec>("LuckyShopSpec_Data");

[Awaits("Shops")]
public sealed class LuckyShopGachaSpecManager() : SpecTable<LuckyShopGoldGachaSpec>("LuckyShopSpec_GoldGacha");
