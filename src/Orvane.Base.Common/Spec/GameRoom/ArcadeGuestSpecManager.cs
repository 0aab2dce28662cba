/*
 * Finds an arcade guest by the place of its row.
 */
namespace Orvane.Base.Common.Spec;

public sealed class ArcadeGuestSpecManager(ITableSource tables) : SpecTable<ArcadeGuestSpec>(tables, SharedConstants.SpecName_GameRoomGuestSpec)
{
    /// <summary>
    /// Counts from 0 and throws outside the table.
    /// </summary>
    public ArcadeGuestSpec GetTargetArcadeGuestSpec(int gameMachineIndex) => SpecList[gameMachineIndex];
}
