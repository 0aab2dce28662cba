/*
 * Holds one text in each language and picks one of them by language; other rows, such as
 * CalendarSpec, inherit from it to carry their names.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>A text in every language; a missing one is null.</summary>
public class LangSpec
{
    public string UniqueName;
    public string Korean;
    public string Chinese;
    public string Japanese;
    public string English;
    public string Indonesian;
    public string Spanish;
    public string Portuguese;

    /// <summary>
    /// English serves only languages not listed here: a missing Spanish text gives null, not the
    /// English one.
    /// </summary>
    public string? In(LanguageType language) => language switch
    {
        LanguageType.Korean => Korean,
        LanguageType.Chinese => Chinese,
        LanguageType.Japanese => Japanese,
        LanguageType.Indonesian => Indonesian,
        LanguageType.Spanish => Spanish,
        LanguageType.Portuguese => Portuguese,
        _ => English,
    };
}
