/*
 * Builds one service object per family of operations, once, and hands each the same RequestHelper,
 * so they share its Origin, its indicator events and the queue of the RawClient behind it. The
 * initializers read nothing but the constructor parameter, so their order does not matter, but the
 * client must be fully constructed first. The two setters at the end write to the header
 * dictionary of that client, which is copied at each sending. A header set now therefore also
 * reaches requests that are already queued, and one under way if it is sent again.
 */
namespace Orvane.Client.Network;

/// <summary>Every operation of the game server, by family. All of them share one queue.</summary>
public class NetworkAPI(RawClient rawClient)
{
    /// <summary>
    /// Gets the client besides the helper, which puts ApiKey, PacketIndex and SetHeader within its
    /// reach; the helper exposes none of these.
    /// </summary>
    public Account Account { get; } = new(rawClient.RequestHelper, rawClient);
    /// <summary>
    /// With the helper alone, a request runs under the Origin of the moment: made inside
    /// InBackground, it is queued without the loading indicator, even through RequestWithLoading.
    /// </summary>
    public Arena Arena { get; } = new(rawClient.RequestHelper);
    public HonorArena HonorArena { get; } = new(rawClient.RequestHelper);
    /// <summary>
    /// Also gets the client itself. Before there is a session key, RawClient holds the next request
    /// until the callback of the current reply has returned, so a key or header set in that
    /// callback is in place for it.
    /// </summary>
    public Auth Auth { get; } = new(rawClient.RequestHelper, rawClient);
    public AutoEarning AutoEarning { get; } = new(rawClient.RequestHelper);
    public BedRoom BedRoom { get; } = new(rawClient.RequestHelper);
    public CashShop CashShop { get; } = new(rawClient.RequestHelper);
    public Exploration Exploration { get; } = new(rawClient.RequestHelper);
    public GameRoom GameRoom { get; } = new(rawClient.RequestHelper);
    public Hero Hero { get; } = new(rawClient.RequestHelper);
    public Hotkey Hotkey { get; } = new(rawClient.RequestHelper);
    public DungeonHeroDeath DungeonHeroDeath { get; } = new(rawClient.RequestHelper);
    public ScenarioDungeon ScenarioDungeon { get; } = new(rawClient.RequestHelper);
    public GuerrillaDungeon GuerrillaDungeon { get; } = new(rawClient.RequestHelper);
    public WeeklyDungeon WeeklyDungeon { get; } = new(rawClient.RequestHelper);
    public AdventDungeon AdventDungeon { get; } = new(rawClient.RequestHelper);
    public InfiniteDungeon InfiniteDungeon { get; } = new(rawClient.RequestHelper);
    public EventDungeon EventDungeon { get; } = new(rawClient.RequestHelper);
    public EventInfoRetrieve EventInfoRetrieve { get; } = new(rawClient.RequestHelper);
    public GameRateRecord GameRateRecord { get; } = new(rawClient.RequestHelper);
    public InnCustomize InnCustomize { get; } = new(rawClient.RequestHelper);
    public Intro Intro { get; } = new(rawClient.RequestHelper);
    public Item Item { get; } = new(rawClient.RequestHelper);
    /// <summary>
    /// Requests from here take their turn in the same queue, so they wait behind the one under way
    /// and do not overtake a retry.
    /// </summary>
    public LogError LogError { get; } = new(rawClient.RequestHelper);
    public MailBox MailBox { get; } = new(rawClient.RequestHelper);
    public Quest Quest { get; } = new(rawClient.RequestHelper);
    public Store Store { get; } = new(rawClient.RequestHelper);
    public Tutorial Tutorial { get; } = new(rawClient.RequestHelper);
    public Restaurant Restaurant { get; } = new(rawClient.RequestHelper);
    public Inventory Inventory { get; } = new(rawClient.RequestHelper);
    public Stamina Stamina { get; } = new(rawClient.RequestHelper);
    public MercenaryBroker MercenaryBroker { get; } = new(rawClient.RequestHelper);
    public AttendCheck AttendCheck { get; } = new(rawClient.RequestHelper);
    public Party Party { get; } = new(rawClient.RequestHelper);
    public Formation Formation { get; } = new(rawClient.RequestHelper);
    public TrainingRoom TrainingRoom { get; } = new(rawClient.RequestHelper);
    public Friend Friend { get; } = new(rawClient.RequestHelper);
    public Alchemy Alchemy { get; } = new(rawClient.RequestHelper);
    public PubRequest PubRequest { get; } = new(rawClient.RequestHelper);
    public AdventQuest AdventQuest { get; } = new(rawClient.RequestHelper);
    public MainQuest MainQuest { get; } = new(rawClient.RequestHelper);
    public EventQuest EventQuest { get; } = new(rawClient.RequestHelper);
    public InAppPurchase InAppPurchase { get; } = new(rawClient.RequestHelper);
    public PurchaseLimitByAge PurchaseLimitByAge { get; } = new(rawClient.RequestHelper);
    public HonorShop HonorShop { get; } = new(rawClient.RequestHelper);
    public MaintenanceStatus MaintenanceStatus { get; } = new(rawClient.RequestHelper);
    public AppleReviewStatus AppleReviewStatus { get; } = new(rawClient.RequestHelper);
    /// <summary>
    /// The namespace is spelled out to keep this type apart from System.Version.
    /// </summary>
    public Services.Version Version { get; } = new(rawClient.RequestHelper);
    public CollectEvent CollectEvent { get; } = new(rawClient.RequestHelper);
    public TouchEvent TouchEvent { get; } = new(rawClient.RequestHelper);
    public CompatibleVersion CompatibleVersion { get; } = new(rawClient.RequestHelper);
    public RetryDungeon RetryDungeon { get; } = new(rawClient.RequestHelper);
    public Infinite Infinite { get; } = new(rawClient.RequestHelper);
    public InfiniteShop InfiniteShop { get; } = new(rawClient.RequestHelper);
    public InfiniteParty InfiniteParty { get; } = new(rawClient.RequestHelper);
    public Guild Guild { get; } = new(rawClient.RequestHelper);
    public GuildShop GuildShop { get; } = new(rawClient.RequestHelper);
    public DataTransfer DataTransfer { get; } = new(rawClient.RequestHelper);
    public GemGoldDetail GemGoldDetail { get; } = new(rawClient.RequestHelper);
    public AutoSkill AutoSkill { get; } = new(rawClient.RequestHelper);
    public LuckyShop LuckyShop { get; } = new(rawClient.RequestHelper);
    public FacebookFriend FacebookFriend { get; } = new(rawClient.RequestHelper);
    public HonorScenarioDungeon HonorScenarioDungeon { get; } = new(rawClient.RequestHelper);
    public D1RetentionReward D1RetentionReward { get; } = new(rawClient.RequestHelper);
    public Coupon Coupon { get; } = new(rawClient.RequestHelper);
    /// <summary>
    /// A further family should take the same RequestHelper. A helper of its own would have a
    /// separate Origin and separate indicator events, which the subscribers of the shared one would
    /// not hear.
    /// </summary>
    public D5RetentionReward D5RetentionReward { get; } = new(rawClient.RequestHelper);

    /// <summary>Sent with every later request.</summary>
    public void SetSessionIndex(int sessionIndex) =>
        rawClient.SetHeader(SharedConstant.ServerHeaderName_SessionIndex, sessionIndex.ToString(CultureInfo.InvariantCulture));

    /// <summary>Sent with every later request.</summary>
    public void SetAccountID(string accountID) => rawClient.SetHeader(SharedConstant.ServerHeaderName_AccountID, accountID);
}
