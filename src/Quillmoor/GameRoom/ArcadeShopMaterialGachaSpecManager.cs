/*
 * Ties the table ArcadeShopSpec_MaterialGacha to rows of type ArcadeShopMaterialGachaSpec, through
 * SpecTable.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class ArcadeShopMaterialGachaSpecManager() : SpecTable<ArcadeShopMaterialGachaSpec>("ArcadeShopSpec_MaterialGacha");
