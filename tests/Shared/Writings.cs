namespace Quillmoor.Testing;

/// <summary>What people write: pictures of several parts, words from right to left, Indian scripts, loose accents, halves of signs.</summary>
internal static class Writings
{
    /// <summary>What one Backspace takes stands between two bars.</summary>
    public static readonly string[] InSigns =
    [
        "❤️| |h|i", "👨‍👩‍👧‍👦|🇪🇸|1️⃣|👍🏽|!", " |ש|ל|ו|ם", "שָׁ|ל|וֹ|ם| |a|b|c| |1|2", "مَ|ر|ح|ب|ا|،| |ل|ا| |٣|%",
        "न|म|स्ते| |क्षि", "த|மி|ழ்", "ส|วั|ส|ดี",
        "é̂̂|x", "\u0301|a", "a|\uD83D|b|\uDC4D", "a\u200B|b\u2060\u200E\u3164|c", "\u2068\u2067", "여|관|客", "　|\u2003|a",
    ];

    public static IEnumerable<string> Whole => InSigns.Select(signs => signs.Replace("|", ""));
}
