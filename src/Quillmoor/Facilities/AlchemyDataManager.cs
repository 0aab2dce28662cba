namespace Quillmoor;

[Awaits("Facilities")]
public sealed class AlchemyDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
