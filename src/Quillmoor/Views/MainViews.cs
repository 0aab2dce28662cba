namespace Quillmoor;

/// <summary>Builds the main scene's views, the cameras behind them and the menus around them.</summary>
public static class MainViews
{
    public const int ViewWidth = 800;

    private const int ViewHeight = InterfaceRoot.ReferenceHeight;

    /// <summary>From here three and a half floors fill the view.</summary>
    private const float Distance = 62, Tilt = 6.9f, FieldOfView = 23.9f;

    /// <summary>
    /// The eye looks down into the rooms from this far above the inn's camera. So the camera's height is about the middle of the picture, as the
    /// limits of scrolling and the choice of visible floors expect, and a floor in focus stands on the bottom menu.
    /// </summary>
    private const float EyeHeight = 7;

    private const float LobbyHeight = ClientConstants.InnLevelHeight * .5f, CameraAboveFloor = ClientConstants.InnLevelHeight * 1.5f;

    public static SceneObject Cameras(GlobalObjectHolder all)
    {
        CameraManager cameras = all.CameraManager = new();
        cameras.InnCameraInitPos = new("InnCameraInitPos", 0, LobbyHeight + CameraAboveFloor, -Distance);
        cameras.InnCamera = new() { Background = Hue.Evening, EyeOffset = new(0, EyeHeight, 0) };
        SceneObject innEye = Eye("InnCamera", cameras.InnCamera, new(0, 0, -Distance), Tilt);
        Camera eventCamera = new() { Enabled = false, Background = Hue.Evening };
        cameras.InnCamera.Owner.Add(Eye("InnEventCamera", eventCamera, place: default, tilt: 0));
        all.InnEventCameraControl = new() { InnCamera = cameras.InnCamera, InnEventCamera = eventCamera };
        return new("Cameras")
        {
            cameras,
            (cameras.CameraMoveControl = new()),
            cameras.InnCameraInitPos,
            innEye,
            DungeonRig(cameras),
            HeroStudio(cameras),
        };
    }

    /// <summary>The strip of views, and below it the surface that takes the finger.</summary>
    public static SceneObject Build(GlobalObjectHolder all)
    {
        MainSceneCameraDragHandler finger = all.MainUiConnector.CameraDragHandler = new();
        all.MainUiConnector.HeroDetailCameraController = all.CameraManager.HeroStudio;
        MainBaseUiPanel panel = new() { PanelContents = new("Contents") };
        MainViewTargetGroupController views = new() { ExplorationView = new(), InnView = new(), ScenarioDungeonView = new() };
        return new("BaseUIPanel")
        {
            (all.InnEventCameraControl.BaseUIPanel = new()),
            panel,
            new SceneObject("Finger")
            {
                new Panel { Depth = -1 },
                new TouchBox { Width = InterfaceRoot.ReferenceWidth, Height = InterfaceRoot.ReferenceHeight, AlwaysBlocks = true },
                finger,
            },
            new SceneObject("Views")
            {
                views,
                View("ExplorationView", views.ExplorationView).At(-ViewWidth, 0).Hidden(),
                View("InnView", views.InnView),
                View("ScenarioDungeonView", views.ScenarioDungeonView).At(ViewWidth, 0).Hidden(),
            },
            panel.PanelContents,
        };
    }

    /// <summary>The menu at the foot of the inn, and the buttons at its sides.</summary>
    public static SceneObject Menus(GlobalObjectHolder all) => Kit.Group("Menus",
        InnMenu.Build(),
        MenuControl.Build(out all.InnBottomMenu),
        DungeonBottomMenu.Build(out all.DungeonBottomMenu));

    /// <summary>The picture of a scene in a room.</summary>
    public static SceneObject InnEvent(GlobalObjectHolder all) =>
        InnEventControlUI.Build(ViewWidth, ViewHeight, out all.InnEventCameraControl.InnEventControlUI);

    /// <summary>Over everything else.</summary>
    public static SceneObject Effects(GlobalObjectHolder all) => new("Effects")
    {
        new Panel { Depth = 300000 },
        new SceneObject("Unit") { LocalScale = new(InterfaceRoot.UnitsPerWorldUnit) }.With(all.UiEffectCameraManager = new()),
    };

    /// <summary>
    /// The camera itself stands where focusing a level would bring it, close to the fight, and the listener with it; only its eye is far away.
    /// </summary>
    private static SceneObject DungeonRig(CameraManager cameras)
    {
        Vector3 place = new(0, CameraAboveFloor, 0), eye = new(0, DungeonCameraClips.EyeHeight, -DungeonCameraClips.EyeDistance);
        cameras.DungeonCamera = new()
        {
            Enabled = false,
            Background = Hue.Evening,
            EyeOffset = eye - place,
            Floor = LevelActorManager.DungeonPlace.Y,
        };
        DungeonCameraController rig = cameras.DungeonCameraController = new() { CameraAnimController = new(), DefaultCamera = cameras.DungeonCamera };
        SceneObject flight = new("Flight") { rig.CameraAnimController, Eye("DungeonCamera", cameras.DungeonCamera, place, DungeonCameraClips.Tilt) };
        return new("DungeonCamera holder") { rig, flight };
    }

    /// <summary>Far from all that other cameras see. The hero looks a little past the eye.</summary>
    private static SceneObject HeroStudio(CameraManager cameras)
    {
        const float aside = 1000, eyeHeight = 2.85f, distance = 10, tilt = 8, turn = 190;
        MainHeroDetailCameraController studio = cameras.HeroStudio = new();
        studio.HeroDetailCamera = cameras.HeroDetailCamera = new() { Enabled = false };
        studio.NormalBaseObject = new("Stand") { LocalAngles = new(0, turn, 0) };
        studio.DecoLight = new SceneObject("Decoration light").Hidden();
        return new("Hero studio", aside, 0)
        {
            studio,
            studio.NormalBaseObject,
            studio.DecoLight,
            Eye("HeroDetailCamera", studio.HeroDetailCamera, new(0, eyeHeight, -distance), tilt),
        };
    }

    /// <summary>Shakes move the parent, so the camera's own height is that in the world.</summary>
    private static SceneObject Eye(string name, Camera camera, Vector3 place, float tilt)
    {
        camera.FieldOfView = FieldOfView;
        camera.Near = 6;
        camera.Far = 260;
        return new(name + " shake") { new SceneObject(name) { LocalPosition = place, LocalAngles = new(tilt, 0, 0) }.With(camera) };
    }

    private static SceneObject View(string name, ViewBase view)
    {
        const int depth = 1;
        view.Texture = new() { Width = ViewWidth, Height = ViewHeight };
        view.Floating = new("Floating") { new Panel { Depth = depth } };
        return new(name) { view, view.Texture, new ViewDragHandler(), view.Floating };
    }

    [Layout(CameraView.StickPanelTemplate)]
    private static SceneObject StickPanel()
    {
        const int width = 44, overhang = 60;
        return new("StickPanel") { new Panel { Depth = 10 }, Post("Left post", -1), Post("Right post", 1) };

        static SceneObject Post(string name, int side) =>
            Kit.Picture(name, "board", width, ViewHeight + overhang * 2).At(side * ViewWidth / 2f, 0);
    }
}
