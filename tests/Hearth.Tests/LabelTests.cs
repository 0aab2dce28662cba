using System.Numerics;

namespace Hearth.Tests;

/// <summary>Letters of the headless host are half as wide as they are high.</summary>
public sealed class LabelTests : InterfaceTest
{
    /// <param name="lines">Letters with ink in each line.</param>
    [Theory]
    [InlineData("abcd", null, null, false, 40, 20, "4")]
    [InlineData("[ff0000]ab[00FF00]c[-]d[-]", null, null, false, 40, 20, "4")]
    [InlineData("a[b] [12345]", null, null, false, 120, 20, "11")]
    [InlineData("ab\nabc\n", null, null, false, 30, 60, "2 3")]
    [InlineData("", null, null, false, 0, 0, "")]
    [InlineData(null, null, null, false, 0, 0, "")]
    [InlineData("abcdef ghi", 80, null, false, 80, 16, "9")]
    [InlineData("abcdef ghijkl", 70, null, false, 70, 14, "9", true)]
    [InlineData("abcdef ghijkl", 50, 40, false, 48, 32, "6 6")]
    [InlineData("abcdefgh ijkl", 50, 40, false, 49, 14, "7", true)]
    [InlineData("abcdef ghi jkl", 100, null, true, 70, 40, "6 6")]
    [InlineData("ab cd-ef", 60, null, true, 50, 40, "2 5")]
    [InlineData("abcd-efgh", 60, null, true, 50, 40, "5 4")]
    [InlineData("ab 4 - 8", 60, null, true, 50, 40, "2 3")]
    [InlineData("44 - 88", 50, null, true, 40, 40, "3 2")]
    [InlineData("aaa. B cc dd", 80, null, true, 70, 40, "4 5")]
    [InlineData("aaa. B cc dd", 60, null, true, 60, 40, "5 4")]
    [InlineData("abcdefghijkl", 50, null, true, 50, 60, "5 5 2")]
    [InlineData("aa bb cc dd", 30, 40, true, 21, 28, "2 3", true)]
    [InlineData("好好好、好好", 30, null, true, 20, 60, "2 2 2")]
    public void SizeIsKnownRightAfterSettingTheText(
        string? text, int? width, int? height, bool wraps, int textWidth, int textHeight, string lines, bool isCut = false)
    {
        Label label = new() { Text = "before", FontSize = 20, Wraps = wraps };
        if (width is { } limit) label.Width = limit;
        if (height is { } most) label.Height = most;
        label.Text = text;
        Assert.Equal((textWidth, textHeight, isCut), ((int)label.TextSize.X, (int)label.TextSize.Y, label.IsCut));
        Assert.Equal((width ?? textWidth, height ?? textHeight), (label.Width, label.Height));
        Build(new("Home") { label });
        Assert.Equal(lines, string.Join(' ', Picture().GroupBy(letter => letter.Y).Select(line => line.Count())));
    }

    [Fact]
    public void AGradientRunsDownTheLettersAndLeavesTheirOutline()
    {
        Build(new("Home") { new Label { Text = "a", FontSize = 20, Outline = 4, Gradient = new(1, 0, 0) } });
        Picture();
        Assert.Single(Screen.Corners[..4].Select(corner => corner.Color).Distinct());
        Assert.Equal([0xFFFFFFFF, 0xFFFFFFFF, 0xFF0000FF, 0xFF0000FF], Screen.Corners[4..].Select(corner => corner.Color));
    }

    [Fact]
    public void AColourInATextMayBeDrawnAsAnother()
    {
        IReadOnlyDictionary<Color, Color> before = Markup.Paints;
        Markup.Paints = new Dictionary<Color, Color> { [Color.Of(0xFF8000)] = Color.Of(0x00FF00) };
        Build(new("Home") { new Label { Text = "[FF8000]a[FF8001]b[-]c", FontSize = 20 } });
        Picture();
        Markup.Paints = before;
        Assert.Equal([0xFF00FF00, 0xFF0180FF, 0xFF00FF00], new[] { 0, 1, 2 }.Select(letter => Screen.Corners[letter * 4].Color));
    }

    [Fact]
    public void ColoursMultiplyAndOutlinesLieBelowAllLetters()
    {
        SceneObject home = Build(new("Home")
        {
            new Label { Text = "a[FF8000]b[-]c", FontSize = 20, Color = new(.5f, 1, 1), Outline = 4, Pivot = Pivot.TopLeft },
        });
        List<Vector4> letters = Picture();
        Assert.Equal(6, letters.Count);
        Assert.Equal([new(0, -16, 10, 0), new Vector4(10, -16, 20, 0)], letters[3..5]);
        Assert.Equal([0xFFFFFF80, 0xFF008080, 0xFFFFFF80], new[] { 3, 4, 5 }.Select(letter => Screen.Corners[letter * 4].Color));
        Assert.Equal(0xFF40213Bu, Screen.Corners[0].Color);
        home.Get<Label>()!.IsOnLight = true;
        Loop.Draw();
        Assert.Equal(0xFF004D9Au, Screen.Corners[4 * 4].Color);
        home.Get<Label>()!.Text = "";
        Assert.Empty(Picture());
        Assert.Equal("gain 5", Markup.Plain("[3E8A3A]gain [-]5"));
    }
}
