namespace Quillmoor;

/// <summary>The screen of every kind of dungeon: the stage and its HUD during a run, the world map between runs.</summary>
public sealed class ScenarioDungeonView() : CameraView(ScreenType.ScenarioDungeon)
{
    private FrameTask? leaving;

    public UiScenarioWorldMap WorldMap { get; private set; } = null!;

    public ScenarioDungeonPlayingUI ScenarioDungeonPlayingUI { get; private set; } = null!;

    public BattleDungeonPlayingUI BattleDungeonPlayingUI { get; private set; } = null!;

    public ArenaBattleDungeonPlayingUI ArenaBattleDungeonPlayingUI { get; private set; } = null!;

    /// <summary>When the game begins; the atlases are loaded by then.</summary>
    public void Init()
    {
        Initialize();
        WorldMap.Init();
    }

    public void ShowWorldMap()
    {
        leaving?.Stop();
        WorldMap.Show();
    }

    /// <summary>
    /// With its menu, which a flick may have brought back while the stage was built. The map stays until the stage has been drawn: behind a window
    /// the camera rests, and has only seen the empty place.
    /// </summary>
    public void HideWorldMap()
    {
        Game.GlobalObjects.DungeonBottomMenu.HideBottomMenu();
        if (!IsSeen)
        {
            WorldMap.Hide();
            return;
        }

        if (Camera.Blur) DrawBlurredAgain();
        leaving = Run(HideMapOnceStageIsDrawn());
    }

    /// <summary>Numbers that were floating when the player left would go on from there.</summary>
    public override void TurnOnView()
    {
        base.TurnOnView();
        foreach (DamageTextBase text in Owner.FindAll<DamageTextBase>()) text.Remove();
        WorldMap?.Refresh();
    }

    /// <summary>A run begins.</summary>
    public void TurnOnCamera() => ResolutionSetting.CreateDungeonRenderTexture();

    /// <summary>Without a texture the camera draws nothing.</summary>
    public void TurnOffCamera()
    {
        ResolutionSetting.ReleaseDungeonRenderTexture();
        Texture.Texture = null;
    }

    private IEnumerator<Wait> HideMapOnceStageIsDrawn()
    {
        yield return Wait.Picture;
        WorldMap.Hide();
    }

    private void Initialize()
    {
        SceneObject playingUIs = Templates.Create(ModuleDungeonPlayingUIBase.Template, Owner)!;
        ScenarioDungeonPlayingUI = playingUIs.Find<ScenarioDungeonPlayingUI>(inactive: true)!;
        BattleDungeonPlayingUI = playingUIs.Find<BattleDungeonPlayingUI>(inactive: true)!;
        ArenaBattleDungeonPlayingUI = playingUIs.Find<ArenaBattleDungeonPlayingUI>(inactive: true)!;
        WorldMap = Templates.Create<UiScenarioWorldMap>(UiScenarioWorldMap.Template, Owner)!;
    }
}
