/*
 * Extends the shared list row with the number of finds and a flame for the hot time. Build lays
 * the row out, and Init fills it from this class's own Data record.
 */
namespace Quillmoor;

/// <summary>A guerrilla stage, with the number of its finds.</summary>
public sealed class UiWinPopUpGuerrillaStageListItem : StageListItem
{
    public Label StackCountLabel;
    public SceneObject HotTimeDeco;

    public new sealed record Data(StageSpec StageSpec, IStageChooser Chooser, int StackCount, bool IsHotTime)
        : StageListItem.Data(StageSpec, Chooser);

    /// <summary>For finds that end at a time; the server knows none.</summary>
    public void OnDurationExpired()
    {
        Owner.Active = false;
        ConnectedData?.Chooser.ListItemClicked(null);
    }

    public static SceneObject Build()
    {
        UiWinPopUpGuerrillaStageListItem row = new();
        // The marks run leftwards from FirstMarkX in steps of MarkPitch: the count, then the map,
        // then the flame.
        return Build(row,
            Kit.Picture("Hot time", "flame", MarkSize).At(FirstMarkX - MarkPitch * 2, LineY).Taken(out row.HotTimeDeco),
            Kit.Picture("Map", "treasuremap", MarkSize).At(FirstMarkX - MarkPitch, LineY),
            Kit.Title("Stack", 28, width: MarkPitch).At(FirstMarkX, LineY).Into(out row.StackCountLabel));
    }

    protected override void Init(StageListItem.Data data)
    {
        // The list must be given this class's record; a plain base record would make the cast
        // throw.
        Data find = (Data)data;
        StackCountLabel.Text = find.StackCount.ToString(CultureInfo.InvariantCulture);
        HotTimeDeco.Active = find.IsHotTime;
    }
}
