/*
 * Counts down to the end of the season in a single label. UpdateForm takes a status and writes the
 * label at once; after that EachFrame rewrites it when the second changes.
 */
namespace Quillmoor;

/// <summary>The time that the day has left.</summary>
public sealed class UiInfiniteInfoUpdater : SceneComponent
{
    private const int Font = 22;

    public Label InfiniteRemainTimeLabel;
    private InfiniteStatusInfo? currentStatus;
    private long shownSecond;

    public static SceneObject Build(int width, out UiInfiniteInfoUpdater panel)
    {
        panel = new();
        return Kit.Text("Time", Font, width: width, pivot: Pivot.Right, color: Hue.Heading).Into(out panel.InfiniteRemainTimeLabel).With(panel);
    }

    /// <param name="isHonorArena">Makes no difference here.</param>
    public void UpdateForm(InfiniteStatusInfo status, bool isHonorArena)
    {
        currentStatus = status;
        // This changes the caller's own status object, so that a record of the running season has
        // at least one place to divide by.
        if (status.SeasonID == status.CurrentSeasonID) status.TotalRank = Math.Max(1, status.TotalRank);
        // No count of 0 or more equals -1, so a new status is written even when the seconds are
        // the same.
        shownSecond = -1;
        EachFrame();
    }

    protected override void EachFrame()
    {
        if (currentStatus is null) return;
        int second = TimeManager.SecondsUntil(currentStatus.SeasonEndTime);
        if (second == shownSecond) return;
        shownSecond = second;
        string left = DurationUIProcedure.GetLengthLabel(second);
        InfiniteRemainTimeLabel.Text = string.Format(ConstString.UI_Infinite_RemainTimeFormat, left);
    }
}
