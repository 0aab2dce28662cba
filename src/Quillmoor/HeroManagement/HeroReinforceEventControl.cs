/*
 * Declares a sealed type that adds no members of its own.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class HeroReinforceEventControl;
