/*
 * Indexes language rows by unique name and resolves them to text for one reader. FindByName tries
 * the reader's language first, then Fallback, which derived classes can replace, and fills in the
 * player's name last. FindRandomly picks a row and goes through FindByName too.
 */
using Kestrom.Engine;
using Kestrom.Engine.Log;

namespace Orvane.Base.Common.Texts;

/// <summary>One language table: the reader's text by unique name.</summary>
public class LangSpecManager
{
    private readonly Dictionary<string, LangSpec> nameLangMap = [];
    /// <summary>
    /// Keeps the rows that the map rejects as well, so FindRandomly can land on a nameless row and
    /// return an empty text.
    /// </summary>
    private readonly List<LangSpec> nameLangList;
    private readonly ILangReader reader;
    private readonly Random random;

    public LangSpecManager(ISpecLoader<LangSpec> loader, string specFileName, ILangReader reader, Random random)
    {
        this.reader = reader;
        this.random = random;
        nameLangList = loader.GetAllSpecList();
        foreach (LangSpec row in nameLangList)
        {
            // Bad rows are logged and loading goes on; of several rows with one name, the first
            // stays in the map.
            if (string.IsNullOrEmpty(row.UniqueName)) LoggerQM.Error("name lang spec UniqueName is Null! Korean Content : " + row.Korean);
            else if (!nameLangMap.TryAdd(row.UniqueName, row)) LoggerQM.Error($"[{specFileName}] Duplicated Row name : '{row.UniqueName}'");
        }
    }

    public bool Contains(string uniqueName) => nameLangMap.ContainsKey(uniqueName);

    /// <summary>The text, with the player's name in its place; empty when there is none.</summary>
    public string FindByName(string? uniqueName)
    {
        if (string.IsNullOrEmpty(uniqueName) || !nameLangMap.TryGetValue(uniqueName, out LangSpec? row)) return "";
        // The language is read on each call, so a change of it shows without reloading the table.
        string? text = Some(row.In(reader.Language)) ?? Fallback(row);
        if (text != null) return text.Replace("%USERID%", BBCodeProcedure.SetBBCode(BBCodeType.Green, reader.UserName));
        LoggerQM.Error($"Failed to FindByName({uniqueName})");
        return "";
    }

    /// <summary>The text of any row.</summary>
    public string FindRandomly() => nameLangList.Count == 0 ? "" : FindByName(nameLangList[random.Next() % nameLangList.Count].UniqueName);

    protected virtual string? Fallback(LangSpec row) => Some(row.English) ?? Some(row.Korean);

    /// <summary>
    /// Turns an empty text into null so that the ?? chains move on to the next language.
    /// </summary>
    protected static string? Some(string? text) => string.IsNullOrEmpty(text) ? null : text;
}
