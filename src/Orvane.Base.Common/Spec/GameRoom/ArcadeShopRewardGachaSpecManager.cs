/*
 * Draws a reward row at random from those that share a table index, with Frequency as the weight.
 */
namespace Orvane.Base.Common.Spec;

public sealed class ArcadeShopRewardGachaSpecManager(ITableSource tables)
    : SpecTable<ArcadeShopRewardGachaSpec>(tables, SharedConstants.SpecName_GameRoomClearingHouseRewardGachaSpec)
{
    public ArcadeShopRewardGachaSpec RewardGachaSpec(int tableIndex, Random random) =>
        SpecList.Where(row => row.TableIndex == tableIndex).ToGachaTable(row => row.Frequency, random).SelectRandomItem();
}
