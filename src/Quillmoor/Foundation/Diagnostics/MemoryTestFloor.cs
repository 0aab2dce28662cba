namespace Quillmoor;

/// <summary>Where the memory tests put their bodies and props.</summary>
internal static class MemoryTestFloor
{
    /// <summary>Heroes of these kinds are left alone.</summary>
    private static readonly string[] SparedKinds = ["10", "04"];

    /// <summary>The first that a guest could enter now.</summary>
    public static LevelData? Find() => Game.PlayerData.LevelManager.GetLevelsThatCanBeEnteredFromInventory().FirstOrDefault();

    public static IEnumerable<HeroData> TestHeroes() => Game.PlayerData.HeroManager.AllHiredHeroes
        .Where(hero => !SparedKinds.Any(kind => hero.HeroSpec.UniqueName.Contains(kind, StringComparison.Ordinal)));

    /// <summary>Makes a body and stands it in the middle of the floor.</summary>
    public static IEnumerator<Wait> Place(HeroData hero, LevelData floor)
    {
        yield return Wait.For(Game.PlayerData.HeroManager.CreateActor(hero));
        hero.Actor?.SetPosition(floor.LvRendering!.Owner.Position);
    }
}
