namespace Quillmoor;

[Awaits("Exploration")]
public sealed class ExplorationManager
{
    public void LoadFromServer(AccountInfo info) { }
}
