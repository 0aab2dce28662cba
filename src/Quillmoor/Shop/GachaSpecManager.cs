/*
 * Ties GachaHeroSpec rows to the table CashshopSpec_GachaHero through SpecTable.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class GachaSpecManager() : SpecTable<GachaHeroSpec>("CashshopSpec_GachaHero");
