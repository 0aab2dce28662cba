namespace Quillmoor;

/// <summary>The presents of the first days: asks for the one that is due, and shows them all.</summary>
public sealed class D5RetentionSyncronizer
{
    public D5RetentionSyncronizer() => Game.Network.D5RetentionReward.GetInfo(info =>
    {
        CurrentD5RetentionRewardInfo = info;
        if (info is { ShowPopup: true }) TrySendRewardMail(() => SyncToServer(ShowPopup));
    });

    /// <summary>Null until the server has named a campaign.</summary>
    public D5RetentionInfo? CurrentD5RetentionRewardInfo { get; private set; }

    /// <param name="callback">Called when the mail box holds the present.</param>
    public static void TrySendRewardMail(Action? callback) =>
        Game.Network.D5RetentionReward.TrySendRewardMail(() => GameInitializer.WhenInnIsReady(() => Game.PlayerData.MailBox.UpdateNow(callback)));

    /// <param name="callback">Not called when no campaign runs.</param>
    public void SyncToServer(Action? callback = null) => Game.Network.D5RetentionReward.GetInfo(info =>
    {
        if (info is null) return;
        CurrentD5RetentionRewardInfo = info;
        RegisterUpdateEvent(info);
        callback?.Invoke();
    }, Game.NetworkEnvironment.FailOverThenRepeat(() => SyncToServer()));

    public void ShowPopup()
    {
        if (AttendCheckSyncronizer.MayGreet && CurrentD5RetentionRewardInfo is { } info) UIWinD5Retention.Create(info);
    }

    /// <summary>A moment that has passed would fire at once, again and again.</summary>
    private void RegisterUpdateEvent(D5RetentionInfo info)
    {
        UTCDateTime next = info.LastReceivedTime + TimeSpan.FromDays(1);
        if (info.NextReceivedIndex <= Game.D5RetentionSpecManager.SpecList.Count && next > TimeManager.Now)
            Game.RealTimeEventManager.RegisterInstantEvent(next, () => SyncToServer());
    }
}
