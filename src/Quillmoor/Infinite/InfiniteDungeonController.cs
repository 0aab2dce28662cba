namespace Quillmoor;

[Awaits("Infinite dungeon")]
public sealed class InfiniteDungeonController : ModuleDungeonControllerBase;
