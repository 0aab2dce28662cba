using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Tests.FoundationTests;

public sealed class DurationTests : IDisposable
{
    private static readonly TimeSpan AMomentAgo = TimeSpan.FromMilliseconds(20);

    public void Dispose() => Speak(LanguageType.English);

    [Theory]
    [InlineData("04:00:00", "04:00:00", "04:00:00")]
    [InlineData("1.02:00:00", "26:00:00", "1d 02:00:00")]
    public void ACountdownBeginsWithTheWholeTimeAndEndsWithTheLastSecond(string length, string shown, string shownForEvents)
    {
        Speak(LanguageType.English);
        TimeSpan left = TimeSpan.Parse(length) - AMomentAgo;
        Assert.Equal((shown, shownForEvents), (DurationUIProcedure.GetDurationLabel(left), DurationUIProcedure.GetEventDurationLabel(left)));
        Assert.Equal("00:00:01", DurationUIProcedure.GetDurationLabel(AMomentAgo));
    }

    [Theory]
    [InlineData("2.03:20:00", DurationUnit.Hour, "2d 3h", "2 d 3 h")]
    [InlineData("2.00:20:05", DurationUnit.Minute, "2d 20m", "2 d 20 min")]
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
