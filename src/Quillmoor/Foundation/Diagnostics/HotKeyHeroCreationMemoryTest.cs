namespace Quillmoor;

/// <summary>For developers: makes bodies of hired heroes and removes them again, to see what stays in memory.</summary>
public static class HotKeyHeroCreationMemoryTest
{
    private static readonly List<HeroData> HeroList = [];
    private static bool creating;

    public static void CreateHero() => Game.Run(CreateHero(1));

    public static void CreateRemoveHero20() => Game.Run(CreateHeroRemove(20));

    public static void CreateRemoveHero100() => Game.Run(CreateHeroRemove(100));

    public static void RemoveHero() => RemoveHero(1);

    /// <summary>Hides the oldest body now and removes it later.</summary>
    public static void RemoveHeroDelayed()
    {
        if (TakeOldest() is { } hero) HeroProcedure.RemoveHeroDelayed(hero);
    }

    /// <summary>The bodies have gone with their scene.</summary>
    public static void Forget()
    {
        HeroList.Clear();
        creating = false;
    }

    private static IEnumerator<Wait> CreateHeroRemove(int count)
    {
        yield return Wait.For(CreateHero(count));
        RemoveHero(count);
    }

    private static IEnumerator<Wait> CreateHero(int count)
    {
        for (int i = 0; i < count; i++)
        {
            yield return Wait.For(SpawnHero());
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"Creating {i}"));
        }
    }

    private static IEnumerator<Wait> SpawnHero()
    {
        yield return Wait.Until(() => !creating);
        creating = true;
        try
        {
            // A hero who is in the inn already has a body.
            if (MemoryTestFloor.TestHeroes().FirstOrDefault(one => !HeroList.Contains(one) && !one.Actor.Exists()) is not { } hero) yield break;
            if (MemoryTestFloor.Find() is not { } floor) yield break;
            yield return Wait.For(MemoryTestFloor.Place(hero, floor));
            HeroList.Add(hero);
        }
        finally
        {
            creating = false;
        }
    }

    private static void RemoveHero(int count)
    {
        for (; count > 0 && TakeOldest() is { } hero; count--) HeroProcedure.RemoveHeroActorOnly(hero);
    }

    private static HeroData? TakeOldest()
    {
        if (HeroList is not [{ } oldest, ..]) return null;
        HeroList.RemoveAt(0);
        return oldest;
    }
}
