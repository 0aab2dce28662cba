using Quillmoor.Art.Portraits;

namespace Quillmoor.Art.Tests.Figures;

public sealed class PortraitPaintTests
{
    /// <summary>Of the picture, on the side where the scene ends.</summary>
    private const int Beyond = 236;

    /// <summary>A scene is narrower than two portraits, and half a hand waves at nobody.</summary>
    [Fact]
    public void HandsAndPonytailsStayInsideTheScene()
    {
        const float Density = .25f;
        (string, Mood)[] wide =
        [
            ("Bellamy_01", Mood.Startled), ("MotherMalt_01", Mood.Glad), ("MisterLedger_01", Mood.Startled), ("Clang_01", Mood.Cross),
            ("CitizenPostwoman_01", Mood.Calm), ("CoachGrit_01", Mood.Sad), ("NPCPCArm_96", Mood.Calm), ("CitizenFarmer_01", Mood.Wry),
        ];
        Assert.DoesNotContain(wide, who => IsCut(Portrait.Paint(who.Item1, who.Item2, Density)));

        static bool IsCut(Picture portrait) => Enumerable.Range(0, portrait.Width * portrait.Height)
            .Any(at => at % portrait.Width < (int)(Beyond * Density) && portrait.Pixels[at * 4 + 3] > 127);
    }

    /// <summary>In the dark rooms behind a scene, a gap in the line around a figure shows at once, and so does burnt-out white.</summary>
    [Theory]
    [InlineData("Bellamy_01")]
    [InlineData("ChefDumpling_01")]
    [InlineData("GhostBoss_01")]
    public void FiguresHaveInkAllAroundAndTheirWhiteKeepsItsForm(string figure)
    {
        Picture portrait = Portrait.Paint(figure, Mood.Glad, density: 1);
        int edges = 0, whites = 0, filled = 0;
        for (int y = 1; y < portrait.Height - 1; y++)
            for (int x = 1; x < portrait.Width - 1; x++)
            {
                if (At(x, y) is not [var red, var green, var blue, 255]) continue;
                filled++;
                if (Math.Min(red, Math.Min(green, blue)) > 250) whites++;
                if (At(x - 1, y)[3] == 255 && At(x + 1, y)[3] == 255 && At(x, y - 1)[3] == 255) continue;
                edges++;
                Assert.True(red < 90 && green < 70, $"There is no ink at {x}, {y}.");
            }

        Assert.True(edges > 500);
        Assert.InRange(whites, 0, filled / 100);

        Span<byte> At(int x, int y) => portrait.Pixels.AsSpan((y * portrait.Width + x) * 4, 4);
    }
}
