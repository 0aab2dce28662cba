/*
 * Ties the table ArcadeShopSpec_HeroGacha to rows of type ArcadeShopHeroGachaSpec, through
 * SpecTable.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class ArcadeShopHeroGachaSpecManager() : SpecTable<ArcadeShopHeroGachaSpec>("ArcadeShopSpec_HeroGacha");
