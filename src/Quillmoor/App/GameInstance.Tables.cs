/*
 * Makes the game-data tables reachable through Game. The properties begin null and have no guard,
 * so reading a table too early fails at the first use of the result, not here. StartUp calls
 * InitializeSpecManagersBeforePatchLoad once the language is settled;
 * InitializeSpecManagersAfterPatchLoad is a separate step, which the skill test runs straight
 * after the start with noWait. The setters are private, so replacing a table is left to
 * GameInstance itself. GetStageSpecManager picks a stage table by mode and returns whatever the
 * property holds at that moment.
 */
namespace Quillmoor;

/// <summary>The game-data tables, in memory from the loading screen on.</summary>
public sealed partial class GameInstance
{
    /// <summary>
    /// CreateUserActor takes UserSpec from here and makes the player's avatar by its UniqueName, so
    /// this table must be loaded, with a user spec in it, before that call. The exclamation mark
    /// there only quiets the compiler: a missing UserSpec still throws.
    /// </summary>
    public HeroSpecManager HeroSpec { get; private set; }
    public HeroActorSpecManager HeroActorSpec { get; private set; }
    public HeroActorPrefabSpecManager HeroActorPrefabSpec { get; private set; }
    public PropActorSpecManager PropActorSpec { get; private set; }
    public SkillSpecManager SkillSpec { get; private set; }
    public PassiveSkillSpecManager PassiveSkillSpec { get; private set; }
    /// <summary>
    /// A filter and not a spec manager, but it follows the same rule: null until loading assigns
    /// it.
    /// </summary>
    public SwearFilter SwearFilter { get; private set; }
    public PlayerLevelSpecManager PlayerLevelSpec { get; private set; }
    public HeroEvolutionSpecManager HeroEvolutionSpec { get; private set; }
    public HeroReinforceSpecManager HeroReinforceSpec { get; private set; }
    public StoryScriptSpecManager StoryScriptManager { get; private set; }
    public BedroomSpecManager BedroomSpecManager { get; private set; }
    public InnOwnerRoomSpecManager InnOwnerRoomSpecManager { get; private set; }
    public TrainingRoomSpecManager TrainingRoomSpecManager { get; private set; }
    public SkillLevelUpSpecManager SkillLevelUpSpecManager { get; private set; }
    public LevelUpSpecManager LevelUp { get; private set; }
    /// <summary>
    /// Not to be confused with LevelUp or PlayerLevelSpec: the three have different types, and this
    /// one is the LevelActorSpecManager.
    /// </summary>
    public LevelActorSpecManager LevelSpec { get; private set; }
    /// <summary>
    /// GetStageSpecManager returns this for StageType.Scenario, so its type must stay convertible
    /// to StageSpecManager. Before the table is loaded that method returns null for this mode too,
    /// and a caller cannot tell that from a mode that has no case there.
    /// </summary>
    public ScenarioDungeonStageSpecManager ScenarioDungeonStageSpec { get; private set; }
    /// <summary>
    /// No case of GetStageSpecManager returns this table, nor the guerrilla, infinite and event
    /// ones: its default gives null. Code that needs their stages has to read these properties
    /// directly.
    /// </summary>
    public WeeklyDungeonStageSpecManager WeeklyDungeonStageSpec { get; private set; }
    public GuerrillaDungeonStageSpecManager GuerrillaDungeonStageSpec { get; private set; }
    /// <summary>
    /// GetStageSpecManager returns this for StageType.Advent. Another mode whose stages open in
    /// turn needs a case of its own there, or its callers go on getting null.
    /// </summary>
    public AdventDungeonStageSpecManager AdventDungeonStageSpec { get; private set; }
    public InfiniteDungeonStageSpecManager InfiniteDungeonStageSpec { get; private set; }
    public EventDungeonStageSpecManager EventDungeonStageSpec { get; private set; }
    public WaveSpecManager WaveSpec { get; private set; }
    public ItemGenSpecManager ItemGenSpec { get; private set; }
    public BuffSpecManager BuffSpecManager { get; private set; }
    public ItemDropSetSpecManager ItemDropSetManager { get; private set; }
    public TacticsSpecManager TacticsManager { get; private set; }
    public QuestSpecManager QuestSpecManager { get; private set; }
    public CashShopSpecManager CashShopSpecManager { get; private set; }
    public GachaSpecManager GachaSpecManager { get; private set; }
    public HonorShopSpecManager HonorShopSpecManager { get; private set; }
    public ExplorationSpecManager ExplorationSpec { get; private set; }
    public MercenaryBrokerSpecManager MercenaryBrokerSpec { get; private set; }
    public SpeechSpecManager SpeechSpecManager { get; private set; }
    public ConstStringDataSpecManager ConstStringDataSpecManager { get; private set; }
    public BGMSpecManager BGMSpecManager { get; private set; }
    public SoundSourceSettingSpecManager SoundSourceSettingSpecManager { get; private set; }
    public LevelPickingSoundSpecManager LevelPickingSoundSpecManager { get; private set; }
    public HeroVoiceSpecManager HeroVoiceSpecManager { get; private set; }
    public MenuCategorySpecManager MenuCategorySpec { get; private set; }
    public MenuItemSpecManager MenuItemSpec { get; private set; }
    public InnManagementSpecManager InnManagementSpecManager { get; private set; }
    public AttendSpecManager AttendSpecManager { get; private set; }
    /// <summary>
    /// A plain list, not a manager. The private setter guards the property and not the contents:
    /// whoever reads the list can add or remove templates, and other readers of the same list see
    /// the change.
    /// </summary>
    public List<MailTemplateData> MailTemplates { get; private set; }
    public BlacksmithSpecManager BlacksmithSpecManager { get; private set; }
    public LobbySpecManager LobbySpecManager { get; private set; }
    /// <summary>
    /// Constructing this manager takes the whole list from its loader at once, so the loader must
    /// be able to deliver by then; the manager does not ask a second time.
    /// </summary>
    public IntroSceneSpecManager IntroSceneSpecManager { get; private set; }
    public FormationSpecManager FormationSpecManager { get; private set; }
    public RestaurantSpecManager RestaurantSpecManager { get; private set; }
    public RestaurantReinforceSpecManager RestaurantReinforceSpecManager { get; private set; }
    public AlchemySpecManager AlchemySpecManager { get; private set; }
    public AlchemyReinforceSpecManager AlchemyReinforceSpecManager { get; private set; }
    public PubRequestSpecManager PubRequestSpecManager { get; private set; }
    public AdventSpecManager AdventSpecManager { get; private set; }
    public AdventQuestSpecManager AdventQuestSpecManager { get; private set; }
    public AdventRewardSpecManager AdventRewardSpecManager { get; private set; }
    public NoticeSpecManager NoticeSpecManager { get; private set; }
    public CollectEventSpecManager CollectEventSpecManager { get; private set; }
    public EventRewardSpecManager EventRewardSpecManager { get; private set; }
    public GuildLevelSpecManager GuildLevelSpecManager { get; private set; }
    public GuildAttendSpecManager GuildAttendSpecManager { get; private set; }
    public GuildShopSpecManager GuildShopSpecManager { get; private set; }
    public GuildReinforceSpecManager GuildReinforceSpecManager { get; private set; }
    public InfiniteShopSpecManager InfiniteShopSpec { get; private set; }
    public InfiniteShopGachaTypeSpecManager InfiniteShopGachaTypeSpec { get; private set; }
    public ArcadeSlotSpecManager ArcadeSlotSpec { get; private set; }
    public ArcadeGuestSpecManager ArcadeGuestSpec { get; private set; }
    public ArcadeGuestConditionSpecManager ArcadeGuestConditionSpec { get; private set; }
    public ArcadeShopDataSpecManager ArcadeShopDataSpec { get; private set; }
    public ArcadeShopRewardGachaSpecManager ArcadeShopRewardGachaSpec { get; private set; }
    public ArcadeShopHeroGachaSpecManager ArcadeShopHeroGachaSpec { get; private set; }
    public ArcadeShopEquipGachaSpecManager ArcadeShopEquipGachaSpec { get; private set; }
    public ArcadeShopMaterialGachaSpecManager ArcadeShopMaterialGachaSpec { get; private set; }
    public LuckyShopSpecManager LuckyShopSpecManager { get; private set; }
    public LuckyShopGachaSpecManager LuckyShopGachaSpecManager { get; private set; }
    public FacebookInviteRewardSpecManager FacebookInviteRewardSpecManager { get; private set; }
    public ArenaRankRewardSpecManager ArenaRankRewardSpecManager { get; private set; }
    public HonorArenaRankRewardSpecManager HonorArenaRankRewardSpecManager { get; private set; }
    public InfiniteRankRewardSpecManager InfiniteRankRewardSpecManager { get; private set; }
    public AtlasAssetSpecManager AtlasSpec { get; private set; }
    public TextureSpecManager TextureSpec { get; private set; }
    public MainQuestSpecManager MainQuestSpecManager { get; private set; }
    public EventQuestSpecManager EventQuestSpecManager { get; private set; }
    public LockedContentSpecManager LockedContentSpecManager { get; private set; }
    public BuildLocalizingSpecManager BuildLocalizingSpecManager { get; private set; }
    public D5RetentionSpecManager D5RetentionSpecManager { get; private set; }
    public QuillmoorConstantSpecManager QuillmoorConstantSpecManager { get; private set; }

    /// <summary>Only the modes whose stages open one after the other have one.</summary>
    public StageSpecManager? GetStageSpecManager(StageType type) => type switch
    {
        StageType.Scenario => ScenarioDungeonStageSpec,
        StageType.Advent => AdventDungeonStageSpec,
        _ => null,
    };
}
