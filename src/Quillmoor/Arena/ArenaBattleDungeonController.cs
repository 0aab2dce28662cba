namespace Quillmoor;

[Awaits("Arena")]
public sealed class ArenaBattleDungeonController : ModuleDungeonControllerBase;
