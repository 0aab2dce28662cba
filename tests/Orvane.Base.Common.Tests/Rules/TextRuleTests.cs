/*
 * Checks how typed text is cleaned and judged, above all with characters that take up room in a
 * string but show nothing. NameRules.Clean returns a corrected name, while a TextRule leaves the
 * text alone and just says whether it is allowed.
 */
namespace Orvane.Base.Common.Tests.Rules;

public sealed class TextRuleTests
{
    /// <summary>
    /// Invisible characters go, runs of white space become one space, and an e with a separate
    /// accent becomes a single é. The vowel sign in राम is a mark too but visible, so it stays.
    /// Cleaning a clean name must change nothing.
    /// </summary>
    [Theory]
    [InlineData(" Marla\n", "Marla")]
    [InlineData("\u200F שלום", "שלום")]
    [InlineData("Ma\u3164r\u00ADla\uFE0F", "Marla")]
    [InlineData("The\u00A0 Old\tOwls", "The Old Owls")]
    [InlineData("Jose\u0301", "José")]
    [InlineData("राम", "राम")]
    public void ANameIsWhatItsReadersSee(string typed, string name) => Assert.Equal((name, name), (NameRules.Clean(typed), NameRules.Clean(name)));

    [Theory]
    [InlineData(" \u00A0\u2003\u3000")]
    [InlineData("\u3164\uFFA0\u115F\u1160\u2800\u17B4")]
    [InlineData("\u200B\u200D\u2060\uFEFF\u202E\u00AD\u034F\uFE0F\uFFFC")]
    [InlineData("\U000E0041\U000E0100\U0001D159")]
    [InlineData("\u0301")]
    public void WhatNobodySeesIsNoLetter(string blank)
    {
        // A title needs something visible, and one heart is enough; a description may be blank.
        Assert.False(TextRule.LetterTitle.Allows(blank));
        Assert.True(TextRule.LetterTitle.Allows(blank + "❤️"));
        Assert.True(TextRule.GuildDescription.Allows(blank));
    }

    [Fact]
    public void LinesAreCounted()
    {
        Assert.True(TextRule.GuildNotice.Allows("one\ntwo"));
        // A line feed at the end opens a third line, even though it is empty.
        Assert.False(TextRule.GuildNotice.Allows("one\ntwo\n"));
        Assert.False(TextRule.ChatLine.Allows("one\ntwo"));
        Assert.False(TextRule.ChatLine.Allows("one\rtwo"));
    }
}
