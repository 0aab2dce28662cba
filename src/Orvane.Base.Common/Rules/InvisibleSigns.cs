using System.Globalization;
using System.Text;

namespace Orvane.Base.Common.Rules;

/// <summary>Signs that draw nothing in any font.</summary>
public static class InvisibleSigns
{
    /// <summary>Those that Unicode counts among letters, marks and symbols: fillers, selectors of variants, a lost picture.</summary>
    private static readonly (int First, int Last)[] Disguised =
    [
        (0x034F, 0x034F), (0x115F, 0x1160), (0x17B4, 0x17B5), (0x180B, 0x180F), (0x2800, 0x2800), (0x3164, 0x3164), (0xFE00, 0xFE0F),
        (0xFFA0, 0xFFA0), (0xFFFC, 0xFFFC), (0x13441, 0x13442), (0x1D159, 0x1D159), (0xE0000, 0xE0FFF),
    ];

    public static bool Has(Rune sign) => Rune.GetUnicodeCategory(sign) is UnicodeCategory.Control or UnicodeCategory.Format
        || Array.Exists(Disguised, range => sign.Value >= range.First && sign.Value <= range.Last);

    /// <summary>A reader would see nothing. Accents need a letter to stand on.</summary>
    public static bool IsBlank(string text) => text.EnumerateRunes().All(sign => Has(sign) || Rune.IsWhiteSpace(sign)
        || Rune.GetUnicodeCategory(sign) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark);
}
