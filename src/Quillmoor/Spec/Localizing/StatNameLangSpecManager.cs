namespace Quillmoor;

/// <summary>What the stats of heroes and items are called in the reader's language.</summary>
public sealed class StatNameLangSpecManager
{
    private readonly Dictionary<ParamType, StatNameLangSpec> StatNameLangMap = [];
    private readonly ILangReader reader;

    public StatNameLangSpecManager(ISpecLoader<StatNameLangSpec> loader, ILangReader reader)
    {
        this.reader = reader;
        foreach (StatNameLangSpec row in loader.GetAllSpecList())
            if (!StatNameLangMap.TryAdd(row.ParamType, row))
                LoggerQM.Error($"[StatNameLangSpec] Duplicated StatNameLangSpec name : '{row.ParamType}'");
    }

    public static StatNameLangSpecManager Create() =>
        new(GameTables.Load<StatNameLangSpec>(ClientConstants.SpecName_LangSpec_Stat), GameTables.Reader.Player);

    public bool Contains(ParamType pType) => StatNameLangMap.ContainsKey(pType);

    /// <summary>Empty where the reader's language has no name for it; a stat without a row is an error.</summary>
    public string FindByType(ParamType pType)
    {
        StatNameLangSpec row = StatNameLangMap.GetValueOrDefault(pType)
            ?? throw new KeyNotFoundException("Failed to find StatNameLangSpec : " + pType);
        return reader.Language switch
        {
            LanguageType.English => row.English,
            LanguageType.Korean => row.Korean,
            LanguageType.Chinese => row.Chinese,
            LanguageType.Japanese => row.Japanese,
            LanguageType.Indonesian => row.Indonesian,
            LanguageType.Spanish => row.Spanish,
            LanguageType.Portuguese => row.Portuguese,
            _ => string.IsNullOrEmpty(row.English) ? row.Korean : row.English,
        } ?? "";
    }

    /// <summary>What a passive skill does, like "P. Attack +12.5%".</summary>
    public string GetStringOfPassiveSkill(PassiveSkillSpec pSpec, bool isBlue)
    {
        ParamType stat = PassiveSkillSpecManager.GetTypeOfSpec(pSpec);
        float value = PassiveSkillSpecManager.GetMainValueOfSpec(pSpec, stat);

        // Seven digits, or a rise of 0.15 would read 15.000001.
        string gain = stat.IsShareInPassives() ? $"+{value * 100:G7}%" : $"+{(int)value:n0}";
        return $"{FindByType(stat)} {(isBlue ? BBCodeProcedure.SetBBCode(BBCodeType.Blue, gain) : gain)}";
    }
}
