namespace Quillmoor;

[Awaits("Exploration")]
public sealed class ExplorationRegionDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    public void UnlockRegion(int index) { }
}
