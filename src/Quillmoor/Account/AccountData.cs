namespace Quillmoor;

/// <summary>
/// The client's copy of the signed-in account. The server owns it; features bring here what their own requests have changed.
/// </summary>
public sealed partial class AccountData
{
    /// <summary>The server's account id; it tells by which platform the player has signed in.</summary>
    public string PrivateID { get; private set; } = "";

    public long UserID { get; private set; }

    public UTCDateTime CreateTime { get; private set; }

    /// <summary>Setting it also shows it in the top bar.</summary>
    public string UserName
    {
        get => field ?? "";
        set
        {
            field = value;
            MainTopPanel.Instance.SetAccountName(value);
        }
    }

    public UTCDateTime UserName_Timestamp { get; set; }

    /// <summary>Setting it brings the interface texts in that language.</summary>
    public LanguageType AccountLang
    {
        get;
        set
        {
            field = value;
            Game.ConstStringDataSpecManager?.Reload(value);
        }
    }

    /// <summary>What the player has signed in with.</summary>
    public string AccessToken { get; set; } = "";

    /// <summary>The session's key. Without one there is no session to report errors to.</summary>
    public string? APIKey { get; set; }

    public UTCDateTime APIKeyTimeStamp { get; set; }

    public UTCDateTime LastLoginTime { get; set; }

    public int LoginCount { get; set; }

    public bool HasRatedThisGame { get; private set; }

    public List<string> ClearedTutorialNames { get; private set; } = [];

    public bool IsExplorationTutoCleared { get; internal set; }

    public bool IsHonorShopTutoCleared { get; internal set; }

    public bool IsShopTutoCleared { get; internal set; }

    public StaminaSyncronizer StaminaSyncronizer { get; private set; } = null!;

    public FriendSyncronizer FriendSyncronizer { get; private set; } = null!;

    public AttendCheckSyncronizer AttendCheckSyncronizer { get; private set; } = null!;

    public D5RetentionSyncronizer D5RetentionSyncronizer { get; private set; } = null!;

    /// <summary>Fills the record from what the server has sent.</summary>
    public void InitAccountData(AccountInfo info)
    {
        PrivateID = info.accountId;
        UserID = info.userId;
        CreateTime = info.AccountCreateTime;
        UserName = info.name;
        UserName_Timestamp = info.name_timestamp;
        ClearedTutorialNames = info.ClearedTutorialNames;
        HasRatedThisGame = info.HasRatedThisGame;
        IsExplorationTutoCleared = info.IsExplorationTutoCleared;
        IsHonorShopTutoCleared = info.IsHonorShopTutoCleared;
        IsShopTutoCleared = info.IsShopTutoCleared;
        InitLevelAndCurrencies(info);
        InitCollections(info);
        InitShops(info);
        InitHonorArena(info);
        InitGameRoom(info);
        Game.EventProcedure.AccountLevelUp += LevelUpEvent;
        StaminaSyncronizer = new(this);
        FriendSyncronizer = new();
        AttendCheckSyncronizer = new();
        D5RetentionSyncronizer = new();
    }

    public void RecordRate() => HasRatedThisGame = true;

    public bool HasRated() => HasRatedThisGame;
}
