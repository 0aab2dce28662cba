/*
 * Ties the table ArcadeSpec_Guest to rows of type ArcadeGuestSpec, through SpecTable.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class ArcadeGuestSpecManager() : SpecTable<ArcadeGuestSpec>("ArcadeSpec_Guest");
