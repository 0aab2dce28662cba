/*
 * Finds a guest condition by the place of its row.
 */
namespace Orvane.Base.Common.Spec;

public sealed class ArcadeGuestConditionSpecManager(ITableSource tables)
    : SpecTable<ArcadeGuestConditionSpec>(tables, SharedConstants.SpecName_GameRoomGuestConditionSpec)
{
    /// <summary>
    /// Counts from 1, so 0 gives null, as does an index past the end.
    /// </summary>
    public ArcadeGuestConditionSpec? Find(int uniqueIndex) => SpecList.ElementAtOrDefault(uniqueIndex - 1);
}
