namespace Quillmoor;

/// <summary>Keeps the record of daily visits in step with the server, asks for the day's gift, and greets the player with the calendars.</summary>
public sealed class AttendCheckSyncronizer
{
    /// <summary>A server whose day has not turned yet is not asked again at once.</summary>
    private static readonly TimeSpan ShortestWait = TimeSpan.FromSeconds(60);

    private long updateEvent;

    public AttendCheckSyncronizer() => SyncToServer(() =>
    {
        if (!CurrentAttendInfo!.LastAttendRewardReceived) TrySendRewardMail(() => SyncToServer(ShowCalanederPopup));
    });

    /// <summary>Null until the server has answered.</summary>
    public AttendInfo? CurrentAttendInfo { get; private set; }

    /// <summary>A day has begun whose gift has not been sent.</summary>
    public bool IsRewardDue => CurrentAttendInfo is { } info && (!info.LastAttendRewardReceived || info.NextCheckTime <= TimeManager.Now);

    /// <summary>Nothing opens by itself over a tutorial, or while a new innkeeper chooses a name.</summary>
    internal static bool MayGreet => !Game.TutorialManager.IsPlayingTutorial && !string.IsNullOrEmpty(Game.PlayerData.AccountData.UserName);

    private static bool IsEventRunning => CommonCalculator.IsEventActivated(Game.EventInfo, LimitedEventType.AttendCheck, TimeManager.Now);

    private bool IsComeback => CurrentAttendInfo is { Comeback_AttendRewardEnabled: true };

    /// <summary>One calendar after the other, each stamping its day.</summary>
    public void ShowCalanederPopup()
    {
        if (!MayGreet) return;
        UiWinAttendCheckCalendar.Create(withAnimation: true, () =>
        {
            if (IsEventRunning) UiWinEventAttendCalendar.Create(withAnimation: true, ShowComeback);
            else ShowComeback();
        });

        void ShowComeback()
        {
            if (IsComeback) UiWinComebackAttendCalendar.Create(withAnimation: true);
        }
    }

    /// <summary>All that run, to look at; the daily one lies on top.</summary>
    public void ShowAllCalendars()
    {
        if (IsComeback) UiWinComebackAttendCalendar.Create(withAnimation: false);
        if (IsEventRunning) UiWinEventAttendCalendar.Create(withAnimation: false, callback: null);
        UiWinAttendCheckCalendar.Create(withAnimation: false, callback: null);
    }

    /// <param name="callback">Called when the mail box holds the gift.</param>
    public void TrySendRewardMail(Action? callback) =>
        Game.Network.AttendCheck.TrySendRewardMail(() => GameInitializer.WhenInnIsReady(() => Game.PlayerData.MailBox.UpdateNow(callback)));

    /// <param name="callback">Dropped with a request that fails: nobody expects a calendar a minute later.</param>
    public void SyncToServer(Action? callback = null) => Game.Network.AttendCheck.UpdateAndGet(info =>
    {
        CurrentAttendInfo = info;
        RegisterUpdateEvent();
        callback?.Invoke();
    }, Game.NetworkEnvironment.FailOverThenRepeat(() => SyncToServer()));

    public void RegisterUpdateEvent()
    {
        UTCDateTime next = CurrentAttendInfo!.NextCheckTime, earliest = TimeManager.Now + ShortestWait;
        Game.RealTimeEventManager.DeregisterEvent(updateEvent, removeAlreadyFired: true);
        updateEvent = Game.RealTimeEventManager.RegisterInstantEvent(next > earliest ? next : earliest, OnNewDay);
    }

    private void OnNewDay()
    {
        if (Game.EventInfo?.AttendCheckEventInfo?.EventEndTime <= TimeManager.Now) Game.PlayerData.AccountData.ReloadEventInfo();
        SyncToServer();
    }
}
