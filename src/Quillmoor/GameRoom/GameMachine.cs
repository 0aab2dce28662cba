/*
 * Holds a room, an optional hero and a finish time as plain settable values.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class GameMachine
{
    public GameRoom_01_Actor Gameroom { get; set; }

    public HeroData? User { get; set; }

    public UTCDateTime FinishTime { get; set; }
}
