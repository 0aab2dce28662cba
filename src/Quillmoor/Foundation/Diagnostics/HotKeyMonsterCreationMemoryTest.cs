/*
 * Keeps a list of test monsters, oldest first, and makes them in two steps: records first, then
 * bodies for those records that have none. The buttons start these steps as coroutines, singly or
 * as a full round that ends with removal. The creating flag lets one record be made at a time.
 */
namespace Quillmoor;

/// <summary>For developers: makes records and bodies of monsters and removes them again, to see what stays in memory.</summary>
public static class HotKeyMonsterCreationMemoryTest
{
    private const string TestMonster = "FatRat_01";

    private static readonly List<HeroData> MonsterList = [];
    private static bool creating;

    public static void CreateMonster() => Game.Run(CreateMonsterData(1));

    public static void CreateMonsterDataOnly20() => Game.Run(CreateMonsterData(20));

    public static void CreateMonsterActorsForAllMonsters() => Game.Run(SpawnMonsterActorsForAllMonsters());

    public static void CreateRemoveMonster20() => Game.Run(CreateMonsterRemove(20));

    public static void CreateRemoveMonster100() => Game.Run(CreateMonsterRemove(100));

    public static void RemoveMonster() => RemoveMonster(1);

    public static void RemoveMonsterAll() => RemoveMonster(MonsterList.Count);

    /// <summary>The records stay, and can have new bodies.</summary>
    public static void RemoveMonsterAllActors() => MonsterList.ForEach(HeroProcedure.RemoveHeroActorOnly);

    /// <summary>The bodies have gone with their scene.</summary>
    public static void Forget()
    {
        MonsterList.Clear();
        // The flag falls with the list, so that the next creation doesn't wait for one that is
        // gone.
        creating = false;
    }

    private static IEnumerator<Wait> CreateMonsterRemove(int count)
    {
        yield return Wait.For(CreateMonsterData(count));
        yield return Wait.For(SpawnMonsterActorsForAllMonsters());
        // Empties the whole list, so monsters that earlier commands made leave as well. It also
        // runs when no floor was open and the records got no bodies.
        RemoveMonsterAll();
    }

    private static IEnumerator<Wait> CreateMonsterData(int count)
    {
        for (int i = 0; i < count; i++) yield return Wait.For(SpawnMonsterDataOnly());
    }

    private static IEnumerator<Wait> SpawnMonsterDataOnly()
    {
        yield return Wait.Until(() => !creating);
        creating = true;
        try
        {
            // A record alone, with a temporary ID and without a body;
            // SpawnMonsterActorsForAllMonsters gives it one later.
            MonsterList.Add(Game.PlayerData.HeroManager.CreateHeroDataWithoutActor(TestMonster, ClientConstants.GenerateTempID(), level: 1,
                explorationPoint: 0, blacksmithPoint: 0, cookPoint: 0, alchemyPoint: 0, buildPoint: 0));
        }
        finally
        {
            creating = false;
        }
    }

    private static IEnumerator<Wait> SpawnMonsterActorsForAllMonsters()
    {
        if (MemoryTestFloor.Find() is not { } floor) yield break;
        // The count is read again on each turn, because other commands can change the list while a
        // body is being made.
        for (int i = 0; i < MonsterList.Count; i++)
        {
            // Pressing the button again makes no second body: with three records of which the
            // second has a body, only 0 and 2 get one.
            if (MonsterList[i].Actor.Exists()) continue;
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"CreatingActor {i}"));
            yield return Wait.For(MemoryTestFloor.Place(MonsterList[i], floor));
        }
    }

    private static void RemoveMonster(int count)
    {
        // Asking for more than there are is allowed: 100 asked with 20 in the list takes 20. They
        // are copied out and cut from the list before the removal starts, so the list no longer
        // holds them when RemoveHero runs.
        List<HeroData> leaving = MonsterList.GetRange(0, Math.Min(count, MonsterList.Count));
        MonsterList.RemoveRange(0, leaving.Count);
        leaving.ForEach(HeroProcedure.RemoveHero);
    }
}
