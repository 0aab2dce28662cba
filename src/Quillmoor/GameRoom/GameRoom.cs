/*
 * Declares the managers of the game room with empty methods, so that calling them changes nothing.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class GameMachineManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Game room")]
public sealed class GameRoomManager
{
    public void ResetGuests() { }

    public void ResetClearingHouse() { }
}

[Awaits("Game room")]
public sealed class GameRoomEventControl;
