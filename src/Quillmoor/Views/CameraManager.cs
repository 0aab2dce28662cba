namespace Quillmoor;

/// <summary>The cameras that look into the world, each with its shake.</summary>
public sealed class CameraManager : SceneComponent
{
    public Camera InnCamera, DungeonCamera, HeroDetailCamera;
    public CameraMoveControl CameraMoveControl;
    public DungeonCameraController DungeonCameraController;
    public MainHeroDetailCameraController HeroStudio;

    /// <summary>Where the inn's camera starts.</summary>
    public SceneObject InnCameraInitPos;
    private CameraShaker? innCameraShaker, dungeonCameraShaker;

    public void Init()
    {
        InnCamera.Owner.Position = InnCameraInitPos.Position;
        DungeonCameraController.InitCameraHolder();
        innCameraShaker = new(InnCamera);
        dungeonCameraShaker = new(DungeonCamera);
        CameraMoveControl.SetCameraMovable();
        InnCamera.Blur = DungeonCamera.Blur = false;
    }

    public Camera GetCurrentViewCamera() => GetViewCamera(MainUiConnector.Instance.CurrentView);

    public Camera GetViewCamera(ScreenType type) => type == ScreenType.ScenarioDungeon ? DungeonCamera : InnCamera;

    /// <summary>Shakes the camera of the inn or the dungeon, unless it already shakes for longer or is on a flight.</summary>
    public void SetShaking(ScreenType type, float durationInS, float strength)
    {
        if (type == ScreenType.ScenarioDungeon && DungeonCameraController.CameraAnimController.IsPlayingAny) return;
        ShakerOf(type)?.Begin(durationInS, strength);
    }

    /// <summary>Ends the shake at once and puts the camera back.</summary>
    public void ResetShaking(ScreenType type) => ShakerOf(type)?.Reset();

    protected override void EachFrame()
    {
        innCameraShaker?.Update();
        dungeonCameraShaker?.Update();
    }

    private CameraShaker? ShakerOf(ScreenType type) => type switch
    {
        ScreenType.Inn => innCameraShaker,
        ScreenType.ScenarioDungeon => dungeonCameraShaker,
        _ => null,
    };
}
