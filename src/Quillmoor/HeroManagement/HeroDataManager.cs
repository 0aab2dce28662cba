namespace Quillmoor;

public sealed class HeroDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
