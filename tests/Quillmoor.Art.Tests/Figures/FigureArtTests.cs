using Hearth;
using Quillmoor.Art.Figures;
using Xunit;

namespace Quillmoor.Art.Tests.Figures;

public sealed class FigureArtTests
{
    [Fact]
    public void EveryPersonOfTheTablesHasADesignOfHisCallingAndGrade()
    {
        foreach (Dictionary<string, string> row in ContentTables.Rows("HeroSpec_Data").Where(row => row["ActorType"] != "Monster"))
        {
            Design? design = Designs.Find(row["ActorName"]);
            Assert.True(design is not null, row["ActorName"]);
            if (row["ActorType"] != "Hero") continue;
            Assert.Equal((row["HeroClassType"], row["Grade"]), (design.Calling.ToString(), $"Grade{design.Grade}"));
        }
    }

    /// <summary>Many stand in one picture, so each has to be small.</summary>
    [Fact]
    public void FiguresOfTheRoomsAreSmallAndComplete()
    {
        List<string> missing = [];
        void Hear(LogKind kind, string text, string stack) => missing.Add(text);
        Log.Written += Hear;
        try
        {
            int[] sizes = [.. FigureArt.People.Select(name => FigureArt.Triangles(name, isFar: true))];
            Assert.True(sizes.Average() < 1100 && sizes.Max() < 1600, $"{sizes.Average()} on average, {sizes.Max()} at most");
        }
        finally { Log.Written -= Hear; }

        Assert.Empty(missing);
    }
}
