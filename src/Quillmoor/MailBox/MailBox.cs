using Orvane.Client.Network.Definitions;

namespace Quillmoor;

/// <summary>The client's copy of the player's mail. After a request whose goods come by mail, call <see cref="UpdateNow"/>.</summary>
public sealed class MailBox
{
    private static readonly TimeSpan RefreshInterval = TimeSpan.FromMinutes(ClientConstants.MailBoxUpdateIntervalMinutes);

    /// <summary>In the server's order.</summary>
    public List<MailInfoViewOnly> MailList { get; set; } = [];

    /// <summary>The mails as they are shown, made anew each time.</summary>
    public IEnumerable<MailBoxItemData> Items => MailList.Select(MailBoxItemTemplateProcessor.GenerateMailBoxItemData);

    public bool HasRewards => MailList.Exists(IsReward);

    public bool HasUnreadTextMail => MailList.Exists(mail => KindOf(mail) == MailBoxType.TextMail && !mail.TextMailRead);

    public static MailBoxType KindOf(MailInfoViewOnly mail) => MailBoxItemTemplateProcessor.GetMailTemplate(mail.MailType).MailBoxType;

    /// <summary>Friendship points stay in the mail while the player has no room for them.</summary>
    public static bool MustWait(MailInfoViewOnly mail) => mail.MailType == SharedConstants.MailType_FriendshipPoint
        && Game.PlayerData.AccountData.FriendshipPoint >= Game.QuillmoorConstantSpecManager.Constants.MaxFriendShipPoint;

    public static bool IsReward(MailInfoViewOnly mail) => KindOf(mail) is MailBoxType.ItemGachaMailBox or MailBoxType.GiftMailBox;

    /// <summary>At once, and then every few minutes. Needs a session.</summary>
    public void StartRefreshing() => Game.RealTimeEventManager.RegisterPermanentEvent(TimeManager.Now, RefreshInterval, Refresh);

    /// <param name="onComplete">
    /// For a window that waits for it. Dropped with a request that fails: a minute later that window may be gone.
    /// </param>
    public void UpdateNow(Action? onComplete = null)
    {
        if (onComplete is null) Game.NetworkEnvironment.InBackground(Update);
        else Update();

        void Update() => Fetch(onComplete, Refresh);
    }

    /// <summary>Claims or opens mails. The caller applies the results; afterwards all but text mails leave the list.</summary>
    public void RunAction(long[] mailIdList, Action<MailActionResult[]> onComplete) => Game.Network.MailBox.RunAction(mailIdList, results =>
    {
        onComplete(results);
        HashSet<long> done = [.. results.Where(result => result.ActionType != MailActionTypes.TextMail).Select(result => result.MailID)];
        MailList = MailList.FindAll(mail => !done.Contains(mail.ID));
        MenuPanel.Instance?.InnMenuController.UpdateNewMailIcon();
    }, _ => FailoverActions.RunDefaultFailover);

    public void OpenTextMail(long mailID) => Find(mailID)?.TextMailRead = true;

    public void ChangeLockStatusOfTextMail(long mailID, bool isLocked) => Find(mailID)?.IsLocked = isLocked;

    private void Refresh() => UpdateNow();

    private void Fetch(Action? onComplete, Action repeat) => Game.Network.MailBox.GetAll(mails =>
    {
        MailList = mails;
        onComplete?.Invoke();
        if (MenuPanel.Instance is not { } menu) return;
        menu.InnMenuController.UpdateNewMailIcon();
        MenuItemNewIconControlProcedure.MarkLobby();
        UiWindowStack windows = MainUiConnector.Instance.WindowStack;
        windows.FindWindow<UiWinMailBox>()?.ReadAgain();
        windows.FindWindow<UiWinFriend>()?.OnMailUpdated();
    }, Game.NetworkEnvironment.FailOverThenRepeat(repeat));

    private MailInfoViewOnly? Find(long mailID) => MailList.Find(mail => mail.ID == mailID);
}
