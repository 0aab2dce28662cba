/*
 * Declares a type without members that carries the Dungeons mark.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class StageDataManager;
