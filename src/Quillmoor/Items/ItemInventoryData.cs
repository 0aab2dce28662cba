namespace Quillmoor;

public sealed class ItemInventoryData
{
    public void LoadFromServer(AccountInfo info) { }
}
