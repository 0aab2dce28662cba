/*
 * Holds the scenery of all levels to the tables that name them and to what figures need in order
 * to move and fight there. Most tests take rows from Assets, build the level with Make and look up
 * its places by name, its FloorGrid, its ClipPlayer or its meshes. In the grid 0 is closed, and 2
 * marks cells where things may lie. Places have negative coordinates where the grid counts
 * upwards, so tests that compare them turn the signs. LevelArt keeps meshes between calls, and a
 * few tests call Forget to drop them, or switch IsRich and have to switch it back.
 */
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Quillmoor.Art.Rooms;
using Quillmoor.Art.Rooms.Dungeons;
using static Quillmoor.Art.Tests.ContentTables;

namespace Quillmoor.Art.Tests.Rooms;

public sealed class LevelArtTests
{
    /// <summary>
    /// Each row of these tables names the stage of a fight in LevelActorName.
    /// </summary>
    private static readonly string[] StageTables =
        ["StageSpec_Scenario", "StageSpec_Weekly", "StageSpec_Event", "StageSpec_Guerrilla", "StageSpec_Mimic", "AdventSpec_DungeonStage"];

    /// <summary>Every template that a row can ask for, with that row.</summary>
    private static IEnumerable<(string Asset, Dictionary<string, string> Row)> Assets =>
        Rows("LevelActorSpec_Data").SelectMany(row => new[] { (row["AssetName"], row), (row["AssetNameForSummerEvent"], row) })
            .Where(asset => asset.Item1 != "None");

    /// <summary>
    /// Throws with the name of the asset, since a null would only show up later without telling
    /// which level is missing.
    /// </summary>
    private static SceneObject Make(string asset) =>
        Scene.Build(LevelArt.Layout(asset + "_Set") ?? throw new InvalidOperationException($"No scenery for {asset}."));

    /// <summary>
    /// The brackets tie all alternatives to the start of the name. The end stays open, so
    /// "SpawnPc_" finds SpawnPc_01 to SpawnPc_09.
    /// </summary>
    private static List<SceneObject> Places(SceneObject level, string pattern) => level.FindObjects(name => Regex.IsMatch(name, $"^({pattern})"));

    private static Mesh Body(string asset) => Make(asset).Child("Model")!.Get<MeshBody>()!.Mesh!;

    [Fact]
    public void EveryRowHasSceneryOfItsOwnAndAllSceneryHasARow()
    {
        // Comparing sorted lists works in both directions: a row without scenery fails, and so
        // does scenery without a row.
        Assert.Equal(Assets.Select(one => one.Asset).Order(), LevelArt.Floors.Concat(LevelArt.Stages).Order());
        // Boils the colours of all corners down to one number in their order, so two levels that
        // are painted alike from corner to corner give the same number and fail.
        Assert.Distinct(Assets.Select(one => Body(one.Asset).Colors.Aggregate(0u, (sum, color) => sum * 31 + color)));
        Assert.Null(LevelArt.Layout("Ballroom_01_Set"));
    }

    [Fact]
    public void StagesAreFoughtOnStages() =>
        Assert.All(StageTables.SelectMany(Rows), row => Assert.Contains(row["LevelActorName"], LevelArt.Stages));

    [Fact]
    public void TheInvadersAreFoughtWhereTheirOwnBannersStand()
    {
        // The two tables may not share a single stage. The local Places reads names from a table
        // and hides the method of the same name that searches a level.
        Assert.Empty(Places("AdventSpec_DungeonStage").Intersect(Places("StageSpec_Scenario")));

        static IEnumerable<string> Places(string table) => Rows(table).Select(row => row["LevelActorName"]);
    }

    /// <summary>01, 12, 02, 23, 03 and 34 follow each other, and no place is seen for long.</summary>
    [Fact]
    public void TheStoryLeadsInwardsFromBossToBoss()
    {
        const int StagesADungeon = 15;
        // Takes the story's rows in their order, fifteen to a dungeon; a rest of a single stage is
        // passed over.
        foreach (string[] way in Rows("StageSpec_Scenario").Select(row => row["LevelActorName"]).Chunk(StagesADungeon).Where(way => way.Length > 1))
        {
            // Leaves out every fifth stage and keeps the last two digits of the others, which
            // makes twelve places in a full dungeon.
            string[] places = [.. way.Where((_, i) => i % 5 != 4).Select(name => name[^2..])];
            // "01" counts as 1, "12" as the middle of its digits, 1.5, and "02" as 2, so a passage
            // lies between the two places that it joins. The list has to be in this order already.
            Assert.Equal(places.OrderBy(place => place[0] == '0' ? place[1] - '0' : (place[0] + place[1]) / 2f - '0'), places);
            Assert.All(places.GroupBy(place => place), place => Assert.InRange(place.Count(), 1, 2));
        }
    }

    [Fact]
    public void EachBossOfTheStoryHasALairThatIsHis()
    {
        // A group without waves gives an empty list here, and Last below then throws.
        ILookup<string, Dictionary<string, string>> waves = Rows("WaveSpec_Data").ToLookup(row => row["WaveGroup"]);
        (string Boss, string Lair)[] lairs = [.. Rows("StageSpec_Scenario").Select(row => (BossOf(row["WaveGroupName"]), row["LevelActorName"]))
            .Where(pair => pair.Item1 is not null).Distinct()!];
        Assert.True(lairs.Length >= 10);
        // The pairs are distinct already, so a boss who fights in two lairs appears twice here and
        // fails, just as a lair with two bosses does in the next line.
        Assert.Distinct(lairs.Select(pair => pair.Boss));
        Assert.Distinct(lairs.Select(pair => pair.Lair));

        // Only the last wave counts. The first of its nine monsters with Boss or Dragon in the
        // name is taken, and null means that the stage has no boss and is left out.
        string? BossOf(string group) => Enumerable.Range(1, 9).Select(i => waves[group].Last()[$"MonsterName{i}"])
            .FirstOrDefault(name => name.Contains("Boss") || name.Contains("Dragon"));
    }

    /// <summary>
    /// An asset for the summer event is held to the same table rows as the usual one, because they
    /// are found by the row's UniqueName.
    /// </summary>
    [Fact]
    public void LevelsHaveTheFeaturesClipsAndToysOfTheirTables() => Assert.All(Assets, one =>
    {
        (SceneObject level, string name) = (Make(one.Asset), one.Row["UniqueName"]);
        IEnumerable<Dictionary<string, string>> Its(string table, string key = "LevelActorName") => Rows(table).Where(row => row[key] == name);
        foreach ((string column, string value) in Its("LevelActorFeatureSpec_Data").SelectMany(row => row))
        {
            // This column is the key and not a feature.
            if (column == "LevelActorName") continue;
            string feature = column.Replace("Feature", "");
            // Compares two booleans: a feature that is set needs at least one such place, and one
            // that is not set may have none.
            Assert.True(value == "True" == Places(level, $"Event{feature}Main_").Count > 0, $"{one.Asset}: {feature}");
            Assert.True(value == "True" == Places(level, $"Event{feature}Init_").Count > 0, $"{one.Asset}: {feature}");
        }

        ClipPlayer player = level.Get<ClipPlayer>()!;
        // The tables write clips with the UniqueName, the levels with the name of the asset, so it
        // is replaced first. Joining the loop flag to the name checks both at once.
        Assert.Equal(
            Its("LevelAnimSpec_Data").Select(row => $"{row["ClipName"].Replace(name, one.Asset)} {row["IsLoopping"]}").Order(),
            player.ClipNames.Select(clip => $"{clip} {player.ClipOf(clip)!.Loops}").Order());
        // Sounds are played for what is picked, so each type needs a child to be hit.
        Assert.All(Its("SoundSpec_LevelPickingSound", "LevelName"), row => Assert.NotNull(level.Child("HitBox_" + row["Type"])));
    });

    /// <summary>Seats, beds and doorways themselves lie off the floor; the place before each of them is what a guest walks to.</summary>
    [Fact]
    public void EveryPlaceThatSomebodyWalksToCanBeReached()
    {
        // Main places are only listed where a guest really walks onto them; for the others the
        // Init place before them has to be reachable.
        const string WalkedTo = "Event[A-Za-z]+Init_|EventSectionEndMain_|Event[A-Za-z]*Fusion[LR]?Main_|Line_|SpawnNpc_|SpawnEventNpc_|SpawnPc_"
            + "|SpawnEnemy_|SpawnEnemyInit_|VictoryPc_|Treasure|GatePoint";
        List<string> lost = [];
        foreach ((string asset, Dictionary<string, string> row) in Assets.Where(one => one.Row["Type"] != "Decoration"))
        {
            SceneObject level = Make(asset);
            FloorGrid grid = level.Get<FloorGrid>()!;
            // A cell is half a unit wide, so a level of width 20 needs 40 columns. Everything that
            // turns places into cells relies on this.
            float width = int.Parse(row["Width"]), cell = width / grid.Columns;
            Assert.True(cell == .5f, $"{asset} is not as wide as its row says.");
            // Starts in the middle column of the second row, as the first row is never walked on.
            HashSet<(int, int)> reached = Reach(grid, (grid.Columns / 2, 1));
            foreach (SceneObject place in Places(level, WalkedTo))
            {
                Vector3 at = -place.LocalPosition;   // a level is turned half round
                // The grid has its middle at X 0 and begins at Z 0: in a level of width 20 a place
                // at 1.2 and 3.7 lies in column 22 and row 7.
                if (!reached.Contains(((int)((at.X + width / 2) / cell), (int)(at.Z / cell)))) lost.Add($"{asset}/{place.Name}");
            }

            // Only cells that can be reached count; room for things behind a wall is of no use.
            Assert.True(reached.Count(at => grid.Marks[at.Item1 + at.Item2 * grid.Columns] == 2) >= 40, $"{asset} has no room for things.");
        }

        Assert.True(lost.Count == 0, string.Join(' ', lost));
    }

    /// <summary>Between two places where things may lie guests walk straight on, without looking for a way.</summary>
    [Fact]
    public void NothingStandsBetweenPlacesWhereThingsMayLie() => Assert.All(Assets.Where(one => one.Row["Type"] != "Decoration"), one =>
    {
        FloorGrid grid = Make(one.Asset).Get<FloorGrid>()!;
        // The indices rise, so the first and the last of them also give the first and the last
        // row.
        int[] free = [.. Enumerable.Range(0, grid.Marks.Length).Where(i => grid.Marks[i] == 2)];
        (int left, int right) = (free.Min(i => i % grid.Columns), free.Max(i => i % grid.Columns));
        // The marked cells have to fill their whole rectangle: columns 4 to 9 and rows 3 to 6 need
        // 6 * 4 = 24 cells, and one gap makes the number too small.
        Assert.True(free.Length == (right - left + 1) * (free[^1] / grid.Columns - free[0] / grid.Columns + 1), one.Asset);
    });

    [Fact]
    public void NobodyIsKnockedBehindWhatLinesAStage() => Assert.All(LevelArt.Stages, asset =>
    {
        FloorGrid grid = Make(asset).Get<FloorGrid>()!;
        // Gives the middle of each cell in the level's units, two cells to one unit; Z falls as
        // the rows rise.
        for (int i = 0; i < grid.Marks.Length; i++)
        {
            (float x, float z) = ((i % grid.Columns + .5f - grid.Columns / 2f) / 2, -(i / grid.Columns + .5f) / 2);
            // Open cells may reach over the line of the wings by a quarter, which is half a cell.
            Assert.True(grid.Marks[i] == 0 || MathF.Abs(x) < Stage.WingAt(z) + .25f, $"{asset} at {x}, {z}");
        }
    });

    /// <summary>Up to the gates, from which monsters come into sight.</summary>
    [Fact]
    public void NobodyIsDrivenToWhereTheSceneryHidesHim() => Assert.All(LevelArt.Stages, asset =>
    {
        // The loop leaves out the first row, so it looks at rows 1 to 25.
        const int RowsToGates = 26;
        SceneObject level = Make(asset);
        FloorGrid grid = level.Get<FloorGrid>()!;
        Vector3 eye = level.Child("Camera")!.Position;
        // Puts the corners of all triangles into one list, three after another and moved to where
        // their objects stand. The body named _FG is left out, so it may hide somebody.
        Vector3[] scenery = [.. level.FindAll<MeshBody>().Where(body => body.Owner.Name != asset + "_FG").SelectMany(body =>
            body.Mesh!.Indices.Select(corner => Vector3.Transform(body.Mesh.Positions[corner], body.Owner.Matrix)))];
        for (int i = grid.Columns; i < grid.Columns * RowsToGates; i++)
        {
            if (grid.Marks[i] is not (1 or 2)) continue;
            // Both axes are turned, because here the foot has to stand in the same space as the
            // camera and the scenery.
            Vector3 foot = -new Vector3((i % grid.Columns + .5f - grid.Columns / 2f) / 2, 0, (i / grid.Columns + .5f) / 2);
            // One clear line from the camera to any of three heights is enough, so low things may
            // hide the legs.
            bool isSeen = new[] { .4f, .9f, 1.3f }.Any(height => !MeshKit.StandsBetween(scenery, eye, foot with { Y = height }));
            Assert.True(isSeen, $"{asset} at {-foot.X}, {foot.Z}");
        }
    });

    [Fact]
    public void EveryFightHasItsPlaces() => Assert.All(Assets.Where(one => one.Row["LevelCategory"] != "Inn"), one =>
    {
        SceneObject level = Make(one.Asset);
        foreach (string kind in (string[])["SpawnPc_", "SpawnEnemy_", "SpawnEnemyMain_", "VictoryPc_"])
        {
            // There have to be exactly nine, numbered from 01 and in this order. The underscore
            // keeps SpawnEnemyMain_ out of the list for SpawnEnemy_.
            Assert.Equal(Enumerable.Range(1, 9).Select(i => $"{kind}{i:00}"), Places(level, kind).Select(place => place.Name));
            // Two fighters on one spot would stand inside each other.
            Assert.Distinct(Places(level, kind).Select(place => place.LocalPosition));
        }

        Assert.All((string[])["SpawnEnemyInit_01", "StageCenter", "Treasure"], name => Assert.NotNull(level.Child(name)));
    });

    [Theory]
    [InlineData("Lobby_02", "SpawnEventNpc_01")]
    [InlineData("InnOwnerRoom_01", "GatePoint effect_Smokestack_01")]
    [InlineData("Bedroom_01", "BedroomFire")]
    [InlineData("Shop_01", "smoke_01 smoke_02")]
    [InlineData("HuntingCave_01", "HuntingCave_01_Frame HuntingCave_01_Sign")]
    [InlineData("DungeonGate_01", "Fire_01 Fire_02 DungeonGateGlow_03 Dummy_Portal_Com WormHole_01 WormHole_03 Portal_01 EventDoorMain_3")]
    public void SpecialRoomsHaveWhatTheGameLooksFor(string asset, string names) =>
        Assert.All(names.Split(' '), name => Assert.NotNull(Make(asset).FindObject(name)));

    /// <summary>Colours of floor, shade and lamp that lie opposite each other make mud.</summary>
    [Fact]
    public void NoStageHasAGreyFloor() => Assert.All(LevelArt.Stages, asset =>
    {
        // Some stages have a painted ground of their own; for the others the floor is part of the
        // model.
        MeshBody? painted = Make(asset).Child("Ground")?.Get<MeshBody>();
        Mesh body = painted?.Mesh ?? Body(asset);
        Vector3 sum = default;
        // Only corners at height 0 that face upwards belong to the floor.
        for (int i = 0; i < body.Positions.Length; i++)
            if (body.Positions[i].Y == 0 && body.Normals[i].Y > .9f) sum += Rgb(body.Colors[i]);
        // The picture is tinted by the corners' colours, so what is seen is the product of both.
        if (painted is not null) sum *= Mean(LevelArt.Ground(asset)!);

        float most = MathF.Max(sum.X, MathF.Max(sum.Y, sum.Z)), least = MathF.Min(sum.X, MathF.Min(sum.Y, sum.Z));
        // Compares the weakest channel with the strongest, for which the sum serves as well as an
        // average: 80 against 100 gives .2 and passes, 85 against 100 gives .15 and is grey. If no
        // floor is found, the result is not a number and fails.
        Assert.True(1 - least / most > .18f, $"The floor of {asset} is grey.");
    });

    /// <summary>
    /// The door's eye is picked by its position among the bodies, so a new body before it breaks
    /// this.
    /// </summary>
    [Fact]
    public void TheOldDoorsEyeIsItsFourthModel() => Assert.Equal("HeadEye", Make("DungeonDoor_01").FindAll<MeshBody>()[3].Owner.Name);

    /// <summary>Four floors are in view at once, but only one stage. What moves is drawn in every frame.</summary>
    [Fact]
    public void LevelsKeepWithinTheirTriangles() => Assert.All(Assets, one =>
    {
        const int Room = 7000, Roof = 1500, Moving = 2200;
        List<MeshBody> bodies = [.. Make(one.Asset).FindAll<MeshBody>()];
        // A stage may have 14000 triangles, the inn owner's room 8500 because of its roof, and any
        // other level 7000.
        int most = LevelArt.Stages.Contains(one.Asset) ? Room * 2 : one.Asset == "InnOwnerRoom_01" ? Room + Roof : Room;
        Assert.InRange(bodies.Sum(body => body.Mesh!.Triangles), 1000, most);
        int moving = bodies.Where(body => !body.IsScenery).Sum(body => body.Mesh!.Triangles);
        // Something has to move in every level, so 0 fails too.
        Assert.True(moving is > 0 and <= Moving, $"{moving} triangles move in {one.Asset}.");
    });

    /// <summary>Only machines with a graphics card ever make these, and a mesh has room for just so many corners.</summary>
    [Fact]
    public void EveryLevelCanBeMadeRich()
    {
        // Counted before the switch below, since the rich level has to have at least as many
        // triangles as this one.
        Dictionary<string, int> far = Assets.ToDictionary(one => one.Asset, one => LevelArt.Triangles(one.Asset));
        // The switch is shared by all of LevelArt; it is set back even if an assertion fails, or
        // later tests would get rich levels.
        LevelArt.IsRich = true;
        try
        {
            Assert.All(far, one => Assert.InRange(LevelArt.Triangles(one.Key), one.Value, 22_000));
        }
        finally
        {
            LevelArt.IsRich = false;
        }
    }

    /// <summary>One piece of scenery that stirs would make the renderer draw all of it anew.</summary>
    [Fact]
    public void ClipsMoveSomethingButNeverTheKeptScenery() => Assert.All(Assets, one =>
    {
        SceneObject level = Make(one.Asset);
        ClipPlayer player = level.Get<ClipPlayer>()!;
        // Closed is left out, as it need not move anything.
        foreach (string clip in player.ClipNames.Where(clip => clip != "Closed"))
        {
            List<MeshBody> bodies = [.. level.FindAll<MeshBody>()];
            // The start of the clip is the measure, not the level as it was built, for a clip may
            // put things elsewhere from its first moment.
            player.Sample(clip, 0);
            Matrix4x4[] before = [.. bodies.Select(body => body.Owner.Matrix)];
            // A moment early in the clip; a loop would be back where it began at its end.
            player.Sample(clip, player.ClipOf(clip)!.Length * .13f);
            MeshBody[] moved = [.. bodies.Where((body, i) => body.Owner.Matrix != before[i])];
            // At least one body has to move, and none of those that are kept as scenery.
            Assert.True(moved.Length > 0 && !moved.Any(body => body.IsScenery), clip);
        }
    });

    [Fact]
    public void ALevelAlwaysLooksTheSame()
    {
        Mesh one = Body("Lobby_01");
        LevelArt.Forget();
        Mesh other = Body("Lobby_01");
        // Shows that the second mesh really was made again; otherwise the comparisons below would
        // prove nothing.
        Assert.NotSame(one, other);
        Assert.Equal(one.Colors, other.Colors);
        Assert.Equal(one.Positions, other.Positions);
    }

    /// <summary>The game asks for a layout on a worker and lays it out in a frame.</summary>
    [Fact]
    public void TheMeshIsMadeWhenTheLayoutIsAskedFor()
    {
        Func<SceneObject> layout = LevelArt.Layout("Pub_01_Set")!;
        Mesh made = Body("Pub_01");
        LevelArt.Forget();
        // The layout holds on to the mesh that existed when it was asked for, so building it after
        // Forget must not make another.
        Assert.Same(made, Scene.Build(layout).Child("Model")!.Get<MeshBody>()!.Mesh);
    }

    /// <summary>It has all its places at once, and the same meshes.</summary>
    [Fact]
    public void ALateTemplateIsPaintedWhenSomebodyLooks()
    {
        // Without this a mesh left from another test could be used at once.
        LevelArt.Forget();
        SceneObject room = Scene.Build(LevelArt.Layout("Pub_01_LateSet")!);
        MeshBody body = room.Child("Model")!.Get<MeshBody>()!;
        // Has to come before anything reads Mesh, as reading it makes the mesh.
        Assert.False(body.LateMesh!.IsValueCreated);
        Assert.Equal(Make("Pub_01").FindObjects(_ => true).Select(place => place.Name), room.FindObjects(_ => true).Select(place => place.Name));
        Assert.Same(Body("Pub_01"), body.Mesh);
    }

    /// <summary>
    /// Red lies in the lowest byte, then green, then blue.
    /// </summary>
    private static Vector3 Rgb(uint color) => new(color & 255, color >> 8 & 255, color >> 16 & 255);

    private static Vector3 Mean(Picture picture)
    {
        Vector3 sum = default;
        ReadOnlySpan<uint> pixels = MemoryMarshal.Cast<byte, uint>(picture.Pixels);
        // Every 97th pixel is enough for an average. Only the proportions of the channels matter
        // to the caller, so the length is set to 1.
        for (int i = 0; i < pixels.Length; i += 97) sum += Rgb(pixels[i]);
        return Vector3.Normalize(sum);
    }

    /// <summary>Whoever forgets the dark meshes has the room with its lamps lit.</summary>
    [Theory]
    [InlineData("InnOwnerRoom_01")]
    [InlineData("DungeonGate_01")]
    [InlineData("Pub_01")]
    [InlineData("Lobby_01")]
    public void AnUnlitRoomIsTheSameRoomWithoutItsLamps(string asset)
    {
        SceneObject dark = Scene.Build(LevelArt.Layout(asset + "_UnlitSet")!), lit = Make(asset);
        // Both rooms have the same places in the same order, except that Lamplight stands for
        // Effect in the dark one.
        Assert.Equal(Names(lit), Names(dark).Select(name => name.Replace("Lamplight", "Effect")));
        Assert.True(Light(dark) < Light(lit) * .9f);
        List<MeshBody> bodies = dark.FindAll<MeshBody>();
        // Taking the dark mesh away must bring back the very meshes of the lit room, not copies.
        bodies.ForEach(body => body.Mesh = null);
        Assert.Equal(lit.FindAll<MeshBody>().Select(body => body.Mesh), bodies.Select(body => body.Mesh));

        static IEnumerable<string> Names(SceneObject room) => room.FindObjects(_ => true).Select(place => place.Name);
        // Adds red and green only, so blue has no say in how dark a room is.
        static double Light(SceneObject room) =>
            room.Child("Model")!.Get<MeshBody>()!.Mesh!.Colors.Average(color => (color & 0xFF) + (color >> 8 & 0xFF));
    }

    /// <summary>The cells that lead to one, straight across their sides. The first column and the first row are never walked on.</summary>
    private static HashSet<(int, int)> Reach(FloorGrid grid, (int, int) start)
    {
        HashSet<(int, int)> reached = [];
        Stack<(int X, int Y)> open = new([start]);
        while (open.TryPop(out (int X, int Y) at))
        {
            // The bounds are checked before the mark is read: a column beyond the edge would
            // otherwise land in a neighbouring row.
            bool isInside = at.X >= 1 && at.X < grid.Columns && at.Y >= 1 && at.Y < grid.Marks.Length / grid.Columns;
            // Add gives false for a cell that was reached before, which ends the search. A start
            // on a closed cell gives an empty set.
            if (!isInside || grid.Marks[at.X + at.Y * grid.Columns] == 0 || !reached.Add(at)) continue;
            foreach ((int x, int y) in ((int, int)[])[(1, 0), (-1, 0), (0, 1), (0, -1)]) open.Push((at.X + x, at.Y + y));
        }

        return reached;
    }
}
