/*
 * Checks that a label's red moves into tags around the stretches that have no colour of their own,
 * leaving the label white, and that untagged text changes nothing.
 */
namespace Quillmoor.Tests.FoundationTests;

public class LabelBBCodeTests
{
    [Theory]
    [InlineData("Get [32FF00]10[-] gems", "[FF0000]Get [-][32FF00]10[-][FF0000] gems[-]", 0xFFFFFF)]
    [InlineData("Get 10 gems", "Get 10 gems", 0xFF0000)]
    public void Label_colour_moves_into_coloured_texts(string text, string expected, int colour)
    {
        Label label = new() { Text = text, Color = Color.Of(0xFF0000) };
        BBCodeProcedure.ReconfigureBBCodeWithinColor(label);
        Assert.Equal((expected, Color.Of((uint)colour)), (label.Text, label.Color));
    }
}
