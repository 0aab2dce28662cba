namespace Quillmoor;

/// <summary>Stands in an empty list when the player's own filter hides all there is, and takes the filter away.</summary>
public sealed class FilterNote : SceneComponent
{
    private const int Font = 25, Margin = 40, Gap = 16, ButtonWidth = 260;

    public Label ReasonLabel, ShowAllLabel;

    public static SceneObject Build(int width, Action showAll, out FilterNote note)
    {
        note = new();
        return Kit.Vertical("Filtered out", Gap,
            Kit.Text("Reason", Font, width: width - Margin * 2, color: Hue.Second).Into(out note.ReasonLabel),
            Kit.Button("Show all", ButtonWidth, Tone.Sky, showAll, height: SortAndFilterButton.Height).Into(out note.ShowAllLabel))
            .With(note).Hidden();
    }

    protected override void Created()
    {
        ReasonLabel.Text = ConstString.UI_FilterHidesAllMsg;
        ShowAllLabel.Text = ConstString.UI_NoFilterButtonText;
    }
}
