/*
 * Ties the table ArcadeShopSpec_EquipGacha to rows of type ArcadeShopEquipGachaSpec, through
 * SpecTable.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class ArcadeShopEquipGachaSpecManager() : SpecTable<ArcadeShopEquipGachaSpec>("ArcadeShopSpec_EquipGacha");
