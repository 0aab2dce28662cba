namespace Quillmoor;

/// <summary>What belongs to the whole game rather than to the player's account.</summary>
public sealed partial class GameInstance
{
    public StageClearInfoManager StageClearInfoManager { get; private set; }
    public WeeklyDungeonDataManager WeeklyDungeonDataManager { get; private set; }
    public GuerrillaDungeonDataManager GuerrillaDungeonDataManager { get; private set; }
    public AdventDungeonDataManager AdventDungeonDataManager { get; private set; }
    public InfiniteDungeonDataManager InfiniteDungeonDataManager { get; private set; }
    public EventDungeonDataManager EventDungeonDataManager { get; private set; }
    public GameRoomManager GameRoomManager { get; private set; }
    public ExplorationManager ExplorationManager { get; private set; }
    public HonorArenaBoastingManager HonorArenaBoastingManager { get; private set; }
    public HonorArenaGrandSlamRuneShoppingManager HonorArenaGrandSlamRuneShoppingManager { get; private set; }
    public MercenaryBrokerManager MercenaryBrokerManager { get; private set; }
    public EventQuestManager EventQuestManager { get; private set; }
    public GameMachineManager GameMachineManager { get; private set; }
    public BlacksmithWorkbenchManager BlacksmithWorkbenchManager { get; private set; }
    public DungeonRecoverControl DungeonRecoverControl { get; private set; }
    public ActiveSkillManager ActiveSkillManager { get; private set; }
    public EventProcedure EventProcedure { get; private set; }

    public FusionControl FusionControl { get; private set; }
    public HeroEvolutionEventControl HeroEvolutionControl { get; private set; }
    public HeroReinforceEventControl HeroReinforceControl { get; private set; }
    public BlacksmithEventControl BlacksmithEventControl { get; private set; }
    public GameRoomEventControl GameRoomEventControl { get; private set; }
    public SpeechGenerator SpeechGenerator { get; private set; }
    public GlobalEffectSoundManager GlobalEffectSoundManager { get; private set; }
    public HeroVoiceSoundControl HeroVoiceSoundControl { get; private set; }
    public CommonEffectManager CommonEffectManager { get; private set; }
    public PropActorEffectPreloader PropActorEffectPreloader { get; private set; }
    public PropActorSoundPreloader PropActorSoundPreloader { get; private set; }
    public HeroAndEquipmentNewMarkControl NewMarkControl { get; private set; }
    public HeroActorDumpPropChanceControl DumpPropControl { get; private set; }
    public AbstractMemoryProfiler AbstractMemoryProfiler { get; private set; }
    public AssetsMemoryUsageProfiler AssetMemoryUsageProfiler { get; private set; }
    public ObjectCountProfiler ObjectCountProfiler { get; private set; }
    public AudioSourceCache AudioSourceCache { get; private set; }
    public EffectCache EffectCache { get; private set; }
    public SceneObject EffectBase { get; private set; }
    public SceneObject PvpCameraBase { get; private set; }
    public SceneObject PvpAudioListnerBase { get; private set; }
}
