/*
 * Opens the daily calendar from the player's attendance record. Create turns the last received
 * index into a day of the current cycle, and the inherited Open stamps the days up to it. The
 * callback runs when the window closes.
 */
namespace Quillmoor;

/// <summary>The daily gifts, which begin anew after the last one.</summary>
public sealed class UiWinAttendCheckCalendar : UiWinAttendCalendar
{
    /// <summary>
    /// Sets both the cells that Layout builds and the days that Create lists, so each day finds its
    /// cell.
    /// </summary>
    private const int Length = SharedConstants.AttendCheckRewardTablePeriodDays;

    /// <param name="callback">Called when the window has closed.</param>
    public static UiWinAttendCheckCalendar Create(bool withAnimation, Action? callback)
    {
        UiWinAttendCheckCalendar window = Push<UiWinAttendCheckCalendar>();
        int received = CommonCalculator.AttendDayInCycle(Attendance.LastReceivedIndex);
        window.Open(ConstString.UI_AttendReward, Days(Length, Game.AttendSpecManager.Get), received, withAnimation, callback);
        return window;
    }

    [Layout("UI2/Window/AttendCheck/WinAttendCalendar")]
    private static SceneObject Layout() => Form(new UiWinAttendCheckCalendar(), Length, Hue.Lamp);

    [Sample]
    private static void Sample() => Create(withAnimation: true, callback: null);
}
