/*
 * Gathers the bonuses that the formulas of this class add to the hero's own value or multiply it
 * by. AddItemValue and RelicAddValue walk the equipment, while passives and the bed are read
 * through PassiveSkillSpecManager.GetMainValueOfSpec. The caller decides whether a figure is added
 * as points or used as a share.
 */
namespace Orvane.Base.Common.Heroes;

// What equipment, passive skills and a night's sleep add to a stat.
public abstract partial class HeroStats
{
    /// <summary>Main values and options. An item whose main value is no stat gives nothing at all.</summary>
    public float AddItemValue(ParamType mainType)
    {
        float sum = 0;
        foreach (ItemInstance? item in Equipments)
        {
            if (item?.BaseSpec is not { } spec) continue;
            ParamType itemType = spec.MainValueType.ToParamType();
            if (itemType == ParamType.Invalid) continue;
            if (itemType == mainType) sum += item.MainValue;
            for (int slot = 0; slot < item.Options.Length; slot++)
            {
                int option = item.Options[slot];
                // The marker for an empty option is tested before the lookup, and an option that
                // isn't found is null and matches no stat. OptionValues is read at the same slot,
                // so it must be as long as Options. Matches stack: a main value of 50 with options
                // of 5 and 7 for the same stat gives 62.
                if (option != ItemGenOptionSpec.InvalidOptionIndex && Items.FindOption(option)?.ParamType == mainType) sum += item.OptionValues[slot];
            }
        }
        return sum;
    }

    /// <summary>Main values only.</summary>
    public float RelicAddValue(ParamType mainType)
    {
        float sum = 0;
        foreach (ItemInstance? item in Equipments)
        {
            // An empty slot or a missing spec makes the left side null, which equals no stat.
            if (item?.BaseSpec?.MainValueType.ToParamType() == mainType) sum += item.MainValue;
        }
        return sum;
    }

    /// <summary>
    /// Shares are summed here too: relics of 0.1 and 0.05 give 0.15.
    /// </summary>
    public float RelicMulValue(ParamType mainType) => RelicAddValue(mainType);

    public float AddPassiveSkillValue(ParamType mainType)
    {
        float sum = 0;
        IReadOnlyList<PassiveSkillSpec?> passives = Skill.PassiveSkillRows;
        for (int i = 0; i < passives.Count; i++)
        {
            if (passives[i] is not { } passive) continue;
            bool appliesToOwner = passive.SkillType == PassiveSkillType.Normal
                || passive.FirstParameter == mainType
                || (passive.SecondTarget == SkillTargetType.PartyAll && passive.SecondParameter == mainType);
            // A Normal passive passes the test whatever its parameters are, but only the column of
            // the asked stat is read, so one that doesn't raise this stat adds 0.
            if (appliesToOwner) sum += PassiveSkillSpecManager.GetMainValueOfSpec(passive, mainType);
        }
        return sum;
    }

    /// <summary>Unlike a hero's own passives, a bed also raises mastery.</summary>
    public float AddBedroomBuffPassiveSkillValue(ParamType mainType) => BedroomBuff is not { } buff ? 0 : mainType switch
    {
        ParamType.ExplorationPoint => buff.ExplorationPoint,
        ParamType.BlacksmithPoint => buff.BlacksmithPoint,
        ParamType.CookPoint => buff.CookPoint,
        ParamType.AlchemyPoint => buff.AlchemyPoint,
        ParamType.BuildPoint => buff.BuildPoint,
        ParamType.SumAtk or ParamType.SumAC or ParamType.Exploration_HeroExp or ParamType.Exploration_AddItem => 0,
        _ => PassiveSkillSpecManager.GetMainValueOfSpec(buff, mainType),
    };

    /// <summary>Shares add up to one factor; they do not compound.</summary>
    public float MultiplyBuffPercentage(ParamType type) => FactorOfBuffs(type) + AddPassiveSkillValue(type) + AddBedroomBuffPassiveSkillValue(type);
}
