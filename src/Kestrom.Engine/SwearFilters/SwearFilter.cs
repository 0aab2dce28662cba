using System.Text.RegularExpressions;

namespace Kestrom.Engine.SwearFilters;

/// <summary>Masks words in texts that players write. A word may be a regular expression; the longest one that fits wins.</summary>
public sealed class SwearFilter(IEnumerable<string> swearList, char replaceCharacter)
{
    private readonly Regex? pattern = swearList.OrderByDescending(word => word.Length).ToList() is { Count: > 0 } words
        ? new Regex(string.Join('|', words), RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)
        : null;

    public bool Contains(string text) => pattern?.IsMatch(text) == true;

    public string Replace(string text) => pattern?.Replace(text, match => new string(replaceCharacter, match.Length)) ?? text;
}
