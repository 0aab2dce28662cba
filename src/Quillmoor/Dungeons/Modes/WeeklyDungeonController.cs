namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class WeeklyDungeonController : ModuleDungeonControllerBase;
