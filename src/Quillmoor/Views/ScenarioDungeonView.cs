namespace Quillmoor;

/// <summary>The screen of every kind of dungeon: the stage and its HUD during a run, the world map between runs.</summary>
public sealed class ScenarioDungeonView() : CameraView(ScreenType.ScenarioDungeon)
{
    private const string StickPanelTemplate = "UI2/StickPanel";
    private const int StickPanelDepth = 5;

    public ClosedWay ClosedWay { get; } =
        new("closed_dungeon", () => (ConstString.UI_TitleScenarioDungeon, ConstString.UI_ScenarioDungeon_WorldMapSealedMsg));

    public UiScenarioWorldMap WorldMap { get; private set; }

    public ScenarioDungeonPlayingUI ScenarioDungeonPlayingUI { get; private set; }

    public BattleDungeonPlayingUI BattleDungeonPlayingUI { get; private set; }

    public ArenaBattleDungeonPlayingUI ArenaBattleDungeonPlayingUI { get; private set; }

    /// <summary>When the game begins; the atlases are loaded by then.</summary>
    public void Init()
    {
        Initialize();
        WorldMap.Init();
    }

    public void ShowWorldMap() => WorldMap.Show();

    public void HideWorldMap() => WorldMap.Hide();

    /// <summary>Numbers that were floating when the player left would go on from there.</summary>
    public override void TurnOnView()
    {
        base.TurnOnView();
        foreach (DamageTextBase text in Owner.FindAll<DamageTextBase>()) text.Remove();
        WorldMap?.Refresh();
    }

    /// <summary>A run begins.</summary>
    public void TurnOnCamera()
    {
        ResolutionSetting.CreateDungeonRenderTexture();
        ClosedWay.Owner.Active = false;
    }

    /// <summary>Without a texture the camera draws nothing.</summary>
    public void TurnOffCamera()
    {
        ResolutionSetting.ReleaseDungeonRenderTexture();
        Texture.Texture = null;
        ClosedWay.Owner.Active = !Templates.Has(UiScenarioWorldMap.Template);
    }

    [Layout(StickPanelTemplate)]
    private static SceneObject StickPanel() => new("StickPanel") { new Panel { Depth = StickPanelDepth } };

    [Awaits("Dungeons")]
    private SceneObject CreatePart(string template) => Templates.Has(template) ? Templates.Create(template, Owner)! : new(template, Owner);

    private void Initialize()
    {
        SceneObject playingUIs = CreatePart(ModuleDungeonPlayingUIBase.Template), map = CreatePart(UiScenarioWorldMap.Template);
        ScenarioDungeonPlayingUI = playingUIs.Find<ScenarioDungeonPlayingUI>(inactive: true)!;
        BattleDungeonPlayingUI = playingUIs.Find<BattleDungeonPlayingUI>(inactive: true)!;
        ArenaBattleDungeonPlayingUI = playingUIs.Find<ArenaBattleDungeonPlayingUI>(inactive: true)!;
        WorldMap = map.Get<UiScenarioWorldMap>() ?? map.Add<UiScenarioWorldMap>();
        ClosedWay.Owner.Active = !Templates.Has(UiScenarioWorldMap.Template);
        CreatePart(StickPanelTemplate);
    }
}
