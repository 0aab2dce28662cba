namespace Quillmoor;

[Awaits("Game room")]
public sealed class GameRoomManager
{
    public void ResetGuests() { }

    public void ResetClearingHouse() { }

    /// <summary>Registers the seats of a game room that has been built.</summary>
    public void AddSit(GameRoom_01_Actor gameRoom) { }
}
