namespace Quillmoor;

/// <summary>The middle of all sound. Its object is the listener, and goes with the camera of the screen that the player looks at.</summary>
public sealed class SoundControl : SceneComponent
{
    private const float yPosOffsetForDungeon = 2.5f;

    public readonly BGMManager bgmManager = new();
    public readonly EffectSoundManager effectSoundManager = new();
    public readonly HouseSounds houseSounds = new();
    public readonly BlowSounds blowSounds = new();
    public LevelsSoundManager innLevelManager, dungeonLevelManager;
    public UiSoundManager UiSoundManager;
    private float zPositionForInn, yPositionForDungeon;

    public Camera? TargetCamera { get; private set; }

    public static SceneObject Build(out SoundControl made)
    {
        SoundControl control = made = new();
        return new("SoundControl")
        {
            control,
            new SoundListener(),
            new SceneObject("InnLevelSounds") { (control.innLevelManager = new InnLevelsSoundManager()) },
            new SceneObject("DungeonLevelSounds") { (control.dungeonLevelManager = new DungeonLevelsSoundManager()) },
            UiSoundManager.Build(out control.UiSoundManager),
        };
    }

    /// <summary>What a switch of the settings says. Before they are read everything is heard.</summary>
    public static bool IsOn(SettingDataLocalStorage.SettingTypes setting) =>
        !GameInstance.Exists || Game.GlobalObjects?.SettingHolder?.GetSettingValue(setting) != 0;

    /// <summary>Starts the title's music. Needs the settings and the built-in tables.</summary>
    public void Init()
    {
        bgmManager.Init(this);
        UiSoundManager.Init();
        innLevelManager.Init(isSeenFlag: true);
        dungeonLevelManager.Init(isSeenFlag: false);
    }

    /// <summary>Music and listener follow the player to another screen.</summary>
    public void OnSwipeInEnd(ScreenType screen)
    {
        bgmManager.PlayBGM(Convert(screen));
        if (screen == ScreenType.Inn) MainCameraFocusInn();
        else MainCameraFocusDungeon();
    }

    /// <summary>For a run with music of its own, when it begins and when it is over.</summary>
    public void FollowRun() => bgmManager.PlayBGM(Convert(MainUiConnector.Instance.CurrentView));

    public BGMType Convert(ScreenType screen) => screen switch
    {
        ScreenType.Exploration => BGMType.Exploration,
        ScreenType.ScenarioDungeon when Game.InfiniteDungeonController.UIController.IsPlaying => BGMType.InfiniteDungeon,
        ScreenType.ScenarioDungeon when bgmManager.GetScenarioDungeonBGMType() == BGMType.ScenarioDungeon => BGMType.ScenarioDungeon,
        ScreenType.ScenarioDungeon => BGMType.ScenarioHonorDungeon,
        _ => BGMType.Inn,
    };

    public void MainCameraFocusInn()
    {
        innLevelManager.TurnOn();
        dungeonLevelManager.TurnOff();
        TargetCamera = Game.CameraManager.GetViewCamera(ScreenType.Inn);
        SetAudioListnerPositionForInn(TargetCamera);
    }

    public void MainCameraFocusDungeon()
    {
        innLevelManager.TurnOff();
        dungeonLevelManager.TurnOn();
        TargetCamera = Game.CameraManager.GetCurrentViewCamera();
        SetAudioListnerPositionForDungeon(TargetCamera);
    }

    public void SetCameraPositionOffsetForInn() => zPositionForInn = Game.LevelActorManager.InnLvBase?.Position.Z ?? 0;

    public void SetCameraPositionOffsetForDungeon() =>
        yPositionForDungeon = (Game.LevelActorManager.DungeonLvBase?.Position.Y ?? 0) + yPosOffsetForDungeon;

    /// <summary>The listener stands inside the house, at the camera's height.</summary>
    public void SetAudioListnerPositionForInn(Camera camera)
    {
        CommonProcedure.SetParentWithoutRotation(camera.Owner, Owner);
        Owner.Position = Owner.Position with { Z = zPositionForInn };
    }

    /// <summary>The listener stands below the camera, at the height of a head.</summary>
    public void SetAudioListnerPositionForDungeon(Camera camera)
    {
        CommonProcedure.SetParentWithoutRotation(camera.Owner, Owner);
        Owner.Position = Owner.Position with { Y = yPositionForDungeon };
    }

    protected override void Started()
    {
        if (!GameInstance.Exists) return;
        SetCameraPositionOffsetForInn();
        SetCameraPositionOffsetForDungeon();
        TargetCamera = Game.CameraManager.InnCamera;
        SetAudioListnerPositionForInn(TargetCamera);
    }

    /// <summary>The places to which the arena moves camera and listener.</summary>
    [Layout(ClientConstants.PrefabLocationPvpCameraBase)]
    private static SceneObject PvpCameraBase() => new("PvpCameraBase");

    [Layout(ClientConstants.PrefabLocationPvpAudioListnerBase)]
    private static SceneObject PvpAudioListnerBase() => new("PvpAudioListnerBase");
}
