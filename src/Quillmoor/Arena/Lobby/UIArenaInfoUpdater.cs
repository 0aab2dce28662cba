/*
 * Shows the player's record and counts down to the end of the season. UpdateForm takes a new
 * status and calls EachFrame at once, so the time does not wait for the next frame. After that
 * EachFrame rewrites the label only when the second has changed.
 */
namespace Quillmoor;

/// <summary>The player's record, and the time that the season has left.</summary>
public sealed class UIArenaInfoUpdater : SceneComponent
{
    private const int Height = 64, TimeWidth = 210, Font = 22, Gap = 8;

    public Label MyInfoLabel, ArenaRemainTimeLabel;
    private ArenaStatusInfo? currentStatus;
    private long shownSecond;

    public static SceneObject Build(int width, out UIArenaInfoUpdater panel)
    {
        panel = new();
        return Kit.Horizontal("Record", Gap,
            Kit.Text("Own", Font, width: width - TimeWidth - Gap, height: Height, pivot: Pivot.Left).Into(out panel.MyInfoLabel),
            Kit.Text("Time", Font, width: TimeWidth, pivot: Pivot.Right, color: Hue.Heading).Into(out panel.ArenaRemainTimeLabel)).With(panel);
    }

    public void UpdateForm(ArenaStatusInfo status, bool isHonorArena)
    {
        currentStatus = status;
        // Forgets the second last shown, so that a new status gets its label written even if the
        // time left is the same.
        shownSecond = -1;
        MyInfoLabel.Text = ArenaTexts.Record(status, ConstString.UI_PvP_MyInfoFormat, isHonorArena);
        EachFrame();
    }

    protected override void EachFrame()
    {
        if (currentStatus is null) return;
        int second = TimeManager.SecondsUntil(currentStatus.SeasonEndTime);
        if (second == shownSecond) return;
        shownSecond = second;
        // Exactly 3600 seconds already takes the format with seconds; 3601 still takes the other.
        string format = second <= TimeSpan.SecondsPerHour ? ConstString.UI_Pvp_RemainTimeFormatSeconds : ConstString.UI_Pvp_RemainTimeFormat;
        ArenaRemainTimeLabel.Text = string.Format(format, DurationUIProcedure.GetEventLabel(second));
    }
}
