using System.Text;

namespace Orvane.Base.Common.Rules;

/// <summary>How names of players and guilds are written and compared.</summary>
public static class NameRules
{
    /// <summary>
    /// What was typed or pasted, as it is asked for, shown and saved: words with single blanks between them, and nothing that only a machine sees.
    /// The server refuses a name in any other form.
    /// </summary>
    public static string Clean(string typed)
    {
        string seen = string.Concat(typed.EnumerateRunes().Where(sign => Rune.IsWhiteSpace(sign) || !InvisibleSigns.Has(sign)));
        return string.Join(' ', seen.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)).Normalize(NormalizationForm.FormC);
    }

    public static bool AreOne(string name, string other) => KeyOf(name) == KeyOf(other);

    /// <summary>The same for spellings that differ only in case or in form.</summary>
    public static string KeyOf(string name) => name.Normalize(NormalizationForm.FormKC).ToUpperInvariant();
}
