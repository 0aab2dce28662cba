namespace Quillmoor;

public sealed class AccountData
{
    public string APIKey { get; set; } = "";

    public string AccessToken { get; set; } = "";

    public long UserID { get; set; }

    public string PrivateID { get; set; } = "";

    public string UserName { get; set; } = "";

    public int AccountLevel { get; set; } = 1;

    public int LoginCount { get; set; }

    public UTCDateTime LastLoginTime { get; set; }

    public EventInfo? EventInfo { get; set; }

    public LanguageType AccountLang { get; set; }

    public void InitAccountData(AccountInfo info) { }

    public void LoadLastShownLevelUpDataFromLocalData() { }
}
