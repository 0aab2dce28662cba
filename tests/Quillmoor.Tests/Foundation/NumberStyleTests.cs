/*
 * Checks that NumberStyle.Use makes ordinary interpolated strings follow the chosen language, such
 * as 12.5 in English and 12,5 in Spanish; Dispose goes back to English.
 */
namespace Quillmoor.Tests.FoundationTests;

public sealed class NumberStyleTests : IDisposable
{
    public void Dispose() => NumberStyle.Use(LanguageType.English);

    [Theory]
    [InlineData(LanguageType.English, "12,345,000 12.5 7.5%")]
    [InlineData(LanguageType.Spanish, "12.345.000 12,5 7,5%")]
    [InlineData(LanguageType.Portuguese, "12.345.000 12,5 7,5%")]
    public void NumbersFollowTheLanguageOfTheGame(LanguageType language, string expected)
    {
        NumberStyle.Use(language);
        Assert.Equal(expected, $"{12345000:#,##0} {12.5f:0.#} {.075f:0.#%}");
    }
}
