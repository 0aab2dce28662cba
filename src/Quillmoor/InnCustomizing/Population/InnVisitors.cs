/*
 * Keeps a small crowd of temporary level 1 heroes in the inn. PlaceFirstCitizens spreads the first
 * ones over the floors, and Open registers ExchangeCitizens, which then runs at the check interval
 * to age those present, forget those whose actor is gone and let at most one newcomer walk in. All
 * of this works on one list, which CreateCitizen adds to and Forget removes from.
 */
namespace Quillmoor;

/// <summary>Keeps the house from looking empty: some townsfolk are there when it opens, and later one comes for each who leaves.</summary>
public sealed class InnVisitors : SceneComponent
{
    private const int MostCitizens = 6, FloorsWithoutGuests = 1;

    /// <summary>Also those on their way out, whom the queue has dropped.</summary>
    private readonly List<HeroData> citizens = [];

    private static InnCitizenCountManager Citizens => Game.InnCitizenCountManager;

    /// <summary>One for each floor that takes guests.</summary>
    private static int WantedCitizens => Math.Min(MostCitizens, Game.PlayerData.LevelManager.InnLevelCount - FloorsWithoutGuests);

    /// <summary>Behind the loading screen, so that nobody is seen to appear.</summary>
    public IEnumerator<Wait> PlaceFirstCitizens()
    {
        List<FrameTask> placing = [];
        List<LevelData> floors = Game.PlayerData.LevelManager.GetLevelsThatCanBeEnteredFromInventory();
        floors.Sort(static (a, b) => a.Floor.CompareTo(b.Floor));
        // The index wraps around, so with 3 floors in the list the fourth citizen goes to
        // floors[0].
        for (int i = 0; i < WantedCitizens && floors.Count > 0; i++)
            if (CreateCitizen() is { } citizen) placing.Add(Run(Game.HeroSpawnManager.SpawnCitizenOnInit(floors[i % floors.Count], citizen)));
        foreach (FrameTask task in placing) yield return Wait.ForOutcome(task);

        // Or they would all leave together.
        foreach (HeroData citizen in citizens) citizen.InnWanderingTimeQuantum *= Game.RandomGenerator.NextSingle();
    }

    public void Open() =>
        Game.InGameTimeEventManager.RegisterPermanentEvent(Citizens.CheckInterval, Citizens.CheckInterval, ExchangeCitizens);

    private void ExchangeCitizens()
    {
        if (Game.TutorialManager.IsPlayingTutorial) return;
        // Backwards, because Forget removes from the list while it is being walked.
        for (int i = citizens.Count - 1; i >= 0; i--)
        {
            HeroData citizen = citizens[i];
            // A missing actor can also mean that it is still being created, and such a citizen has
            // to stay listed.
            if (citizen.Actor.Exists()) Age(citizen);
            else if (!Game.PlayerData.HeroManager.IsCreatingActor(citizen)) Forget(citizen);
        }

        // Those on their way out still count, so a replacement comes only once an actor is gone,
        // at the earliest in the same run.
        if (citizens.Count >= WantedCitizens || !Game.InnHeroCountManager.IsAdmitting) return;
        // The floor is drawn first, so that no citizen is created and listed when there is none to
        // walk onto.
        if (HeroSpawnManager.SelectRandomFloor() is { } floor && CreateCitizen() is { } newcomer) Run(WalkIn(newcomer, floor));
    }

    private static void Age(HeroData citizen)
    {
        // Whoever has been sent off is no longer in this queue and so is not sent off a second
        // time.
        if (!Citizens.InnWanderingCitizens.Contains(citizen)) return;
        // With an interval of 5 and 12 left, the checks give 7, 2 and -3, so the citizen leaves at
        // the third.
        citizen.InnWanderingTimeQuantum -= Citizens.CheckInterval;
        if (citizen.InnWanderingTimeQuantum > 0) return;
        Citizens.RemoveHeroFromQueue(citizen);
        citizen.Actor!.Tactics.SetPreemptiveTactics(ClientConstants.Tactics_InnLeaving);
    }

    private static IEnumerator<Wait> WalkIn(HeroData citizen, LevelData floor)
    {
        HeroSpawnManager spawner = Game.HeroSpawnManager;
        yield return Wait.For(spawner.SpawnHero(citizen, floor, enterOnInit: true, HeroSpawnManager.SelectRandomDoor(), ActorFoeType.Citizen));
        // Without an actor the citizen is not queued, and a later ExchangeCitizens forgets it.
        if (citizen.Actor is not null) spawner.AddHeroOrCitizenToProperQueue(citizen);
    }

    private void Forget(HeroData citizen)
    {
        citizens.Remove(citizen);
        HeroProcedure.RemoveHeroActorOnly(citizen);
        Game.HeroSpawnManager.RemoveImmediately(citizen);
    }

    /// <summary>Of a kind that is not in the inn yet.</summary>
    private HeroData? CreateCitizen()
    {
        // Compares the actor name and not the unique name, so specs that share an actor count as
        // one kind.
        List<HeroSpec> kinds = Game.HeroSpec.CitizenList.FindAll(kind => !citizens.Exists(citizen => citizen.HeroSpec.ActorName == kind.ActorName));
        if (kinds.Count == 0) return null;
        HeroSpec drawn = kinds[Game.RandomGenerator.Next() % kinds.Count];
        HeroData newcomer = Game.PlayerData.HeroManager.CreateHeroDataWithoutActor(drawn.UniqueName, ClientConstants.GenerateTempID(), level: 1);
        // Listed before there is an actor, so that the next call already leaves this kind out.
        citizens.Add(newcomer);
        return newcomer;
    }
}
