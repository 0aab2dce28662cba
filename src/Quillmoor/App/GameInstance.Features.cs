/*
 * Creates the game-wide managers, event controls, sound and effect helpers and profilers along
 * with a GameInstance, and keeps them as long as that instance lives. The initializers run once
 * per instance, before the body of its constructor, and a getter hands back the same object at
 * every read. What these objects gather in their own fields therefore goes with the instance:
 * after ClearGameInstance has dropped it, a new GameInstance starts with fresh ones. The
 * properties with a private setter are filled separately.
 */
namespace Quillmoor;

/// <summary>What belongs to the whole game rather than to the player's account.</summary>
public sealed partial class GameInstance
{
    /// <summary>
    /// Initializers run from top to bottom and can't refer to the instance being built, so none in
    /// this list can be given a neighbour as an argument. An object that needs another one can take
    /// it only once construction is over.
    /// </summary>
    public StageClearInfoManager StageClearInfoManager { get; } = new();
    public WeeklyDungeonDataManager WeeklyDungeonDataManager { get; } = new();
    public GuerrillaDungeonDataManager GuerrillaDungeonDataManager { get; } = new();
    public AdventDungeonDataManager AdventDungeonDataManager { get; } = new();
    public InfiniteDungeonDataManager InfiniteDungeonDataManager { get; } = new();
    public EventDungeonDataManager EventDungeonDataManager { get; } = new();
    public GameRoomManager GameRoomManager { get; } = new();
    public ExplorationManager ExplorationManager { get; } = new();
    public HonorArenaBoastingManager HonorArenaBoastingManager { get; } = new();
    public HonorArenaGrandSlamRuneShoppingManager HonorArenaGrandSlamRuneShoppingManager { get; } = new();
    public MercenaryBrokerManager MercenaryBrokerManager { get; } = new();
    public EventQuestManager EventQuestManager { get; } = new();
    public GameMachineManager GameMachineManager { get; } = new();
    public BlacksmithWorkbenchManager BlacksmithWorkbenchManager { get; } = new();
    public DungeonRecoverControl DungeonRecoverControl { get; } = new();
    public ActiveSkillManager ActiveSkillManager { get; } = new();
    public EventProcedure EventProcedure { get; } = new();

    public FusionControl FusionControl { get; } = new();
    public HeroEvolutionEventControl HeroEvolutionControl { get; } = new();
    public HeroReinforceEventControl HeroReinforceControl { get; } = new();
    public BlacksmithEventControl BlacksmithEventControl { get; } = new();
    public GameRoomEventControl GameRoomEventControl { get; } = new();
    public SpeechGenerator SpeechGenerator { get; } = new();
    public GlobalEffectSoundManager GlobalEffectSoundManager { get; } = new();
    public HeroVoiceSoundControl HeroVoiceSoundControl { get; } = new();
    public CommonEffectManager CommonEffectManager { get; } = new();
    public PropActorEffectPreloader PropActorEffectPreloader { get; } = new();
    public PropActorSoundPreloader PropActorSoundPreloader { get; } = new();
    public HeroAndEquipmentNewMarkControl NewMarkControl { get; } = new();
    public HeroActorDumpPropChanceControl DumpPropControl { get; } = new();
    public AbstractMemoryProfiler AbstractMemoryProfiler { get; } = new();
    public AssetsMemoryUsageProfiler AssetMemoryUsageProfiler { get; } = new();
    public ObjectCountProfiler ObjectCountProfiler { get; } = new();
    /// <summary>
    /// Without an initializer, this and the four below are unset until code of this class assigns
    /// them. Callers outside can only read, and one that comes too early gets no object.
    /// </summary>
    public AudioSourceCache AudioSourceCache { get; private set; }
    public EffectCache EffectCache { get; private set; }
    public SceneObject EffectBase { get; private set; }
    public SceneObject PvpCameraBase { get; private set; }
    public SceneObject PvpAudioListnerBase { get; private set; }
}
