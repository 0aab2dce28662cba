/*
 * Builds levels from their templates, through the registry Inn.Levels or straight through the
 * LevelActorManager, and checks their places, signs, effects, sound and dust. Building runs as a
 * task over frames: Inn.Finish sees it through, after which LvRendering holds the scenery, while
 * the sign in LevelUi is attached by a call of its own. One Inn serves the whole class, so the
 * constructor empties the registry before a test begins.
 */
namespace Quillmoor.Tests.WorldTests;

/// <summary>The registry builds, places and destroys each kind of level from its real template.</summary>
public sealed class LevelBuildingTests : IClassFixture<Inn>
{
    private readonly Inn inn;

    public LevelBuildingTests(Inn inn)
    {
        this.inn = inn;
        // xunit makes a new instance of the class for each test but shares the fixture, so levels
        // of an earlier test may still be registered. The loop walks a copy because removing takes
        // entries out of the map.
        foreach (LevelData level in Inn.Levels.LevelIdMap.Values.ToArray()) Inn.Levels.RemoveLevelData(level);
    }

    private static LevelActorManager Manager => Game.LevelActorManager;

    [Fact]
    public void HuntingFloorsPushEachOtherDownAndTakeTheirSignsAlong()
    {
        LevelData cave = inn.Level("HuntingCave_01"), ice = inn.Level("HuntingFrost_01");
        Inn.Finish(Inn.Levels.AddLevelDataAt(cave, -1, true));
        // Adding at an occupied floor below ground pushes its level further down: the cave goes
        // from -1 to -2. A hunting floor is 8 high, hence -8 for the ice and -16 for the cave.
        Inn.Finish(Inn.Levels.AddLevelDataAt(ice, -1, true));
        UiProcedure.AttachLevelBaseUI(cave);
        (LevelActor scenery, LevelBaseUI sign) = (cave.LvRendering!, cave.LevelUi!);
        Assert.Equal((-8, -16), (ice.LvRendering!.Owner.Position.Y, scenery.Owner.Position.Y));
        Assert.Equal(-8.5f, scenery.TopFrameObject!.Position.Y);
        Assert.IsType<LevelBaseUIForDungeon>(sign);

        Inn.Levels.RemoveLevelData(ice);
        // The removed level still serves as the mark below which floors move up: the cave returns
        // from -2 to -1, at height -8.
        Inn.Levels.MoveOneFloorUpAllLevelUnder(ice);
        Assert.Equal((-8, 1), (scenery.Owner.Position.Y, Inn.Levels.EventLevelCount));
        Inn.Levels.RemoveLevelData(cave);
        Assert.False(scenery.Exists() || sign.Exists());
    }

    [Fact]
    public void TheCurtainFallsOverAClearedFloor()
    {
        LevelData cave = inn.Level("HuntingCave_01");
        Inn.Finish(Inn.Levels.AddLevelDataAt(cave, -1, true));
        UiProcedure.AttachLevelBaseUI(cave);
        cave.SetIsMainCamVisible(true);
        Inn.Frames(2);
        MeshBody dark = cave.LevelUi!.LevelFader!.Get<MeshBody>()!;
        Assert.False(dark.Visible);
        cave.CloseCurtain();
        Inn.Frames(32);
        Assert.Equal((true, LevelBaseUI.FaderState.Closed), (dark.Visible, cave.LevelUi.FadingState));
        // Closed does not mean opaque: the state is reached with an alpha between .9 and .94.
        Assert.InRange(dark.Material.Tint.A, .9f, .94f);
    }

    [Theory]
    [InlineData("Cave_01", StageType.Scenario)]
    [InlineData("PvPMap_01", StageType.Pvp)]
    [InlineData("InfiniteDungeon_01", StageType.Pvp)]
    public void StagesStandOneBehindTheOtherAndLeaveNothingBehind(string spec, StageType type)
    {
        List<string> before = HeldBundles();
        LevelData[] run = [Inn.Module(spec, type), Inn.Module(spec, type)];
        foreach (LevelData stage in run) Inn.Finish(Inn.Levels.AddLevelDataAtTop(stage));
        Assert.Equal([new(0, 0, 0), new(0, 0, 36)], run.Select(stage => stage.LvRendering!.Owner.Position - Manager.DungeonLvBase!.Position));
        Assert.All(run, stage => Assert.True(stage.IsMyScreen(ScreenType.ScenarioDungeon)));
        // Shows that building does load bundles, without which the equality after the removal
        // would prove nothing.
        Assert.NotEqual(before, HeldBundles());

        foreach (LevelData stage in run) Inn.Levels.RemoveLevelData(stage);
        Assert.Empty(Manager.DungeonLvBase!.Children);
        Assert.Equal(before, HeldBundles());
    }

    [Fact]
    public void AMapOfTheKindPvpHasAPlaceOfItsOwn()
    {
        LevelActorSpec spec = new() { Type = LevelType.PvP, LevelCategory = LevelActorGroupType.LargeDungeon, AssetName = "PvPMap_01", Width = 14 };
        LevelData map = new() { InstanceID = 77, Spec = spec };
        Inn.Finish(Inn.Levels.AddLevelDataAt(map, 3, true));
        Assert.Equal((new Vector3(175, .7f, 11), 77), (map.LvRendering!.Owner.Position, Inn.Levels.PVPLevelFloorMap[3]));
        Inn.Levels.RemoveLevelData(map);
        Assert.Empty(Manager.PvpLvBase!.Children);
    }

    [Fact]
    public void EveryLevelOfTheTableIsBuiltWithTheEffectsOfItsKind()
    {
        foreach (LevelActorSpec spec in Game.LevelSpec.SpecList)
        {
            LevelData level = Inn.Module(spec.UniqueName, StageType.Scenario);
            Inn.Finish(Manager.AddLevelActor(level, 1, true));
            // A kind without an entry adds no effects, so the spec's own environment effect is the
            // least that is looked for. The name None stands for no effect and is skipped.
            IEnumerable<string> effects = LevelActorEffectNames.LevelEffects.GetValueOrDefault(spec.Type, []).Append(spec.EnvironmentEffectName);
            foreach (string effect in effects.Where(name => name != "None"))
            {
                SceneObject? made = level.LvRendering!.EffectManager.GetEffect(effect);
                Assert.True(made is not null, $"{spec.UniqueName} lacks {effect}");
                made.DestroyNow();
            }

            Manager.RemoveInnLevelActor(level.LvRendering);
        }
    }

    [Fact]
    public void AFloorThatIsMovedWhileItIsHeardStillFallsSilent()
    {
        LevelData pub = inn.Build("Pub_01");
        LevelsSoundManager sounds = Game.SoundControl.innLevelManager;
        sounds.SetVolumes(pub, .5f);
        inn.Build("Bedroom_01");
        Assert.Equal(2, pub.Floor);
        // The pub was made audible as floor 1 and is floor 2 by now. Silencing has to reach that
        // level, not whichever stands on the floor where it was heard.
        sounds.SetInactiveActiveFloors();
        Assert.Equal(0, pub.LvRendering!.SoundControl.SoundVolume);
    }

    [Fact]
    public void DustSwingsInOneChainUntilItIsStopped()
    {
        LevelData stage = Inn.Module("Cave_01", StageType.Scenario);
        Inn.Finish(Inn.Levels.AddLevelDataAtTop(stage));
        LevelActor scenery = stage.LvRendering!;
        scenery.CreateDungeonDustControl();
        SceneObject dust = Assert.Single(scenery.BoxConnector.StageCenter!.Children);
        scenery.DungeonDustControl!.BeginShaking();
        // A second begin while the dust swings must change nothing: after 30 frames it is at
        // exactly 1.5, the end of one swing.
        scenery.DungeonDustControl.BeginShaking();
        Inn.Frames(30);
        Assert.Equal(1.5f, dust.LocalPosition.X);
        Inn.Frames(10);
        scenery.DungeonDustControl.StopShaking();
        float left = dust.LocalPosition.X;
        // 45 frames outlast a swing of 30, so a follow-up that survived the stop would have moved
        // the dust by now.
        Inn.Frames(45);
        Assert.Equal(left, dust.LocalPosition.X);
        Assert.InRange(left, .1f, 1.4f);
    }

    [Fact]
    public void AFloorThatWaitsForItsPresentationShowsNeitherItsFrameNorItsFlames()
    {
        LevelData smithy = inn.Level("BlacksmithRoom_01");
        Inn.Finish(Inn.Levels.AddLevelDataAt(smithy, 1, meshEnable: false));
        smithy.SetIsMainCamVisible(true);
        SceneObject room = smithy.LvRendering!.Owner;
        SceneComponent[] drawn = [.. room.FindAll<MeshBody>(), .. room.FindAll<Effect>()];
        // Being in the camera's view is not enough for a level added with meshEnable false; it
        // takes ShowMesh to turn its meshes and effects on.
        Assert.DoesNotContain(drawn, part => part.Enabled);
        smithy.LvRendering.ShowMesh();
        Assert.DoesNotContain(drawn, part => !part.Enabled);
    }

    [Fact]
    public void ALevelThatIsRefusedMovesNoOtherAndLeavesNoScenery()
    {
        LevelData pub = inn.Level("Pub_01"), twin = inn.Level("Bedroom_01");
        twin.InstanceID = pub.InstanceID;
        Inn.Finish(Inn.Levels.AddLevelDataAt(pub, 1, true));
        // The twin bears the pub's InstanceID and is refused. Run hands out the task, so its
        // failure can be read below, and the pub still being on floor 1 shows that no floor was
        // pushed up for it.
        FrameTask building = Inn.Levels.Run(Inn.Levels.AddLevelDataAt(twin, 1, true));
        PlayedGame.Until(() => building.IsDone);
        Assert.Equal((true, 1), (building.HasFailed, pub.Floor));
        Assert.Same(pub.LvRendering!.Owner, Assert.Single(Manager.InnLvBase!.Children));
    }

    private static List<string> HeldBundles()
    {
        List<string> lines = [];
        // The loader reports what it holds by way of the log, so the list is whatever gets written
        // while Note is subscribed.
        Log.Written += Note;
        Game.AssetResourceLoader.DumpAllResourcesName();
        Log.Written -= Note;
        return lines;

        void Note(LogKind kind, string text, string stack) => lines.Add(text);
    }
}
