/*
 * Opens the attendance window of a limited event. The public Create reads the running event, which
 * may be null, and passes it to the private overload; that one works out how many days are still
 * in reach and lists only those. The samples call the private overload with an event period of
 * their own.
 */
namespace Quillmoor;

/// <summary>The gifts of a limited event, one for each of its days. Who comes late sees only those that can still be had.</summary>
public sealed class UiWinEventAttendCalendar : UiWinAttendCalendar
{
    private const int MostDays = SharedConstants.EventAttendCheckRewardTablePeriodDays;

    /// <param name="callback">Called when the window has closed.</param>
    public static UiWinEventAttendCalendar Create(bool withAnimation, Action? callback) =>
        Create(Game.EventInfo?.AttendCheckEventInfo, withAnimation, callback);

    private static UiWinEventAttendCalendar Create(EventTimeInfo? running, bool withAnimation, Action? callback)
    {
        UiWinEventAttendCalendar window = Push<UiWinEventAttendCalendar>();
        string name = CommonCalculator.GetEventName(Game.EventInfo, LimitedEventType.AttendCheck, Game.PlayerData.AccountData.AccountLang);
        int received = Attendance.Event_LastReceivedIndex;
        // Today counts as due until its reward has been received, so the result can change within
        // a day as well as from one day to the next.
        int inReach = CommonCalculator.AttendEventDaysInReach(
            running, received, isTodayDue: !Attendance.Event_LastAttendRewardReceived, TimeManager.Now);
        List<AttendSpec> days = Days(inReach, Game.AttendSpecManager.EventGet);
        // An empty event name falls back to the general title.
        window.Open(name.Length > 0 ? name : ConstString.UI_EventAttendReward, days, received, withAnimation, callback);
        return window;
    }

    /// <summary>
    /// Formed for the longest event; the list that Create opens may be shorter.
    /// </summary>
    [Layout("UI2/Window/AttendCheck/WinEventAttendCalendar")]
    private static SceneObject Layout() => Form(new UiWinEventAttendCalendar(), MostDays, Hue.Coral);

    [Sample]
    private static void Sample() => ShowSample(days: MostDays);

    [Sample(Variant = "Late")]
    private static void SampleForLatecomers() => ShowSample(days: 5);

    private static void ShowSample(int days) =>
        Create(new() { EventBeginTime = TimeManager.Now, EventEndTime = TimeManager.Now.AddDays(days) }, withAnimation: false, callback: null);
}
