/*
 * Ties the table ArcadeShopSpec_RewardGacha to rows of type ArcadeShopRewardGachaSpec, through
 * SpecTable.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class ArcadeShopRewardGachaSpecManager() : SpecTable<ArcadeShopRewardGachaSpec>("ArcadeShopSpec_RewardGacha");
