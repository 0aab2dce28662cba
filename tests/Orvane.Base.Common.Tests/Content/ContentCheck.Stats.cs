/*
 * Compares the stats that options, buffs and passives raise with the sets in StatSources, which
 * say what is read from each kind of source. CheckStats goes through options, items and buffs
 * itself and calls CheckPassives once for each group that hands out passives, with the stats
 * allowed for that group. It takes its tables through Again, so the checks that read them must
 * come first.
 */
using Orvane.Network.API.Definitions.Buff;

namespace Orvane.Base.Common.Tests.Content;

// Whatever raises a stat must raise one that is read from there: nothing else would ever show that it does nothing.
public sealed partial class ContentCheck
{
    private void CheckStats()
    {
        CheckedTable<ItemGenOptionSpec> options =
            Again<ItemGenOptionSpec>("ItemGenSpec_Option").Must(row => StatSources.Options.Contains(row.ParamType));
        // An option with frequency 0 can't supply a stat, so each support stat needs at least one
        // option row above 0.
        foreach (ParamType stat in HeroStats.Support.Except(options.Where(row => row.Frequency > 0).Select(row => row.ParamType)))
            problems.Add($"ItemGenSpec_Option: {stat} is 0 for every hero");
        Items.Must(row => !row.IsEquipment || row.MainValueType.ToParamType() != ParamType.Invalid);
        // A factor of 0 changes nothing and may belong to any stat. An animation speed needs a
        // condition to go with it.
        Buffs.Must(row => BuffSpecManager.FactorsOf(row).All(factor => factor.Value == 0 || IsFelt(row, factor.Key)))
            .Must(row => row.AnimationSpeed == 0 || row.ConditionType != UnusualCondition.None);

        CheckPassives("heroes", Heroes.SelectMany(row => (int[])[row.PassiveSkill1, row.PassiveSkill2]), StatSources.OwnPassives);
        CheckPassives("formations", Again<FormationSpec>("FormationSpec_Data").SelectMany(row => (int[])[row.Passive1, row.Passive2]),
            StatSources.Buffs);
        CheckPassives("beds", Again<BedroomSpec>("BedroomSpec_Data").Select(row => row.PassiveID), StatSources.Beds);
        CheckPassives("potions", PassivesOf(ItemSubCategory.CombatConsumable), StatSources.Buffs);
        CheckPassives("provisions", PassivesOf(ItemSubCategory.ExplorationConsumable), new HashSet<ParamType> { ParamType.Exploration_AddItem });
        // These two rules hold for all passives, whoever gives them. A type other than Normal has
        // two halves, each with its own stat and target.
        Passives.Must(row => row.DrainLife == 0 || row.Frequency > 0)
            .Must(row => row.SkillType == PassiveSkillType.Normal || BothHalvesWork(row));

        IEnumerable<int> PassivesOf(ItemSubCategory kind) => Items.Where(row => row.ItemSubCategory == kind).Select(row => row.HasPassiveID);
    }

    private void CheckPassives(string givers, IEnumerable<int> ids, IReadOnlySet<ParamType> read)
    {
        HashSet<int> given = [.. ids];
        // Passives that this group doesn't give pass at once. StatsOf leaves out SumAtk and SumAC,
        // so these two are not held against the giver. A passive given by two groups must satisfy
        // both sets.
        Passives.Must(row => !given.Contains(row.ID) || StatsOf(row).All(read.Contains),
            $"{givers} can only give {string.Join(", ", read)}");
    }

    /// <summary>All stats that the row raises.</summary>
    private static IEnumerable<ParamType> StatsOf(PassiveSkillSpec row) => Enum.GetValues<ParamType>()
        .Where(type => type is not (ParamType.SumAtk or ParamType.SumAC) && PassiveSkillSpecManager.GetMainValueOfSpec(row, type) != 0);

    /// <summary>Healing and thorns are read from the buff itself.</summary>
    private static bool IsFelt(BuffSpec buff, ParamType stat) => stat switch
    {
        ParamType.Regeneration => true,
        ParamType.ReflectDamage => buff.ConditionType == UnusualCondition.Thorn,
        _ => StatSources.Buffs.Contains(stat),
    };

    /// <summary>What is for many works like a buff, and the second half is only read if it is for many.</summary>
    private static bool BothHalvesWork(PassiveSkillSpec row)
    {
        List<ParamType> given = [.. StatsOf(row)];
        // A first half aimed at Self may raise a stat outside StatSources.Buffs, while one with
        // another target may not. The second half must aim at PartyAll or EnemyAll. Both
        // parameters must also have a value other than 0 in the row.
        return given.Contains(row.FirstParameter) && (row.FirstTarget == SkillTargetType.Self || StatSources.Buffs.Contains(row.FirstParameter))
            && given.Contains(row.SecondParameter) && row.SecondTarget is SkillTargetType.PartyAll or SkillTargetType.EnemyAll
            && StatSources.Buffs.Contains(row.SecondParameter);
    }
}
