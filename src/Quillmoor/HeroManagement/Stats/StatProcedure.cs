namespace Quillmoor;

public static class StatProcedure
{
    /// <summary>Stats are worked out when asked for. Only health has to follow a change: nobody has more than the most.</summary>
    public static void Refresh(HeroData heroData)
    {
        ArgumentNullException.ThrowIfNull(heroData.HeroSpec);
        HeroProcedure.ModifylHp(heroData, 0);
    }

    public static ParamType ConvertToParamType(ItemMainValueType type) => type.ToParamType();

    public static string ConvertParamTypeToUiNameString(ParamType paramType) => Game.StatNameSpec.FindByType(paramType);
}
