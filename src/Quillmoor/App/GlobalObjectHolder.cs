/*
 * Gathers the scene's managers, tuning numbers and web clients, which other code reaches through
 * GlobalObjects. StartUp looks for the holder in the scene, even an inactive one, and throws if
 * there is none. It then calls PostInitialize, before it reads the language setting or builds the
 * NetworkEnvironment. EachFrame drives the three web clients and Destroyed disposes of them, so
 * they live no longer than this component.
 */
namespace Quillmoor;

/// <summary>What the main scene places once: managers, channels and the numbers that tune a fight.</summary>
public sealed class GlobalObjectHolder : SceneComponent
{
    public float warningShow = 1;
    public float warningHide = .2f;
    public int warningCount = 3;
    public MainUiConnector MainUiConnector;
    public TimeScaleController TimeScaler;
    public HeroSpawnManager HeroSpawnManager;
    public InnCitizenCountManager InnCitizenCountManager;
    public InnVisitors InnVisitors;
    public BedManager BedManager;
    public InGameTimeEventManager InGameTimeEventManager;
    public RealTimeEventManager RealTimeEventManager;
    /// <summary>
    /// Once IsGameStarted is set, GameInstance calls Process on this in each frame without a null
    /// check, so the scene must have supplied it by then.
    /// </summary>
    public BattleEventManager BattleEventManager;
    public LevelActorManager LevelActorManager;
    public ScenarioDungeonController ScenarioDungeonBehaviourHandler;
    public GuerrillaDungeonController GuerrillaDungeonBehaviourHandler;
    public WeeklyDungeonController WeeklyDungeonBehaviourHandler;
    public ArenaBattleDungeonController ArenaBattleDungeonBehaviourHandler;
    public AdventDungeonController AdventDungeonBehaviourHandler;
    public InfiniteDungeonController InfiniteDungeonBehaviourHandler;
    public EventDungeonController EventDungeonBehaviourHandler;
    public InnHeroCountManager InnHeroCountManager;
    public ActorControl ActorController;
    public DelayedTaskManager DelayedTaskManager;
    public OutlineManager OutlineManager;
    public HeadEventManager HeadEventManager;
    public DamageTextManager DamageTextManager;
    public CameraManager CameraManager;
    public PathFinderManager PathFinderManager;
    public SoundControl SoundControl;
    public TutorialManager TutorialManager;
    public InnCustomizingPresentationManager InnCustomizingPresentationManager;
    public GachaPresentationManager GachaPresentationManager;
    public UiEffectCameraManager UiEffectCameraManager;
    public MotionBlurManager MotionBlurManager;
    public ResourceManager ResourceManager;
    public readonly WebClient ChatDefaultChannel = new() { Scheduler = Workers.Scheduler, Clock = TimeManager.Device };
    /// <summary>
    /// Sets no Scheduler, unlike the other two, and so runs with the default of WebClient. Take
    /// care before making the three alike: a long poll keeps its request open while it waits for
    /// news.
    /// </summary>
    public readonly WebClient ChatLongPollingChannel = new() { Clock = TimeManager.Device };
    /// <summary>
    /// StartUp and ResetNetworkEnvironment both hand this same client to a new NetworkEnvironment,
    /// so a change of server neither closes nor remakes it.
    /// </summary>
    public readonly WebClient NetworkAPIChannel = new() { Scheduler = Workers.Scheduler, Clock = TimeManager.Device };
    public MainTopPanel MainTopPanel;
    public DungeonBottomMenu DungeonBottomMenu;
    public MenuControl InnBottomMenu;
    public GameInitializer GameInitializer;
    public InnEventCameraControl InnEventCameraControl;
    public SkillRangeProjector SkillRangeProjector;
    public Purchaser Purchaser;
    public SettingHolder SettingHolder;
    public FontManager FontManager;
    public FacebookOpenUrlModule FacebookOpenUrlModule;
    public SceneObject GachaAnimationClickShield;
    public float ProjectileCollisonRadius = .5f;
    public float ComboHoldingTime = 3;
    public float LinkDelayTimeSec = 1;
    public int ComboCountForComboLevelUp = 50;
    public int MaxComboLevel = 3;
    public float SkillCoolDownRatioPerComboLevel = .1f;
    public float LinkDelayTimeSecReduceAmountPerComboLevel = .2f;
    public float SkillChainEffectFlyingTimeSec = .5f;
    public float SkillChainEffectFlyingTimeSecReduceAmountPerComboLevel = .1f;
    public int TotalComboCountForSkullEffect = 100;

    /// <summary>
    /// A web client added to the fields needs a line here to be driven and another in Destroyed to
    /// be released.
    /// </summary>
    protected override void EachFrame()
    {
        NetworkAPIChannel.Update();
        ChatDefaultChannel.Update();
        ChatLongPollingChannel.Update();
    }

    protected override void Destroyed()
    {
        NetworkAPIChannel.Dispose();
        ChatDefaultChannel.Dispose();
        ChatLongPollingChannel.Dispose();
    }

    /// <summary>
    /// Managers that the scene leaves out are skipped. StartUp assigns RealTimeEventManager.Call
    /// only after this method, so no Init here may count on that assignment.
    /// </summary>
    internal void PostInitialize()
    {
        InGameTimeEventManager?.Init();
        RealTimeEventManager?.Init();
        InnHeroCountManager?.Init();
        CameraManager?.Init();
        PathFinderManager?.Init();
        // Must come before InitializeLanguage, the next step of StartUp, which asks SettingHolder
        // for the stored language. A missing holder passes here, but that read has no such null
        // check.
        SettingHolder?.LoadLocalSetting();
    }
}
