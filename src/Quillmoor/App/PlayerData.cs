/*
 * Gathers the data holders of the features in one object, through which other code reaches the
 * player's heroes, parties or stages. They are created together with the PlayerData and have no
 * setters, so each instance stays the same for its whole life and only the contents change. The
 * initializers run in the order written.
 */
namespace Quillmoor;

/// <summary>The signed-in player's state: the account and what each feature keeps of it.</summary>
public sealed class PlayerData(SceneObject root)
{
    /// <summary>
    /// A constructor called from here cannot reach this object through Game.PlayerData, since
    /// nobody holds a reference to it before the construction ends.
    /// </summary>
    public AccountData AccountData { get; } = new();
    public ItemInventoryData InventoryData { get; } = new();
    /// <summary>
    /// The one use of root: this manager is a component and needs a scene object to sit on.
    /// </summary>
    public LevelDataManager LevelManager { get; } = new SceneObject("LevelDataManager", root).Add<LevelDataManager>();
    public HeroDataManager HeroManager { get; } = HeroDataManager.Create();
    public PartyDataManager PartyManager { get; } = new();
    public StageDataManager StageManager { get; } = new();
    public InnCustomManager InnCustomManager { get; } = new();
    public FinishedJobMarks FinishedJobMarks { get; } = new();
    public MissionManager MissionManager { get; } = new();
    public StoreDataManager StoreDataManager { get; } = new();
    public MailBox MailBox { get; } = new();
    public LocalStorageDataManager LocalStorage { get; } = new();
    /// <summary>
    /// StageShortcut puts its temporary party in here and takes the endless party from here.
    /// </summary>
    public FormationDataManager FormationDataManager { get; } = new();
    public BlacksmithLaborManager BlacksmithLaborManager { get; } = new();
    public RestaurantDataManager RestaurantDataManager { get; } = new();
    public AlchemyDataManager AlchemyDataManager { get; } = new();
    public PubRequestDataManager PubRequestDataManager { get; } = new();
    public TrainingDataManager TrainingDataManager { get; } = new();
    public AdventQuestDataManager AdventQuestDataManager { get; } = new();
    public AdventStageDataManager AdventStageDataManager { get; } = new();
    public MainQuestDataManager MainQuestDataManager { get; } = new();
    public EventQuestDataManager EventQuestDataManager { get; } = new();
    public ScenarioDungeonStageDataManager ScenarioDungeonStageDataManager { get; } = new();
    public ExplorationRegionDataManager ExplorationRegionDataManager { get; } = new();
    public RecentlyEnteredDungeonDataManager RecentlyEnteredDungeonDataManager { get; } = new();
    public CashShopDataManager CashShopDataManager { get; } = new();
    public GuildDataManager GuildDataManager { get; } = new();
    public FacebookInvitedFriends FacebookInvitedFriends { get; } = new();
    public D1RetentionReward D1RetentionReward { get; } = new();
}
