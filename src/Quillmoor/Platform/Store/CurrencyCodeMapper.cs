/*
 * Translates currency codes into the symbols shown with prices, by searching a fixed table from
 * top to bottom. An unknown code is noted in the log and gives an empty text, so callers always
 * get a string, never null.
 */
namespace Quillmoor;

public static class CurrencyCodeMapper
{
    /// <summary>
    /// Rows needn't be sorted, as the search is linear, but each needs a symbol that isn't null,
    /// since null means not found. Several codes share a symbol, such as $ for USD and CAD, so a
    /// symbol can't be turned back into its code. Some rows repeat the code as the symbol, such as
    /// DZD.
    /// </summary>
    private static readonly (string Code, string Symbol)[] Symbols =
    [
        ("AED", "Dh"), ("AFN", "Af"), ("ALL", "Lek"), ("AMD", "֏"), ("ARS", "$"), ("AUD", "$"), ("AZN", "₼"), ("BAM", "KM"),
        ("BDT", "৳"), ("BGN", "лв."), ("BHD", "BD"), ("BND", "$"), ("BOB", "$b"), ("BRL", "R$"), ("BYR", "Br"), ("BZD", "BZ$"),
        ("CAD", "$"), ("CHF", "fr."), ("CLP", "$"), ("CNY", "¥"), ("COP", "$"), ("CRC", "₡"), ("CSD", "Din."), ("CZK", "Kč"),
        ("DKK", "kr."), ("DOP", "RD$"), ("DZD", "DZD"), ("EEK", "kr"), ("EGP", "E£"), ("ETB", "ETB"), ("EUR", "€"), ("GBP", "£"),
        ("GEL", "₾"), ("GTQ", "Q"), ("HKD", "HK$"), ("HNL", "L."), ("HRK", "kn"), ("HUF", "Ft"), ("IDR", "Rp"), ("ILS", "₪"),
        ("INR", "₹"), ("IQD", "ID"), ("IRR", "Rls"), ("ISK", "kr."), ("JMD", "J$"), ("JOD", "JD"), ("JPY", "¥"), ("KES", "S"),
        ("KGS", "сом"), ("KHR", "៛"), ("KRW", "₩"), ("KWD", "KD"), ("KZT", "₸"), ("LAK", "₭"), ("LBP", "L£"), ("LKR", "Rs"),
        ("LTL", "Lt"), ("LVL", "Ls"), ("LYD", "LD"), ("MAD", "DH"), ("MKD", "ден."), ("MNT", "₮"), ("MOP", "MOP"), ("MVR", "Rf"),
        ("MXN", "$"), ("MYR", "RM"), ("NIO", "N"), ("NOK", "kr"), ("NPR", "Rs"), ("NZD", "$"), ("OMR", "RO"), ("PAB", "B/."),
        ("PEN", "S/."), ("PHP", "PhP"), ("PKR", "Rs"), ("PLN", "zł"), ("PYG", "Gs"), ("QAR", "QR"), ("RON", "lei"), ("RSD", "Din."),
        ("RUB", "₽"), ("RWF", "RWF"), ("SAR", "SR"), ("SEK", "kr"), ("SGD", "$"), ("SYP", "S£"), ("THB", "฿"), ("TJS", "SM"),
        ("TMT", "m."), ("TND", "DT"), ("TRY", "₺"), ("TTD", "TT$"), ("TWD", "NT$"), ("UAH", "₴"), ("USD", "$"), ("UYU", "$U"),
        ("UZS", "so'm"), ("VEF", "Bs. F."), ("VND", "₫"), ("XOF", "XOF"), ("YER", "YR"), ("ZAR", "R"), ("ZWL", "Z$"), ("SRD", "$"),
    ];

    /// <summary>The symbol of an ISO 4217 code; empty for one that is not known.</summary>
    public static string GetSymbol(string? code)
    {
        // A missing code is answered quietly, without a notice in the log.
        if (string.IsNullOrEmpty(code)) return "";
        // Without a match, Array.Find returns the default tuple, whose Symbol is null, and the
        // pattern fails. Codes are compared exactly: EUR gives €, while eur is not found.
        if (Array.Find(Symbols, row => row.Code == code).Symbol is { } symbol) return symbol;
        LoggerQM.Notice($"통화 코드 없음 : {code}");
        return "";
    }
}
