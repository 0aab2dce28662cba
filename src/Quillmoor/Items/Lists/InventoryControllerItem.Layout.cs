/*
 * Wraps a finished grid together with its empty label and filter note, and attaches this
 * controller to the whole.
 */
namespace Quillmoor;

public abstract partial class InventoryControllerItem
{
    private const int EmptyFont = 25, EmptyHeight = 110, EmptyMargin = 40;

    /// <summary>
    /// Must run before ShowRows, which uses the three fields filled here without null checks.
    /// </summary>
    protected SceneObject Around(SceneObject grid, string name, int width, int height)
    {
        grid.Into(out ListContents);
        ListContents.KeepsRows = true;
        SceneObject note = Kit.Text("Empty", EmptyFont, width: width - EmptyMargin * 2, height: EmptyHeight, color: Hue.Second).Into(out EmptyLabel)
            .Hidden();
        SceneObject filterNote = FilterNote.Build(width, out FilterNote);
        return Kit.Box(name, width, height, grid, Kit.Group("Above", note, filterNote).With(new Panel())).With(this);
    }
}
