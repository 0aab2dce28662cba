namespace Quillmoor;

[Awaits("Game room")]
public sealed class GameMachineManager
{
    public void LoadFromServer(AccountInfo info) { }

    /// <summary>Sets up the machines of a game room that has been built.</summary>
    public void FirstAddGameMachine(GameRoom_01_Actor gameroom) { }

    public List<GameMachine> GetGameMachinesInFloor() => [];
}
