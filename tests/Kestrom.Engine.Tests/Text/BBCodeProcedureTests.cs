/*
 * Checks that colour codes are put around a text, removed from it, recognised in it, and filled in
 * where a text has none.
 */
namespace Kestrom.Engine.Tests.Text;

public class BBCodeProcedureTests
{
    [Fact]
    public void Texts_take_colours_and_lose_them()
    {
        Assert.Equal("[32FF00]Kim[-]", BBCodeProcedure.SetBBCode(BBCodeType.Green, "Kim"));
        Assert.Equal("Kim", BBCodeProcedure.SetBBCode(BBCodeType.Invalid, "Kim"));
        // Codes in lower case are not recognised and stay, though their closing [-] goes.
        Assert.Equal("Hot [ff0000]x", BBCodeProcedure.RemoveBBCode("[FF0000]Hot[-] [ff0000]x[-]"));
        // Green is found although another colour stands before it.
        Assert.Equal(BBCodeType.Green, BBCodeProcedure.GetBBCodeTypeInTheString("[FF0000]a[-][32FF00]b[-]"));
    }

    /// <summary>
    /// The colour parts 1, 2 and 0.5 become FF, FF and 7F, as 2 is capped and 127.5 is cut to 127.
    /// Empty parts are wrapped as well, and a repeated opening code within a colour is dropped.
    /// </summary>
    [Theory]
    [InlineData("Get [32FF00]10[-] gems", "[FFFF7F]Get [-][32FF00]10[-][FFFF7F] gems[-]")]
    [InlineData("[32FF00]10[-]", "[FFFF7F][-][32FF00]10[-][FFFF7F][-]")]
    [InlineData("[32FF00]10[32FF00] gems[-]", "[FFFF7F][-][32FF00]10 gems[-][FFFF7F][-]")]
    public void Uncoloured_parts_take_the_given_colour(string text, string expected) =>
        Assert.Equal(expected, BBCodeProcedure.AddColorExceptBBCodedString(1, 2, 0.5f, text));
}
