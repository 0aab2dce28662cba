/*
 * Opens the attendance window for a returning player. Create pushes the window, builds its list of
 * days from the comeback table, and opens it at the last received index. The list and the layout
 * both take their size from Length, so they change together.
 */
namespace Quillmoor;

/// <summary>The gifts for a player who has been away for long.</summary>
public sealed class UiWinComebackAttendCalendar : UiWinAttendCalendar
{
    private const int Length = SharedConstants.ComebackAttendCheckRewardTablePeriodDays;

    public static UiWinComebackAttendCalendar Create(bool withAnimation)
    {
        UiWinComebackAttendCalendar window = Push<UiWinComebackAttendCalendar>();
        List<AttendSpec> days = Days(Length, Game.AttendSpecManager.ComebackGet);
        window.Open(ConstString.UI_ComebackAttendReward, days, Attendance.Comeback_LastReceivedIndex, withAnimation, onClosed: null);
        return window;
    }

    [Layout("UI2/Window/AttendCheck/WinComebackAttendCalendar")]
    private static SceneObject Layout() => Form(new UiWinComebackAttendCalendar(), Length, Hue.Leaf);

    [Sample]
    private static void Sample() => Create(withAnimation: false);
}
