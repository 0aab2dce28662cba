/*
 * Builds the floors of an account and checks their heights, visibility and removal, and how named
 * places are read from a template. LevelInitializer starts a build for a LevelInfo, and
 * WaitForLevelBuildAndAttachUI is then run for it before the floor is looked at. Heights follow
 * from the level's kind and floor, while places and seats are found by the names of scene objects.
 */
namespace Quillmoor.Tests.WorldTests;

public sealed class LevelSceneryTests(Inn inn) : IClassFixture<Inn>
{
    /// <summary>
    /// Floor 2 is spoilt in three ways: by its spec name alone, by being a second lobby, and by the
    /// InstanceID of floor 1. Its build still ends without failing and the wait for it comes to an
    /// end, and floor 3 is not moved down into the gap.
    /// </summary>
    [Theory]
    [InlineData(902, "Ballroom_01")]
    [InlineData(902, "Lobby_01")]
    [InlineData(901, "Pub_01")]
    public void AFloorThatCannotBeBuiltIsLeftOutAndTheOthersStand(long id, string spec)
    {
        LevelInitializer initializer = new();
        LevelInfo[] account =
        [
            new() { InstanceID = 901, SpecName = "Lobby_01", floor = 1, Level = 1 },
            new() { InstanceID = id, SpecName = spec, floor = 2, Level = 1 },
            new() { InstanceID = 903, SpecName = "Bedroom_01", floor = 3, Level = 1 },
        ];
        FrameTask[] builds = [.. account.Select(info => Inn.Levels.Run(initializer.BuildLevelInstance(info, true)))];
        foreach (LevelInfo info in account) Inn.Finish(initializer.WaitForLevelBuildAndAttachUI(info));

        Assert.DoesNotContain(builds, build => build.HasFailed);
        Assert.Equal([1, 3], Inn.Levels.LevelIdMap.Values.Select(level => level.Floor).Order());
    }

    [Fact]
    public void TheFloorsOfAnAccountStandOneAboveTheOther()
    {
        LevelInitializer initializer = new();
        LevelInfo[] account =
        [
            new() { InstanceID = 901, SpecName = "Lobby_01", floor = 1, Level = 1 },
            new() { InstanceID = 902, SpecName = "Pub_01", floor = 2, Level = 7 },
            new() { InstanceID = 903, SpecName = "Bedroom_01", floor = 3, Level = 1 },
        ];
        foreach (LevelInfo info in account) Inn.Levels.Run(initializer.BuildLevelInstance(info, true));
        foreach (LevelInfo info in account) Inn.Finish(initializer.WaitForLevelBuildAndAttachUI(info));

        // Floor 1 stands at 3.75 and the floors above follow in steps of 7.5, so floor 3 is at
        // 3.75 + 2 * 7.5 = 18.75, and floor 5, further down, at 33.75.
        Assert.Equal([3.75f, 11.25f, 18.75f], account.Select(info => Inn.Levels.FindById(info.InstanceID).LvRendering!.Owner.Position.Y));
        LevelData pub = Inn.Levels.FindLevel(LevelType.Pub)!;
        LevelActor scenery = pub.LvRendering!;
        MeshBody walls = scenery.Owner.Child("Model")!.Get<MeshBody>()!;

        pub.SetIsMainCamVisible(true);
        Assert.True(walls.Visible);
        pub.SetIsMainCamVisible(false);
        // Hiding takes effect with the next frame, not at once.
        Assert.True(walls.Visible);
        Inn.Frames(1);
        Assert.False(walls.Visible);

        LevelFeatureSit seats = scenery.GetFeature<LevelFeatureSit>(LevelFeatureType.Sit)!;
        Assert.NotEmpty(seats.EventMains);
        Assert.DoesNotContain(null, seats.EventInits);
        Assert.Equal("Pub_01_Sign", scenery.BoxConnector.MainSign!.Name);
        Vector3 free = scenery.GenRandomSpawnPosition___TEMP();
        Assert.InRange(free.X, -7, 7);
        Assert.InRange(free.Z, 0, 6);

        Inn.Levels.MoveLevelTo(pub, 5);
        Assert.Equal(33.75f, scenery.Owner.Position.Y);
        Inn.Levels.RemoveLevelData(pub);
        Assert.False(scenery.Exists());
    }

    /// <summary>
    /// The kind counts as well as the floor: two levels on -1 stand at -8 and about -7.2, while the
    /// pub on floor 0 is one step of 7.5 below 3.75.
    /// </summary>
    [Theory]
    [InlineData("Pub_01", 0, -3.75f)]
    [InlineData("HuntingCave_01", -1, -8)]
    [InlineData("InnBottom_01", -1, -7.1999998f)]
    public void LevelsInTheGroundHaveTheirOwnHeights(string spec, int floor, float height) =>
        Assert.Equal(height, LevelActorManager.GetLevelTransformGlobalHeight(inn.Level(spec, floor)));

    /// <summary>
    /// Zero still belongs to floor 0, and -.01 already to -1. The method gets a height and no kind
    /// of level: -8 gives -2 here, though a hunting cave on floor -1 stands at that height.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(3.75f, 1)]
    [InlineData(11.25f, 2)]
    [InlineData(-.01f, -1)]
    [InlineData(-8, -2)]
    public void AHeightLeadsBackToItsFloor(float height, int floor) => Assert.Equal(floor, Game.LevelActorManager.GetFloorOfGlobalHeight(height));

    [Fact]
    public void PlacesAreFoundByTheirNames()
    {
        SceneObject root = Scene.Build(() => new SceneObject("Cave")
        {
            new SceneObject("SpawnEnemy_02"), new SceneObject("spawnenemy_01"), new SceneObject("SpawnEnemyMain_01"),
            new SceneObject("Treasure_BG"), new SceneObject("EventSitMain_3"), new SceneObject("EventSitInit_1"), new SceneObject("EventSitMain_x"),
        });
        LevelActor level = root.Add<LevelActor>();
        level.ReadTemplate("Cave");
        LevelActorBoxConnector places = level.BoxConnector;
        // Case is ignored, and the number at the end sets the order, not the place in the tree.
        // SpawnEnemyMain_01 is of another kind and is not listed here.
        Assert.Equal(["spawnenemy_01", "SpawnEnemy_02"], places.EnemyPositions.Select(place => place.Name));
        Assert.Equal("SpawnEnemyMain_01", places.FindAndSelectRandomly(LevelActorConnectorType.SpawnEnemyMain)!.Name);
        Assert.Same(places.TreasureBoxPosition, places.DungeonModuleBG);
        Assert.False(places.DungeonModuleBG!.Active);
        LevelFeatureSit seats = level.GetFeature<LevelFeatureSit>(LevelFeatureType.Sit)!;
        // The number less one is the index, so EventSitMain_3 goes to 2. Both lists have the same
        // length and hold null where no object bears that number; the ending x yields no seat.
        Assert.Equal([null, null, "EventSitMain_3"], seats.EventMains.Select(place => place?.Name));
        Assert.Equal(["EventSitInit_1", null, null], seats.EventInits.Select(place => place?.Name));
        root.DestroyNow();
    }
}
