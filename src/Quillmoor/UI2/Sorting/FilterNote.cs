namespace Quillmoor;

/// <summary>Stands in a list when the player's own filter hides all there is.</summary>
public sealed class FilterNote : SceneComponent
{
    private const int Font = 25, Margin = 40;

    public Label ReasonLabel;

    public static SceneObject Build(int width, out FilterNote note)
    {
        note = new();
        return Kit.Text("Reason", Font, width: width - Margin * 2, color: Hue.White, outline: 3).Into(out note.ReasonLabel).With(note).Hidden();
    }

    protected override void Created() => ReasonLabel.Text = ConstString.UI_FilterHidesAllMsg;
}
