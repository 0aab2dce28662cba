namespace Quillmoor;

/// <summary>Who of a party is seen working, and who waits for a turn.</summary>
public sealed class HeroLaborEventPartyWorkerControl
{
    /// <summary>One for each door.</summary>
    public const int MaxWorkHeroCount = 2;

    public List<HeroData> WorkingHeroes { get; } = [];

    public List<HeroData> WorkingReadyHeroes { get; } = [];

    public bool NeedsWorker => WorkingHeroes.Count < MaxWorkHeroCount && WorkingReadyHeroes.Count > 0;

    public void Init(List<HeroData> heroes)
    {
        WorkingHeroes.Clear();
        WorkingReadyHeroes.Clear();
        WorkingReadyHeroes.AddRange(heroes);
        while (NeedsWorker) PromoteOneOf(WorkingReadyHeroes);
    }

    /// <summary>One of these waiting heroes, by chance, becomes a worker.</summary>
    public HeroData PromoteOneOf(List<HeroData> candidates)
    {
        HeroData hero = candidates[Game.RandomGenerator.Next() % candidates.Count];
        WorkingReadyHeroes.Remove(hero);
        WorkingHeroes.Add(hero);
        return hero;
    }

    public void Relieve(HeroData worker)
    {
        WorkingHeroes.Remove(worker);
        WorkingReadyHeroes.Add(worker);
    }
}
