/*
 * Draws a material row at random from those that share a table index, with Frequency as the
 * weight.
 */
namespace Orvane.Base.Common.Spec;

public sealed class ArcadeShopMaterialGachaSpecManager(ITableSource tables)
    : SpecTable<ArcadeShopMaterialGachaSpec>(tables, SharedConstants.SpecName_GameRoomClearingHouseMaterialGachaSpec)
{
    public ArcadeShopMaterialGachaSpec MaterialGachaSpec(int tableIndex, Random random) =>
        SpecList.Where(row => row.TableIndex == tableIndex).ToGachaTable(row => row.Frequency, random).SelectRandomItem();
}
