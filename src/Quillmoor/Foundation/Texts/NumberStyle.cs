namespace Quillmoor;

/// <summary>How the languages of the game write numbers, whatever the machine is set to.</summary>
public static class NumberStyle
{
    /// <summary>From now on everything that this thread writes for the player has it. Files and messages name the invariant culture.</summary>
    public static void Use(LanguageType language) => CultureInfo.CurrentCulture = Of(language);

    private static CultureInfo Of(LanguageType language)
    {
        if (language is not (LanguageType.Spanish or LanguageType.Portuguese)) return CultureInfo.InvariantCulture;
        CultureInfo culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        NumberFormatInfo numbers = culture.NumberFormat;
        numbers.NumberGroupSeparator = numbers.PercentGroupSeparator = ".";
        numbers.NumberDecimalSeparator = numbers.PercentDecimalSeparator = ",";
        return culture;
    }
}
