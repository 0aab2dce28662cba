/*
 * Ties the table ArcadeShopSpec_Data to rows of type ArcadeShopDataSpec, through SpecTable.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class ArcadeShopDataSpecManager() : SpecTable<ArcadeShopDataSpec>("ArcadeShopSpec_Data");
