namespace Quillmoor;

[Awaits("Quests")]
public sealed class AdventDungeonController : ModuleDungeonControllerBase;
