namespace Quillmoor;

/// <summary>Builds the main scene's views, the cameras behind them and the menus around them.</summary>
public static class MainViews
{
    private const int ViewWidth = 800, ViewHeight = InterfaceRoot.ReferenceHeight;

    /// <summary>From here three and a half floors fill the view, and the floor that the camera is moved to stands in its middle.</summary>
    private const float Distance = 62, Tilt = 6.9f, FieldOfView = 23.9f;

    private const float LobbyHeight = ClientConstants.InnLevelHeight * .5f, CameraAboveFloor = ClientConstants.InnLevelHeight * 1.5f;

    public static SceneObject Cameras(GlobalObjectHolder all)
    {
        CameraManager cameras = all.CameraManager = new();
        cameras.InnCameraInitPos = new("InnCameraInitPos", 0, LobbyHeight + CameraAboveFloor, -Distance);
        return new("Cameras")
        {
            cameras,
            (cameras.CameraMoveControl = new()),
            cameras.InnCameraInitPos,
            Eye("InnCamera", cameras.InnCamera = new() { Background = Hue.Evening }),
            Eye("DungeonCamera", cameras.DungeonCamera = new() { Enabled = false }),
            Eye("HeroDetailCamera", cameras.HeroDetailCamera = new() { Enabled = false }),
        };
    }

    /// <summary>The strip of views, and below it the surface that takes the finger.</summary>
    public static SceneObject Build(GlobalObjectHolder all)
    {
        MainSceneCameraDragHandler finger = all.MainUiConnector.CameraDragHandler = new();
        MainBaseUiPanel panel = new() { PanelContents = new("Contents") };
        MainViewTargetGroupController views = new();
        return new("BaseUIPanel")
        {
            new Panel(),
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
                Locked("ExplorationView", -ViewWidth, views.ExplorationView = new(), "compass"),
                View("InnView", 0, views.InnView = new()),
                Locked("ScenarioDungeonView", ViewWidth, views.ScenarioDungeonView = new(), "portal"),
            },
            panel.PanelContents,
        };
    }

    /// <summary>The menu at the foot of the inn, and the buttons at its sides.</summary>
    public static SceneObject Menus(GlobalObjectHolder all)
    {
        MenuControl menu = all.InnBottomMenu = new() { SpacingHeight = 34, Categories = new("Categories", 16, -2) { LocalScale = new(.96f, .96f, 1) } };
        return Kit.Group("Menus", 0, 0,
            SideMenu(),
            new SceneObject("BottomMenu")
            {
                new Panel { Depth = 100 },
                menu,
                Kit.Picture("Bar", 360, -13, "bottom-bar", InterfaceRoot.ReferenceWidth, 104, Color.Of(0xC08C86)),
                menu.Categories,
            }.Hidden(),
            new("DungeonMenu") { (all.DungeonBottomMenu = new()) });
    }

    /// <summary>Over everything else.</summary>
    public static SceneObject Effects(GlobalObjectHolder all) => new("Effects")
    {
        new Panel { Depth = 300000 },
        new SceneObject("Unit") { LocalScale = new(InterfaceRoot.UnitsPerWorldUnit) }.With(all.UiEffectCameraManager = new()),
    };

    private static SceneObject SideMenu()
    {
        InnMenu menu = new() { TopLeftSubMenuPositionObj = new("Sub-menu", 0, 470) };
        return new("InnMenu")
        {
            new Panel { Depth = 80 },
            new MenuPanel { InnMenuController = menu },
            new SceneObject("Buttons")
            {
                menu,
                menu.TopLeftSubMenuPositionObj,
                Kit.RoundButton("Mail", 312, 440, Tone.Sky, "mail", menu.OnClickMailButton),
                Kit.RoundButton("Events", 312, 340, Tone.Honey, "bell", menu.OnClickEventNoticeButton, " ").Into(out menu.EventButtonLabel),
            }.Hidden(),
        };
    }

    /// <summary>Shakes move the parent, so the camera's own height is that in the world.</summary>
    private static SceneObject Eye(string name, Camera camera)
    {
        (camera.FieldOfView, camera.Near, camera.Far) = (FieldOfView, 6, 260);
        return new(name + " shake") { new SceneObject(name, 0, 0, -Distance) { LocalAngles = new(Tilt, 0, 0) }.With(camera) };
    }

    private static SceneObject View(string name, float x, ViewBase view)
    {
        view.Texture = new() { Width = ViewWidth, Height = ViewHeight };
        return new(name, x, 0) { view, view.Texture, Post("Left post", -1), Post("Right post", 1) };
    }

    private static SceneObject Locked(string name, float x, LockedView view, string icon)
    {
        SceneObject sign = Kit.Sign("Sign", 520, 300, "", null, Kit.Picture("Icon", 0, -10, icon, 150), Kit.Picture("Lock", 62, -54, "lock", 76));
        sign.Child("Title")!.Into(out view.Message);
        return View(name, x, view).With(Kit.Picture("Evening", 0, 0, "white", ViewWidth, ViewHeight, Hue.Evening), sign).Hidden();
    }

    /// <summary>Covers the seam between two views while the strip moves.</summary>
    private static SceneObject Post(string name, int side) => Kit.Picture(name, side * ViewWidth / 2f, 0, "white", 12, ViewHeight, Color.Of(0x6A3B34));
}
