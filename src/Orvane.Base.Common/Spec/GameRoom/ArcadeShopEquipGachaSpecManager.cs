/*
 * Finds an equipment row by its place, or draws one at random from a group of rows.
 */
namespace Orvane.Base.Common.Spec;

public sealed class ArcadeShopEquipGachaSpecManager(ITableSource tables)
    : SpecTable<ArcadeShopEquipGachaSpec>(tables, SharedConstants.SpecName_GameRoomClearingHouseEquipGachaSpec)
{
    /// <summary>
    /// Counts from 1; null outside the table.
    /// </summary>
    public ArcadeShopEquipGachaSpec? GetTargetArcadeShopEquipGachaSpec(int index) => SpecList.ElementAtOrDefault(index - 1);

    /// <summary>
    /// Rows of other table indexes take no part; Frequency is the weight.
    /// </summary>
    public ArcadeShopEquipGachaSpec EquipGachaSpec(int tableIndex, Random random) =>
        SpecList.Where(row => row.TableIndex == tableIndex).ToGachaTable(row => row.Frequency, random).SelectRandomItem();
}
