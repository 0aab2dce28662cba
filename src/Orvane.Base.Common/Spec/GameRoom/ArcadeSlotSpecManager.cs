/*
 * Loads the slot machine's marks and adds nothing to the base table.
 */
namespace Orvane.Base.Common.Spec;

public sealed class ArcadeSlotSpecManager(ITableSource tables) : SpecTable<ArcadeSlotSpec>(tables, SharedConstants.SpecName_GameRoomSlotMachineSpec);
