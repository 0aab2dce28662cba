namespace Quillmoor;

public sealed class LocalStorageDataManager
{
    public void Load() { }
}
