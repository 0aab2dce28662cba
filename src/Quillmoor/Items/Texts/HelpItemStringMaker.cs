namespace Quillmoor;

public static class HelpItemStringMaker
{
    /// <summary>What a potion does for the party; without one, the invitation to choose.</summary>
    public static string HelpItemDescription(ItemGenBaseSpec? spec, bool isMultiLine)
    {
        if (spec is null) return ConstString.UI_PotionSelectAvailable;
        GameInstance game = GameInstance.Instance;
        PassiveSkillSpec effect = game.PassiveSkillSpec.GetSpecByIdAndLevel(spec.HasPassiveID, level: 0)
            ?? throw new KeyNotFoundException($"Item {spec.UniqueIndex} has no passive skill");
        if (spec.ItemSubCategory != ItemSubCategory.CombatConsumable) return game.StatNameSpec.GetStringOfPassiveSkill(effect, isBlue: true);
        string separator = isMultiLine ? "\n" : ", ";
        return string.Join(separator, Gain(ParamType.SumAtk, effect.Attack), Gain(ParamType.SumAC, effect.Defense), Gain(ParamType.HP, effect.MaxHP));
    }

    /// <summary>Seven digits, or a rise of 0.15 would read 15.000001.</summary>
    private static string Gain(ParamType stat, float share) => StatProcedure.ConvertParamTypeToUiNameString(stat) + " "
        + BBCodeProcedure.SetBBCode(BBCodeType.Blue, $"+{share * 100:G7}%");
}
