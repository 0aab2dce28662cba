/*
 * Declares a class without members that carries only an Awaits mark.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class FusionControl;
