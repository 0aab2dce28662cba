using Hearth;
using Quillmoor.Art.Rooms;
using static Quillmoor.Art.Tests.ContentTables;

namespace Quillmoor.Art.Tests.Rooms;

public sealed class LevelArtTests
{
    private static SceneObject Make(string asset) => Scene.Build(LevelArt.Layout(asset + "_Set") ?? throw new InvalidOperationException($"No scenery for {asset}."));

    [Fact]
    public void LevelsHaveTheFeaturesAndClipsOfTheirTables()
    {
        foreach (Dictionary<string, string> row in Rows("LevelActorFeatureSpec_Data").Where(row => LevelArt.Names.Contains(row["LevelActorName"])))
        {
            SceneObject level = Make(row["LevelActorName"]);
            foreach ((string column, string value) in row)
            {
                if (value != "True") continue;
                string feature = column.Replace("Feature", "");
                Assert.True(level.FindObjects(name => name.StartsWith($"Event{feature}Main_")).Count > 0, $"{level.Name}: {feature}");
                Assert.True(level.FindObjects(name => name.StartsWith($"Event{feature}Init_")).Count > 0, $"{level.Name}: {feature}");
            }
        }

        foreach (Dictionary<string, string> row in Rows("LevelAnimSpec_Data").Where(row => LevelArt.Names.Contains(row["LevelActorName"])))
        {
            Clip? clip = Make(row["LevelActorName"]).Get<ClipPlayer>()!.ClipOf(row["ClipName"]);
            Assert.True(clip is not null && clip.Loops == (row["IsLoopping"] == "True"), row["ClipName"]);
        }
    }

    /// <summary>Things are dropped there, and between two such places guests walk straight on.</summary>
    [Fact]
    public void NothingStandsOnTheFloorWhereThingsMayLie() => Assert.All(LevelArt.Names, name =>
    {
        if (Make(name).Get<FloorGrid>() is not { } grid) return;
        int rows = grid.Marks.Length / grid.Columns;
        Assert.True(rows > 4 && grid.Marks.Count(mark => mark == 2) >= 40, name);
        Assert.DoesNotContain((byte)0, grid.Marks[grid.Columns..(grid.Columns * 3)]);
    });

    [Fact]
    public void ALevelAlwaysLooksTheSame()
    {
        Mesh Body(string asset) => Make(asset).FindObjects(name => name == "Model").Single().Get<MeshBody>()!.Mesh!;
        Mesh one = Body("Lobby_01");
        LevelArt.Forget();
        Mesh other = Body("Lobby_01");
        Assert.NotSame(one, other);
        Assert.Equal(one.Colors, other.Colors);
        Assert.Equal(one.Positions, other.Positions);
    }
}
