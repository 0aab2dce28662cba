namespace Quillmoor;

/// <summary>A long text that scrolls in its box.</summary>
public sealed class UiScrollTextBox : SceneComponent
{
    public Label Text;
    public ScrollView ScrollView;

    /// <summary>A text has been set.</summary>
    public bool IsReady { get; private set; }

    public static SceneObject Build(string name, float x, float y, int width, int height)
    {
        UiScrollTextBox box = new();
        SceneObject made =
            Kit.List(name, x, y, width, height, Kit.Text("Text", -width / 2f, height / 2f, 23, "", width - 24, 0, Pivot.TopLeft).Into(out box.Text))
            .Into(out box.ScrollView).With(box);
        box.Text.Wraps = true;
        box.Text.LineGap = 6;
        return made;
    }

    public void Set(string text)
    {
        Text.Text = text;
        ScrollView.ContentPivot = Text.TextSize.Y < ScrollView.Panel?.Clip.Height ? Pivot.Center : Pivot.TopLeft;
        ScrollView.ResetPosition();
        IsReady = true;
    }
}
