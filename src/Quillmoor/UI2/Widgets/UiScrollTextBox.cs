/*
 * Builds a label inside a scrolling list; Set fills it and then fits the scrolling to the measured
 * text.
 */
namespace Quillmoor;

/// <summary>A long text that scrolls in its box.</summary>
public sealed class UiScrollTextBox : SceneComponent
{
    public Label Text;
    public ScrollView ScrollView;

    /// <summary>A text has been set.</summary>
    public bool IsReady { get; private set; }

    public static SceneObject Build(string name, int width, int height)
    {
        UiScrollTextBox box = new();
        SceneObject text = Kit.Text("Text", 23, width: width - 24, pivot: Pivot.TopLeft).Into(out box.Text);
        box.Text.Wraps = true;
        box.Text.LineGap = 6;
        return Kit.List(name, width, height, text.At(-width / 2f, height / 2f)).Into(out box.ScrollView).With(box);
    }

    public void Set(string text)
    {
        Text.Text = text;
        // Needs the new text for its size, and must precede ResetPosition, which goes by this
        // pivot. Shorter text is centered; text of equal or greater height, or a missing panel,
        // gives the top left.
        ScrollView.ContentPivot = Text.TextSize.Y < ScrollView.Panel?.Clip.Height ? Pivot.Center : Pivot.TopLeft;
        ScrollView.ResetPosition();
        IsReady = true;
    }
}
