namespace Quillmoor;

public sealed partial class MenuControl
{
    /// <summary>Five places share the width of the screen.</summary>
    internal const int PlaceWidth = InterfaceRoot.ReferenceWidth / 5;

    public static SceneObject Build(out MenuControl menu)
    {
        menu = new() { SpacingHeight = 24, Categories = new("Categories", PlaceWidth / 2f, 0) };
        SceneObject bar = Kit.Picture("Bar", -ShownPosition.X, -13, "bottom-bar", InterfaceRoot.ReferenceWidth, 104).With(new TouchBox());
        foreach (float place in (float[])[-.5f, .5f])
            bar.With(Kit.Picture("Groove", place * PlaceWidth, -2, "white", 3, 68, Hue.Ink.WithAlpha(.28f)));
        return new SceneObject("BottomMenu") { new Panel { Depth = 100 }, menu, bar, menu.Categories }.Hidden();
    }
}
