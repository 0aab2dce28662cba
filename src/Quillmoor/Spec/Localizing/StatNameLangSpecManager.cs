namespace Quillmoor;

public sealed class StatNameLangSpecManager() : SpecTable<StatNameLangSpec>("LangSpecStat_Data");
