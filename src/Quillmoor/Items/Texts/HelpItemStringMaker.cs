/*
 * Puts the effect of a consumable into words by looking up its passive skill. Combat consumables
 * list their gains in attack, defence and health here, while other items leave the wording to
 * StatNameSpec. The result can hold BBCode, which callers that need plain text must remove.
 */
namespace Quillmoor;

public static class HelpItemStringMaker
{
    /// <summary>What a potion does for the party; without one, the invitation to choose.</summary>
    public static string HelpItemDescription(ItemGenBaseSpec? spec, bool isMultiLine)
    {
        if (spec is null) return ConstString.UI_PotionSelectAvailable;
        // An item without its passive skill at level 0 throws, naming the item, instead of showing
        // an empty text.
        PassiveSkillSpec effect = Game.PassiveSkillSpec.GetSpecByIdAndLevel(spec.HasPassiveID, level: 0)
            ?? throw new KeyNotFoundException($"Item {spec.UniqueIndex} has no passive skill");
        if (spec.ItemSubCategory != ItemSubCategory.CombatConsumable) return Game.StatNameSpec.GetStringOfPassiveSkill(effect, isBlue: true);
        (ParamType Stat, float Share)[] gains = [(ParamType.SumAtk, effect.Attack), (ParamType.SumAC, effect.Defense), (ParamType.HP, effect.MaxHP)];
        // Gains of zero are left out: attack 0.15 and health 0.1 give "+15%" and "+10%" behind
        // their names, and no gain at all gives an empty string.
        return string.Join(isMultiLine ? "\n" : ", ", gains.Where(gain => gain.Share > 0).Select(gain => Gain(gain.Stat, gain.Share)));
    }

    /// <summary>Seven digits, or a rise of 0.15 would read 15.000001.</summary>
    private static string Gain(ParamType stat, float share) => StatProcedure.ConvertParamTypeToUiNameString(stat) + " "
        + BBCodeProcedure.SetBBCode(BBCodeType.Blue, $"+{share * 100:G7}%");
}
