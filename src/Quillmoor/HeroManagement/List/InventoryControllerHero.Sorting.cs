namespace Quillmoor;

public sealed partial class InventoryControllerHero
{
    /// <summary>Heroes that are equal in everything keep their order.</summary>
    public static void SortHeroList(List<HeroData> allHeros, HeroSortingType sortingMethod, bool isAscending, bool actionTypeFirst, bool usingLocked)
    {
        List<HeroSortingType> phases = SortingTypeExtentions.SortingMethodPhases(sortingMethod, actionTypeFirst, usingLocked);
        HeroData[] heroes = [.. allHeros];

        // Stats are costly, and the late phases are seldom reached: a value is worked out when it is first needed.
        float?[,] values = new float?[heroes.Length, phases.Count];
        string?[] names = new string?[heroes.Length];
        int[] order = [.. Enumerable.Range(0, heroes.Length)];
        Array.Sort(order, Compare);
        for (int i = 0; i < order.Length; i++) allHeros[i] = heroes[order[i]];

        int Compare(int a, int b)
        {
            for (int phase = 0; phase < phases.Count; phase++)
            {
                int result = phases[phase] == HeroSortingType.HeroName
                    ? string.Compare(Name(a), Name(b), StringComparison.CurrentCulture)
                    : Value(b, phase).CompareTo(Value(a, phase));
                if (result != 0) return result;
            }

            return a - b;
        }

        string Name(int hero) => names[hero] ??= Game.HeroNameLangSpec.FindByName(heroes[hero].HeroSpec.UiNameId);

        float Value(int hero, int phase) => values[hero, phase] ??= SortingTypeExtentions.GetValue(phases[phase], heroes[hero], isAscending);
    }

    /// <summary>Keeps heroes of any chosen class and any chosen grade. Where no class or no grade is chosen, all of them pass.</summary>
    public static List<HeroData> FilterHeroList(List<HeroData> heroList, List<HeroFilteringType> filters)
    {
        if (FilteringTypeExtentions.IsAll(filters)) return heroList;
        List<ClassType> classes = [.. filters.Select(ClassOf).Where(type => type != ClassType.Invalid)];
        List<HeroFilteringType> grades = filters.FindAll(entry => entry.IsGrade());
        return heroList.FindAll(hero => (classes.Count == 0 || classes.Contains(hero.HeroSpec.HeroClassType))
            && (grades.Count == 0 || grades.Exists(entry => entry.Covers(hero.HeroSpec.Grade))));
    }

    private static ClassType ClassOf(HeroFilteringType entry) => entry switch
    {
        HeroFilteringType.Dealer => ClassType.Dealer,
        HeroFilteringType.Tanker => ClassType.Tanker,
        HeroFilteringType.Supporter => ClassType.Supporter,
        HeroFilteringType.Archer => ClassType.Archer,
        HeroFilteringType.Magician => ClassType.Magician,
        _ => ClassType.Invalid,
    };
}
