namespace Quillmoor;

[Awaits("Game room")]
public sealed class GameRoomEventControl;
