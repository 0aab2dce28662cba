namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class EventDungeonController : ModuleDungeonControllerBase;
