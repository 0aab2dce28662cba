/*
 * Reads LuckyShopGoldGachaSpec rows through SpecTable under the table name
 * LuckyShopSpec_GoldGacha.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class LuckyShopGachaSpecManager() : SpecTable<LuckyShopGoldGachaSpec>("LuckyShopSpec_GoldGacha");
