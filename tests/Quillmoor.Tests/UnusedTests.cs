using System.Text.RegularExpressions;

namespace Quillmoor.Tests;

/// <summary>Who looks for a value or a class finds those that count. What the game doesn't use stands apart, in folders named Unused.</summary>
public sealed partial class UnusedTests
{
    private static readonly string Sources = Path.GetFullPath(Path.Combine(Content.Folder, "..", "src"));

    private static readonly ILookup<bool, string> Code = Files("*.cs").ToLookup(file => Folders(file).Contains("Unused"), Read);

    /// <summary>They name the classes of their keywords by the last part.</summary>
    private static readonly IEnumerable<string> Scripts =
        Directory.EnumerateFiles(Path.Combine(Content.Folder, "tactics"), "*", SearchOption.AllDirectories)
            .Select(file => Word().Replace(File.ReadAllText(file), "TacticsCondition$0 TacticsAction$0"));

    /// <summary>How often the living code has each word.</summary>
    private static readonly Dictionary<string, int> Words =
        Code[false].Concat(Scripts).SelectMany(code => Word().Matches(code)).CountBy(word => word.Value).ToDictionary();

    [Fact]
    public void AConstantIsReadOrStandsApart()
    {
        List<string[]> used = [.. Code[false].SelectMany(Constants)], unused = [.. Files("*.Unused.cs").Select(Read).SelectMany(Constants)];
        Dictionary<string, int> declared = used.SelectMany(names => names).CountBy(name => name).ToDictionary();
        Assert.NotEmpty(unused);
        Assert.Empty(used.Where(names => !names.Any(IsRead)).SelectMany(names => names));
        Assert.Empty(unused.Where(names => names.Any(IsRead)).SelectMany(names => names));

        bool IsRead(string name) => Words.GetValueOrDefault(name) > declared.GetValueOrDefault(name);
    }

    [Fact]
    public void NobodyNamesAClassThatStandsApart()
    {
        IEnumerable<string> apart = Code[true].SelectMany(Classes).Except(Code[false].SelectMany(Classes));
        Assert.NotEmpty(apart);
        Assert.Equal([], apart.Where(Words.ContainsKey));
    }

    /// <summary>A file may hold several classes that use each other, so only those with a file of their own are looked at.</summary>
    [Fact]
    public void AClassIsNamedElsewhereOrStandsApart()
    {
        IEnumerable<string> tools = new[] { "tools", "bench" }
            .SelectMany(folder => Directory.EnumerateFiles(Path.Combine(Sources, "..", folder), "*.cs", SearchOption.AllDirectories))
            .Select(File.ReadAllText);
        Dictionary<string, int> files = Code[false].Concat(Scripts).Concat(tools)
            .SelectMany(code => Word().Matches(code).Select(word => word.Value).Distinct()).CountBy(word => word).ToDictionary();
        IEnumerable<KeyValuePair<string, int>> alone = Code[false].Where(code => !IsFoundWithoutItsName().IsMatch(code))
            .Select(code => Classes(code).ToArray()).Where(classes => classes.Length == 1).CountBy(classes => classes[0]);
        Assert.Equal([], alone.Where(type => files[type.Key] == type.Value).Select(type => type.Key));
    }

    private static IEnumerable<string> Files(string names) => Directory.EnumerateFiles(Sources, names, SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(Sources, file)).Where(file => !Folders(file).Contains("obj"));

    private static string[] Folders(string file) => file.Split(Path.DirectorySeparatorChar);

    private static string Read(string file) => Comment().Replace(File.ReadAllText(Path.Combine(Sources, file)), "");

    private static IEnumerable<string> Classes(string code) => Class().Matches(code).Select(type => type.Groups[1].Value);

    /// <summary>What one declaration names belongs together, like the places in a row.</summary>
    private static IEnumerable<string[]> Constants(string code) => Constant().Matches(code)
        .Select(constant => (string[])[constant.Groups["name"].Value, .. Another().Matches(constant.Value).Select(name => name.Groups[1].Value)]);

    [GeneratedRegex("(?<!:)//.*")]
    private static partial Regex Comment();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    /// <summary>By its methods or the path of an operation. The last is for tests.</summary>
    [GeneratedRegex(@"[(\]] ?this \w|\bextension ?[(<]|\[(Sample|Operation)\b|class (\w+(Share|Family)|ServerProgram)\b")]
    private static partial Regex IsFoundWithoutItsName();

    [GeneratedRegex(@"^(?:\w+ )*(?:class|struct|record|enum|interface) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Class();

    [GeneratedRegex(@"^ +(\w+ )*((const|static readonly) [^=;({]*?(?<name>\w+)( = [^;]*)?;|static [\w.<>?\[\]]+ (?<name>\w+) \{ get; set; \})",
        RegexOptions.Multiline)]
    private static partial Regex Constant();

    [GeneratedRegex(@", (\w+) = ")]
    private static partial Regex Another();
}
