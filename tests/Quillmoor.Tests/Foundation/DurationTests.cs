/*
 * Checks how DurationUIProcedure writes time spans as countdown labels and as worded lengths;
 * Speak loads the texts of one language before the calls, and Dispose goes back to English.
 */
namespace Quillmoor.Tests.FoundationTests;

public sealed class DurationTests : IDisposable
{
    private static readonly TimeSpan AMomentAgo = TimeSpan.FromMilliseconds(20);

    public void Dispose() => Speak(LanguageType.English);

    [Theory]
    [InlineData("04:00:00", "04:00:00")]
    [InlineData("23:59:59", "23:59:59")]
    [InlineData("1.01:00:01", "25:00:01")]
    public void ACountdownBeginsWithTheWholeTimeAndEndsWithTheLastSecond(string length, string shown)
    {
        Speak(LanguageType.English);
        TimeSpan whole = TimeSpan.Parse(length);
        // Countdowns round up to whole seconds: 20 ms into 04:00:00 there are 3:59:59.98 left, and
        // the label still reads 04:00:00.
        Assert.Equal((shown, shown), (DurationUIProcedure.GetLengthLabel(whole), DurationUIProcedure.GetDurationLabel(whole - AMomentAgo)));
        Assert.Equal("00:00:01", DurationUIProcedure.GetDurationLabel(AMomentAgo));
    }

    /// <summary>
    /// In 2.00:20:05 the empty hour is left out and the 20 minutes do not take its place, so just
    /// 2d remains. 45 minutes show although Hour was the finest unit, and zero becomes one second.
    /// </summary>
    [Theory]
    [InlineData("2.03:20:00", DurationUnit.Hour, "2d 3h", "2 d 3 h")]
    [InlineData("2.00:20:05", DurationUnit.Minute, "2d", "2 d")]
    [InlineData("03:40:00", DurationUnit.Minute, "3h 40m", "3 h 40 min")]
    [InlineData("00:45:00", DurationUnit.Hour, "45m", "45 min")]
    [InlineData("00:00:00", DurationUnit.Day, "1s", "1 s")]
    public void ASentenceNamesNoUnitOfWhichThereIsNone(string length, DurationUnit finest, string english, string spanish)
    {
        foreach ((LanguageType language, string text) in new[] { (LanguageType.English, english), (LanguageType.Spanish, spanish) })
        {
            Speak(language);
            Assert.Equal(text, DurationUIProcedure.InWords(TimeSpan.Parse(length), finest));
        }
    }

    private static void Speak(LanguageType language) => ConstStringDataSpecManager.Create(Content.Texts, language);
}
