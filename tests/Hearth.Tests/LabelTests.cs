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
        // Starts with another text, so a size left over from it would be noticed.
        Label label = new() { Text = "before", FontSize = 20, Wraps = wraps };
        if (width is { } limit) label.Width = limit;
        if (height is { } most) label.Height = most;
        label.Text = text;
        // No frame has run yet. "abcdef ghi" needs 100 at size 20, so a width of 80 shrinks it to
        // size 16. In the cut cases the size stops at 14: "abcdef ghijkl" in 70 has room for ten
        // letters of 7, the last being the ellipsis.
        Assert.Equal((textWidth, textHeight, isCut), ((int)label.TextSize.X, (int)label.TextSize.Y, label.IsCut));
        // A side that was not set follows the text; one that was set stays as it is.
        Assert.Equal((width ?? textWidth, height ?? textHeight), (label.Width, label.Height));
        Build(new("Home") { label });
        // Letters of a line share their lower edge. "ab\nabc\n" gives "2 3", although its empty
        // last line counts towards the height of 60.
        Assert.Equal(lines, string.Join(' ', Picture().GroupBy(letter => letter.Y).Select(line => line.Count())));
    }

    /// <param name="text">Capitals stand for Hebrew letters, and what lies between pointed brackets keeps its own order.</param>
    /// <param name="seen">From left to right; an ellipsis shows as a repeated letter.</param>
    [Theory]
    [InlineData("abc DEF GHI jkl", "abc IHG FED jkl")]
    [InlineData("ABC def ghi JKL", "LKJ def ghi CBA")]
    [InlineData("ABC 12,5% (DEF)!", "!)FED( 12,5% CBA")]
    [InlineData("a 1 (BC 2) 3", "a 1 (2 CB) 3")]
    [InlineData("AB cd 1 (ef)!", "!cd 1 (ef) BA")]
    [InlineData("<ABC>: <DEF gh>", "<CBA>: <gh FED>")]
    [InlineData("ABC DEF ghi\njkl MNO", "FED CBA|ghi|jkl ONM", 70)]
    [InlineData("abc DEF GHI", "abc FED|IHG", 70)]
    [InlineData("ABCDEFGHIJ", "FFEDCBA", 50, 20)]
    [InlineData("ab CDEFGHIJKL", "ab HHGFEDC", 70, 20)]
    public void HebrewIsReadFromRightToLeft(string text, string seen, int? width = null, int? height = null)
    {
        // Wrapping is on unless a height is given, so the cases with a height test cutting. The
        // pivot puts the left edge at 0, which turns a letter's position into a column.
        Label label = new() { Text = string.Concat(text.Select(Written)), FontSize = 20, Wraps = height is null, Pivot = Pivot.TopLeft };
        if (width is { } limit) label.Width = limit;
        if (height is { } most) label.Height = most;
        Build(new("Home") { label });
        // Picture runs first and fills Screen.Corners; its rectangles are then paired with the
        // first corner of each quad, which carries the colour.
        IEnumerable<char[]> lines = Picture().Zip(Screen.Corners.Where((_, i) => i % 4 == 0))
            .GroupBy(letter => letter.First.Y).Select(line => line.Aggregate(Enumerable.Repeat(' ', 40).ToArray(), Put));
        Assert.Equal(seen, string.Join('|', lines.Select(line => new string(line).TrimEnd())));

        // Its colour tells which letter stands there.
        static char[] Put(char[] line, (Vector4 Place, QuadCorner Corner) letter)
        {
            // Left edge divided by width gives the column, at whatever size the text has shrunk
            // to. The blue byte is the code of the letter as the test wrote it.
            line[(int)MathF.Round(letter.Place.X / (letter.Place.Z - letter.Place.X))] = (char)(letter.Corner.Color >> 16 & 0xFF);
            return line;
        }

        // Puts the letter's code in front as a colour: 'A' is 65 and becomes "[000041]" followed
        // by the first Hebrew letter. The mark stays with the letter wherever it is moved.
        static string Written(char letter) => letter == '\n' ? "\n" : $"[{(int)letter:X6}]" + letter switch
        {
            '<' => '\u2068',
            '>' => '\u2069',
            >= 'A' and <= 'Z' => (char)(letter - 'A' + 'א'),
            _ => letter,
        };
    }

    [Fact]
    public void ATextThatCannotBeSetCostsOnlyItself()
    {
        Host.Current = new HostThatFailsAtQuestions();
        Label bad = new() { Text = "?" };
        Build(new("Home") { bad });
        Build(new("Other") { new Label { Text = "ab" } });
        for (int i = 0; i < 3; i++)
        {
            // A new size makes the label set its text again, so the host fails repeatedly, yet one
            // message is expected.
            bad.FontSize++;
            Frames(1);
            Loop.Draw();
        }

        // Two letters of four corners: the other label is drawn and the bad one is not.
        Assert.Equal(8, ((HeadlessHost)Host.Current).Corners.Count);
        Assert.Single(Logged);
        bad.Text = "c";
        Assert.True(bad.TextSize.X > 0);
    }

    private sealed class HostThatFailsAtQuestions : HeadlessHost, IText
    {
        /// <summary>
        /// Implementing the interface anew sends calls made through IText here, while the plain
        /// Shape call inside goes to the base class.
        /// </summary>
        float IText.Shape(ReadOnlySpan<char> text, FontFace face, float size, float outline, List<Glyph> glyphs, bool isBackward) =>
            text is "?" ? throw new InvalidOperationException() : Shape(text, face, size, outline, glyphs, isBackward);
    }

    [Fact]
    public void AGradientRunsDownTheLettersAndLeavesTheirOutline()
    {
        Build(new("Home") { new Label { Text = "a", FontSize = 20, Outline = 4, Gradient = new(1, 0, 0) } });
        Picture();
        // The outline is the first quad, in one colour. The letter's quad follows, its upper two
        // corners white and its lower two red.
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
        // The table is static, so it is put back before the check that might fail.
        Markup.Paints = before;
        // FF8001 is one step away from the listed colour and stays as written. After [-] the
        // earlier colour returns, again as its replacement.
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
        // The label halves red: white becomes 80 FF FF, and FF 80 00 becomes 80 80 00, read as
        // red, green and blue.
        Assert.Equal([0xFFFFFF80, 0xFF008080, 0xFFFFFF80], new[] { 3, 4, 5 }.Select(letter => Screen.Corners[letter * 4].Color));
        Assert.Equal(0xFF40213Bu, Screen.Corners[0].Color);
        home.Get<Label>()!.IsOnLight = true;
        Loop.Draw();
        // The fifth quad is the coloured letter again, now drawn darker, with red 9A and green 4D.
        Assert.Equal(0xFF004D9Au, Screen.Corners[4 * 4].Color);
        home.Get<Label>()!.Text = "";
        Assert.Empty(Picture());
        Assert.Equal("gain 5", Markup.Plain("[3E8A3A]gain [-]5"));
    }
}
