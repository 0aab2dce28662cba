/*
 * Declares a module controller that adds nothing to its base class.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class ScenarioDungeonController : ModuleDungeonControllerBase;
