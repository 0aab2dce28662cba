/*
 * Adds nothing of its own to the inherited boost indicator.
 */
namespace Quillmoor;

[Awaits("Inn management")]
public sealed class BoostFloorReinforceIndicator : BoostIndicator;
