namespace Quillmoor;

[Awaits("Game room")]
public sealed class GameMachineManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Game room")]
public sealed class GameRoomManager;

[Awaits("Game room")]
public sealed class GameRoomEventControl;
