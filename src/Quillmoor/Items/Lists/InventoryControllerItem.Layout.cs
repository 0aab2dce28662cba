namespace Quillmoor;

public abstract partial class InventoryControllerItem
{
    private const int EmptyFont = 25, EmptyHeight = 110, EmptyMargin = 40;

    protected SceneObject Around(SceneObject grid, string name, int width, int height) => Kit.Box(name, width, height,
        grid.Into(out ListContents),
        Kit.Group("Above", Kit.Text("Empty", EmptyFont, "", width - EmptyMargin * 2, EmptyHeight, color: Hue.Second).Into(out EmptyLabel).Hidden())
            .With(new Panel())).With(this);
}
