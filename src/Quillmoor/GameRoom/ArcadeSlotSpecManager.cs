/*
 * Ties the table ArcadeSpec_Slot to rows of type ArcadeSlotSpec, through SpecTable.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class ArcadeSlotSpecManager() : SpecTable<ArcadeSlotSpec>("ArcadeSpec_Slot");
