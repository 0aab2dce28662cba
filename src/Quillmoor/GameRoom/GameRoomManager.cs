namespace Quillmoor;

[Awaits("Game room")]
public sealed class GameRoomManager
{
    public void ResetGuests() { }

    public void ResetClearingHouse() { }
}
