/*
 * Keeps two lists of heroes, the hired and the visited, which start empty and can be changed in
 * content but not replaced. The lookup by id walks the hired list alone, so a hero who is only
 * visiting isn't found by it. The methods here that make a record from a spec add it to neither
 * list.
 */
namespace Quillmoor;

[Awaits("Heroes")]
public sealed class HeroDataManager
{
    public List<HeroData> AllHiredHeroes { get; } = [];

    public List<HeroData> AllVisitedHeroes { get; } = [];

    public void LoadFromServer(AccountInfo info) { }

    public void RefreshHeroInventory(int invenSize, Dictionary<long, HeroInfo> heroes) { }

    /// <summary>One of the player's heroes; null if there is none with that id.</summary>
    public HeroData? TryFindById(long instanceID) => AllHiredHeroes.Find(hero => hero.InstanceID == instanceID);

    /// <summary>A hero to look at, known to nobody.</summary>
    public static HeroData CreateDummyHeroData(HeroSpec spec, int level) => new(spec) { CurrentLevel = level };

    public HeroData CreateHeroDataWithActor(string uniqueName, long instanceID, int level, long exp, int reinforceLevel, object? skillInfo,
        bool isHired, bool isLocked, int explorationPoint, int blacksmithPoint, int cookPoint, int alchemyPoint, int buildPoint) =>
        new(GameInstance.Instance.HeroSpec.FindByName(uniqueName)!);

    public IEnumerator<Wait> WaitForActorCreationgDone(HeroData? heroData)
    {
        yield break;
    }
}
