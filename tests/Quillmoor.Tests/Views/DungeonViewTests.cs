/*
 * Puts one cave stage on top of the levels, moves the main screen to it and checks what the
 * dungeon camera shows. The tests cover three things: where the camera stands, whether the edges
 * of the scenery stay out of the picture, and when stage, camera and world map are switched on or
 * off. The screen is shared by the tests of the class, so Dispose removes the stage and resets the
 * camera. Draw matters wherever a state changes only after a picture has been made.
 */
namespace Quillmoor.Tests.ViewsTests;

/// <summary>A stage on the dungeon screen, as a run puts it there.</summary>
public sealed class DungeonViewTests : IClassFixture<MainScreen>, IDisposable
{
    private readonly LevelData stage = Inn.Module("Cave_01", StageType.Scenario);

    public DungeonViewTests(MainScreen _)
    {
        MainScreen.Rest();
        View.TurnOnCamera();
        // The stage must be among the levels before the view can move to it. The frames afterwards
        // let that movement end.
        Inn.Finish(Inn.Levels.AddLevelDataAtTop(stage));
        MainScreen.Finger.TriggerViewChangeToLevel(stage, null);
        Inn.Frames(40);
    }

    private static ScenarioDungeonView View => MainScreen.Views.ScenarioDungeonView;

    private static CameraManager Cameras => Game.CameraManager;

    private static Camera Camera => Cameras.DungeonCamera;

    private SceneObject Scenery => stage.LvRendering!.Owner;

    public void Dispose()
    {
        Inn.Levels.RemoveLevelData(stage);
        View.TurnOffCamera();
        // One test moves the rig, and the next would otherwise start from there.
        Cameras.DungeonCameraController.InitCameraHolder();
    }

    [Fact]
    public void TheCameraLooksFromWhereTheStageIsMadeToBeSeenAlsoAfterFocusing()
    {
        SceneObject meant = stage.LvRendering!.BoxConnector.CustomCameraPosition!;
        Assert.InRange(Vector3.Distance(meant.Position, Camera.Eye), 0, .01f);
        // A quaternion and its negative are the same rotation, hence the absolute value; 1 means
        // equal.
        Assert.InRange(MathF.Abs(Quaternion.Dot(meant.Rotation, Camera.Owner.Rotation)), .99999f, 1.00001f);
        Assert.False(IsSeen(Cameras.InnCamera, Scenery.Position), "The inn's camera sees the stage.");
        Assert.False(IsSeen(Camera, Game.LevelActorManager.InnLvBase!.Position), "The dungeon's camera sees the inn.");
    }

    /// <summary>The rig follows a hero from the front row to the front edge, or from the last row to the wall; a defeat draws it back by 3.</summary>
    [Theory]
    [InlineData(-4.4f)]
    [InlineData(13.6f)]
    public void NoEdgeOfTheStageComesIntoViewWhereverTheFightGoes(float way)
    {
        DungeonCameraController rig = Cameras.DungeonCameraController;
        // Shifts the rig along the fight, then draws it back by 3 against the ray through the
        // middle of the picture, which is the worst case for both edges.
        rig.SetCameraPosition(rig.CamPos + new Vector3(0, 0, way) - 3 * Camera.ViewToRay(new(.5f)).Direction);
        Vector3 groundBegins = Scenery.Position - new Vector3(0, 0, HighestOf("Ground").Z);
        Vector3 wallEnds = Scenery.Position + new Vector3(0, HighestOf("Backcloth").Y, 16);
        // In the view, 0 is the lower edge and 1 the upper one, so the ground must begin below the
        // picture and the wall end above it.
        Assert.True(Camera.WorldToView(groundBegins).Y < 0, "One sees past the ground.");
        Assert.True(Camera.WorldToView(wallEnds).Y > 1, "One sees over the wall.");

        Vector3 HighestOf(string part) => Scenery.Child(part)!.Get<MeshBody>()!.Mesh!.Highest;
    }

    [Fact]
    public void TheStageIsDrawnOnlyWhileItsViewIsShownAndUncovered()
    {
        Assert.Equal((true, true), (stage.Status.IsLevelRendered, Camera.Enabled));
        UiWinSimpleNotification.CreateA1("Hello");
        // The camera has to draw before it can rest: the blurred picture behind the window stays
        // when stage and camera are switched off.
        Draw(5);
        Assert.Equal((false, false, true), (stage.Status.IsLevelRendered, Camera.Enabled, Camera.Blur));
        MainScreen.CloseWindows();
        Assert.Equal((true, true, false), (stage.Status.IsLevelRendered, Camera.Enabled, Camera.Blur));
        MainScreen.Rest();
        Assert.Equal((false, false), (stage.Status.IsLevelRendered, Camera.Enabled));
    }

    /// <summary>The sign "To battle!" hangs there while the stage is built, and the camera has rested since before that.</summary>
    [Fact]
    public void BehindAWindowTheMapStaysUntilTheStageHasBeenDrawn()
    {
        View.ShowWorldMap();
        UiWinSimpleNotification.CreateA1("Hello");
        Draw(5);
        Assert.False(Camera.Enabled);
        View.HideWorldMap();
        // The camera wakes for the new stage, but the map stays until a picture of it exists. Two
        // pictures later both are off.
        Assert.Equal((true, true), (Camera.Enabled, View.WorldMap.Owner.Active));
        Draw(2);
        Assert.Equal((false, false), (Camera.Enabled, View.WorldMap.Owner.Active));

        View.HideWorldMap();
        // Showing the map again calls off the hiding that still waits for a picture, so the map
        // stays.
        View.ShowWorldMap();
        Draw(2);
        Assert.True(View.WorldMap.Owner.Active);
        MainScreen.CloseWindows();
        MainScreen.Rest();
        // With no window above, there is nothing to wait for and the map goes at once.
        View.HideWorldMap();
        Assert.False(View.WorldMap.Owner.Active);
    }

    private static void Draw(int pictures)
    {
        for (int i = 0; i < pictures; i++)
        {
            Loop.Step();
            Loop.Draw();
        }
    }

    /// <summary>
    /// A place behind the camera can also fall between 0 and 1, so its depth must be positive as
    /// well.
    /// </summary>
    private static bool IsSeen(Camera camera, Vector3 place) => camera.WorldToView(place) is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 };
}
