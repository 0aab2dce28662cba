using System.Globalization;
using System.Text.RegularExpressions;

namespace Orvane.Base.Common.Tests.Texts;

/// <summary>Reads every text that ships with the game in the languages that are written: English, Spanish and Portuguese.</summary>
public partial class ContentTextsTests
{
    private static readonly string content = FindContent();
    private static readonly string folder = Path.Combine(content, "texts");
    private static readonly object[] values = [.. Enumerable.Range(1, 9).Select(i => (object)i)];

    public static TheoryData<string> Tables => [.. Directory.GetFiles(folder, "*.csv").Select(f => Path.GetFileNameWithoutExtension(f)).Order()];

    [Theory]
    [MemberData(nameof(Tables))]
    public void EveryTextIsTranslatedAlike(string table)
    {
        var lines = File.ReadAllLines(Path.Combine(folder, table + ".csv"));
        var columns = lines[0].Split(',').Length;
        var faults = lines.Where(l => l.Split(',').Length != columns).Select(l => "a bare comma: " + l).ToList();

        var rows = Read(table);
        faults.AddRange(rows.GroupBy(r => r.Name).Where(g => g.Count() > 1).Select(g => g.Key + " stands there twice"));
        foreach (var (name, texts) in rows)
        {
            if (texts.Any(string.IsNullOrEmpty))
            {
                faults.Add(name + " lacks a language");
                continue;
            }
            var english = texts[0]!;
            foreach (var text in texts)
            {
                if (!Placeholders(text!).SequenceEqual(Placeholders(english))) faults.Add($"{name} fills other places: {text}");
                if (Opening().Count(text!) != Regex.Count(text!, @"\[-\]")) faults.Add($"{name} leaves a color open: {text}");
                if (text!.Length > Math.Max(english.Length * 1.35 + 1, english.Length + 10)) faults.Add($"{name} will not fit: {text}");
                if (Formatted(text) is { } error) faults.Add($"{name}: {error}");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>A text that nobody wrote shows as nothing, without a word in the log.</summary>
    [Theory]
    [InlineData("HeroSpec_Data", "UiNameId", "HeroName")]
    [InlineData("HeroSpec_Data", "UiDescriptionId", "HeroDesc")]
    [InlineData("HeroSpec_Data", "Personality", "HeroPersonalityName")]
    [InlineData("HeroSpec_Data", "Personality", "HeroPersonalityDesc")]
    [InlineData("SkillSpec_Data", "UiNameId", "SkillName")]
    [InlineData("SkillSpec_Data", "UiDescriptionId", "SkillDesc")]
    [InlineData("SkillSpec_PassiveSkill", "UiNameId", "SkillName")]
    [InlineData("SkillSpec_PassiveSkill", "UiDescriptionId", "SkillDesc")]
    [InlineData("SpeechSpec_Data", "Speech", "Speech")]
    [InlineData("ItemGenSpec_BaseItem", "UiNameId", "ItemName")]
    [InlineData("ItemGenSpec_BaseItem", "DropPlace", "Location")]
    [InlineData("ItemGenSpec_BaseItem", "UsePlace", "Location")]
    [InlineData("InnManagementSpec_Data", "ClassNameId", "InnManagement")]
    [InlineData("InnManagementSpec_Data", "NextLevelStrUniqueName", "InnManagement")]
    [InlineData("InnManagementSpec_Data", "FloorInfoStrUniqueName", "InnManagement")]
    [InlineData("LevelActorSpec_Data", "UiId", "LevelActorName")]
    [InlineData("LevelActorSpec_Data", "MoreInfoUiId", "Information")]
    [InlineData("MenuSpec_Category", "UiNameId", "MenuCategory")]
    [InlineData("MenuSpec_Item", "UiNameId", "MenuItem")]
    public void EveryTextThatTablesAskForIsWritten(string table, string column, string texts)
    {
        var written = Read($"LangSpec{texts}_Data").Select(r => r.Name).ToHashSet();
        var lines = File.ReadAllLines(Path.Combine(content, "tables", table + ".csv")).Select(l => l.Split(',')).ToList();
        var columns = lines[0].Index().Where(c => c.Item.TrimEnd([.. "0123456789"]) == column).Select(c => c.Index).ToList();
        var asked = lines.Skip(1).SelectMany(l => columns.Where(c => c < l.Length).Select(c => l[c].Trim()))
            .Where(name => name.Length > 0 && !name.Equals("none", StringComparison.OrdinalIgnoreCase)).Distinct().ToList();

        Assert.NotEmpty(asked);
        Assert.Empty(asked.Except(written));
    }

    private static List<(string? Name, string?[] Texts)> Read(string table)
    {
        var source = new FolderTableSource(folder);
        return table == "LangSpecStat_Data"
            ? [.. new SpecLoader<StatNameLangSpec>(source, table).GetAllSpecList().Select(r => (r.ParamType.ToString(), Texts(r.English, r.Spanish, r.Portuguese)))]
            : [.. new SpecLoader<LangSpec>(source, table).GetAllSpecList().Select(r => (r.UniqueName, Texts(r.English, r.Spanish, r.Portuguese)))];

        static string?[] Texts(params string?[] texts) => texts;
    }

    private static IEnumerable<string> Placeholders(string text) => Placeholder().Matches(text).Select(m => m.Groups[1].Value).Order();

    /// <summary>What is wrong with the text as a format; places with a name are filled before the numbered ones.</summary>
    private static string? Formatted(string text)
    {
        try
        {
            _ = string.Format(CultureInfo.InvariantCulture, NamedPlace().Replace(text, ""), values);
            return null;
        }
        catch (FormatException error)
        {
            return error.Message;
        }
    }

    private static string FindContent()
    {
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(here.FullName, "Quillmoor.slnx"))) here = here.Parent!;
        return Path.Combine(here.FullName, "content");
    }

    [GeneratedRegex(@"\{([+\w]+)[^}]*\}|%USERID%")]
    private static partial Regex Placeholder();

    [GeneratedRegex(@"\{[+a-zA-Z]\w*\}")]
    private static partial Regex NamedPlace();

    [GeneratedRegex(@"\[([0-9A-F]{6}|\{\d\})\]")]
    private static partial Regex Opening();
}
