namespace Quillmoor;

/// <summary>A calendar of gifts, in weeks of five days, with a stamp on each day that was given.</summary>
public abstract partial class UiWinAttendCalendar : UiWindow
{
    public Label TitleLabel, NoteLabel;
    public List<AttendCheckCalanderItem> CalanderItemList = [];
    public Sprite BackgroundSprite;
    private AttendCheckCalanderItem? toStamp;
    private Action? callback;

    protected static AttendInfo Attendance => Game.PlayerData.AccountData.AttendCheckSyncronizer?.CurrentAttendInfo ?? new();

    public void OnClicked_CloseButton() => Hide();

    /// <param name="received">So many days from the first are stamped; with the animation, the last of them before the player's eyes.</param>
    protected void Open(string title, IReadOnlyList<AttendSpec> days, int received, bool withAnimation, Action? onClosed)
    {
        TitleLabel.Text = title;
        NoteLabel.Text = ConstString.UI_AttendGiftsInMailBox;
        callback = onClosed;
        Arrange(days.Count);
        foreach ((int index, AttendSpec day) in days.Index())
        {
            AttendCheckCalanderItem cell = CalanderItemList[index];
            cell.UpdateFrom(day);
            if (withAnimation && index == received - 1) toStamp = cell;
            else if (index < received) cell.CheckItem(withAnimation: false);
        }

        // Another greeting may come to lie on top; the key closes that one first.
        ExternalInputController.Instance?.SetEscapeKeyEvent(OnButtonClicked_Base_Close, this);
        Show();
    }

    protected static List<AttendSpec> Days(int count, Func<int, AttendSpec> rowOfDay) => [.. Enumerable.Range(1, count).Select(rowOfDay)];

    /// <summary>The stamp waits until nothing covers the calendar.</summary>
    protected override void OnOpenEvent(bool isByRefresh)
    {
        if (CurrentState != WindowState.Open || WindowStack.Peek() != this) return;
        toStamp?.CheckItem(withAnimation: true);
        toStamp = null;
    }

    protected override void OnClosedEvent() => callback?.Invoke();
}
