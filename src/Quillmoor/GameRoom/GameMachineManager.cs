namespace Quillmoor;

[Awaits("Game room")]
public sealed class GameMachineManager
{
    public void LoadFromServer(AccountInfo info) { }
}
