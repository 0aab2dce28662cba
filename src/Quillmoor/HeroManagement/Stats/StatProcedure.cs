namespace Quillmoor;

public static class StatProcedure
{
    /// <summary>Stats are worked out when asked for, so all that a changed hero needs is its kind.</summary>
    public static void Refresh(HeroData heroData) => ArgumentNullException.ThrowIfNull(heroData.HeroSpec);

    public static ParamType ConvertToParamType(ItemMainValueType type) => type.ToParamType();

    public static string ConvertParamTypeToUiNameString(ParamType paramType) => Game.StatNameSpec.FindByType(paramType);
}
