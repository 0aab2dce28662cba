namespace Quillmoor;

public abstract partial class InventoryControllerItem
{
    private const int EmptyFont = 25, EmptyHeight = 110, EmptyMargin = 40, SizeFont = 23, SizeHeight = 44, SlashWidth = 16;

    /// <summary>"12 / 100" and a button that buys more slots, for anywhere in the window of this list.</summary>
    /// <param name="extendButton">For windows that hide it at times.</param>
    public SceneObject BuildSize(string name, int width, out SceneObject extendButton)
    {
        int numberWidth = (width - SizeHeight - SlashWidth * 2) / 2;
        return Kit.Picture(name, "purse", width, SizeHeight).With(Kit.Horizontal("Parts", 0,
            Kit.Text("Count", SizeFont, "", numberWidth, pivot: Pivot.Right, outline: 2).Into(out InvenSize),
            Kit.Text("Slash", SizeFont, "/", SlashWidth, outline: 2),
            Kit.Text("Size", SizeFont, "", numberWidth, pivot: Pivot.Left, outline: 2).Into(out InvenSizeMax),
            Kit.RoundButton("Extend", Tone.Leaf, "plus", OnClickedExtendInventorySize, size: SizeHeight).Taken(out extendButton)));
    }

    protected SceneObject Around(SceneObject grid, string name, int width, int height) => Kit.Box(name, width, height,
        grid.Into(out ListContents),
        Kit.Group("Above", Kit.Text("Empty", EmptyFont, "", width - EmptyMargin * 2, EmptyHeight, color: Hue.Second).Into(out EmptyLabel).Hidden())
            .With(new Panel())).With(this);
}
