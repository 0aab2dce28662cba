/*
 * Words a trade condition for display. GetConditionString asks in turn whether the type is a
 * level, a stat, a class or a gender; each TradeRules converter answers Invalid or None when the
 * type is not of its kind, which leads on to the next. A type that none of them knows is shown as
 * its bare number.
 */
namespace Quillmoor;

/// <summary>Puts a condition of a request into words.</summary>
public static class MercenaryConditionTypeProcedure
{
    public static string GetConditionString(MercenaryConditionType type, float value)
    {
        if (type == MercenaryConditionType.HeroMinLevel) return string.Format(ConstString.UI_MercenaryTradeHeroRequiredLevel, (int)value);
        if (TradeRules.ToParamType(type) is var stat and not ParamType.Invalid) return GetParamTypeConditionString(stat, value);
        if (TradeRules.ToClassType(type) is var calling and not ClassType.Invalid) return GetClassTypeConditionString(calling);
        if (TradeRules.ToGenderType(type) is var gender and not GenderType.None) return GetSexTypeConditionString(gender);
        return value.ToString(CultureInfo.InvariantCulture);
    }

    /// <param name="value">Below 1 it is a chance.</param>
    public static string GetParamTypeConditionString(ParamType type, float value)
    {
        string name = Game.StatNameSpec.FindByType(type);
        // A value of .25 reads as 25%, and 1500.7 as 1500 with digit grouping, the fraction being
        // cut off. Exactly 1 counts as an amount, not as 100%.
        return string.Format(ConstString.UI_MercenaryBroker_ConditionStatFormat, value < 1 ? $"{name} {value * 100:0}%" : $"{name} {(int)value:n0}");
    }

    public static string GetClassTypeConditionString(ClassType type) =>
        string.Format(ConstString.UI_MercenaryBroker_ConditionClassFormat, Game.HeroClassTypeNameLang.FindByName(type.ToString()));

    /// <summary>
    /// Shares the class format, and every type other than Male gets the female word.
    /// </summary>
    public static string GetSexTypeConditionString(GenderType type) => string.Format(
        ConstString.UI_MercenaryBroker_ConditionClassFormat, type == GenderType.Male ? ConstString.UI_SexMale : ConstString.UI_SexFemale);
}
