/*
 * Shows a floor's workers in two views that take turns in the same place: rows of icons, and a
 * table with headings. Build lays out both, CreateListContents sorts the workers and fills both,
 * and the button flips detailAreaActivated, which ShowArea turns into the visible view and the
 * button's text. As both lists are filled each time, switching needs no new data.
 */
using static Quillmoor.UiGuildReinforceUserListItem;

namespace Quillmoor;

/// <summary>All workers of a floor, the busiest first: as icons, or as a table.</summary>
public sealed class InventoryControllerGuildReinforceInfo : SceneComponent
{
    private const int BarHeight = 54, HeadingsHeight = 34;

    public Label DivideBarLabel, DetailButtonLabel;
    public Label UserNameLabel, ReinforcePointLabel, ReinforceSpeedLabel, AccelerationCountLabel;
    public AdvenceListContent SimpleListContents, DetailList;
    public SceneObject SimpleArea, DetailArea;

    /// <summary>
    /// Starts as false, in line with the layout, which hides the table. Filling the lists again
    /// leaves it alone, so the view that the player chose survives a refresh.
    /// </summary>
    private bool detailAreaActivated;

    public static SceneObject Build(int height, out InventoryControllerGuildReinforceInfo controller)
    {
        const int width = GuildFloorChange.Width, buttonWidth = 180;
        int listHeight = height - BarHeight - Gap;
        InventoryControllerGuildReinforceInfo all = controller = new();
        // The first heading spans portrait, gap and name, 60 + 6 + 180 = 246, so that the others
        // stand above their columns. These sizes belong to the table row, so a change there moves
        // the headings along.
        SceneObject headings = Kit.Horizontal("Headings", Gap,
            Heading("Name", FaceSize + Gap + NameWidth, out all.UserNameLabel),
            Heading("Points", ColumnWidth, out all.ReinforcePointLabel),
            Heading("Speed", ColumnWidth, out all.ReinforceSpeedLabel),
            Heading("Boosts", ColumnWidth, out all.AccelerationCountLabel));
        // Positions count from the middle of the box. With a listHeight of 400, the headings sit
        // at 183 and cover 200 to 166; the table is 366 high, sits at -17 and covers 166 to -200,
        // so the two meet without overlap.
        return Kit.Vertical("Workers", Gap,
            Kit.Horizontal("Head", Gap,
                Kit.Title("Count", 25, width: width - buttonWidth - Gap, pivot: Pivot.Left, color: Hue.Heading).Into(out all.DivideBarLabel),
                Kit.Button("View", buttonWidth, Tone.Wood, all.OnClicked_DetailButton, height: BarHeight).Into(out all.DetailButtonLabel)),
            Kit.Box("Views", width, listHeight,
                Kit.Rows("Simple", width, listHeight, InventoryRowGuildReinforce.Cell, InventoryRowGuildReinforce.Build())
                    .Into(out all.SimpleListContents).Taken(out all.SimpleArea),
                Kit.Group("Detail",
                    headings.At(0, (listHeight - HeadingsHeight) / 2f),
                    Kit.Rows("Rows", width, listHeight - HeadingsHeight, Cell, UiGuildReinforceUserListItem.Build()).At(0, -HeadingsHeight / 2f)
                        .Into(out all.DetailList)).Taken(out all.DetailArea).Hidden())).With(all);

        static SceneObject Heading(string name, int room, out Label label) => Kit.Text(name, 20, width: room, color: Hue.Second).Into(out label);
    }

    public void CreateListContents(IEnumerable<GuildWorker> workers)
    {
        List<GuildWorker> sorted = [.. workers.OrderByDescending(worker => worker.Points)];
        // Without guild info the number of workers stands in for the number of members, so 4
        // workers give 4 and 4.
        int members = GuildProcedure.State.Info?.MemberInfos.Count ?? sorted.Count;
        DivideBarLabel.Text = string.Format(ConstString.UI_GuildReinforceStatusMiddleBar, sorted.Count, members);
        UserNameLabel.Text = ConstString.UI_GuildReinforce_SubTitle_UserName;
        ReinforcePointLabel.Text = ConstString.UI_GuildReinforce_SubTitle_ReinforcePoint;
        ReinforceSpeedLabel.Text = ConstString.UI_GuildReinforce_SubTitle_ReinforceSpeed;
        AccelerationCountLabel.Text = ConstString.UI_GuildReinforce_SubTitle_AccelerationCount;
        ShowArea();
        // Each chunk is an array of up to five workers, which is the type that an icon row casts
        // to: 12 workers make rows of 5, 5 and 2. The scroll position is kept, so a refresh does
        // not throw the player back to the top.
        SimpleListContents.SetData([.. sorted.Chunk(InventoryRowGuildReinforce.IconCountInRow)], resetScroll: false);
        DetailList.SetData([.. sorted], resetScroll: false);
    }

    public void OnClicked_DetailButton()
    {
        detailAreaActivated = !detailAreaActivated;
        ShowArea();
    }

    private void ShowArea()
    {
        SimpleArea.Active = !detailAreaActivated;
        DetailArea.Active = detailAreaActivated;
        DetailButtonLabel.Text = detailAreaActivated ? ConstString.Simply : ConstString.Detail;
    }
}
