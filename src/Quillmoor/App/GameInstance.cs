namespace Quillmoor;

/// <summary>
/// The root of the running game. It is made when the title wakes and lives until the game restarts; everything else is reached through it.
/// </summary>
public sealed partial class GameInstance : SceneComponent
{
    private static GameInstance? instance;
    private static bool isDestroyed;

    private EngineLogObserver? logObserver;

    public GameInstance()
    {
        RandomGenerator = new(Launch.Seed ?? Environment.TickCount);
        LocalLogger = new("Client");
    }

    /// <summary>Null only between the end of one session and the start of the next.</summary>
    public static GameInstance Instance =>
        instance ?? (isDestroyed ? null! : throw new InvalidOperationException("Gameinstance cannot be accesed before MainTitlePanel is awakened."));

    public static bool Exists => instance is not null;

    public GlobalObjectHolder GlobalObjects { get; private set; }

    public Random RandomGenerator { get; }

    public CommonLocalLogger LocalLogger { get; }

    public LanguageType Language { get; private set; }

    /// <summary>Patches made for other targets are left out.</summary>
    public string BuildTargetName { get; private set; } = SharedConstants.BuildTargetAndroid;

    public PlatformTypes PlatformType { get; set; }

    /// <summary>The inn is built, and battle events are processed.</summary>
    public bool IsGameStarted { get; set; }

    /// <summary>An error popup was shown: the back key quits.</summary>
    public bool IsExit { get; set; }

    public bool ShowActiveSkillCamera => false;

    public bool IsActorStatusLogging => MainDebugPanel.Instance is { IsActorStatusDebugging: true };

    public bool IsAppleReview { get; private set; }

    /// <summary>Where the token of a guest account lies.</summary>
    public string LocalAccountAccessTokenSavePath { get; private set; } = "";

    public NetworkEnvironment NetworkEnvironment { get; private set; }

    public NetworkAPI Network => NetworkEnvironment.NetworkAPI;

    public Chat? Chat { get; private set; }

    public ChatMessageTemplateProcessor ChatMessageTemplateProcessor { get; } = new();

    public PlayerData PlayerData { get; private set; }

    public ISocialSharing SocialSharing { get; set; } = new LocalSharing();

    /// <summary>The player's own avatar.</summary>
    public HeroData? User { get; private set; }

    public UTCDateTime CurrentTime => TimeManager.Now;

    public EventInfo? EventInfo => PlayerData?.AccountData?.EventInfo;

    internal BattleListeners BattleListeners { get; } = new();

    public VersionInfo GetVersionInfo() => SharedConstants.CreateVersionInfo();

    /// <summary>Talks to another game server from now on.</summary>
    public void ResetNetworkEnvironment(string serverUrl, bool review)
    {
        NetworkEnvironment = new(serverUrl, GlobalObjects.NetworkAPIChannel, GetVersionInfo());
        IsAppleReview = review;
    }

    public void InitializeChat(string accessToken, long userID, string userName, long guildID)
    {
        if (Chat is not null) throw new InvalidOperationException("Chat Initialize가 두 번 호출되었습니다.");
        Chat = new(PlatformType, accessToken, userID, userName, guildID);
    }

    public bool RollDice100(int prob) => RandomGenerator.Next() % 100 < prob;

    /// <summary>Chances in ten-thousandths.</summary>
    public bool RollDice10000(int prob) => RandomGenerator.Next() % 10000 < prob;

    /// <summary>A number between the two, in steps of a hundredth.</summary>
    public float GetRandomScale(float min, float max) => RandomGenerator.Next((int)(min * 100), (int)(max * 100) + 1) / 100f;

    public void CreateUserActor() => User = PlayerData.HeroManager.CreateHeroDataWithActor(
        HeroSpec.UserSpec!.UniqueName, ClientConstants.GenerateTempID(), level: 1,
        explorationPoint: 0, blacksmithPoint: 0, cookPoint: 0, alchemyPoint: 0, buildPoint: 0);

    /// <summary>The avatar's body is never seen: it lends its skill to the player's finger.</summary>
    public IEnumerator<Wait> WaitForUserActorCreationAndFinalizeStatus()
    {
        yield return Wait.For(PlayerData.HeroManager.WaitForActorCreationgDone(User));
        if (User?.Actor is not { } body) yield break;
        body.Owner.SetParent(Owner, Keep.World);
        body.SetCurrentSkillSpec(User.FindMainAttackSkill());
    }

    protected override void EachFrame()
    {
        logObserver?.UpdateMainThread();
        DoOnMainThread.UpdateMainThread();
        if (IsGameStarted) GlobalObjects.BattleEventManager.Process(this);
    }

    protected override void Destroyed()
    {
        isDestroyed = true;
        Log.Written -= OnLogMessageReceived;
        logObserver?.Dispose();
        if (instance == this) ClearGameInstance();
    }
}

/// <summary>Lets every file of the game say <see cref="Game"/>.</summary>
public static class RunningGame
{
    public static GameInstance Game => GameInstance.Instance;
}
