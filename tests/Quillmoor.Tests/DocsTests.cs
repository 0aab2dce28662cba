/*
 * Holds README.md and the pages in docs against the repository. Each test runs once per page,
 * picks one kind of mention out of the text with a generated regular expression (examples, paths
 * and links, dotted names, options), and looks for it in the code or on the disk. Pages are named
 * relative to Root, which is the folder above the content.
 */
using System.Text.RegularExpressions;

namespace Quillmoor.Tests;

/// <summary>The pages quote real code and point at real files, so they can't grow stale unnoticed.</summary>
public sealed partial class DocsTests
{
    private static readonly string Root = Path.GetFullPath(Path.Combine(Content.Folder, ".."));
    private static readonly string[] CodeFolders = ["src", "tests", "tools", "bench"];
    /// <summary>
    /// These belong to the dotnet command itself, so no code of the repository has to take them.
    /// </summary>
    private static readonly string[] OptionsOfDotnet = ["--project", "--self-contained"];

    /// <summary>
    /// Built at the first use and then shared by the pages, so the sources are split into words
    /// only once.
    /// </summary>
    private static readonly Lazy<HashSet<string>> Words = new(() =>
    [
        .. CodeIn(CodeFolders).SelectMany(file => Word().Matches(File.ReadAllText(file)).Select(word => word.Value)),
    ]);

    public static TheoryData<string> Pages => ["README.md", .. Directory.GetFiles(Path.Combine(Root, "docs"), "*.md").Select(Relative)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void ExamplesAreQuotedFromCodeThatIsBuilt(string page)
    {
        IEnumerable<string> sources = CodeIn(CodeFolders).Select(file => Squeeze(File.ReadAllText(file)));
        string text = Read(page);
        MatchCollection examples = Example().Matches(text);
        // A fence the expression can't match, such as one left unclosed, would otherwise go
        // unchecked. The two counts reveal it.
        Assert.Equal(Regex.Count(text, "```csharp"), examples.Count);
        foreach (Match example in examples)
        {
            // Blanks and line breaks are taken out on both sides, so an example may be indented or
            // wrapped differently from its source.
            string code = Squeeze(example.Groups[1].Value);
            Assert.True(sources.Any(source => source.Contains(code)), $"No source file has this example of {page}:\n{example.Groups[1]}");
        }
    }

    [Theory]
    [MemberData(nameof(Pages))]
    public void PathsAndLinksLeadSomewhere(string page)
    {
        string text = Read(page), folder = Path.GetDirectoryName(page)!;
        // Paths in the text count from the root and may end a sentence, hence the trimmed full
        // stop. Links count from the page's own folder.
        IEnumerable<string> named = PathInText().Matches(text).Select(path => path.Value.TrimEnd('.'))
            .Concat(Link().Matches(text).Select(link => Path.Combine(folder, link.Groups[1].Value)));
        Assert.DoesNotContain(named, path => !Path.Exists(Path.Combine(Root, path)));
    }

    /// <summary>
    /// Each part is looked up by itself: `Chat.Post` passes if both words occur somewhere in the
    /// code, even apart from each other.
    /// </summary>
    [Theory]
    [MemberData(nameof(Pages))]
    public void WhatIsNamedWithItsClassIsThere(string page) =>
        Assert.DoesNotContain(Member().Matches(Read(page)).Select(name => name.Value), name => !name.Split('.').All(Words.Value.Contains));

    /// <summary>By the game, the tools or the measurements.</summary>
    [Theory]
    [MemberData(nameof(Pages))]
    public void OptionsAreTaken(string page)
    {
        string takers = string.Concat(CodeIn("src/Quillmoor.Desktop", "tools", "bench").Select(File.ReadAllText));
        IEnumerable<string> named = Option().Matches(Read(page)).Select(option => option.Value).Except(OptionsOfDotnet);
        // An option counts as taken if it stands in the code as a whole string, quotes included,
        // so --foo isn't satisfied by "--foobar".
        Assert.DoesNotContain(named, option => !takers.Contains($"\"{option}\""));
    }

    private static IEnumerable<string> CodeIn(params string[] folders) =>
        folders.SelectMany(folder => Directory.EnumerateFiles(Path.Combine(Root, folder), "*.cs", SearchOption.AllDirectories));

    private static string Relative(string file) => Path.GetRelativePath(Root, file);

    private static string Read(string page) => File.ReadAllText(Path.Combine(Root, page));

    private static string Squeeze(string code) => string.Concat(code.Where(letter => !char.IsWhiteSpace(letter)));

    [GeneratedRegex("```csharp\n(.*?)```", RegexOptions.Singleline)]
    private static partial Regex Example();

    /// <summary>
    /// The last condition rejects patterns: src/a*.cs names no single file and isn't matched, not
    /// even in part.
    /// </summary>
    [GeneratedRegex(@"(?<![\w/])(src|tests|tools|content|docs)/[\w./-]+(?![\w./*-])")]
    private static partial Regex PathInText();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    [GeneratedRegex(@"(?<=`)[A-Z]\w+(\.[A-Z]\w+)+(?=[`(<])")]
    private static partial Regex Member();

    [GeneratedRegex(@"(?<![\w-])--[a-z][a-z-]+")]
    private static partial Regex Option();

    /// <summary>
    /// Colons and # are not among the letters allowed, so web addresses and links to headings are
    /// left out.
    /// </summary>
    [GeneratedRegex(@"\]\(([\w./-]+)\)")]
    private static partial Regex Link();
}
