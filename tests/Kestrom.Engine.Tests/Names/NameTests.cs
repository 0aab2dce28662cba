/*
 * Checks the swear filter, which finds and masks listed words, and the verifier, which accepts or
 * refuses user names by characters, length and blacklist.
 */
using Kestrom.Engine.SwearFilters;
using Kestrom.Engine.UserNameVerification;

namespace Kestrom.Engine.Tests.Names;

public class NameTests
{
    [Theory]
    [InlineData("xabcx", "x---x")]
    [InlineData("ABx", "--x")]
    [InlineData("fine", "fine")]
    public void TheLongestWordIsMasked(string text, string masked)
    {
        // At one place the longer word wins, so "abc" is masked whole and leaves no c behind. Case
        // is ignored, and each letter gets one mask character.
        SwearFilter filter = new(["ab", "abc"], '-');
        Assert.Equal(masked, filter.Replace(text));
        Assert.Equal(text != masked, filter.Contains(text));
    }

    [Fact]
    public void WithoutWordsNothingIsMasked()
    {
        SwearFilter filter = new([], '-');
        Assert.False(filter.Contains("abc"));
        Assert.Equal("abc", filter.Replace("abc"));
    }

    [Theory]
    [InlineData("Name_1", true)]
    [InlineData("Name 1", false)]
    [InlineData("Name!1", false)]
    [InlineData("여관주인이", true)]
    [InlineData("राम", true)]
    [InlineData("여관주인이다", false)]
    [InlineData("xAdminx", false)]
    [InlineData("", false)]
    public void NamesAreCheckedForCharactersLengthAndBlacklist(string name, bool allowed)
    {
        // The limit fits a count of UTF-8 bytes: five Hangul signs take 15 and pass, six take 18
        // and fail. A blacklisted word is found in the middle of a name too.
        UserNameVerifier verifier = new(new UserNameVerifierOptions { BlacklistExpressions = ["Admin"] }, 16);
        Assert.Equal(allowed, verifier.IsVerified(name));
    }

    [Fact]
    public void WithNothingRefusedEveryNamePasses() =>
        Assert.True(new UserNameVerifier(new UserNameVerifierOptions { UseNonWordCharacter = true, UseWhiteSpace = true }, 16).IsVerified("a b!"));
}
