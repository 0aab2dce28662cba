namespace Quillmoor;

public sealed class HeroDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    [Awaits("Heroes")]
    public void RefreshHeroInventory(int invenSize, Dictionary<long, HeroInfo> heroes) { }
}
