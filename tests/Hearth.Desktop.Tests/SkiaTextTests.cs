/*
 * Checks SkiaText by shaping short lines and looking at the pictures, areas and advances of their
 * glyphs. The helper Shape uses the text object of the test and gives a new list each time, so
 * glyphs from before and after a change of language or scale can be compared. Tests about other
 * fonts make their own SkiaText.
 */
namespace Hearth.Desktop.Tests;

/// <summary>With the fonts that tools/prepare.sh installs, and no window.</summary>
public sealed class SkiaTextTests
{
    private readonly SkiaText text = new();

    private List<Glyph> Shape(string line, FontFace face = FontFace.Text, float size = 20, float outline = 0)
    {
        List<Glyph> glyphs = [];
        text.Shape(line, face, size, outline, glyphs);
        return glyphs;
    }

    [Theory]
    [InlineData("Store room")]
    [InlineData("Größe: Ünïcödé Việt")]
    [InlineData("여관 주인")]
    [InlineData("宿屋の主人")]
    [InlineData("客栈老板")]
    public void EveryScriptOfTheGameHasItsOwnLetters(string line)
    {
        foreach (FontFace face in Enum.GetValues<FontFace>())
        {
            List<Glyph> glyphs = Shape(line, face);
            Assert.Equal(line.Length, glyphs.Count);
            // Index leads from a glyph back to its character; only a space may lack a picture.
            Assert.All(glyphs, glyph => Assert.Equal(line[glyph.Index] == ' ', glyph.Fill.Region is null));
            // Letters that a font lacks would all come out as the same box. One picture fewer than
            // there are different characters is let pass.
            Assert.True(glyphs.Select(glyph => glyph.Fill.Region).Distinct().Count() >= line.Distinct().Count() - 1,
                "Some letters share a picture: boxes?");
        }
    }

    [Fact]
    public void LettersStandOnTheBaseLineAndOutlinesReachAroundThem()
    {
        Glyph letter = Shape("H", FontFace.Title, 40, outline: 4)[0];
        Area fill = letter.Fill.Area, outline = letter.Outline.Area;
        // Heights count upwards from the base line at 0, so an H has its bottom near 0 and its top
        // above.
        Assert.InRange(fill.Bottom, -2, 0);
        Assert.InRange(fill.Top, 20, 40);
        Assert.InRange(fill.Left - outline.Left, 3, 5);
        // Below, the outline reaches about 6 from the letter, more than the 4 or so at its left.
        Assert.InRange(fill.Bottom - outline.Bottom, 5, 7);
    }

    [Fact]
    public void NoZeroIsCrossedOut() => Assert.All(Enum.GetValues<FontFace>(), face =>
    {
        Picture zero = Shape("0", face, 60)[0].Fill.Region!.Cut();
        // A pixel has four bytes, and + 3 picks the alpha of the middle one, which a stroke or dot
        // through the zero would cover.
        Assert.Equal(0, zero.Pixels[(zero.Height / 2 * zero.Width + zero.Width / 2) * 4 + 3]);
    });

    [Fact]
    public void ALanguageChoosesTheFormOfSharedCharacters()
    {
        byte[] Draw(string language)
        {
            text.Language = language;
            return Shape("直", size: 60)[0].Fill.Region!.Cut().Pixels;
        }

        int version = text.Version;
        // Japanese and Chinese share this character's code but draw it differently, so only the
        // language can make the pixels differ.
        Assert.NotEqual(Draw("ja"), Draw("zh"));
        Assert.True(text.Version > version);
    }

    [Fact]
    public void AnotherWindowSizeChangesPicturesButNotPlaces()
    {
        Glyph small = Shape("W", size: 23)[0];
        text.Scale = 2;
        Glyph large = Shape("W", size: 23)[0];
        // At scale 2 the picture has about twice the pixels, while advance and place stay in the
        // units of the unscaled line.
        Assert.True(large.Fill.Region!.Width > small.Fill.Region!.Width * 1.6f);
        Assert.Equal(small.Advance, large.Advance);
        Assert.Equal(small.Fill.Area.X, large.Fill.Area.X, 1f);
    }

    [Fact]
    public void AWideFontAloneTakesHardlyMoreRoomAndStandsInTheMiddleOfItsLine()
    {
        const string folder = "/usr/share/fonts/truetype/dejavu", line = "Dungeon Gate 12,355,000";
        // The test needs these fonts and ends here on a machine without them.
        if (!Directory.Exists(folder)) return;
        SkiaText wide = new([folder]);
        foreach (FontFace face in Enum.GetValues<FontFace>())
        {
            List<Glyph> glyphs = [];
            // Shape returns the width of the line; the wide font may exceed the usual text face by
            // a tenth at most.
            Assert.InRange(wide.Shape(line, face, 20, 0, glyphs), 150, text.Shape(line, FontFace.Text, 20, 0, []) * 1.1f);
            Assert.All(glyphs, glyph => Assert.InRange(glyph.Fill.Area.Width, 0, glyph.Advance + 4));
            Assert.InRange(wide.Ascent(face), .8f, .9f);
        }
    }

    [Fact]
    public void ASystemWithoutFontsStillMeasures()
    {
        SkiaText bare = new(fontFolders: []);
        List<Glyph> glyphs = [];
        Assert.InRange(bare.Shape("Inn 1 客", FontFace.Title, 20, 2, glyphs), 30, 140);
        // Seven characters, two of them spaces, give seven glyphs even without a font.
        Assert.Equal(7, glyphs.Count);
        Assert.InRange(bare.Ascent(FontFace.Text), .7f, 1);
    }
}
