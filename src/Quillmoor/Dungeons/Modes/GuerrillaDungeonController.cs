namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class GuerrillaDungeonController : ModuleDungeonControllerBase;
