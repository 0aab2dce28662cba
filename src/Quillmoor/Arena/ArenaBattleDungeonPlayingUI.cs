namespace Quillmoor;

[Awaits("Arena")]
public sealed class ArenaBattleDungeonPlayingUI : ModuleDungeonPlayingUIBase;
