using System.Globalization;
using System.Text;

namespace Hearth;

/// <summary>Signs as a person sees them, however many characters they have: letters with their accents, flags, families.</summary>
public static class Graphemes
{
    /// <summary>Below it, each character is a sign of its own.</summary>
    private const char FirstMark = '\u0300';

    /// <summary>Letters that take no room although they count as letters, spaces or marks.</summary>
    private const string Fillers = "\u034F\u115F\u1160\u17B4\u17B5\u180B\u180C\u180D\u180F\u3164\uFFA0";

    /// <summary>They join the letters on both sides into one, as most Indian scripts do.</summary>
    private const string Joiners = "\u094D\u09CD\u0ACD\u0B4D\u0C4D\u0D4D";

    /// <summary>Of the sign that begins here, with everything invisible around it: a caret in between would seem not to move.</summary>
    public static int LengthAt(ReadOnlySpan<char> text, int start)
    {
        if (IsPlain(text[start]) && (start + 1 == text.Length || IsPlain(text[start + 1]))) return 1;
        int end = start;
        for (bool isSeen = false; end < text.Length;)
        {
            int next = end + StringInfo.GetNextTextElementLength(text[end..]);
            bool isVisible = !IsInvisible(text[end..next]);
            if (isVisible && isSeen && !(Joiners.Contains(text[end - 1]) && char.IsLetter(text[end]))) break;
            isSeen |= isVisible;
            end = next;
        }

        return end - start;
    }

    /// <summary>By nature, in any font: what only controls the letters beside it.</summary>
    public static bool IsInvisible(Rune letter) => !Rune.IsWhiteSpace(letter)
        && (Rune.GetUnicodeCategory(letter) is UnicodeCategory.Control or UnicodeCategory.Format
            || letter.Value is >= 0xFE00 and <= 0xFE0F or >= 0xE0100 and <= 0xE01EF
            || (letter.IsBmp && Fillers.Contains((char)letter.Value)));

    private static bool IsInvisible(ReadOnlySpan<char> sign)
    {
        foreach (Rune letter in sign.EnumerateRunes())
            if (!IsInvisible(letter)) return false;
        return true;
    }

    private static bool IsPlain(char letter) => letter is < FirstMark and not '\u00AD';
}
