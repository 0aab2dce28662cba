namespace Orvane.Base.Common.Heroes;

/// <summary>All kinds of heroes, monsters and guests, with their evolution forms.</summary>
public sealed class HeroSpecManager
{
    private readonly Dictionary<string, HeroSpec> byName = [];
    private readonly Dictionary<(int SetId, int EvolutionLevel), HeroSpec> evolutions = [];
    private readonly Random random;
    private readonly Predicate<string>? isSkipped;

    /// <param name="isSkipped">Names that this edition leaves out of the collection.</param>
    public HeroSpecManager(
        ISpecLoader<HeroSpec> heroes, ISpecLoader<HeroPersonalitySpec> personalities, Random random, Predicate<string>? isSkipped = null)
    {
        this.random = random;
        this.isSkipped = isSkipped;
        PersonalityList = personalities.GetAllSpecList();
        Reload(heroes);
    }

    public List<HeroSpec> HeroList { get; private set; } = [];

    public List<HeroSpec> FriendList { get; private set; } = [];

    public List<HeroSpec> CitizenList { get; private set; } = [];

    public List<HeroSpec> NoblesseList { get; private set; } = [];

    /// <summary>What the hero collection shows, by name and evolution.</summary>
    public List<HeroSpec> CollectableHeroSpecs { get; private set; } = [];

    /// <summary>The player's own figure.</summary>
    public HeroSpec? UserSpec { get; private set; }

    public List<HeroPersonalitySpec> PersonalityList { get; }

    /// <summary>The step of an ascending list of running sums in which the value lies. It must lie in one between start and last.</summary>
    public static int FindIndexOfProb(List<int> list, int val, int start, int last)
    {
        while (true)
        {
            int mid = start + (last - start) / 2;
            if (val < list[mid]) last = mid - 1;
            else if (val >= list[mid + 1]) start = mid + 1;
            else return mid;
        }
    }

    /// <summary>Takes the kinds from a table that has just been read; the personalities stay.</summary>
    public void Reload(ISpecLoader<HeroSpec> heroes)
    {
        HeroList = heroes.GetAllSpecList();
        byName.Clear();
        evolutions.Clear();
        foreach (HeroSpec hero in HeroList)
        {
            hero.SkillSpecNames.AddRange(
                [hero.Skill1, hero.Skill2, hero.Skill3, hero.Skill4, hero.Skill5, hero.Skill6, hero.Skill7, hero.Skill8, hero.Skill9, hero.Skill10]);
            hero.PassiveSkillIDs.AddRange([hero.PassiveSkill1, hero.PassiveSkill2]);
            byName[hero.UniqueName] = hero;
            if (hero.IsCollectable) evolutions.Add((hero.SetID, hero.EvolutionLevel), hero);
        }
        FriendList = HeroList.FindAll(hero => hero.BaseFoeType == ActorFoeType.Friend);
        CitizenList = HeroList.FindAll(hero => hero.BaseFoeType == ActorFoeType.Citizen);
        NoblesseList = HeroList.FindAll(hero => hero.BaseFoeType == ActorFoeType.Noblesse);
        UserSpec = HeroList.FindLast(hero => hero.BaseFoeType == ActorFoeType.User);
        CollectableHeroSpecs =
        [
            .. HeroList.Where(hero => hero.IsCollectable && isSkipped?.Invoke(hero.UniqueName) != true)
                .OrderBy(hero => hero.UiNameId, StringComparer.Ordinal).ThenBy(hero => hero.EvolutionLevel),
        ];
    }

    public HeroSpec FindByName(string uniqueName) =>
        byName.GetValueOrDefault(uniqueName) ?? throw new KeyNotFoundException("Failed to find HeroSpecName : " + uniqueName);

    public bool ContainsHeroSpecByName(string uniqueName) => byName.ContainsKey(uniqueName);

    public HeroSpec FindByActorName(string actorName) => HeroList.First(hero => hero.ActorName == actorName);

    /// <summary>The next evolution form, or null after the last.</summary>
    public HeroSpec? FindEvolvedByName(string uniqueName) => FindEvolvedByName(FindByName(uniqueName));

    public HeroSpec? FindEvolvedByName(HeroSpec current) => evolutions.GetValueOrDefault((current.SetID, current.EvolutionLevel + 1));

    public HeroSpec? FindBeforeEvolution(HeroSpec evolved) => evolutions.GetValueOrDefault((evolved.SetID, evolved.EvolutionLevel - 1));

    /// <param name="evolutionLevel">As players read it, from 1.</param>
    public HeroSpec? FindEvolution(HeroSpec hero, int evolutionLevel) => evolutions.GetValueOrDefault((hero.SetID, evolutionLevel - 1));

    /// <summary>The personality of that name.</summary>
    public HeroPersonalitySpec? Find(string uniqueName) => PersonalityList.Find(personality => personality.UniqueName == uniqueName);

    public HeroSpec SelectDeliveryMan() => CitizenList[random.Next() % CitizenList.Count];

    public HeroSpec SelectRandomNoblesse() => NoblesseList[random.Next() % NoblesseList.Count];

    /// <summary>Any friend or citizen.</summary>
    public HeroSpec SelectRandomCitizen()
    {
        int index = random.Next() % (FriendList.Count + CitizenList.Count);
        return index < FriendList.Count ? FriendList[index] : CitizenList[index - FriendList.Count];
    }
}
