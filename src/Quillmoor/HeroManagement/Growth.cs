/*
 * Declares three classes without members, each carrying an Awaits mark for "Heroes".
 */
namespace Quillmoor;

[Awaits("Heroes")]
public sealed class FusionControl;

[Awaits("Heroes")]
public sealed class HeroEvolutionEventControl;

[Awaits("Heroes")]
public sealed class HeroReinforceEventControl;
