namespace Hearth;

/// <summary>Where a line may end: after spaces, and between the signs of scripts that are written without spaces.</summary>
internal static class LineBreaks
{
    private const int ShortWord = 3;

    private const string NeverFirst = "、。，．！？：；）」』】〉》〕ー々…”’!?,.:;)]}%", NeverLast = "（「『【〈《〔“‘([{";

    /// <summary>Only for a word that is too long for its line.</summary>
    public static bool AllowedInWord(char before) => before == '-';

    public static bool Allowed(char before, char after)
    {
        if (after == ' ') return false;
        if (before == ' ') return true;
        return (IsSign(before) || IsSign(after)) && !NeverFirst.Contains(after) && !NeverLast.Contains(before);
    }

    /// <summary>Between two figures a dash stays with both: "48 - 93".</summary>
    public static bool SplitsRange(ReadOnlySpan<char> text, int at)
    {
        int dash = IsDash(text[at]) ? at : at - 2;
        return dash >= 2 && dash + 2 < text.Length && IsDash(text[dash]) && text[dash - 1] == ' ' && text[dash + 1] == ' '
            && char.IsDigit(text[dash + 2]) && (char.IsDigit(text[dash - 2]) || text[dash - 2] is 'º' or '%');
    }

    /// <summary>A short word that opens a sentence reads on with the next: "The door is open. I" is no line.</summary>
    /// <param name="at">Where the next line would begin.</param>
    public static bool LeavesOpening(ReadOnlySpan<char> text, int at)
    {
        int end = at - 1, start = text[..end].LastIndexOf(' ') + 1;
        return end - start is > 0 and <= ShortWord && start >= 2 && char.IsLetter(text[end - 1]) && text[start - 2] is '.' or '!' or '?' or '…';
    }

    private static bool IsDash(char letter) => letter is '-' or '–' or '~';

    private static bool IsSign(char letter) =>
        letter is >= '\u3000' and <= '\u30FF' or >= '\u3400' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF'
        || char.IsSurrogate(letter);
}
