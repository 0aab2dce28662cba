/*
 * Builds the cells of a calendar and arranges them for the number of days to be shown. Form makes
 * the cells once, without positions. Arrange, called by Open each time, then places, scales and
 * hides them and fits the background, the note and the sign to the rows. Open takes one cell for
 * each day, so Form must be given at least as many days as will be shown.
 */
namespace Quillmoor;

public abstract partial class UiWinAttendCalendar
{
    private const int DaysInRow = 5, MostInOneRow = 3, ColumnPitch = 120, RowPitch = 130;
    private const int BackgroundWidth = 624, BackgroundY = -2, BackgroundMargin = 26;
    private const int NoteHeight = 40, Frame = 100 + NoteHeight;
    private const float ClothPaleness = .6f, LargestScale = 1.5f;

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
        return Kit.Window(win, Kit.WindowWidth, HeightOf(RowsOf(days, DaysInRow)) + Frame, win.OnClicked_CloseButton, background, note)
            .Into(out win.TitleLabel);
    }

    /// <summary>
    /// Rounds up and gives at least one row: 7 days in 5 columns make 2 rows, and 0 days make 1.
    /// </summary>
    private static int RowsOf(int days, int columns) => Math.Max(1, (days + columns - 1) / columns);

    /// <summary>
    /// Takes a fraction, because Arrange multiplies the rows by the scale.
    /// </summary>
    private static int HeightOf(float rows) => (int)(rows * RowPitch) + BackgroundMargin;

    /// <summary>Few days stand in two rows, as large as there is room. The sign is as high as they need.</summary>
    private void Arrange(int days)
    {
        // For 7 days: 4 columns, 2 rows, scale 5 / 4 = 1.25 and a height of 351. For 3 days: one
        // row at 1.5. For 28 days: 5 columns, 6 rows, scale 1.
        int columns = days <= MostInOneRow ? Math.Max(1, days) : Math.Min((days + 1) / 2, DaysInRow), rows = RowsOf(days, columns);
        float scale = Math.Min((float)DaysInRow / columns, LargestScale);
        BackgroundSprite.Height = HeightOf(rows * scale);
        NoteLabel.Owner.At(0, BackgroundY - (BackgroundSprite.Height + NoteHeight) / 2f);
        PanelContents.Get<HangingSign>()!.Resize(BackgroundSprite.Height + Frame);
        foreach ((int index, AttendCheckCalanderItem cell) in CalanderItemList.Index())
        {
            (int row, int column) = Math.DivRem(index, columns);
            // A last row that is not full is centred by its own count: the second row of 7 days
            // holds 3.
            int inRow = Math.Min(columns, days - row * columns);
            cell.Owner.At((column - (inRow - 1) / 2f) * ColumnPitch * scale, ((rows - 1) / 2f - row) * RowPitch * scale).Scaled(scale)
                .Active = index < days;
        }
    }
}
