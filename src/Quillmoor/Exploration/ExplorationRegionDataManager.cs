namespace Quillmoor;

[Awaits("Exploration")]
public sealed class ExplorationRegionDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
