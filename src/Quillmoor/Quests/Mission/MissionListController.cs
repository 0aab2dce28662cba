/*
 * Builds and fills one page of the mission window; the subclasses fix the mission type, and the
 * one for achievements also changes the heading and the sum. Build creates the controls and must
 * run before Refresh, which writes to them. Refresh takes a snapshot of each listed spec from
 * MissionManager, and each row carries RefreshIfShown, so that a claim can refill the page.
 */
namespace Quillmoor;

/// <summary>A page of the mission window: the rows of one type below a line that sums them up.</summary>
public abstract class MissionListController(QuestSpec.Types type) : SceneComponent
{
    private const int SummaryHeight = 44, Gap = 10, Margin = 18, ScrollBarRoom = 10;
    private const int ListHeight = Kit.TallPageHeight - SummaryHeight - Gap - Margin * 2;

    public AdvenceListContent List;
    public Label SubTitleLabel, SummaryLabel;

    public QuestSpec.Types Type => type;

    /// <summary>Some row could be claimed at the last refresh.</summary>
    public bool HasNew { get; private set; }

    protected virtual string SubTitle => ConstString.UI_QuestProgress;

    public SceneObject Build(string name, SceneObject row)
    {
        SceneObject summary = Kit.Row("Summary", MissionListItem.Width, isOdd: true, height: SummaryHeight).Into(out SubTitleLabel);
        summary.Child("Number")!.Into(out SummaryLabel);
        SceneObject rows = Kit.Rows("Rows", MissionListItem.Width, ListHeight, MissionListItem.Cell, row).Into(out List);
        // The offsets centre both parts as one block: with a list of height L, the summary's top
        // edge lies at L/2 + 27 and the list's bottom edge at -(L/2 + 27).
        SceneObject parts = Kit.Group("Parts", summary.At(0, (ListHeight + Gap) / 2f), rows.At(0, -(SummaryHeight + Gap) / 2f));
        return Kit.Page(name, parts.WithRoomForBar(ScrollBarRoom)).With(this);
    }

    /// <summary>What can be claimed comes first, what has been claimed last.</summary>
    public void Refresh()
    {
        MissionManager missions = Game.PlayerData.MissionManager;
        // False sorts before true, so the keys begin with (false, false) for claimable rows,
        // (true, false) for unfinished ones and (true, true) for claimed ones; the id settles the
        // order within each group.
        List<MissionListItem.Data> rows =
        [
            .. missions.GetListedSpecs(type)
                .Select(spec => new MissionListItem.Data(spec, missions.GetCurrentValue(spec), missions.IsCleared(spec), RefreshIfShown))
                .OrderBy(row => (!row.IsClaimable, row.AlreadyCleared, row.Spec.Id)),
        ];
        HasNew = rows.Exists(row => row.IsClaimable);
        SubTitleLabel.Text = SubTitle;
        SummaryLabel.Text = Summarize(rows);
        List.SetData([.. rows], resetScroll: false);
    }

    protected virtual string Summarize(List<MissionListItem.Data> rows) => $"{rows.Count(row => row.AlreadyCleared)}/{rows.Count}";

    private void RefreshIfShown()
    {
        // A claim's reply can arrive after the page is gone.
        if (this.Exists()) Refresh();
    }
}

public sealed class UiWinDailyMissionController() : MissionListController(QuestSpec.Types.DailyMission);

public sealed class UiWinWeeklyMissionController() : MissionListController(QuestSpec.Types.WeeklyMission);

public sealed class UiWinAchievementController() : MissionListController(QuestSpec.Types.Achievement)
{
    protected override string SubTitle => ConstString.UI_QuestAchieveScore;

    /// <summary>
    /// Adds up points instead of counting rows: claimed rows of 10 and 20 points give 30.
    /// </summary>
    protected override string Summarize(List<MissionListItem.Data> rows) =>
        rows.Where(row => row.AlreadyCleared).Sum(row => row.Spec.AchievePoint).ToString("#,##0", CultureInfo.CurrentCulture);
}
