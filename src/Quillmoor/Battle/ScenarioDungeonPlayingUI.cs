/*
 * A concrete form of the abstract playing UI, adding nothing to it.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class ScenarioDungeonPlayingUI : ModuleDungeonPlayingUIBase;
