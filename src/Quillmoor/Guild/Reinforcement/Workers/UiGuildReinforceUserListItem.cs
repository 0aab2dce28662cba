/*
 * Lays out a worker as one line of a table. UpdateFrom of the base class fills the shared figures,
 * and the name is added here, as the icon shows none. The public sizes also serve the headings in
 * InventoryControllerGuildReinforceInfo, so the two stay aligned.
 */
namespace Quillmoor;

/// <summary>A worker as a line of a table.</summary>
public sealed class UiGuildReinforceUserListItem : GuildWorkerFigures
{
    public const int Height = 68, Cell = Height + 4, Gap = 6, FaceSize = 60, NameWidth = 180, ColumnWidth = 106;

    private const int Font = 22;

    public Label UserNameLabel;

    public static SceneObject Build()
    {
        UiGuildReinforceUserListItem row = new();
        SceneObject made = Kit.Picture("Line", "row-even", GuildFloorChange.Width, Height).With(Kit.Horizontal("Parts", Gap,
            Kit.Portrait("Face", FaceSize).Into(out row.MascotTexture),
            Kit.Text("Name", Font, width: NameWidth, pivot: Pivot.Left).Into(out row.UserNameLabel),
            Kit.Text("Points", Font, width: ColumnWidth).Into(out row.ReinforcePointLabel),
            Kit.Text("Speed", 20, width: ColumnWidth).Into(out row.ReinforceSpeedLabel),
            Kit.Box("Room", ColumnWidth, Height, row.Boosts()))).With(row);
        row.UserNameLabel.ReadsMarkup = false;
        return made;
    }

    public override void OnSetItemData(int index, object obj)
    {
        // Null or any other type leaves the row with what it showed before.
        if (obj is not GuildWorker worker) return;
        UpdateFrom(worker);
        UserNameLabel.Text = worker.Name;
    }
}
