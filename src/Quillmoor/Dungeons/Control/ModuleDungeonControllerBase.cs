using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

/// <summary>Runs one kind of dungeon, from the building of a stage to its teardown. A run goes on whichever screen the player looks at.</summary>
public abstract partial class ModuleDungeonControllerBase : SceneComponent, IDungeonController
{
    protected readonly ModuleDungeonCameraMoveControl cameraMoveControl = new();

    /// <summary>Null between runs.</summary>
    protected StageData? stage;
    protected List<WaveData> waveList = [];
    private Action? OnDungeonDestroyed;

    public ModuleDungeonUIController UIController { get; } = new();

    /// <summary>Of the latest run.</summary>
    public WaveControl? waveControl { get; private set; }

    public bool IsStageReady { get; set; }

    /// <summary>The clear has been registered. Excludes <see cref="AllPartyDied"/>.</summary>
    public bool IsStageCleared { get; set; }

    /// <summary>The failure has been shown.</summary>
    public bool AllPartyDied { get; set; }

    /// <summary>The last wave is won: no further one is loaded or sent.</summary>
    public bool IsBossDefeated { get; protected set; }

    /// <summary>Nobody fights any more; a rebirth takes it back.</summary>
    public bool IsFightOver => AllPartyDied || IsBossDefeated;

    /// <summary>The stage's level, during a run.</summary>
    public LevelData LevelData => stage!.LevelData!;

    public List<HeroActor> AllEnemyList => LevelData.EnemyActors;

    public List<HeroActor> AllFriendList => LevelData.FriendActors;

    public abstract ScreenType ScreenType { get; }

    protected static ScenarioDungeonView View => MainViewTargetGroupController.Instance!.ScenarioDungeonView;

    protected static bool IsDungeonShown => MainUiConnector.Instance.CurrentView == ScreenType.ScenarioDungeon;

    protected ModuleDungeonPlayingUIBase PlayingUI => UIController.PlayingUI!;

    private static MainSceneCameraDragHandler DragHandler => MainUiConnector.Instance.CameraDragHandler;

    public ModuleDungeonUIController GetUIController() => UIController;

    public SceneComponent GetTaskRunner() => this;

    public bool IsCurrentStageSetReadyForTutorial() => stage?.LevelData is { Status.IsSectionInBattle: true };

    public void SetDungeonDestoyedCallback(Action? callback) => OnDungeonDestroyed = callback;

    /// <summary>Once a run, when the first waves are loaded and before the HUD is set up.</summary>
    public abstract void OnStageInit();

    /// <summary>Before the battle of each wave begins.</summary>
    public abstract void OnWaveStarted();

    public abstract void OnEnemyDied(LevelData lvData, HeroData enemy);

    public abstract void OnAllWaveEnemyDied(LevelData lvData, HeroData lastEnemy);

    public abstract void OnPartyMemberDied(LevelData lvData, HeroData hero);

    public abstract void OnAllPartyMemberDied(LevelData lvData, HeroData hero);

    public abstract void OnStageCleared();

    public abstract void OpenRewardPopUp();

    public abstract void SendReturnToInnInfo();

    public static void CloseWindowsIfDungeonShown()
    {
        if (IsDungeonShown) MainUiConnector.Instance.WindowStack.CloseUnlessLeftToPlayer();
    }

    protected override void Created() => Owner.Add(UIController);
}
