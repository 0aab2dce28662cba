namespace Quillmoor;

public abstract partial class UiWinAttendCalendar
{
    private const int DaysInRow = 5, ColumnPitch = 120, RowPitch = 130, BackgroundWidth = 624, BackgroundY = -2;
    private const int NoteHeight = 40, Frame = 100 + NoteHeight;
    private const float ClothPaleness = .4f;

    /// <summary>For one row of days, two, and so on.</summary>
    private static readonly int[] BackgroundHeights = [298, 350, 480, 580, 690];

    protected static SceneObject Form(UiWinAttendCalendar win, int days, Color cloth)
    {
        SceneObject background = Kit.Picture("Days", "row-odd", BackgroundWidth, color: Color.Mix(cloth, Hue.White, ClothPaleness)).At(0, BackgroundY)
            .Into(out win.BackgroundSprite);
        for (int day = 1; day <= days; day++)
        {
            background.Add(AttendCheckCalanderItem.Build($"Day {day}").Into(out AttendCheckCalanderItem cell));
            win.CalanderItemList.Add(cell);
        }

        SceneObject note = Kit.Text("Note", 23, width: BackgroundWidth, color: Hue.Second).Into(out win.NoteLabel);
        return Kit.Window(win, Kit.WindowWidth, BackgroundHeights[^1] + Frame, win.OnClicked_CloseButton, background, note).Into(out win.TitleLabel);
    }

    /// <summary>The rows in use stand in the middle of a sign that is as high as they need.</summary>
    private void Arrange(int days)
    {
        int rows = Math.Max(1, (days + DaysInRow - 1) / DaysInRow);
        BackgroundSprite.Height = BackgroundHeights[rows - 1];
        NoteLabel.Owner.At(0, BackgroundY - (BackgroundSprite.Height + NoteHeight) / 2f);
        PanelContents.Get<HangingSign>()!.Resize(BackgroundSprite.Height + Frame);
        foreach ((int index, AttendCheckCalanderItem cell) in CalanderItemList.Index())
        {
            (int row, int column) = Math.DivRem(index, DaysInRow);
            cell.Owner.At((column - (DaysInRow - 1) / 2f) * ColumnPitch, ((rows - 1) / 2f - row) * RowPitch).Active = index < days;
        }
    }
}
