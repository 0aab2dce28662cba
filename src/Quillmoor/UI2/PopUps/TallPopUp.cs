namespace Quillmoor;

/// <summary>The frame of a tall popup: parts from the top down, and a bar of buttons.</summary>
public abstract class TallPopUp : UiWindow
{
    protected const int Height = Kit.TallHeight, Gap = 8, Inside = TabPage.Inside;

    /// <summary>What the parts above the bar share, with the gaps between them.</summary>
    protected const int Room = Height - Head - Gap - Kit.ButtonBarHeight - Kit.SheetMargin;

    private const int Head = 54;

    public Label TitleLabel;

    protected SceneObject Form(ReadOnlySpan<SceneObject> parts, params ReadOnlySpan<SceneObject> buttons) =>
        Kit.Window(this, Kit.WindowWidth, Height, OnButtonClicked_Base_Close,
            Kit.Vertical("Parts", Gap, [.. parts, Kit.ButtonBar("Bar", Kit.SheetWidth, Kit.Horizontal("Buttons", Gap, buttons))])
                .Against(Pivot.Bottom, Kit.WindowWidth, Height, Kit.SheetMargin)).Into(out TitleLabel);
}
