/*
 * Ties the table ArcadeSpec_GuestCondition to rows of type ArcadeGuestConditionSpec, through
 * SpecTable.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class ArcadeGuestConditionSpecManager() : SpecTable<ArcadeGuestConditionSpec>("ArcadeSpec_GuestCondition");
