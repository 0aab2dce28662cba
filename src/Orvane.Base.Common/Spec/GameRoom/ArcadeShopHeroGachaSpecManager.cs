/*
 * Draws a hero row at random from those that share a table index, with Frequency as the weight.
 */
namespace Orvane.Base.Common.Spec;

public sealed class ArcadeShopHeroGachaSpecManager(ITableSource tables)
    : SpecTable<ArcadeShopHeroGachaSpec>(tables, SharedConstants.SpecName_GameRoomClearingHouseHeroGachaSpec)
{
    public ArcadeShopHeroGachaSpec HeroGachaSpec(int tableIndex, Random random) =>
        SpecList.Where(row => row.TableIndex == tableIndex).ToGachaTable(row => row.Frequency, random).SelectRandomItem();
}
