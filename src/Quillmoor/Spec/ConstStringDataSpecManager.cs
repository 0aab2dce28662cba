using System.Reflection;

namespace Quillmoor;

/// <summary>Fills <see cref="ConstString"/> in one language, and knows its texts in all of them.</summary>
public class ConstStringDataSpecManager
{
    private readonly Dictionary<string, LangSpec> specMap = [];

    private ConstStringDataSpecManager(ITableSource tables)
    {
        foreach (LangSpec row in new SpecLoader<LangSpec>(tables, SharedConstants.SpecName_ConstStringDataSpec_Data).GetAllSpecList())
        {
            if (!string.IsNullOrEmpty(row.UniqueName)) specMap[row.UniqueName] = row;
        }
    }

    public static ConstStringDataSpecManager Create(ITableSource tables, LanguageType language)
    {
        ConstStringDataSpecManager manager = new(tables);
        manager.Reload(language);
        return manager;
    }

    /// <summary>Texts that are already on the screen stay until their widgets are set again.</summary>
    public void Reload(LanguageType type)
    {
        foreach (FieldInfo text in typeof(ConstString).GetFields()) text.SetValue(null, GetValue(text.Name, type));
    }

    public string GetValue(string uniqueName, LanguageType type)
    {
        if (!specMap.TryGetValue(uniqueName, out LangSpec? row)) throw new KeyNotFoundException("CONSTSTRING ERROR : " + uniqueName);
        return row.In(type) ?? row.English ?? row.Korean ?? "";
    }
}
